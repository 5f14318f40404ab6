namespace Quenmara;

/// <summary>The queue of one kind of recruits, who come one after another. It catches up whenever it is touched.</summary>
public sealed class RecruitGenerator(uint overallRank) : IStringEncodable
{
    // In seconds: of all recruits in the queue, and of what has passed.
    public uint maxCapacity;
    public uint currentCapacity;

    public DateTime lastUpdate = DateUtil.MinValue;

    /// <summary>The overall rank that offers them.</summary>
    public uint currentRecruit = overallRank;

    public void UpdateCurrentCapacity(DateTime now)
    {
        if (maxCapacity == 0) return;
        if (now > lastUpdate)
        {
            uint passed = DateUtil.DateTimeToSeconds(now) - DateUtil.DateTimeToSeconds(lastUpdate);
            currentCapacity = Math.Min(currentCapacity + passed, maxCapacity);
        }
        lastUpdate = now;
    }

    public void AddToMaxCapacity(DateTime now, uint value)
    {
        if (maxCapacity == 0) lastUpdate = now;
        maxCapacity += value;
    }

    /// <summary>Time that has passed for the last recruits is lost with them.</summary>
    public void SubtractFromMaxCapacity(uint value)
    {
        maxCapacity -= value;
        currentCapacity = Math.Min(currentCapacity, maxCapacity);
        if (maxCapacity == 0) lastUpdate = DateUtil.MinValue;
    }

    public void SubtractFromCapacity(uint value) => currentCapacity -= value;

    public void SetCapacityToMaxCapacity() => currentCapacity = maxCapacity;

    public string EncodeAsString(uint levelInHierarchy) =>
        new SaveWriter(levelInHierarchy).Add(maxCapacity).Add(currentCapacity).Add(lastUpdate).Add(currentRecruit).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        maxCapacity = reader.ReadNumber();
        currentCapacity = reader.ReadNumber();
        lastUpdate = reader.ReadTime();
        currentRecruit = reader.ReadNumber();
    }
}
