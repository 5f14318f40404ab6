namespace Quenmara;

/// <summary>Makes items.</summary>
public sealed partial class ItemManager
{
    public const uint SetCount = 5;

    // One screen sets these, another takes them and rebuilds what it shows.
    public bool heroProfileInventoryEquipmentRebuiltRequired;
    public bool heroProfileGemsEquipmentRebuiltRequired;
    public bool heroProfileInventoryInventoryRebuiltRequired;
    public bool heroProfileGemsInventoryRebuiltRequired;

    GameRules rules = null!;

    public void OnStart(GameRules rules) => this.rules = rules;
}
