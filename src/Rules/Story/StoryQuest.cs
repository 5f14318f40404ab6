using System.Collections.Immutable;

namespace Quenmara;

/// <summary>What the story asks of the player next.</summary>
public sealed partial class StoryQuest(StoryQuest.Id id = StoryQuest.Id.Chapter1_FiveGates) : IStringEncodable
{
    /// <summary>By <see cref="Id"/>.</summary>
    public static readonly ImmutableArray<uint> TargetValues = [5, 1, 1];

    /// <summary>The pictures, by <see cref="Id"/>.</summary>
    public static readonly ImmutableArray<string> IconNames = ["QuestsIconFiveGates", "QuestsIconStoneTablet"];

    public Id id = id;
    public uint currentValue;

    public uint targetValue => TargetValues[(int)id];

    public bool IsCompleted() => currentValue >= targetValue;

    /// <summary>Tells whether the quest is done with this.</summary>
    public bool Progress(uint progress)
    {
        currentValue += progress;
        return IsCompleted();
    }

    public string EncodeAsString(uint levelInHierarchy) =>
        new SaveWriter(levelInHierarchy).Add((uint)id).Add(currentValue).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        id = (Id)reader.ReadNumber();
        currentValue = reader.ReadNumber();
    }
}
