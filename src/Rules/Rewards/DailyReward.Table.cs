using System.Collections.Immutable;
using Reward = Quenmara.CommonReward.Type;

namespace Quenmara;

public sealed partial class DailyReward
{
    /// <summary>By day, the first day first. Each day also summons a minion.</summary>
    public static readonly ImmutableArray<ImmutableArray<CommonReward>> InitialRewards =
    [
        [new(Reward.RecruitToken, 50), new(Reward.SkinToken, 20), new(Reward.Gold, 50)],
        [new(Reward.CombatToken, 3), new(Reward.Stamina, 30), new(Reward.VictoryPoints, 30000)],
        [new(Reward.Diamond, 10), new(Reward.Energy, 3), new(Reward.Stamina, 20)],
        [new(Reward.SkinToken, 30), new(Reward.WoodTimed, 3600), new(Reward.StoneTimed, 3600)],
        [new(Reward.Diamond, 20), new(Reward.CombatToken, 5), new(Reward.VictoryPoints, 40000)],
        [new(Reward.GoldTimed, 7200), new(Reward.Energy, 5), new(Reward.Stamina, 30)],
        [new(Reward.Diamond, 30), new(Reward.Gem, 1), new(Reward.VictoryPoints, 50000)],
    ];

    /// <summary>By variant, then by day of the streak, the first ones first.</summary>
    public static readonly ImmutableArray<ImmutableArray<ImmutableArray<CommonReward>>> StreakRewards =
    [
        [
            [new(Reward.NormalSummonToken, 25), new(Reward.RecruitToken, 20), new(Reward.VictoryPoints, 10000)],
            [new(Reward.NormalSummonToken, 50), new(Reward.RecruitToken, 30), new(Reward.VictoryPoints, 20000)],
            [new(Reward.SpecialSummonToken, 20), new(Reward.RecruitToken, 50), new(Reward.VictoryPoints, 30000)],
        ],
    ];
}
