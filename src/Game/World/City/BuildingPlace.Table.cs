/*
 * Fixes where the city's buildings stand and which picture each takes on as its level rises.
 * BuildingView picks a look through LookAt, which returns the last entry whose level is not above
 * the building's. Each list must therefore stay in rising order and begin no higher than the
 * lowest level asked for, or Last throws. CityMarks reads Bubble for generators and Bar for
 * storages; a point left out is (0, 0).
 */
namespace Quenmara;

using static MovingPart;

// Written like a map: who draws a building anew finds here where it stands.
public sealed partial record BuildingPlace
{
    /// <summary>
    /// The first number of a look is the level from which it holds, not the number in the picture's
    /// name: levels 1 to 3 show GemGenerator0, level 5 shows GemGenerator4. While the building is
    /// locked, ShowLook swaps in LockedPicture and drops the parts, but keeps the middle of the
    /// look for its level.
    /// </summary>
    public static readonly BuildingPlace GemMine = new()
    {
        Sign = new(2.4f, 2.72f), Bubble = new(3.02f, 4.1f),
        LockedPicture = "City/GemGeneratorLocked",
        Looks =
        [
            new(0,  "City/GemGeneratorConstruction", 3.05f, 4.07f, FlagGold(175, 209.7f, 0.8f)),
            new(1,  "City/GemGenerator0",            3.05f, 4.07f),
            new(4,  "City/GemGenerator4",            3.05f, 4.07f),
            new(7,  "City/GemGenerator7",            3.05f, 4.07f),
            new(10, "City/GemGenerator10",           3.05f, 4.07f),
        ],
    };

    /// <summary>
    /// Parts belong to one look and are made anew when the look changes. The flag of level 0 is
    /// thus gone at levels 1 to 3 and returns at 4 only because it is listed again. Level 4 also
    /// has its own middle, 5.96 instead of 5.44.
    /// </summary>
    public static readonly BuildingPlace GoldMine = new()
    {
        Sign = new(4.82f, 2.36f), Bubble = new(5.54f, 3.78f),
        Looks =
        [
            new(0,  "City/GoldGeneratorConstruction", 5.44f, 3.43f, FlagGold(173, 174.7f, 0.8f)),
            new(1,  "City/GoldGenerator1",            5.44f, 3.43f),
            new(2,  "City/GoldGenerator2",            5.44f, 3.43f),
            new(3,  "City/GoldGenerator3",            5.44f, 3.43f),
            new(4,  "City/GoldGenerator4",            5.96f, 3.43f, FlagGold(201, 192.5f, 0.8f)),
            new(5,  "City/GoldGenerator5",            5.44f, 3.43f, FlagGold(224, 192.5f, 0.8f)),
        ],
    };

    /// <summary>
    /// A gap between levels is filled by the look before it: level 11 still shows WoodGenerator6
    /// with its smoke, and level 12 drops the smoke.
    /// </summary>
    public static readonly BuildingPlace Sawmill = new()
    {
        Sign = new(-5.73f, 1), Bubble = new(-5.85f, 3.1f),
        Looks =
        [
            new(0,  "City/WoodGeneratorConstruction", -5.51f, 2.08f, FlagGold(227.1f, 131.4f, 0.8f)),
            new(1,  "City/WoodGenerator1",            -5.92f, 2.33f, FlagGold(284, 149, 0.95f), WaterWheel(290, 266, 0.95f)),
            new(6,  "City/WoodGenerator6",            -5.92f, 2.33f, Smoke(262, 96), FlagGold(284, 144, 0.95f), WaterWheel(290, 266)),
            new(12, "City/WoodGenerator12",           -5.92f, 2.33f, FlagGold(284, 139, 0.95f), WaterWheel(290, 266, 1.05f)),
            new(18, "City/WoodGenerator18",           -5.92f, 2.33f, FlagGold(284, 141, 0.95f), WaterWheel(290, 273, 1.1f)),
        ],
    };

