namespace Quenmara;

/// <summary>Multiplies what is earned or produced during one time slot.</summary>
public sealed class MultiplierSlotBonus : SlotBonus
{
    /// <summary>In percent.</summary>
    public uint multiplier;

    public override string EncodeAsString(uint levelInHierarchy) => "";

    public override void DecodeFromString(string str, uint levelInHierarchy) { }
}
