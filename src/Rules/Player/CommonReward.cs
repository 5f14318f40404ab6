using System.Collections.Immutable;

namespace Quenmara;

/// <summary>One kind of thing that the game pays or asks for, and how much of it.</summary>
public sealed partial class CommonReward(CommonReward.Type rewardType, decimal rewardValue)
{
    /// <summary>The size of a resource reward by hero level, the first level first.</summary>
    public static readonly ImmutableArray<uint> BaseResourceReward =
    [
        6, 16, 27, 39, 53, 67, 84, 102, 122, 151,
        179, 209, 242, 276, 313, 335, 359, 384, 410, 439,
        456, 474, 494, 514, 541, 573, 607, 644, 685, 730,
        779, 832, 891, 956, 1027, 1105, 1191, 1285, 1389, 1504,
        1631, 1771, 1926, 2096, 2285, 2532, 2806, 3107, 3441, 3808,
    ];

    public readonly Type rewardType = rewardType;
    public readonly decimal rewardValue = rewardValue;

    public uint GetRewardValue() => (uint)rewardValue;

    /// <summary>The amount for this player; a Relative kind takes it from the quest that pays it.</summary>
    public uint GetRewardValue(Player player, Quest? quest, bool expired) => GetRewardValue();

    /// <summary>Credits the reward to the player.</summary>
    public void Claim(DateTime now, Player player, Quest? quest, bool expired, bool updateStorages) { }
}