    /// <summary>
    /// The list starts at level 1, so a storage must come with at least that level; LookAt(0) would
    /// find nothing and throw. CityMarks puts the popup for collected goods at Bar plus (0.9, 0.6),
    /// here (-1.86, 1), so moving the bar moves both.
    /// </summary>
    public static readonly BuildingPlace TimberYard = new()
    {
        Sign = new(-3.08f, 0.46f), Bar = new(-2.76f, 0.4f),
        Looks =
        [
            new(1,  "City/WoodStorage1", -1.92f, 1.63f, FlagGold(100, 201, 0.9f)),
            new(2,  "City/WoodStorage2", -2.03f, 1.63f),
            new(3,  "City/WoodStorage3", -2.03f, 1.63f),
            new(4,  "City/WoodStorage4", -2.03f, 1.63f, FlagGold(80, 154.5f, 0.9f)),
            new(5,  "City/WoodStorage5", -2.03f, 1.63f, FlagGold(80, 154.5f, 0.9f)),
            new(6,  "City/WoodStorage6", -2.05f, 1.63f, FlagGold(318.1f, 139.8f, 0.93f), FlagGold(81.9f, 160.2f, 0.93f)),
            new(7,  "City/WoodStorage7", -2.05f, 1.63f, FlagGold(317.7f, 133.7f, 0.92f), FlagGold(84, 157.7f, 0.92f)),
            new(8,  "City/WoodStorage8", -2.14f, 1.99f, FlagGold(395.2f, 196.5f), FlagGold(141.2f, 226.5f)),
        ],
    };

    /// <summary>
    /// Sign and Bar belong to the place and not to a look, so they stand still while the middle
    /// goes from 5.04 to 5.12 and then to 4.77.
    /// </summary>
    public static readonly BuildingPlace Bank = new()
    {
        Sign = new(4.02f, -0.78f), Bar = new(4.36f, -0.84f),
        Looks =
        [
            new(1,  "City/GoldStorage1", 5.04f, 0.55f, FlagGold(190, 131, 0.9f)),
            new(2,  "City/GoldStorage2", 5.04f, 0.55f, FlagGold(195, 127.5f)),
            new(3,  "City/GoldStorage3", 5.04f, 0.55f, FlagGold(195, 113.5f)),
            new(4,  "City/GoldStorage4", 5.12f, 0.65f, FlagGold(171.9f, 65.1f, 0.98f)),
            new(5,  "City/GoldStorage5", 4.77f, 0.88f, FlagGold(253, 102, 1.05f)),
        ],
    };

    /// <summary>
    /// One Bubble serves all looks, though the middle shifts from -5.76 to -6.07 by level 10; a new
    /// picture has to suit that point too.
    /// </summary>
    public static readonly BuildingPlace Quarry = new()
    {
        Sign = new(-6.74f, -1.06f), Bubble = new(-5.48f, 0.02f),
        Looks =
        [
            new(0,  "City/StoneGeneratorConstruction", -5.76f, 0.07f, FlagGold(211, 228, 0.8f)),
            new(1,  "City/StoneGenerator1",            -5.76f, 0.07f),
            new(2,  "City/StoneGenerator2",            -5.76f, 0.07f),
            new(3,  "City/StoneGenerator3",            -5.76f, 0.07f),
            new(4,  "City/StoneGenerator4",            -5.76f, 0.07f),
            new(5,  "City/StoneGenerator5",            -5.79f, 0.07f),
            new(6,  "City/StoneGenerator6",            -5.79f, 0.07f),
            new(7,  "City/StoneGenerator7",            -5.79f, 0.07f),
            new(8,  "City/StoneGenerator8",            -5.93f, 0.15f, FlagBlue(328, 252.5f, 0.8f)),
            new(9,  "City/StoneGenerator9",            -5.93f, 0.15f, FlagBlue(328, 252.5f, 0.8f)),
            new(10, "City/StoneGenerator10",           -6.07f, 0.15f, FlagBlue(347, 260.5f, 0.8f)),
        ],
    };

    /// <summary>
    /// Neither generator nor storage, so it needs no Bubble or Bar. Up to level 7 each level has
    /// its own look; after that 8 to 13 share one, 14 to 19 the next, and 20 and above the last.
    /// </summary>
    public static readonly BuildingPlace CityHall = new()
    {
        Sign = new(-0.54f, -1.56f),
        Looks =
        [
            new(1,  "City/CityHall1",  0.58f, -0.27f, Smoke(195, 83), FlagBlue(245, 151, 0.9f)),
            new(2,  "City/CityHall2",  0.58f, -0.27f, Smoke(189, 62), FlagBlue(245, 131)),
            new(3,  "City/CityHall3",  0.36f, 0.03f,  Smoke(221, 77), FlagBlue(296, 157.5f)),
            new(4,  "City/CityHall4",  0.5f,  0.03f,  Smoke(193, 76), FlagBlue(122, 85.5f)),
            new(5,  "City/CityHall5",  0.31f, 0.28f,  Smoke(234, 113), FlagBlue(147, 227.5f)),
            new(6,  "City/CityHall6",  0.01f, 0.42f,  FlagBlue(289, 117, 1.1f)),
            new(7,  "City/CityHall7",  0.01f, 0.42f,  FlagBlue(289, 102, 1.1f)),
            new(8,  "City/CityHall8",  0.7f,  0.72f,  FlagGold(136.6f, 316.2f, 0.96f)),
            new(14, "City/CityHall14", 0.7f,  0.72f,  FlagGold(139.3f, 322.7f, 0.93f)),
            new(20, "City/CityHall20", 0.7f,  0.72f,  FlagGold(143.8f, 329.7f, 0.88f)),
        ],
    };

