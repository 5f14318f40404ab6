using System.Collections.Immutable;

namespace Quenmara;

/// <summary>A minion that the player owns.</summary>
public sealed partial class PlayerMinionCard(Player player) : IStringEncodable, IComparable<PlayerMinionCard>
{
    public const uint MaxFitness = 3;

    /// <summary>In pieces of the card's element.</summary>
    public const uint AttackBoostCost = 10;

    // In percent.
    public const uint AttackBoostInPercent = 10;
    public const uint UltimateReflectionValue = 50;
    public const uint UltimateNukeValue = 50;
    public const uint UltimateOverpowerValue = 125;
    public const uint UltimateShieldValue = 150;

    /// <summary>What is left of the attack, by fitness, from 1 on.</summary>
    public static readonly ImmutableArray<decimal> FitnessAttackLimits = [0.90m, 0.95m, 1];

    /// <summary>The part of the hero's critical chance that a minion has, by stars, from 1 on.</summary>
    public static readonly ImmutableArray<decimal> CriticalChanceMultipliers = [0.10m, 0.20m, 0.30m, 0.40m, 0.50m];

    public readonly Player player = player;
    public Type type = Type.Count;

    /// <summary>1 for a card that was never ascended.</summary>
    public uint ascension = 1;

    /// <summary>Gathered since the last ascension.</summary>
    public uint xp;

    public bool isNew;

    /// <summary>The points that the card has lost; 0 is fully fit.</summary>
    public uint fitness;

    public bool isOnRiftHand;

    /// <summary>Follows from type, ascension and experience; a card without a type has none.</summary>
    public PerXpData perXpData = null!;

    public PlayerMinionCard(Player player, Type type, uint ascension, bool isNew, uint fitness, bool isOnRiftHand) : this(player)
    {
        this.type = type;
        this.ascension = ascension;
        this.isNew = isNew;
        this.fitness = fitness;
        this.isOnRiftHand = isOnRiftHand;
        UpdatePerXpData();
    }

    public static uint CalculateBaseStats(Type type, Player player) =>
        player.stats[(int)PlayerMinionPool.CardDescs[(int)type].elementType];

    public static PerPlayerData CalculatePerPlayerData(PerXpData perXpData, uint baseStats)
    {
        uint attack = (uint)(perXpData.relativeAttack * baseStats);
        return new(attack, attack * (100 + AttackBoostInPercent) / 100, (uint)(perXpData.relativeArmor * baseStats));
    }

    public Desc GetDesc() => PlayerMinionPool.CardDescs[(int)type];

    public PerPlayerData GetPerPlayerData() => CalculatePerPlayerData(perXpData);

    /// <summary>What the card would fight with if it stood there.</summary>
    public PerPlayerData CalculatePerPlayerData(PerXpData perXpData) => CalculatePerPlayerData(perXpData, CalculateBaseStats(type, player));

    public uint GetFitness() => MaxFitness - fitness;

    public void DecrementFitness() => fitness = Math.Min(fitness + 1, MaxFitness);

    public void IncrementFitness() => fitness = Math.Max(fitness, 1) - 1;

    public void RestoreMaxFitness() => fitness = 0;

    /// <summary>An exhausted card doesn't fight, but it is shown, with the lowest limit.</summary>
    public decimal GetFitnessAttackLimit() => FitnessAttackLimits[(int)Math.Max(GetFitness(), 1) - 1];

    /// <summary>The order in which lists are filled from their end: the greatest card is shown first.</summary>
    public int CompareTo(PlayerMinionCard? other)
    {
        if (other == null) return 1;
        var (desc, otherDesc) = (GetDesc(), other.GetDesc());
        return (perXpData.power, otherDesc.elementType, desc.starCount, other.type)
            .CompareTo((other.perXpData.power, desc.elementType, otherDesc.starCount, type));
    }

    public string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy)
        .Add((uint)type).Add(ascension).Add(xp).Add(fitness).Add(isOnRiftHand).Add(isNew).ToString();

    /// <summary>For the server's log of combats.</summary>
    public string EncodeAsStringForLogCombat() =>
        new SaveWriter(0).Add((uint)type).Add(ascension).Add(fitness).Add(perXpData.level).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        if (Patch.Execute(this, str, levelInHierarchy)) return;
        var reader = new SaveReader(str, levelInHierarchy);
        ReadProgress(reader, str);
        fitness = reader.ReadNumber();
        isOnRiftHand = reader.ReadFlag();
        isNew = reader.ReadFlag();
        if (fitness > MaxFitness) throw new FormatException($"No card can have lost {fitness} points of fitness: \"{str}\"");
    }

    /// <summary>Reads the layout from before version 0.12.0.</summary>
    public void DecodeFromString_0(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        ReadProgress(reader, str);
        isNew = reader.ReadFlag();
        (fitness, isOnRiftHand) = (0, false);
    }

    void ReadProgress(SaveReader reader, string str)
    {
        uint number = reader.ReadNumber();
        if (number >= (uint)Type.Count) throw new FormatException($"There is no card of type {number}: \"{str}\"");
        type = (Type)number;
        ascension = reader.ReadNumber();
        if (ascension == 0 || ascension > GetAscensionCount()) throw new FormatException($"{type} has no ascension {ascension}: \"{str}\"");
        xp = reader.ReadNumber();
        UpdatePerXpData();
    }

    void UpdatePerXpData() => perXpData = CalculatePerXpData(type, ascension, xp);
}
