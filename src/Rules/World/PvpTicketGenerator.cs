namespace Quenmara;

/// <summary>The bank of tickets for duels. It refills over time, and rewards may fill it further.</summary>
public sealed class PvpTicketGenerator : IStringEncodable
{
    public const uint PvpTicketInSeconds = DateUtil.PerHourSecondCount;
    public const uint MaxPvpTicketCount = 5;
    public const uint MaxCapacity = MaxPvpTicketCount * PvpTicketInSeconds;

    /// <summary>In seconds of refilling.</summary>
    public uint currentCapacity;

    public DateTime lastUpdate = DateUtil.MinValue;

    public void UpdateCurrentCapacity(DateTime now)
    {
        if (now > lastUpdate && currentCapacity < MaxCapacity)
        {
            long seconds = (now - lastUpdate).Ticks / TimeSpan.TicksPerSecond;
            currentCapacity = (uint)Math.Min(currentCapacity + seconds, MaxCapacity);
        }
        lastUpdate = now;
    }

    public bool Has(uint pvpTicketCount) => Get() >= pvpTicketCount;

    public uint Get() => currentCapacity / PvpTicketInSeconds;

    /// <summary>Pays, and tells whether there were enough.</summary>
    public bool Use(uint pvpTicketCount)
    {
        if (!Has(pvpTicketCount)) return false;
        currentCapacity -= pvpTicketCount * PvpTicketInSeconds;
        return true;
    }

    public void AddExternal(uint pvpTicketCount) => currentCapacity += pvpTicketCount * PvpTicketInSeconds;

    public void Refill() => currentCapacity = Math.Max(currentCapacity, MaxCapacity);

    /// <summary>Until the next whole ticket; 0 when none is to come.</summary>
    public uint NextInSeconds() =>
        currentCapacity >= MaxCapacity ? 0 : PvpTicketInSeconds - currentCapacity % PvpTicketInSeconds;

    public string EncodeAsString(uint levelInHierarchy) =>
        new SaveWriter(levelInHierarchy).Add(currentCapacity).Add(lastUpdate).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        currentCapacity = reader.ReadNumber();
        lastUpdate = reader.ReadTime();
    }
}
