/*
 * Shows what a story combat did for the hero: the level badge, the experience bar with its
 * level-up chest, and the stamina. The constructor builds the tree once, and Show fills it for one
 * combat. Show sets start values and targets but does not join them, so nothing moves until
 * CombatSummaryView.ShowProgress does so. After a level-up the old number fades out, and a caller
 * then uses ShowNewLevel to bring in the new one. shownLevel links the two steps, as it holds the
 * number now on the badge.
 */
namespace Quenmara;

/// <summary>What a combat of the story has done for the hero's level.</summary>
public sealed class CombatSummaryStory : Node
{
    /// <summary>
    /// The chest stays this faint without a level-up; with one it fades from 0.5 to 1.
    /// </summary>
    const float DisabledChestAlpha = 0.5f;

    readonly Node levelBadge, xpRewardPanel, levelUpChestPanel, levelUpShine;
    readonly Image heroLevelImage, levelUpChest;
    readonly Label level, xpGainedText, staminaText;
    readonly Fade levelAlpha, levelUpChestAlpha;
    readonly ClipPlayer levelAnimator;
    readonly FillBar levelUpFillbar;
    readonly Row staminaRewardPanel;
    /// <summary>
    /// Written by ShowLevel together with the label, so ShowNewLevel can tell a level that is
    /// already on the badge from a new one.
    /// </summary>
    uint shownLevel;

    public CombatSummaryStory(LanguageManager texts) => Children =
    [
        levelBadge = new()
        {
            Size = new(170),
            Children =
            [
                heroLevelImage = new() { Fills = true },
                levelAlpha = new()
                {
                    Place = new(30, 42, 110, 84),
                    Children =
                    [
                        level = new() { Style = Theme.Outlined(58), Align = TextAlign.Middle, Lines = 1, Place = new(0, 0, 110, 84) },
                        levelAnimator = new(new Clip("TextBlink", 0.9f, ClipEnd.Rest)
                        {
                            Tracks = [new(Channel.Scale, [new(0, 1), new(0.2f, 1.5f), new(0.45f, 1), new(0.65f, 1.2f), new(0.9f, 1)])],
                        }),
                    ],
                },
            ],
        },
        xpRewardPanel = new()
        {
            Children =
            [
                new Row
                {
                    Position = new(586, 508), Gap = 14, Across = Across.Start,
                    Children = [new Image("Combat/Experience") { Size = new(76) }, xpGainedText = new() { Style = Theme.Outlined(46) with { Colour = Theme.Gold }, Lines = 1, Size = new(232, 80) }],
                },
                new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(582, 588, 328, 60) },
                levelUpFillbar = CombatSummaryView.Bar("Kit/BarGold", new(593, 599, 307, 39)),
            ],
        },
        levelUpChestPanel = new()
        {
            Children =
            [
                levelUpChestAlpha = new()
                {
                    Children =
                    [
                        levelUpShine = new()
                        {
                            Children =
                            [
                                new Image("Kit/Halo") { Place = new(530, 650, 252, 252) },
                                new Sparkle(530, 690, 56), new Sparkle(740, 676, 66), new Sparkle(748, 802, 48), new Sparkle(514, 810, 42),
                            ],
                        },
                        levelUpChest = new() { Place = new(571, 676, 170, 170) },
                    ],
                },
                new Label(texts.levelUpChest) { Style = Theme.Outlined(38), Align = TextAlign.Middle, Lines = 1, Place = new(436, 846, 440, 56) },
            ],
        },
        staminaRewardPanel = new()
        {
            Position = new(396, 700), Gap = 14, Across = Across.Start,
            Children = [new Image("UI/Stamina") { Size = new(78) }, staminaText = new() { Style = Theme.Outlined(46), Lines = 1, Size = new(128, 76) }],
        },
    ];

    public void Show(CombatRewards rewards)
    {
        ShowLevel(rewards.levelBefore);
        // A level-up in an earlier combat may have left the number faded out. This has to come
        // before ShowExperience, which may send it to 0 again.
        levelAlpha.Init(1, 1);
        heroLevelImage.PictureName = ResourceManager.GetLevelImageName(rewards.levelBefore);
        // A null cost hides the row; the text below then becomes an empty string, which nobody
        // sees.
        staminaRewardPanel.Active = rewards.staminaCost != null;
        staminaText.Text = $"{rewards.staminaCost}";
        bool isAtTop = rewards.levelBefore >= Experience.MaxLevel; // nothing is left to earn: the badge has the panel to itself
        levelBadge.Position = isAtTop ? new(571, 615) : new(396, 512);
        levelBadge.Scale = isAtTop ? 1.9f : 1;
        xpRewardPanel.Active = levelUpChestPanel.Active = !isAtTop;
        // At the top level the bar and the chest keep their former contents, hidden with their
        // panels, and the badge number stays fully visible.
        if (!isAtTop) ShowExperience(rewards);
    }

    void ShowExperience(CombatRewards rewards)
    {
        xpGainedText.Text = NumberUtil.NumberWithSeparator(rewards.xpGained);
        // The progress is a fraction and the cast cuts it off: 0.456 shows as 45 %, not 46 %.
        levelUpFillbar.Init((uint)(rewards.levelProgressBefore * 100), 100, new() { CurrentValuePostfix = "%", TimeToFill = 1 });
        levelUpChest.PictureName = $"UI/Chest{rewards.levelUpChestType}";
        levelUpChestAlpha.Init(DisabledChestAlpha, 1);
        levelUpShine.Active = rewards.isLevelUp;
        // Needs the old value from Init as its starting point. The bar begins to move when the
        // view joins it, after the result has landed.
        levelUpFillbar.SetValue((uint)(rewards.levelProgressAfter * 100), 0);
        if (!rewards.isLevelUp) return;
        levelUpChestAlpha.SetAlpha(1);
        // Makes room for the new number. ShowNewLevel does nothing until this fade is over.
        levelAlpha.SetAlpha(0);
    }

    /// <summary>The old level fades out, the new one fades in and blinks.</summary>
    public void ShowNewLevel(uint heroLevel)
    {
        // Can be called again and again. From level 7 to 8, calls with 8 return while the 7 is
        // still fading, one call then shows the 8, and later ones return because shownLevel is 8.
        // Without a level-up the number is the same and nothing happens.
        if (!levelAlpha.IsFinished() || heroLevel == shownLevel) return;
        ShowLevel(heroLevel);
        // The text was changed while it was invisible, so the swap itself can't be seen.
        levelAlpha.SetAlpha(1);
        levelAlpha.Join();
        levelAnimator.Play("TextBlink");
    }

    void ShowLevel(uint heroLevel)
    {
        shownLevel = heroLevel;
        level.Text = $"{heroLevel}";
    }
}
