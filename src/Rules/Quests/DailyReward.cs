namespace Quenmara;

/// <summary>What the player gets for coming back: seven first days, then a streak that begins anew.</summary>
public sealed partial class DailyReward(Player player) : IStringEncodable
{
    public readonly Player player = player;
    public bool dailyRewardTriggeredByUser;

    // Game days of the last claims, and how many were made.
    public uint initialRewardDay;
    public uint initialRewardIndex;
    public uint streakRewardDay;
    public uint streakRewardIndex;

    /// <summary>The variant of the streak's table, from 1 on; 0 while none was drawn.</summary>
    public uint streakRewardType;

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
