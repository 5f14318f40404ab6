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

    // What a combat pays, out of which its summary draws.
    public const uint WoodAndStoneTimedCombatReward = 600;
    public const uint NormalSummonTokenCombatRewardValue = 25;
    public const float NormalSummonTokenCombatRewardProbability = 0.25f;
    public const float SecondMaterialCombatRewardProbability = 0.2f;

    /// <summary>Of <see cref="BaseResourceReward"/>, for wood, stone and gold.</summary>
    public static readonly ImmutableArray<uint> StoragedResourceRewardMultiplier = [3, 3, 3];

    /// <summary>Of what energy and gems are made in.</summary>
    public static readonly ImmutableArray<uint> BaseNonStoragedResourceCombatRewardInMinutes = [20, 30];

    // By a material's rarity.
    public static readonly ImmutableArray<float> FirstMaterialCombatRewardCdf = [0.6f, 0.9f, 1, 1, 1];
    public static readonly ImmutableArray<float> SecondMaterialCombatRewardCdf = [0.4f, 0.7f, 0.9f, 1, 1];

    public readonly Type rewardType = rewardType;
    public readonly decimal rewardValue = rewardValue;

    /// <summary>Told by the time of its making, not by a number.</summary>
    public bool IsTimed => rewardType is Type.WoodTimed or Type.StoneTimed or Type.GoldTimed;

    public uint GetRewardValue() => (uint)rewardValue;

    /// <summary>The amount for this player; a Relative kind takes it from the quest that pays it.</summary>
    public uint GetRewardValue(Player player, Quest? quest, bool expired) =>
        rewardType is Type.WoodRelative or Type.StoneRelative or Type.GoldRelative
            ? QuestManager.GetPeriodicalQuestReward(quest!.type, expired ? quest.initialXp : player.questInfo.initialXp[(int)quest.type])
            : GetRewardValue();

    /// <summary>How much of it the player has, of what things cost.</summary>
    public uint GetHeldAmount(Player player) => rewardType switch
    {
        Type.Wood => player.playerWorld.storages[(int)PlayerWorld.ResourceType.Wood].currentCapacity,
        Type.Stone => player.playerWorld.storages[(int)PlayerWorld.ResourceType.Stone].currentCapacity,
        Type.Gold => player.playerWorld.storages[(int)PlayerWorld.ResourceType.Gold].currentCapacity,
        Type.RecruitToken => player.minionInfo.recruitToken,
        >= FirstMaterial and <= LastMaterial => player.minionInfo.materials[rewardType - FirstMaterial],
        _ => 0,
    };

    /// <summary>The amount as the player reads it; not for Relative kinds.</summary>
    public string GetRewardValueString(GameRules rules) => GetRewardValueString(rules, rules.player, quest: null, expired: false);

    /// <summary>The amount as the player reads it.</summary>
    public string GetRewardValueString(GameRules rules, Player player, Quest? quest, bool expired)
    {
        uint value = GetRewardValue(player, quest, expired);
        return IsTimed ? DateUtil.FormatAsCountdown(0, 0, value)
            : rewardType == Type.Gem ? string.Format(rules.languageManager.questRewardGem, value)
            : NumberUtil.NumberWithShortendEncoding(value, forceDisplayDecimalPlaces: false);
    }
}
