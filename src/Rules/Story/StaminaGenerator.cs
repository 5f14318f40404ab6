/*
 * Keeps a stamina balance in thousandths of a point, so that the refill of 5 thousandths a second
 * needs no fractions. Nothing runs in the background: UpdateCurrentCapacity works out what the
 * time since lastUpdate has brought, and Use, AddExternal and Refill work on the balance as it
 * then stands. Callers who need the present balance update first, as StoryInfo does in GetStamina.
 */
using System.Collections.Immutable;

namespace Quenmara;

/// <summary>The bank of what story combats cost. It refills over time, and rewards may fill it further.</summary>
public sealed class StaminaGenerator : IStringEncodable
{
    public const uint CapacityResolution = 1000;
    public const uint InitialMaxCapacity = 72;

    const uint ScaledStaminaPerSecond = 5;

    public const uint PerHour = ScaledStaminaPerSecond * DateUtil.PerHourSecondCount / CapacityResolution;

    /// <summary>Up to which level each level adds how much to the maximum.</summary>
    public static readonly ImmutableArray<(uint upToLevel, uint perLevel)> IncrementMaxCapacity = [(10, 2), (100, 1)];

    /// <summary>By <see cref="CombatManager.CombatResult"/>, then by <see cref="BotPvp.Difficulty"/>.</summary>
    public static readonly ImmutableArray<ImmutableArray<uint>> PvpReward = [[0, 1, 2], [2, 3, 4]];

    public uint level = 1;

    /// <summary>In thousandths.</summary>
    public uint currentCapacityScaled;

    /// <summary>
    /// StoryInfo.Load takes this value as the sign of a new player, and fills the bank.
    /// </summary>
    public DateTime lastUpdate = DateUtil.MinValue;

    /// <summary>Up to which it refills by itself.</summary>
    public uint maxCapacity => CalculateMaxCapacity(level);

    public uint currentCapacity => currentCapacityScaled / CapacityResolution;

    /// <summary>
    /// Levels count from 1, where the maximum is 72. Level 10 gives 72 + 9 * 2 = 90, level 12 gives
    /// 90 + 2 * 1 = 92, and from level 100 on it stays at 180.
    /// </summary>
    public static uint CalculateMaxCapacity(uint level)
    {
        var (capacity, from) = (InitialMaxCapacity, 1u);
        foreach (var (upToLevel, perLevel) in IncrementMaxCapacity)
        {
            if (level <= upToLevel) return capacity + (level - from) * perLevel;
            capacity += (upToLevel - from) * perLevel;
            from = upToLevel;
        }
        return capacity;
    }

    public static uint GetPvpReward(CombatManager.CombatResult combatResult, BotPvp.Difficulty difficulty) =>
        PvpReward[(int)combatResult][(int)difficulty];

    public void LevelUp() => level++;

    public void UpdateCurrentCapacity(DateTime now)
    {
        // A bank at or above its maximum skips the cap below too, which would cut off what rewards
        // have put on top.
        if (now > lastUpdate && currentCapacity < maxCapacity)
        {
            long seconds = (now - lastUpdate).Ticks / TimeSpan.TicksPerSecond;
            // Counted in long, because a long absence can bring more than a uint holds before the
            // cap.
            long refilled = currentCapacityScaled + seconds * ScaledStaminaPerSecond;
            currentCapacityScaled = (uint)Math.Min(refilled, maxCapacity * CapacityResolution);
        }
        // Moves on even when the bank is full, or that time would be credited after the next
        // payment.
        lastUpdate = now;
    }

    public void AddExternal(uint value) => currentCapacityScaled += value * CapacityResolution;

    /// <summary>Pays, and tells whether there was enough.</summary>
    public bool Use(uint value)
    {
        // Whole points are compared, and loose thousandths stay: from 5400, a cost of 5 leaves
        // 400.
        if (currentCapacity < value) return false;
        currentCapacityScaled -= value * CapacityResolution;
        return true;
    }

    public void Refill()
    {
        if (currentCapacity < maxCapacity) currentCapacityScaled = maxCapacity * CapacityResolution;
    }

    public string EncodeAsString(uint levelInHierarchy) =>
        new SaveWriter(levelInHierarchy).Add(level).Add(currentCapacityScaled).Add(lastUpdate).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        level = reader.ReadNumber();
        currentCapacityScaled = reader.ReadNumber();
        lastUpdate = reader.ReadTime();
    }
}
