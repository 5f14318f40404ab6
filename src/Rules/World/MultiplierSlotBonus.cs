namespace Quenmara;

/// <summary>Multiplies what is earned or produced during one time slot.</summary>
public sealed class MultiplierSlotBonus : SlotBonus
{
    /// <summary>In percent.</summary>
    public uint multiplier;

    /// <summary>What holds at a time.</summary>
    public static uint GetMultiplier(SortedList<uint, MultiplierSlotBonus> bonuses, DateTime time)
    {
        var until = DateUtil.MaxValue;
        return GetMultiplier(bonuses, time, ref until);
    }

    /// <summary>What holds at a time. The second time is brought forward to when that changes, if it does before.</summary>
    public static uint GetMultiplier(SortedList<uint, MultiplierSlotBonus> bonuses, DateTime time, ref DateTime until)
    {
        for (int i = 0; i < bonuses.Count; i++)
        {
            var bonus = bonuses.Values[i];
            if (bonus.endDateTime <= time) continue;
            bool isActive = bonus.IsBonusActive(time);
            var change = isActive ? bonus.endDateTime : bonus.startDateTime;
            if (change < until) until = change;
            return isActive ? bonus.multiplier : Unit;
        }
        return Unit;
    }

    /// <summary>Removes what is over. Keys are in the order of time.</summary>
    public static void CleanUp(SortedList<uint, MultiplierSlotBonus> bonuses, DateTime now)
    {
        while (bonuses.Count > 0 && bonuses.Values[0].endDateTime < now) bonuses.RemoveAt(0);
    }

    public void Set(uint key, uint multiplier)
    {
        Set(key);
        this.multiplier = multiplier;
    }

    /// <summary>Joins bonuses by key. Two of the same slot become one that does what both did.</summary>
    public void AddTo(SortedList<uint, MultiplierSlotBonus> bonuses)
    {
        if (bonuses.TryGetValue(key, out var present)) present.multiplier = present.multiplier * multiplier / Unit;
        else bonuses.Add(key, this);
    }

    public override string EncodeAsString(uint levelInHierarchy) =>
        new SaveWriter(levelInHierarchy).Add(key).Add(multiplier).ToString();

    public override void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        Set(reader.ReadNumber(), reader.ReadNumber());
    }
}
