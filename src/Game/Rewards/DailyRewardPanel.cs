/*
 * Fills a RewardStep with one day of a reward track: three rewards, a picture, and a line at the
 * bottom. BuildRewards makes the icons and plates once, while the base constructor runs. Init can
 * then be called again for each new day; it works out the day's standing and hands it to the
 * base's Init. UpdateTimer overwrites the bottom line afterwards.
 */
using System.Numerics;

namespace Quenmara;

/// <summary>One day of the daily rewards.</summary>
public sealed class DailyRewardPanel() : RewardStep(new()
{
    Size = PanelSize, Masks = "DailyRewards", Picture = new(11, 42, 224, 246), FullPicture = new(16, 42, 214, 235), Title = new(40, -24, 166, 54), TitleLetters = 36,
    Middle = new(24, 287, 198, 34), Bottom = new(24, 582, 198, 100), Button = new(23, 590, 200, 88), PaleFrom = 48,
})
{
    const int RewardCount = 3;

    public static readonly Vector2 PanelSize = new(246, 700);

    CommonRewardIcon[] icons = null!;
    Image[] plates = null!;

    // Runs inside the base constructor. The fields' null initializers have run by then, so what is
    // assigned here stays.
    protected override IEnumerable<Node> BuildRewards()
    {
        // Rows are 85 apart: the icons stand at 331, 416 and 501, each 7 below the top of its
        // plate.
        icons = [.. Enumerable.Range(0, RewardCount).Select(i => new CommonRewardIcon(
            new Image { Place = new(36, 331 + 85 * i, 66, 66) },
            new Label { Style = Theme.Outlined(38), Lines = 1, Place = new(110, 337 + 85 * i, 108, 54) }))];
        plates = [.. Enumerable.Range(0, RewardCount).Select(i => new Image("Kit/Inset") { Slice = Slice.All(32, 0.6f), Place = new(24, 324 + 85 * i, 198, 79) })];
        return [Theme.TitlePlate(new(14, -30, 218, 76)), .. plates, .. icons];
    }

    /// <summary>The claimed bundle of the day before yesterday looks like yesterday's; only the next day has a countdown.</summary>
    public void Init(
        GameManager gameManager, uint index, uint rewardIndex, bool rewardStillToBeClaimed, Action<RewardStep> onClaimButtonFunction,
        DailyReward.Type type, uint streakRewardType)
    {
        var texts = gameManager.languageManager;
        bool isStreak = type == DailyReward.Type.Streak;
        // Days and streak types count from 1 and the tables from 0: type 2 on day 3 reads
        // StreakRewards[1][2]. A 0 in either would be out of range.
        rewards = isStreak ? DailyReward.StreakRewards[(int)streakRewardType - 1][(int)index - 1] : DailyReward.InitialRewards[(int)index - 1];
        foreach (var (i, icon) in icons.Index())
        {
            icon.Init(gameManager, rewards[i], changeColorWhenValueChanges: true);
            icon.icon.PictureName = rewards[i].GetRawSprite();
        }
        // With rewardIndex 3 still to be claimed, days 1 and 2 are Claimed, 3 is Current and the
        // rest Coming; once it is taken, day 3 counts as Claimed too.
        var standing = index > rewardIndex ? Standing.Coming : index == rewardIndex && rewardStillToBeClaimed ? Standing.Current : Standing.Claimed;
        Init(gameManager, standing, isStreak ? $"Dynamic/DailyRewardsStreakDay{index}" : PictureOf(gameManager, index), onClaimButtonFunction);
        foreach (var plate in plates) plate.PictureName = standing == Standing.Current ? "Kit/Row" : "Kit/Inset";
        titleText.Text = string.Format(texts.dailyRewardsDay, index);
        middleText.Text = isStreak ? texts.dailyRewardsRewards : texts.dailyRewardsExtraRewards;
        // The present day has its claim button in this place.
        bottomText.Active = standing != Standing.Current;
        bottomText.Text = standing == Standing.Claimed ? texts.dailyRewardsBottomTexts[1] : "";
    }

    /// <summary>The minion that the day brings.</summary>
    static string PictureOf(GameManager gameManager, uint day)
    {
        // Day 1 is the first of the initial summon types, and the later days follow it in the
        // enum's order.
        var config = gameManager.minionSummonManager.GetMinionSummonConfig((MinionSummonManager.SummonType)((uint)MinionSummonManager.FirstInitialDailyReward + day - 1));
        return $"Dynamic/DailyRewardsInitial{config.elementType}Star{config.baseStarCount}Asc{config.ascension}";
    }

    public void UpdateTimer(LanguageManager texts, TimeSpan diff) => bottomText.Text = string.Format(texts.dailyRewardsBottomTexts[0], DateUtil.FormatAsCountdown(diff));
}
