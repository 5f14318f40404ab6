namespace Quenmara;

/// <summary>The building that raises the victory points of combats and regions.</summary>
public sealed class WarRoom : IStringEncodable
{
    public const uint MaxLevel = 8;

    /// <summary>A little below 1.05, which the shown percentages feel.</summary>
    const float VpMultiplier = 1.05f;

    /// <summary>The city hall's level that the next level asks for, by level.</summary>
    public static readonly uint[] WarRoomReq = [5, 8, 11, 14, 17, 20, 23, 24];

    /// <summary>What the next level costs, by level.</summary>
    public static readonly Resources[] Upgrade =
    [
        new(400, 700, 700),
        new(7500, 7500, 7500),
        new(16500, 16500, 16500),
        new(28500, 28500, 28500),
        new(45500, 45500, 45500),
        new(70500, 70500, 70500),
        new(110000, 110000, 110000),
        new(125000, 125000, 250000),
    ];

    public uint level;

    /// <summary>In percent.</summary>
    public static uint GetVpSpeedUp(uint level) => (uint)(GetVpMultiplier(level) * 100 - 100);

    public bool IsBuildingPossible(uint cityHallLevel) => !IsAtCurrentMaxLevel(cityHallLevel);

    public bool IsAtCurrentMaxLevel(uint cityHallLevel) => level >= MaxLevel || cityHallLevel < WarRoomReq[level];

    /// <summary>Not to be asked at the highest level.</summary>
    public Resources GetLevelUpPrice() => Upgrade[level];

    public bool IsLevelUpPossible(uint cityHallLevel, Resources stock) =>
        !IsAtCurrentMaxLevel(cityHallLevel) && stock.Covers(GetLevelUpPrice());

    public void LevelUp() => level++;

    public decimal GetBoostedVp(uint vp) => (decimal)(GetVpMultiplier(level) * vp);

    public string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy).Add(level).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy) =>
        level = new SaveReader(str, levelInHierarchy).ReadNumber();

    static double GetVpMultiplier(uint level) => Math.Pow(VpMultiplier, level);
}
