namespace Quenmara;

/// <summary>The building whose level limits the others. The hero's level limits it.</summary>
public sealed class CityHall : IStringEncodable
{
    public const uint MaxLevel = 24;

    /// <summary>The hero's level that the next level asks for, by level.</summary>
    public static readonly uint[] CityHallReq =
        [0, 1, 3, 5, 7, 9, 12, 15, 18, 21, 24, 26, 28, 30, 32, 34, 36, 38, 40, 42, 44, 46, 48, 50];

    /// <summary>What the next level costs in each of the three resources, by level.</summary>
    public static readonly uint[] Upgrade =
    [
        0, 180, 1600, 4000, 7000, 17500, 40500, 72000, 97000, 130000, 165000, 200000,
        235000, 285000, 325000, 390000, 455000, 530000, 620000, 705000, 825000, 975000, 1100000, 1250000,
    ];

    public uint level = 1;

    public bool IsAtCurrentMaxLevel(uint heroLevel) => level >= MaxLevel || heroLevel < CityHallReq[level];

    /// <summary>Not to be asked at the highest level.</summary>
    public Resources GetLevelUpPrice() => new(Upgrade[level], Upgrade[level], Upgrade[level]);

    public bool IsLevelUpPossible(uint heroLevel, Resources stock) =>
        !IsAtCurrentMaxLevel(heroLevel) && stock.Covers(GetLevelUpPrice());

    public void LevelUp() => level++;

    public string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy).Add(level).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy) =>
        level = new SaveReader(str, levelInHierarchy).ReadNumber();
}