    /// <summary>
    /// ShowLook reads LockedPicture when IsUnlocked is false, so a building that can be locked must
    /// set it. At level 0 the locked picture stands at (6.67, -1.55), the middle of the
    /// construction look.
    /// </summary>
    public static readonly BuildingPlace WarRoom = new()
    {
        Sign = new(5.8f, -2.64f),
        LockedPicture = "City/WarRoomLocked",
        Looks =
        [
            new(0,  "City/WarRoomConstruction", 6.67f, -1.55f, FlagGold(295, 170, 0.8f)),
            new(1,  "City/WarRoom1",            6.56f, -1.28f, FlagRed(218, 136.1f), FlagRed(256, 234.8f)),
            new(2,  "City/WarRoom2",            6.78f, -1.17f, FlagRed(198, 131.5f)),
            new(3,  "City/WarRoom3",            6.81f, -0.87f, FlagRed(209, 138, 1.2f)),
        ],
    };

    /// <summary>
    /// With no Building behind it, ShowLook asks for level 0, and this one look serves for good.
    /// Sign can be left out because RefreshSign skips a view without a building, which leaves the
    /// sign inactive.
    /// </summary>
    public static readonly BuildingPlace Market = new()
    {
        Looks =
        [
            new(0,  "City/Market0", 3.38f, -2.36f, FlagGold(239, 259, 0.95f)),
        ],
    };

    /// <summary>
    /// Levels 3 to 7 share one middle, so only picture and flags change between them; level 8 moves
    /// it left to -5.74.
    /// </summary>
    public static readonly BuildingPlace StoneStorage = new()
    {
        Sign = new(-6.2f, -3.44f), Bar = new(-5.86f, -3.4f),
        Looks =
        [
            new(1,  "City/StoneStorage1", -5.2f,  -2.11f),
            new(2,  "City/StoneStorage2", -5.2f,  -2.11f, FlagBlue(260, 205, 0.8f)),
            new(3,  "City/StoneStorage3", -5.11f, -1.9f),
            new(4,  "City/StoneStorage4", -5.11f, -1.9f),
            new(5,  "City/StoneStorage5", -5.11f, -1.9f,  FlagBlue(64, 191.5f, 0.9f)),
            new(6,  "City/StoneStorage6", -5.11f, -1.9f,  FlagBlue(64, 191.5f, 0.9f)),
            new(7,  "City/StoneStorage7", -5.11f, -1.9f,  FlagBlue(263, 160.5f, 0.9f), FlagBlue(67, 193.5f, 0.9f)),
            new(8,  "City/StoneStorage8", -5.74f, -1.87f, FlagBlue(175, 118.5f), FlagBlue(107, 209.5f)),
        ],
    };

    /// <summary>
    /// CityMap makes this the generator of energy, for which it has no storage, so a Bubble is set
    /// but no Bar.
    /// </summary>
    public static readonly BuildingPlace Laboratory = new()
    {
        Sign = new(-2.8f, -3.5f), Bubble = new(-2.04f, -1.78f),
        LockedPicture = "City/EnergyGeneratorLocked",
        Looks =
        [
            new(0,  "City/EnergyGeneratorConstruction", -1.84f, -2.32f, FlagGold(295, 204, 0.8f)),
            new(1,  "City/EnergyGenerator0",            -1.84f, -2.32f),
            new(4,  "City/EnergyGenerator4",            -1.84f, -2.32f),
            new(7,  "City/EnergyGenerator7",            -1.84f, -2.32f),
            new(10, "City/EnergyGenerator10",           -1.84f, -2.32f),
        ],
    };
}
