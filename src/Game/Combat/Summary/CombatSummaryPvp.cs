/*
 * Lays out the rewards of a duel once, then fills them in from a CombatRewards in Show. The rank
 * bar starts from the state before the combat and runs to the one after it, changing the seal
 * through a callback as it passes levels. Both chests get their counts from before the combat and
 * add the new star themselves.
 */
namespace Quenmara;

/// <summary>What a duel has brought: victory points, the region's rank, and stars for two chests.</summary>
public sealed class CombatSummaryPvp : Node
{
    readonly LanguageManager texts;
    readonly Label vpGainedText, staminaText;
    readonly Image currentRegionRankImage;
    readonly FillBar regionRankProgressBar;
    readonly CombatSummaryChest playedChest, winsChest;

    public CombatSummaryPvp(LanguageManager texts)
    {
        this.texts = texts;
        Children =
        [
            new Row
            {
                Position = new(398, 514), Gap = 12, Across = Across.Start,
                Children = [new Image("UI/VictoryPointsIcon") { Size = new(76) }, vpGainedText = new() { Style = Theme.Outlined(46), Lines = 1, Size = new(190, 72) }],
            },
            new Row
            {
                Position = new(690, 512), Gap = 14, Across = Across.Start,
                Children = [new Image("UI/Stamina") { Size = new(78) }, staminaText = new() { Style = Theme.Outlined(46), Lines = 1, Size = new(128, 76) }],
            },
            currentRegionRankImage = new() { Place = new(394, 600, 104, 104) },
            new Label(texts.nextRegionRank) { Style = Theme.Outlined(30), Lines = 1, Place = new(512, 606, 398, 44) },
            new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(506, 650, 404, 50) },
            regionRankProgressBar = CombatSummaryView.Bar("Kit/BarBlue", new(515, 659, 386, 32)),
            new Row { Position = new(392, 718), Gap = 12, Children = [playedChest = new("UI/ChestCommon"), winsChest = new("UI/ChestUncommon")] },
        ];
    }

    public void Show(CombatRewards rewards)
    {
        vpGainedText.Text = NumberUtil.NumberWithSeparator(rewards.vpGained);
        staminaText.Text = $"{rewards.staminaGained}";
        ShowRegionRank(rewards);
        // This chest's star depends on isGained, the other's on isWinner, so a lost duel can still
        // count here.
        playedChest.Show(texts.playedChest, rewards.combatsBefore, rewards.isGained, rewards.isCombatChestGained);
        winsChest.Show(texts.winsChest, rewards.winsBefore, rewards.isWinner, rewards.isWinChestGained);
    }

    /// <summary>
    /// Ranks count from 1, the bar's levels from 0. From rank 2 at 80% to rank 3 at 10%, the bar is
    /// set to 80 on level 1 and then sent to 10 on level 2.
    /// </summary>
    void ShowRegionRank(CombatRewards rewards)
    {
        var (before, after) = (LevelOf(rewards.regionRankBefore.rank), LevelOf(rewards.regionRankAfter.rank));
        // Sets the old seal first, so that the picture matches the bar before it moves.
        OnRegionRankLevelChange(before);
        regionRankProgressBar.Init(rewards.regionRankBefore.progress, 100, new()
        {
            CurrentValuePostfix = "%", TimeToFill = 2, MinTimeToFill = 0.5f, ConstantTimeToFillMaxValue = true,
        });
        regionRankProgressBar.AddFixedLevels(before, Region.MaxRank, OnRegionRankLevelChange, "100%");
        // Comes last, once the starting value and the levels are known to the bar.
        regionRankProgressBar.SetValue(rewards.regionRankAfter.progress, after);

        // Ranks 0 and 1 both give level 0; taking the maximum first keeps the unsigned subtraction
        // from wrapping round.
        static uint LevelOf(uint rank) => Math.Max(rank, 1) - 1; // nobody has a rank before the day's first point
    }

    /// <summary>
    /// Adds back the 1 that LevelOf took off: level 0 shows WaxSeal1.
    /// </summary>
    void OnRegionRankLevelChange(uint rankLevel) => currentRegionRankImage.PictureName = $"UI/WaxSeal{rankLevel + 1}";
}
