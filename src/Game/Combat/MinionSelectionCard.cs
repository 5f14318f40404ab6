using SkiaSharp;

namespace Quenmara;

/// <summary>A minion that the player may place in this round.</summary>
public sealed class MinionSelectionCard : Button
{
    const float Lift = 26;
    const float TraitRoom = 196;

    // Sizes of letters.
    const float LargestTrait = 25, SmallestTrait = 14;

    static readonly Clip raised = new("Raised", 0.16f) { Tracks = [new(Channel.Y, [new(0, 0, Ease.Over), new(0.16f, -Lift)])] };

    readonly Image avatarImage = new() { Floats = true, Place = new(16, 16, 228, 228) };
    readonly Image backgroundImage = new() { Floats = true, Size = new(260, 640) };
    readonly Image glowImage = new("Combat/FieldSelected") { Floats = true, Slice = new(60, 60, 60, 80), Place = new(-23, -24, 306, 694), Active = false };
    readonly Label nameText = new() { Floats = true, Style = Theme.Outlined(34), Align = TextAlign.Middle, Lines = 1, Place = new(20, 246, 220, 50) };
    readonly CombatStat health = new("Combat/StatHealth", 70, 37) { Floats = true, Position = new(14, 304) };
    readonly CombatStat attack = new("Combat/StatAttack", 78, 40) { Floats = true, Position = new(85, 300), Room = 80 };
    readonly CombatStat armor = new("Combat/StatArmor", 70, 37) { Floats = true, Position = new(172, 304), Room = 74 };
    readonly Column traits = new() { Width = 200, Across = Across.Stretch, Gap = 10 };
    readonly Column parchment;

    /// <summary>The hero is strong in this element, and casts a spell when the minion comes.</summary>
    readonly Image keyElement = new("UI/StarFull") { Floats = true, Place = new(154, 590, 48, 48) };

    readonly Node boostedParticles = new() { Floats = true, Touchable = false };
    readonly ClipPlayer motion = new(raised);

    /// <summary>The tutorial's hand.</summary>
    public readonly Image tutorialPointer = new("Advisor/Pointer") { Floats = true, Place = new(150, 170, 130, 130), Active = false, Touchable = false };

    public PlayerMinion minion = null!;

    /// <summary>It will be spawned with a boost.</summary>
    public bool boosted;

    /// <summary>The tutorial may allow only one of the cards.</summary>
    public bool canBeClicked;

    public MinionSelectionCard()
    {
        Size = new(260, 640);
        parchment = new() { Floats = true, Place = new(30, 392, 200, TraitRoom), Along = Along.Middle, Children = [traits] };
        boostedParticles.Children = [new Sparkle(-14, 226, 54), new Sparkle(222, -16, 62), new Sparkle(196, 250, 44), new Sparkle(4, 8, 40), new Sparkle(92, 282, 30), new Sparkle(214, 150, 34)];
        Children = [glowImage, backgroundImage, avatarImage, nameText, health, attack, armor, parchment, keyElement, boostedParticles, tutorialPointer, motion];
    }

    /// <summary>The large ones, which take a while to make.</summary>
    public static IEnumerable<Image> PicturesOf(PlayerMinion minion) =>
    [
        new($"Dynamic/CardAvatar{minion.card.type}") { Size = new(228), Patient = true },
        new($"UI3/CardSelectionBackground{minion.card.GetDesc().elementType}") { Size = new(260, 640), Patient = true },
    ];

    /// <summary>The bank holds the pieces collected of each element. Without an order, it decides on the boost.</summary>
    public void Init(LanguageManager texts, PlayerMinion minion, uint[] pieceBank, bool? forceBoosted, bool canBeClicked)
    {
        (this.minion, this.canBeClicked) = (minion, canBeClicked);
        boosted = forceBoosted ?? minion.CanBeBoosted(pieceBank);
        var (type, desc) = (minion.card.type, minion.card.GetDesc());
        avatarImage.PictureName = $"Dynamic/CardAvatar{type}";
        backgroundImage.PictureName = $"UI3/CardSelectionBackground{desc.elementType}";
        nameText.Text = texts.minionNames[(int)type];
        health.Init(desc.healthPoints);
        attack.Init((uint)(boosted ? minion.boostedAttack : minion.baseAttack));
        attack.number.currentValueText.Colour = boosted ? LabelText.PositiveColor : SKColors.White;
        armor.Init((uint)minion.baseArmor);
        keyElement.Active = minion.card.player.keyElements[(int)desc.elementType];
        boostedParticles.Active = boosted;
        ShowTraits([.. PlayerMinionTrait.GetDescriptions(desc.traits, texts).Select(text => new MinionSelectionCardTrait(text))]);
        tutorialPointer.Active = false;
        SetSelected(false);
    }

    /// <summary>All in letters of one size, as large as there is room for.</summary>
    void ShowTraits(MinionSelectionCardTrait[] lines)
    {
        traits.Children = lines;
        for (float letters = LargestTrait; letters >= SmallestTrait; letters--)
        {
            foreach (var line in lines) line.Style = Theme.Body(letters);
            parchment.Arrange();
            if (traits.Height <= TraitRoom) return;
        }
    }

    /// <summary>The chosen card glows and stands out.</summary>
    public void SetSelected(bool isSelected)
    {
        if (glowImage.Active == isSelected) return;
        glowImage.Active = isSelected;
        if (isSelected) motion.Play(raised);
        else motion.Rest();
    }
}
