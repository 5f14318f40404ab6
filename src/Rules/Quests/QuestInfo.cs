namespace Quenmara;

/// <summary>The periods of the quests, in game days; 0 means not yet.</summary>
public sealed class QuestInfo : IStringEncodable
{
    /// <summary>By <see cref="Quest.Type"/>: when the current period ends.</summary>
    public readonly uint[] expirations = new uint[(int)Quest.Type.General];

    /// <summary>By <see cref="Quest.Type"/>: the player's experience when the current period began.</summary>
    public readonly uint[] initialXp = new uint[(int)Quest.Type.General];

    public uint startingDay;
    public uint laboratoryBuildDay;
    public uint gemMineBuildDay;

    public string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy)
        .Add(expirations).Add(initialXp).Add(startingDay).Add(laboratoryBuildDay).Add(gemMineBuildDay).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        ReadInto(expirations);
        ReadInto(initialXp);
        startingDay = reader.ReadNumber();
        laboratoryBuildDay = reader.ReadNumber();
        gemMineBuildDay = reader.ReadNumber();

        void ReadInto(uint[] values)
        {
            uint[] numbers = reader.ReadNumbers();
            if (numbers.Length > values.Length)
                throw new FormatException($"{numbers.Length} instead of {values.Length} periods in \"{str}\"");
            numbers.CopyTo(values, 0);
        }
    }
}
