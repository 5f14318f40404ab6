namespace Quenmara;

/// <summary>Something to wear.</summary>
public sealed partial class Item : IStringEncodable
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

    /// <summary>How many of the gems have a socket.</summary>
    public uint socketCount;

    public readonly Gem[] gems = ArrayUtil.InitializeAllValues(new Gem[MaxSocketCount]);

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
