/*
 * Lays out summoned cards over a glow, with extra effects for a single summon. ShowCards replaces
 * the cards and recolours the light at each summon, while Begin is called once per visit and
 * decides which effects are active. ClearAway empties the grid between two summons, and the grid
 * itself is used again. A button over the whole stage passes touches to the onExit action, so what
 * happens next is decided outside the view.
 */
namespace Quenmara;

/// <summary>Summoned cards in the light of their element; a touch anywhere goes on.</summary>
public sealed class MinionSummonView : Node
{
    const float SingleCardScale = 2.56f, StartingTextSeconds = 0.5f;

    static readonly Box gridPlace = new(40, 20, 1840, 880);

    static readonly Emitter ember = new("Combat/Spark")
    {
        Rate = 14, Life = new(2, 4), Size = new(10, 30), Speed = new(30, 110), Direction = new(250, 290), Turn = new(-60, 60), Shines = true,
    };

    /// <summary>By the number of rows.</summary>
    static readonly float[] cardScales = [0, 1.6f, 1.44f, 0.96f];

    readonly LanguageManager texts;
    readonly SummonLight light = new() { Size = Stage.Size };
    readonly SummonRays rays = new();
    readonly Node cardBacks = new() { Size = Stage.Size };
    readonly Node sparkles;
    /// <summary>
    /// The fixed seed gives the same run of random numbers for each new view.
    /// </summary>
    readonly Particles embers = new(ember, new Random(1)) { Place = new(100, 300, 1720, 780) };
    readonly Column grid = new() { Place = gridPlace, Along = Along.Middle, Across = Across.Middle, Gap = 38 };
    readonly Fade startingMinionsFade;

    public MinionSummonView(LanguageManager texts, Action onExit)
    {
        this.texts = texts;
        Size = Stage.Size;
        sparkles = new()
        {
            Size = Stage.Size,
            Children =
            [
                new Sparkle(495, 85, 130), new Sparkle(1245, 165, 170), new Sparkle(465, 555, 110), new Sparkle(1360, 630, 120),
                new Sparkle(290, 360, 80), new Sparkle(1555, 395, 90), new Sparkle(1220, 20, 80), new Sparkle(655, 5, 70),
                new Sparkle(215, 725, 70), new Sparkle(1660, 130, 60), new Sparkle(120, 150, 60), new Sparkle(1720, 750, 80),
            ],
        };
        // The order matters: the light lies at the bottom, the cards above the effects, and the
        // button comes last so that nothing covers it.
        Children =
        [
            new Kept { Size = Stage.Size, Children = [new Image("Kit/Dusk") { Size = Stage.Size, Solid = true }, light] },
            rays, cardBacks, embers, sparkles, grid,
            startingMinionsFade = new()
            {
                Size = Stage.Size,
                Children = [new Label(texts.startingMinionsText) { Style = Theme.Outlined(76) with { Colour = Theme.Gold }, Align = TextAlign.Middle, Lines = 1, Place = new(260, 100, 1400, 110) }],
            },
            new Label(texts.tapToContinue) { Style = Theme.Outlined(44), Align = TextAlign.Middle, Lines = 1, Place = new(360, 962, 1200, 64), Children = [new Breathing()] },
            new Button { Size = Stage.Size, Pressed = onExit },
        ];
    }

    /// <summary>Begins a visit. Only a single card has the rays and the sparks, which stay until the end.</summary>
    public void Begin(bool isSingleSummon, bool isTutorial)
    {
        // These follow the kind of summon, not the number of cards, and later calls of ShowCards
        // do not change them.
        rays.Active = cardBacks.Active = sparkles.Active = embers.Active = isSingleSummon;
        if (isSingleSummon)
        {
            rays.Appear();
            embers.Clear();
            embers.Play();
        }
        startingMinionsFade.Active = isTutorial;
        if (!isTutorial) return;
        // The text is set to its lowest alpha first, so that it fades in anew at each visit.
        startingMinionsFade.Init(Fade.MinAlpha, StartingTextSeconds);
        startingMinionsFade.SetAlpha(Fade.MaxAlpha);
        startingMinionsFade.Join();
    }

    public void ShowCards(IReadOnlyList<PlayerMinionCard.Type> types, bool isSingleSummon)
    {
        Clear();
        int rows = CountRows(types.Count);
        // The size depends on the count alone. A lone card from a multiple summon is as large as a
        // single one, but enters with the short animation.
        float scale = types.Count == 1 ? SingleCardScale : cardScales[rows];
        MinionSummonCard[] cards = [.. types.Select(type => new MinionSummonCard(texts, type, scale))];
        // Rounds up, so that no more than the planned rows are made: 7 cards in 2 rows give 4
        // columns, filled as 4 and 3. With no cards the result would be 0, which Chunk refuses,
        // hence the lower bound of 1.
        int columns = Math.Max(1, (cards.Length + rows - 1) / rows);
        grid.Children = [.. cards.Chunk(columns).Select(row => new Row { Gap = 38, Children = row })];
        foreach (var (i, card) in cards.Index())
        {
            if (isSingleSummon && cards.Length == 1) card.AppearSingle();
            else card.AppearMulti(i);
        }
        var elements = types.Select(type => PlayerMinionPool.CardDescs[(int)type].elementType).Distinct().ToArray();
        // One shared element gives its own colours. Several, or none at all, give Count, which is
        // the last entry in the light's colour table.
        light.Show(elements.Length == 1 ? elements[0] : Element.ElementType.Count);
        // The outer backs come first, so the inner ones lie over them. An angle of -17 puts the
        // left edge at 710 - 153 = 557 with alpha 0.75, and -8 puts it at 638, fully opaque. One
        // card means one element, so elements[0] exists here.
        cardBacks.Children = types.Count == 1 ? [.. new[] { -17, 17, -8, 8 }.Select(angle => CardBack(elements[0], angle))] : [];
    }

    /// <summary>The cards have been seen, and make room for the next ones.</summary>
    public void ClearAway()
    {
        grid.DepartAtOnce();
        // The grid must be active again, because ShowCards only fills it and does not switch it
        // on.
        grid.Active = true;
        Clear();
    }

    void Clear()
    {
        // Goes through a copy, since destroying a row may change the list of children during the
        // loop.
        foreach (var row in grid.Children.ToArray()) row.Destroy();
    }

    /// <summary>The cards are held like a fan, below their lower edge.</summary>
    static Image CardBack(Element.ElementType element, float angle) => new($"Cards/Back{element}")
    {
        Place = new(710 + angle * 9, 166, 500, 660), Pivot = new(0.5f, 1.11f), Rotation = angle, Alpha = MathF.Abs(angle) > 10 ? 0.75f : 1,
    };

    /// <summary>
    /// Ten is an exception: it makes two full rows of 5, whereas 9 makes three rows of 3 and 11
    /// makes rows of 4, 4 and 3.
    /// </summary>
    static int CountRows(int cards) => cards switch { <= 5 => 1, <= 8 or 10 => 2, _ => 3 };
}
