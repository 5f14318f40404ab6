/*
 * Shows a card's level and XP bar, and previews the level that XP from other cards would bring.
 * Init has to come first: it keeps the card's level in currentLevel, empties the gain labels and
 * sets up the bar. ShowGain then gives the bar a new target, and the bar reports levels back
 * through OnLevelChange, which rewrites the level number and its distance from currentLevel.
 */
namespace Quenmara;

/// <summary>A card's level and its way to the next one. What the card would gain from others stands below.</summary>
public sealed class HeroProfileMinionLevel : Node
{
    public const float ProgressBarFillTimeToMax = 2;
    public const float ProgressBarMinFillTime = 0.5f;

    /// <summary>With the gains.</summary>
    public const float FullHeight = 90;

    readonly FillBar levelBar;
    readonly Label levelOnBar = new() { Style = Theme.Outlined(22), Align = TextAlign.Middle, Lines = 1, Place = new(4, 12, 48, 32) };
    readonly Label levelDiff = new() { Style = Theme.Outlined(28), Align = TextAlign.Middle, Lines = 1, Place = new(-8, 54, 72, 36) };
    readonly Label xpDiff = new() { Style = Theme.Outlined(28), Align = TextAlign.Middle, Lines = 1 };

    /// <summary>The card's own, while a gain is shown.</summary>
    uint currentLevel;

    public HeroProfileMinionLevel(float width)
    {
        // The node is 56 high, but the two gain labels start at 54 and are 36 high, so they end at
        // 90, which is FullHeight. A layout that shows gains has to leave that room itself.
        Size = new(width, 56);
        xpDiff.Place = new(64, 54, width - 72, 36);
        var value = new Label { Style = Theme.Outlined(24), Lines = 1 };
        var maxValue = new Label { Style = Theme.Outlined(20) with { Colour = Theme.Gold }, Lines = 1 };
        var numbers = new Row { Place = new(58, 6, width - 68, 44), Gap = 8, Along = Along.Middle, Children = [value, maxValue] };
        levelBar = new(new Image("Kit/BarBlue") { Slice = Slice.Sideways(16), Place = new(44, 14, width - 52, 28) }, value, maxValue);
        Children =
        [
            new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(36, 6, width - 36, 44) }, levelBar, numbers,
            new Image("Cards/Level") { Size = new(56) }, levelOnBar,
            levelDiff, xpDiff,
        ];
    }

    public void Init(LanguageManager texts, PlayerMinionCard minionCard)
    {
        var perXpData = minionCard.perXpData;
        currentLevel = perXpData.level;
        levelOnBar.Text = $"{currentLevel}";
        levelDiff.Text = xpDiff.Text = "";
        levelBar.Init(perXpData.xpPerLevel, perXpData.maxXpPerLevel, new()
        {
            MaxValuePrefix = texts.heroProfileMinionsMaxPrefix.TrimEnd(),
            TimeToFill = ProgressBarFillTimeToMax, MinTimeToFill = ProgressBarMinFillTime, ConstantTimeToFillMaxValue = true,
        });
        // The card counts levels from 1 and the bar from 0, so level 5 goes in as 4.
        levelBar.AddVariableLevels(
            currentLevel - 1, new(PlayerMinionCard.LevelRequirements, 1, (int)perXpData.levelCount - 1), OnLevelChange, texts.heroProfileMinionsMaxLevel);
    }

    /// <summary>The bar runs to where the card would stand with so much more.</summary>
    public void ShowGain(uint gainedXp, PlayerMinionCard.PerXpData perXpData)
    {
        ShowDifference((int)gainedXp, xpDiff);
        // The level must be at least 1, because 0 - 1 would wrap round in unsigned numbers.
        levelBar.SetValue(perXpData.xpPerLevel, perXpData.level - 1);
        levelBar.Join();
    }

    /// <summary>The bar counts its levels from 0.</summary>
    void OnLevelChange(uint level)
    {
        levelOnBar.Text = $"{level + 1}";
        // Both sides become int before the subtraction, so a level below currentLevel gives a
        // negative number and not a huge one. With currentLevel 3, bar level 4 gives 5 - 3 = 2.
        ShowDifference((int)(level + 1) - (int)currentLevel, levelDiff);
    }

    static void ShowDifference(int difference, Label label)
    {
        // Zero or less empties the label, so the gain disappears when the last chosen card is
        // taken back.
        if (difference > 0) NumberUtil.NumberWithSeparatorWithColorCoding(difference, label);
        else label.Text = "";
    }
}
