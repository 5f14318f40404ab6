namespace Quenmara;

/// <summary>The offer that a player gets who was away for some hours.</summary>
public sealed class Gadabout : IStringEncodable
{
    /// <summary>The game day that the offers are counted for.</summary>
    public uint vpOfferDay;

    public uint vpOfferCount;

    /// <summary>When the player left the game; only the device remembers it.</summary>
    public DateTime lastActive = DateUtil.MinValue;

    public bool IsVpOfferAvailable(DateTime now) => false;

    public void OnVpOfferCompleted(DateTime now) { }

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
