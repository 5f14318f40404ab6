namespace Quenmara;

/// <summary>A notice in the inbox, with its rewards.</summary>
public sealed partial class Message : IStringEncodable
{
    public const uint DefaultVersion = 0;

    public MessageType type;
    public uint version = DefaultVersion;

    /// <summary>In seconds since the game's first day.</summary>
    public uint timestamp;

    public bool read;
    public bool claimed;

    // What the texts and the rewards are filled with.
    public List<string>? subjectParams;
    public List<string>? contentParams;
    public List<string>? rewardParams;

    /// <summary>Worked out from the type and its parameters, and never saved.</summary>
    public List<CommonReward>? rewards;

    public static List<CommonReward>? PrepareRewards(MessageType messageType, List<string>? rewardParams) => null;

    /// <summary>Sorts by time, then by type.</summary>
    public ulong GetKey() => timestamp * (ulong)MessageType.Count + (ulong)type;

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
