/*
 * Pays the city's share of a finished combat, choosing by tutorial progress between a fixed stone
 * payment, a top-up of wood and a random resource. Stored resources and tokens go through Pay,
 * which adds the summary line and claims the reward in one go. Energy and gems instead go straight
 * into their generator, so that branch adds its own line.
 */
using ResourceType = Quenmara.PlayerWorld.ResourceType;

namespace Quenmara;

/// <summary>What the city gets from a combat.</summary>
public sealed partial class CombatRewards
{
    /// <summary>In seconds; a generator can be emptied so long after the last time.</summary>
    const uint TimeToCollect = PlayerWorld.MinTimeToCollectInSeconds;

    const uint MinutesPerHour = 60;

    /// <summary>
    /// The two tutorial branches pay after a loss too, as neither looks at isWinner or isGained.
    /// </summary>
    void PayResources()
    {
        var advisor = rules.advisorManager;
        if (!advisor.IsFirstTutorialCombatCompleted()) Store(ResourceType.Stone, Generator.WoodUpgrade[0].stone);
        else if (!advisor.IsSecondTutorialCombatCompleted()) PayForQuarry();
        else if (isGained)
        {
            if (isWinner && IsSummonPaid()) Pay(CommonReward.Type.NormalSummonToken, CommonReward.NormalSummonTokenCombatRewardValue);
            PayRandomResource();
        }
        if (!isWinner || !advisor.IsTutorialCompleted()) return;
        Pay(CommonReward.Type.WoodTimed, CommonReward.WoodAndStoneTimedCombatReward);
        Pay(CommonReward.Type.StoneTimed, CommonReward.WoodAndStoneTimedCombatReward);
    }

    /// <summary>Sure at the end of the tutorial, then by chance.</summary>
    bool IsSummonPaid() => rules.advisorManager.IsTutorialCompleted()
        ? rules.random.GetNormalizedRandomValue() < CommonReward.NormalSummonTokenCombatRewardProbability
        : rules.advisorManager.IsSpecialStoryCombatCompleted();

    /// <summary>The tutorial builds a quarry next: its wood is there, and the sawmill can be emptied.</summary>
    void PayForQuarry()
    {
        // Brings the sawmill up to now first, or the missing wood would be counted from an old
        // amount.
        player.playerWorld.UpdateCityGeneratorCapacities(now);
        var sawmill = player.playerWorld.generators[(int)ResourceType.Wood];
        uint needed = Generator.StoneUpgrade[0].wood;
        // The comparison also keeps the unsigned subtraction from wrapping: with 30 of 100 there,
        // 70 are paid.
        if (sawmill.currentCapacity < needed) Store(ResourceType.Wood, needed - sawmill.currentCapacity);
        if (now < sawmill.lastCollect.AddSeconds(TimeToCollect)) sawmill.lastCollect = now.AddSeconds(-TimeToCollect);
    }

    void PayRandomResource()
    {
        var type = combat.GetResourceRewardType();
        var generator = player.playerWorld.generators[(int)type];
        uint speed = generator.EstimateGenerationSpeed(now, player.playerWorld.regions);
        uint amount = ApplyBonus(type, generator.IsStoraged() ? GetStoragedAmount(type) : GetTimedAmount(type, speed));
        // Odd amounts go up to even, so a loser's half is exact: 7 becomes 8, then 4.
        amount += amount & 1;
        if (!isWinner) amount /= 2;
        if (generator.IsStoraged())
        {
            Store(type, NumberUtil.NumberRoundedToShortenedEncoding(amount));
            return;
        }
        generator.AddToCapacity(now, player.playerWorld.regions, amount);
        // Minutes round down: 30 made at 40 an hour show as 45. A generator at speed 0 shows 0
        // instead of dividing by it.
        lines.Add(new(new(type == ResourceType.Energy ? CommonReward.Type.Energy : CommonReward.Type.Gem, amount), speed == 0 ? 0 : amount * MinutesPerHour / speed));
    }

    /// <summary>By the level that the hero has by now.</summary>
    uint GetStoragedAmount(ResourceType type) =>
        CommonReward.BaseResourceReward[(int)player.heroLevel - 1] * CommonReward.StoragedResourceRewardMultiplier[(int)type];

    /// <summary>
    /// Rounds up: 30 minutes at 25 an hour are 12.5, so 13. The table starts at the first type that
    /// isn't stored.
    /// </summary>
    static uint GetTimedAmount(ResourceType type, uint speedPerHour) => (uint)decimal.Ceiling(
        CommonReward.BaseNonStoragedResourceCombatRewardInMinutes[(int)type - PlayerWorld.StoragedCount] * speedPerHour / (decimal)MinutesPerHour);

    /// <summary>That of the amulet.</summary>
    uint ApplyBonus(ResourceType type, uint amount)
    {
        // Relies on the bonus types following the order of ResourceType from Wood on.
        var bonus = player.rewardBonus.FirstOrDefault(bonus => bonus.type == Item.RewardBonusType.Wood + (byte)type);
        return bonus == null ? amount : amount * (bonus.value + 100) / 100;
    }

    void Store(ResourceType type, uint amount)
    {
        // Whatever isn't wood or stone is paid as gold, so only stored types belong here.
        var rewardType = type switch
        {
            ResourceType.Wood => CommonReward.Type.Wood,
            ResourceType.Stone => CommonReward.Type.Stone,
            _ => CommonReward.Type.Gold,
        };
        Pay(rewardType, amount);
    }
}
