using System.Numerics;

namespace Quenmara;

/// <summary>The stall: three chests for gold, two summons for tokens, and what the player has of each.</summary>
public sealed class StoreView : Node
{
    public readonly StoreOffer[] chests, summons;
    public readonly CommonRewardIcon[] tokens;
    public readonly FillBar resourcefillBar;

    public StoreView(LanguageManager texts, Action<int> onChest, Action<int> onSummon, Action onExit)
    {
        Size = Stage.Size;
        Children =
        [
            Theme.Dusk(),
            new Image("Hero/Stall") { Place = new(60, 136, 1800, 930) },

            .. chests = [.. Enumerable.Range(0, 3).Select(i => new StoreOffer(new(143 + 320 * i, 320, 290, 290), new(150 + 320 * i, 676, 276, 96), () => onChest(i)))],
            .. Enumerable.Range(0, 3).Select(i => new Image("Hero/Shelf") { Place = new(138 + 320 * i, 588, 300, 45) }),

            .. summons =
            [
                new(new(1240, 300, 260, 250), new(1237, 676, 266, 96), () => onSummon(0), Fan("Wind", "Earth", "Fire")),
                new(new(1524, 300, 260, 250), new(1521, 676, 266, 96), () => onSummon(1), [new Image("Cards/Rays") { Place = new(-40, -10, 340, 340), Alpha = 0.8f }, .. Fan("Water", "Fire", "Lightning")]),
            ],
            Description(texts.storeSummonDescriptions[0], 1234), Description(texts.storeSummonDescriptions[1], 1518),

            new Image("UI/GoldIcon") { Place = new(110, 900, 120, 120) },
            new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(222, 926, 740, 70) },
            resourcefillBar = new(
                new Image("Kit/BarGold") { Slice = Slice.Sideways(16), Place = new(235, 939, 714, 44) },
                new Label { Style = Theme.Outlined(38), Lines = 1, Place = new(266, 932, 330, 56) },
                new Label { Style = Theme.Outlined(32), Align = TextAlign.Right, Lines = 1, Place = new(610, 935, 320, 50) }),
            new Image("Kit/Counter") { Slice = Slice.Sideways(32), Place = new(1270, 924, 210, 76) },
            new Image("Kit/Counter") { Slice = Slice.Sideways(32), Place = new(1564, 924, 210, 76) },
            .. tokens = [Held(1230), Held(1524)],

            new Image("Hero/Awning") { Place = new(50, 96, 1820, 155) },
            Theme.TitlePlate(new(630, 8, 660, 116)),
            new Label(texts.storeTitle) { Style = Theme.Outlined(58), Align = TextAlign.Middle, Lines = 1, Place = new(710, 18, 500, 84) },
            new Button { Look = Theme.CloseButton, Place = new(1792, 20, 100, 100), Pressed = onExit },
        ];
    }

    static Node Description(string text, float x) => new()
    {
        Place = new(x, 560, 272, 78),
        Children =
        [
            new Image("Kit/Glass") { Slice = Slice.All(32, 0.8f), Fills = true },
            new Label(text) { Style = Theme.Outlined(31), Align = TextAlign.Middle, VerticalAlign = VerticalAlign.Middle, Lines = 1, Place = new(10, 4, 252, 68) },
        ],
    };

    static CommonRewardIcon Held(float x) => new(
        new Image { Place = new(x, 910, 104, 104) },
        new Label { Style = Theme.Outlined(42), Align = TextAlign.Middle, Lines = 1, Place = new(x + 104, 932, 136, 60) });

    /// <summary>Three cards, face down.</summary>
    static Node[] Fan(string left, string right, string middle) => [Card(left, 20, -13), Card(right, 88, 13), Card(middle, 54, 0)];

    static Image Card(string element, float x, float turn) => new($"Cards/Back{element}")
    {
        Place = new(x, turn == 0 ? 22 : 28, 152, 200), Rotation = turn, Pivot = new Vector2(0.5f, 1.15f),
    };
}
