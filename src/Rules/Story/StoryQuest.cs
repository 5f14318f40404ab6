namespace Quenmara;

/// <summary>What the story asks of the player next.</summary>
public sealed partial class StoryQuest : IStringEncodable
{
    public Id id;
    public uint currentValue;
    public uint targetValue;

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
