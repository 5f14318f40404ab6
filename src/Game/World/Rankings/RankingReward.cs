namespace Quenmara;

/// <summary>A reward, and how much of it the player would win or lose.</summary>
public sealed class RankingReward : Column
{
    readonly Image rewardIcon = new() { Size = new(88) };
    readonly Label rewardValueText = new() { Style = Theme.Outlined(40), Lines = 1 };

    public RankingReward() => Children = [rewardIcon, rewardValueText];

    public void Init(CommonReward.Type rewardType, int rewardValue)
    {
        rewardIcon.PictureName = CommonReward.GetIconSprite(rewardType);
        NumberUtil.NumberWithSeparatorWithColorCoding(rewardValue, rewardValueText);
    }
}
