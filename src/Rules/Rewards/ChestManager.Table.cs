using System.Collections.Immutable;

namespace Quenmara;

public sealed partial class ChestManager
{
    // Duels give a chest after so many that were fought, and another after so many that were won.
    public const uint NumberOfCombatsForChest = 5;
    public const ChestType ChestTypeAfterNumberOfCombatsForChest = ChestType.Common;
    public const uint NumberOfWinsForChest = 5;
    public const ChestType ChestTypeAfterNumberOfWinsForChest = ChestType.Uncommon;

    public const ChestType PeriodicalChestType = ChestType.Common;

    /// <summary>In hours.</summary>
    public const uint PeriodicalChestFrequency = 4;

    public const int ChestAfterWarCount = 2;

    /// <summary>In the order of the store.</summary>
    public static readonly ImmutableArray<ChestType> ChestTypeForSale = [ChestType.Common, ChestType.Uncommon, ChestType.Magic];

    /// <summary>By the hero's level before, from 0 on: the highlights come with every fifth level.</summary>
    public static readonly ImmutableArray<ChestType> ChestTypeAfterLevelUp =
    [
        ChestType.Common, ChestType.Magic, ChestType.Uncommon, ChestType.Uncommon, ChestType.Epic,
        ChestType.Uncommon, ChestType.Uncommon, ChestType.Uncommon, ChestType.Uncommon, ChestType.Legendary,
        ChestType.Uncommon, ChestType.Uncommon, ChestType.Uncommon, ChestType.Uncommon, ChestType.Epic,
        ChestType.Uncommon, ChestType.Uncommon, ChestType.Uncommon, ChestType.Uncommon, ChestType.Legendary,
        ChestType.Uncommon, ChestType.Uncommon, ChestType.Uncommon, ChestType.Uncommon, ChestType.Magic,
        ChestType.Uncommon, ChestType.Uncommon, ChestType.Uncommon, ChestType.Uncommon, ChestType.Epic,
        ChestType.Uncommon, ChestType.Uncommon, ChestType.Uncommon, ChestType.Uncommon, ChestType.Magic,
        ChestType.Uncommon, ChestType.Uncommon, ChestType.Uncommon, ChestType.Uncommon, ChestType.Epic,
        ChestType.Uncommon, ChestType.Uncommon, ChestType.Uncommon, ChestType.Uncommon, ChestType.Magic,
        ChestType.Uncommon, ChestType.Uncommon, ChestType.Uncommon, ChestType.Uncommon, ChestType.Epic,
    ];

    /// <summary>By war rank, the first rank first.</summary>
    public static readonly ChestType[,] ChestTypeAfterWar =
    {
        { ChestType.Common, ChestType.Common },
        { ChestType.Common, ChestType.Common },
        { ChestType.Common, ChestType.Uncommon },
        { ChestType.Common, ChestType.Uncommon },
        { ChestType.Uncommon, ChestType.Uncommon },
        { ChestType.Uncommon, ChestType.Magic },
        { ChestType.Magic, ChestType.Magic },
        { ChestType.Magic, ChestType.Epic },
        { ChestType.Epic, ChestType.Epic },
        { ChestType.Epic, ChestType.Legendary },
    };

    /// <summary>How many steps an item may be rarer than its chest, and how likely that is.</summary>
    static readonly ImmutableArray<uint> RarityMod = [2, 1, 0];

    static readonly float[] RarityCdf = [0.02f, 0.07f, 1];
}
