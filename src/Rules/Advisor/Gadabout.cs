namespace Quenmara;

/// <summary>The offer that a player gets who was away for some hours.</summary>
public sealed class Gadabout : IStringEncodable
{
    public const uint VpOfferPerDayCount = 2;
    public const uint VpInactiveInHours = 4;
    public const uint VpBonusMultiplier = 2;

    /// <summary>The game day that the offers are counted for.</summary>
    public uint vpOfferDay;

    public uint vpOfferCount;

    /// <summary>When the player left the game; only the device remembers it.</summary>
    public DateTime lastActive = DateUtil.MinValue;

    public bool IsVpOfferAvailable(DateTime now)
    {
        if (lastActive <= DateUtil.MinValue || now < lastActive.AddHours(VpInactiveInHours)) return false;
        StartDay(now);
        return vpOfferCount < VpOfferPerDayCount;
    }

    public void OnVpOfferCompleted(DateTime now)
    {
        StartDay(now);
        vpOfferCount++;
    }

    public string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy).Add(vpOfferDay).Add(vpOfferCount).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        vpOfferDay = reader.ReadNumber();
        vpOfferCount = reader.ReadNumber();
    }

    void StartDay(DateTime now)
    {
        uint today = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        if (today == vpOfferDay) return;
        vpOfferDay = today;
        vpOfferCount = 0;
    }
}
