namespace Quenmara;

public sealed partial class ItemManager
{
    /// <summary>What a new item leaves out of its draws and its health.</summary>
    [Flags]
    public enum ItemProperty { None = 0, FixedStats = 1, FixedCriticalValue = 4, OmitPlayerMinionCardBoost = 8 }

    /// <summary>What the items of a set add, each with more of them worn.</summary>
    public enum SetBonusType { Stats, HealthPoints, Critical }
}
