using System.Collections.Immutable;

namespace Quenmara;

/// <summary>
/// Produces victory points for some hours after each collection. The bonus wheel multiplies them for a while.
/// </summary>
public sealed class VpGenerator : IStringEncodable
{
    public const uint StartingMaxCapacityInHours = 4;
    public const uint InternalMaxCapacity = 20_000_000;

    /// <summary>Amounts are counted in tenths.</summary>
    public const uint CapacityResolution = 10;

    public const uint VpToParentInPercentage = 10;
    public const uint BonusPeriodLengthInHours = 2;
    public const uint BonusFreeSpinLengthInHours = 3;

    /// <summary>Before boosts, by <see cref="CombatManager.CombatResult"/> and <see cref="BotPvp.Difficulty"/>.</summary>
    public static readonly uint[,] ActiveVp = { { 3600, 4500, 5400 }, { 7200, 10800, 14400 } };

    // What the bonus wheel gives, and how likely.
    public static readonly ImmutableArray<float> BonusMultiplierCdf = [0.5f, 0.875f, 1];
    public static readonly ImmutableArray<uint> BonusMultiplierValues = [2, 3, 4];

    /// <summary>In tenths.</summary>
    public uint currentCapacityScaled;

    /// <summary>The part that came from referred friends.</summary>
    public uint refFriendCapacity;

    public DateTime lastUpdate = DateUtil.MinValue;
    public DateTime lastCollect = DateUtil.MinValue;
    public DateTime activeUntil = DateUtil.MinValue;
    public DateTime bonusStartDateTime;
    public DateTime bonusEndDateTime;
    public DateTime freeSpinDateTime = DateUtil.MinValue;

    /// <summary>1 while the bonus wheel gives nothing.</summary>
    public uint bonusMultiplier;

    /// <summary>By time slot.</summary>
    public readonly SortedList<uint, MultiplierSlotBonus> speedUps = [];

    public VpGenerator() => SetBonus(DateUtil.MinValue, 1);

    public uint currentCapacity => currentCapacityScaled / CapacityResolution;

    public static uint GetMaxCapacityInHours(uint warRoomLevel) => StartingMaxCapacityInHours + warRoomLevel;

    /// <summary>What the player who referred this one gets of some points.</summary>
    public static uint VpToParent(uint value) => value * VpToParentInPercentage / 100;

    public void ZeroCapacity()
    {
        currentCapacityScaled = 0;
        refFriendCapacity = 0;
    }

    /// <summary>Produces for the time since the last update.</summary>
    public void UpdateCurrentCapacity(DateTime now)
    {
        var end = activeUntil < now ? activeUntil : now;
        while (lastUpdate < end && currentCapacity < InternalMaxCapacity) ProduceUntilChange(end);
        lastUpdate = now;
        MultiplierSlotBonus.CleanUp(speedUps, now);
    }

    /// <summary>Friends' points come whether the generator works or not.</summary>
    public void AddRefFriendVp(uint value)
    {
        uint added = Math.Min(value, InternalMaxCapacity - currentCapacity);
        currentCapacityScaled += added * CapacityResolution;
        refFriendCapacity += added;
    }

    /// <summary>The wheel has been spun. The generator has to be up to date.</summary>
    public void SetBonus(DateTime startDateTime, uint multiplier)
    {
        bonusStartDateTime = startDateTime;
        bonusEndDateTime = startDateTime.AddHours(BonusPeriodLengthInHours);
        bonusMultiplier = multiplier;
        if (multiplier > 1) freeSpinDateTime = startDateTime.AddHours(BonusFreeSpinLengthInHours);
    }

    public bool IsBonusActive(DateTime now) => bonusStartDateTime <= now && now < bonusEndDateTime;

    public string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy)
        .Add(currentCapacityScaled).Add(refFriendCapacity).Add(lastUpdate).Add(lastCollect).Add(activeUntil)
        .Add(bonusStartDateTime).Add(bonusMultiplier).Add(speedUps.Values).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        currentCapacityScaled = reader.ReadNumber();
        refFriendCapacity = reader.ReadNumber();
        lastUpdate = reader.ReadTime();
        lastCollect = reader.ReadTime();
        activeUntil = reader.ReadTime();
        SetBonus(reader.ReadTime(), reader.ReadNumber());
        foreach (var speedUp in reader.ReadObjects(() => new MultiplierSlotBonus())) speedUp.AddTo(speedUps);
    }

    /// <summary>As far as the speed stays the same.</summary>
    void ProduceUntilChange(DateTime end)
    {
        var next = end;
        uint speedUp = MultiplierSlotBonus.GetMultiplier(speedUps, lastUpdate, ref next);
        bool isBonusActive = lastUpdate < bonusEndDateTime;
        if (isBonusActive && bonusEndDateTime < next) next = bonusEndDateTime;

        uint multiplier = speedUp * (isBonusActive ? bonusMultiplier : 1);
        uint seconds = (uint)((next - lastUpdate).Ticks / TimeSpan.TicksPerSecond);
        uint produced = (uint)((float)multiplier * CapacityResolution * seconds / SlotBonus.Unit);
        currentCapacityScaled = Math.Min(currentCapacityScaled + produced, InternalMaxCapacity * CapacityResolution);
        lastUpdate = next;
    }
}
