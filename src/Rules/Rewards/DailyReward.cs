using System.Collections.Immutable;

namespace Quenmara;

/// <summary>
/// What the player gets for coming back: a bundle on each of the first seven days, whatever lies between them, and
/// another for every day of a streak, which begins anew after three days or a missed one.
/// </summary>
public sealed partial class DailyReward(Player player) : IStringEncodable
{
    public const uint InitialRewardDayCount = 7;
    public const uint StreakRewardDayCount = 3;

    public readonly Player player = player;

    /// <summary>The player asked for the rewards, and sees both screens.</summary>
    public bool dailyRewardTriggeredByUser;

    // Game days of the last claims, and how many were made. A finished streak counts from 0 again.
    public uint initialRewardDay;
    public uint initialRewardIndex;
    public uint streakRewardDay;
    public uint streakRewardIndex;

    /// <summary>The variant of the streak's table, from 1 on; 0 while none was drawn.</summary>
    public uint streakRewardType;

    /// <summary>Which reward waits; Count for none.</summary>
    public Type IsRewardReady(DateTime now)
    {
        uint today = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        if (initialRewardDay < today && InitialRewardPossible()) return Type.Initial;
        return streakRewardDay < today ? Type.Streak : Type.Count;
    }

    /// <summary>A claim would pay now. What the first days summon would only be shown during the tutorial, so they wait for its end.</summary>
    public bool IsDue(DateTime now, Type type)
    {
        uint today = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        return type == Type.Streak ? streakRewardDay < today
            : initialRewardDay < today && InitialRewardPossible() && player.rules.advisorManager.IsTutorialCompleted();
    }

    public bool InitialRewardPossible() => initialRewardIndex < InitialRewardDayCount;

    /// <summary>
    /// Pays the day's bundle, once. Tells which day of its track it was, from 1 on, or 0 if there was nothing to pay.
    /// The reward type is the variant that the streak's screen shows.
    /// </summary>
    public uint TryClaim(DateTime now, Type type, out uint rewardType)
    {
        if (type == Type.Streak) return TryClaimStreak(now, out rewardType);
        rewardType = 0;
        return TryClaimInitial(now);
    }

    public string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy)
        .Add(initialRewardDay).Add(initialRewardIndex).Add(streakRewardDay).Add(streakRewardIndex).Add(streakRewardType).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        initialRewardDay = reader.ReadNumber();
        initialRewardIndex = reader.ReadNumber();
        streakRewardDay = reader.ReadNumber();
        streakRewardIndex = reader.ReadNumber();
        streakRewardType = reader.ReadNumber();
    }

    uint TryClaimInitial(DateTime now)
    {
        if (!IsDue(now, Type.Initial)) return 0;
        initialRewardDay = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        var summonType = (MinionSummonManager.SummonType)((uint)MinionSummonManager.FirstInitialDailyReward + initialRewardIndex);
        initialRewardIndex++;
        player.rules.minionSummonManager.AddMinionsToSummon(summonType, 1, MinionSummonManager.SummonTypeCategory.Single);
        Pay(now, InitialRewards[(int)initialRewardIndex - 1]);
        player.SaveAtOnce(nameof(DailyReward));
        return initialRewardIndex;
    }

    uint TryClaimStreak(DateTime now, out uint rewardType)
    {
        uint today = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        if (!IsDue(now, Type.Streak))
        {
            rewardType = streakRewardType;
            return 0;
        }
        bool isDayMissed = streakRewardIndex > 0 && today > streakRewardDay + 1;
        if (isDayMissed) (streakRewardIndex, streakRewardType) = (0, 0);
        if (streakRewardType == 0) DrawStreakRewardType();
        rewardType = streakRewardType;
        streakRewardDay = today;
        uint day = ++streakRewardIndex;
        if (day == StreakRewardDayCount)
        {
            streakRewardIndex = 0;
            DrawStreakRewardType();
        }
        Pay(now, StreakRewards[(int)rewardType - 1][(int)day - 1]);
        return day;
    }

    void DrawStreakRewardType() =>
        streakRewardType = player.rules.random.GetRandomValueFromRange(0, (uint)StreakRewards.Length) + 1;

    void Pay(DateTime now, ImmutableArray<CommonReward> rewards)
    {
        foreach (var reward in rewards) reward.Claim(now, player, quest: null, expired: false, updateStorages: false);
        player.rules.saves.SaveDelayed();
    }
}
