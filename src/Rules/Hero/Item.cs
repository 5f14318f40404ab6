namespace Quenmara;

/// <summary>Something to wear.</summary>
public sealed partial class Item : IStringEncodable, IComparable<Item>
{
    public const int MaxRewardBonus = 2;
    public const int MaxSocketCount = 2;

    public Slot slot;
    public Rarity rarity;
    public uint setId;

    /// <summary>The hero's level that it was made for.</summary>
    public uint level;

    /// <summary>1 until the player has seen it.</summary>
    public byte isNew;

    /// <summary>By <see cref="Element.ElementType"/>.</summary>
    public uint[] stats = new uint[(int)Element.ElementType.Count];

    public uint healthPoints;
    public uint criticalChance;
    public uint criticalDamage;
    public RewardBonus[] rewardBonus = ArrayUtil.InitializeAllValues(new RewardBonus[MaxRewardBonus]);
    public Ultimate ultimate;

    /// <summary>How many of the gems have a socket. Their gems stand in front, the empty sockets behind them.</summary>
    public uint socketCount;

    public readonly Gem[] gems = ArrayUtil.InitializeAllValues(new Gem[MaxSocketCount]);

    public IEnumerable<Gem> Sockets => gems.Take((int)socketCount);

    public IEnumerable<Gem> InsertedGems => Sockets.Where(gem => gem.level > 0);

    /// <summary>Whether it is drawn on the hero.</summary>
    public bool IsVisible() => slot <= LastVisible;

    /// <summary>The stat with what the gems of its element add.</summary>
    public uint GetStat(Element.ElementType element)
    {
        float stat = stats[(int)element];
        foreach (var gem in InsertedGems)
            if (gem.type == element) stat *= (Player.GetGemBoost(gem.level) + 100) / 100f;
        return (uint)stat;
    }

    /// <summary>All stats, without gems.</summary>
    public uint GetTotalStats() => stats.Aggregate((sum, stat) => sum + stat);

    public bool HasAnyEmptySocket() => Sockets.Any(gem => gem.level == 0);

    public bool HasAnyGem() => InsertedGems.Any();

    /// <summary>Fills the first empty socket; there must be one.</summary>
    public void InsertGem(uint gemLevel, Element.ElementType element)
    {
        var gem = Sockets.First(gem => gem.level == 0);
        gem.level = gemLevel;
        gem.type = element;
    }

    /// <summary>Empties a socket; the gems behind it move up.</summary>
    public void RemoveGem(uint socketId)
    {
        for (uint socket = socketId; socket + 1 < socketCount; socket++)
        {
            gems[socket].level = gems[socket + 1].level;
            gems[socket].type = gems[socket + 1].type;
        }
        gems[socketCount - 1].level = 0;
    }

    /// <summary>New and strong items are the greatest; sets and slots count backwards.</summary>
    public int CompareTo(Item? other) => other == null
        ? -1
        : (isNew, level, rarity, other.setId, other.slot).CompareTo((other.isNew, other.level, other.rarity, setId, slot));
}
