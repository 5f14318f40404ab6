/*
 * Lays out the hero's corner of the combat and fills it from the CombatManager. The constructor
 * builds the nodes and the health bar once; Init then copies in the player, the health and the
 * elements of the hand. The bar is public, so that other code can change the health during the
 * combat.
 */
namespace Quenmara;

/// <summary>The hero in the corner of the combat: face, name and health, and the elements of the hand.</summary>
public sealed class CombatHero : Node
{
    const float TimeToFillHealthBar = 4;

    readonly HeroPortrait portrait;
    readonly Label playerNameText;
    readonly StaminaThresholds staminaThresholds;
    readonly Image[] availableElements;

    public readonly HealthFillBar playerHealthBar;

    public CombatHero(GameManager gameManager)
    {
        // Must come first, since the list below takes both the bar and its two number labels.
        playerHealthBar = BuildHealthBar();
        Children =
        [
            portrait = new(gameManager) { Position = new(35, 31) },
            playerNameText = new() { Style = Theme.Outlined(42), Lines = 1, Place = new(186, 14, 376, 58) },
            new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(174, 74, 386, 56) }, playerHealthBar,
            staminaThresholds = new() { Place = new(184, 84, 366, 36) },
            new Row
            {
                Place = new(184, 76, 366, 52), Along = Along.Middle, Gap = 8,
                Children = [playerHealthBar.currentValueText!, new Label("/") { Style = Theme.Outlined(33) }, playerHealthBar.maxValueText!],
            },
            Theme.Stretched("Kit/Glass", new(574, 62, 250, 78), 0.75f),
            new Row
            {
                Position = new(583, 79), Gap = 3,
                Children = availableElements = [.. Enumerable.Range(0, (int)MinionInfo.HandMinionCount).Select(_ => new Image { Size = new(44) })],
            },
        ];
    }

    static HealthFillBar BuildHealthBar()
    {
        // The first clip has no tracks and leaves the fill as it is. The second takes its alpha
        // from 1 to 0.55 and back every 0.8 s.
        var blinking = new ClipPlayer(
            new Clip("HealthBarBlinkingDefault"),
            new Clip("HealthBarBlinking", 0.8f, ClipEnd.Loop) { Tracks = [new(Channel.Alpha, [new(0, 1), new(0.4f, 0.55f), new(0.8f, 1)])] });
        var fill = new Image("Kit/BarGreen") { Slice = Slice.Sideways(16), Place = new(184, 84, 366, 36), Children = [blinking] };
        // The two labels get no place here; the constructor sets them in a row on either side of
        // the slash.
        return new(blinking, fill, new Label { Style = Theme.Outlined(33) }, new Label { Style = Theme.Outlined(33) });
    }

    /// <summary>
    /// combat.player must be set by now.
    /// </summary>
    public void Init(CombatManager combat)
    {
        var player = combat.player!;
        portrait.Init(player);
        playerNameText.Text = player.heroName;
        playerHealthBar.Init(combat.currentHealthPoints, player.maxHealthPoints, new() { TimeToFill = TimeToFillHealthBar, ConstantTimeToFillMaxValue = true });
        playerHealthBar.OnUpdate(); // after a lost combat it still blinks
        staminaThresholds.Active = combat.IsRiftCombat();
        // Turns counts per element into one entry per minion: counts of 2, 0 and 1 give the
        // elements 0, 0, 2.
        var elements = combat.perElementHandMinionCounts.SelectMany((count, element) => Enumerable.Repeat(element, (int)count));
        // Zip ends with the shorter side, so an icon without an element keeps the picture it had.
        foreach (var (icon, element) in availableElements.Zip(elements)) icon.PictureName = $"UI/HeroCreationKeyElement{element}";
    }

    /// <summary>An attack has come through.</summary>
    public void Strike() => portrait.Strike();
}
