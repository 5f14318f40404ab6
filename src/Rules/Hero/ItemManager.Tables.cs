using System.Collections.Immutable;

namespace Quenmara;

public sealed partial class ItemManager
{
    /// <summary>By <see cref="Item.Slot"/>: the hero's level that opens it.</summary>
    public static readonly ImmutableArray<uint> ItemSlotReq = [1, 1, 1, 1, 5, 10, 15];

    // The level from which an item may have it: the first reward bonus, the first ultimate and so on.
    public static readonly ImmutableArray<uint> RewardBonusReq = [5, 5, 5, 7, 9, 11];
    public static readonly ImmutableArray<uint> UltimateReq = [10, 10, 12, 12, 14, 14, 16, 16, 18, 20];

    // What a hero finds first, one after the other.
    public static readonly ImmutableArray<Item.Slot> FirstItemSlots = [Item.Slot.Torso, Item.Slot.Belt, Item.Slot.Hands, Item.Slot.Legs];
    public static readonly ImmutableArray<uint> FirstItemSetIds = [2, 0, 3, 3];

    // By SetBonusType: how many items of a set it takes, and what they add, in percent.
    public static readonly ImmutableArray<uint> SetBonusSlotCountReq = [3, 5, 7];
    public static readonly ImmutableArray<uint> SetBonusValue = [3, 4, 5];

    /// <summary>For items that favour no slot.</summary>
    public static readonly uint[] BestItemsEqual = new uint[(int)Item.Slot.Count];

    const float ElementStatInitial = 200;
    const float ElementStatMultiplier = 1.05f;

    /// <summary>In percent, up and down.</summary>
    const float ElementStatRange = 1;

    const float HealthMultiplier = 5;
    const float HealthPartFromMidElement = 0.6f;
    const uint CriticalReq = 3;
    const uint SocketReq = 9;

    // By rarity.
    static readonly float[] RarityMultiplier = [0.91f, 1, 1.1f, 1.25f, 1.45f];

    // The shares of the five stats, in percent of their sum: a special one, and any other.
    static readonly float[] SpecialStatPart = [25, 25, 25, 25, 25];
    static readonly float[] OtherStatPart = [18.75f, 18.75f, 18.75f, 16.67f, 16.67f];
    static readonly int[] SpecialElementCount = [1, 1, 1, 2, 2];

    // Three values for each rarity, which are drawn alike often.
    static readonly float[] ValueCdf = [0.33f, 0.67f, 1];
    static readonly uint[][] CriticalValue = [[0, 1, 2], [1, 2, 3], [3, 4, 5], [5, 6, 7], [7, 8, 9]];
    static readonly uint[][] XpVpRewardBonusValue = [[2, 3, 4], [4, 5, 6], [6, 7, 8], [8, 9, 10], [10, 11, 12]];
    static readonly uint[][] ResourceRewardBonusValue = [[20, 25, 30], [25, 30, 35], [30, 35, 40], [35, 40, 45], [40, 45, 50]];

    /// <summary>The chances of two sockets, of one and of none.</summary>
    static readonly float[][] SocketCdf = [[0, 0.3f, 1], [0, 0.5f, 1], [0, 0.7f, 1], [0.15f, 0.85f, 1], [0.3f, 1, 1]];
}
