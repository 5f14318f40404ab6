/*
 * Draws a strip in three sections: level, name and experience on the left, a fixed text on bonuses
 * in the middle, and a count for each kind of power crystal on the right. The constructor builds
 * it all with the values empty, and Show copies them from the player. Nothing follows the player
 * by itself, so Show has to run again after a change; StoryCombatPanel does so whenever it shows
 * an enemy.
 */
namespace Quenmara;

/// <summary>What the player brings into a fight: the hero's level, his bonuses and power crystals.</summary>
public sealed class StoryHeroBar : Node
{
    const uint MaxPowerCrystalCount = 99;

    readonly Image level = new() { Place = new(20, 12, 122, 122) };
    readonly Label playerLevelText = new() { Style = Theme.Outlined(50), Align = TextAlign.Middle, Lines = 1, Place = new(36, 42, 90, 62) };
    readonly Label playerNameText = new() { Style = Theme.Outlined(38), Lines = 1, Place = new(164, 20, 392, 52) };
    /// <summary>
    /// Lies 9 pixels inside its frame on each side: the frame spans 160 to 556 across, the bar 169
    /// to 547. Move them together with the label above them.
    /// </summary>
    readonly Image playerExperienceBar = new("Kit/BarGold") { Slice = Slice.Sideways(16), Place = new(169, 83, 378, 30) };
    readonly Label playerXpValues = new() { Style = Theme.Outlined(29), Align = TextAlign.Middle, Lines = 1, Place = new(169, 77, 378, 42) };
    /// <summary>
    /// The index is the crystal's number throughout: it picks the label here, the picture in
    /// Crystals and the player's count in Show. All three must keep the order of the enum, whose
    /// Count gives the number of labels.
    /// </summary>
    readonly Label[] powerCrystalCount =
        [.. Enumerable.Range(0, (int)StoryTilePowerCrystal.Type.Count).Select(_ => new Label { Style = Theme.Outlined(36), Lines = 1, Width = 62 })];

    public StoryHeroBar(LanguageManager texts)
    {
        Size = new(1700, 148);
        Children =
        [
            Theme.Stretched("Kit/Tooltip", new(0, 0, 1700, 148)),
            level, playerLevelText, playerNameText,
            new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(160, 74, 396, 48) }, playerExperienceBar, playerXpValues,
            Divider(588), Divider(940),
            new Column
            {
                Place = new(600, 16, 330, 116), Along = Along.Middle,
                Children =
                [
                    new Label(texts.storyCombatBonusesTitle) { Style = Theme.Outlined(34) with { Colour = Theme.Gold }, Lines = 1 },
                    new Label(texts.storyCombatBonusesText) { Style = Theme.Outlined(30) with { Font = Font.Bold, OutlineWidth = 0.14f }, Lines = 1 },
                ],
            },
            new Row { Place = new(954, 16, 728, 116), Along = Along.Apart, Children = [.. powerCrystalCount.Select(Crystals)] },
        ];
    }

    static Blocker Divider(float x) => new() { Fills = false, Place = new(x, 28, 2, 92), Colour = new(0x5C, 0x6F, 0xD8) };

    /// <summary>
    /// Select passes the label and its index, which serves as the colour in the picture's name.
    /// </summary>
    static Row Crystals(Label count, int colour) => new()
    {
        Gap = 2, Children = [new Image($"Story/PowerCrystal{colour}") { Size = new(80) }, count],
    };

    public void Show(Player player)
    {
        level.PictureName = ResourceManager.GetLevelImageName(player.heroLevel);
        playerLevelText.Text = player.heroLevel.ToString();
        playerNameText.Text = player.heroName;
        // Progress within the current level, not the total experience.
        var (gained, needed) = Experience.GetProgress(player.heroLevel, player.xp);
        // The cast keeps the fraction: 150 of 600 fills a quarter of the bar, where whole numbers
        // would give 0.
        playerExperienceBar.Fill = (float)gained / needed;
        playerXpValues.Text = $"{NumberUtil.NumberWithSeparator(gained)} / {NumberUtil.NumberWithSeparator(needed)}";
        foreach (var (colour, count) in powerCrystalCount.Index())
            count.Text = NumberUtil.NumberToStringWithMaximum(player.storyInfo.powerCrystalCount[colour], MaxPowerCrystalCount);
    }
}
