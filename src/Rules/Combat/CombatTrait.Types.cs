namespace Quenmara;

public sealed partial class CombatTrait
{
    public enum Type : byte
    {
        SymbolDrawingOnly, IncreasesSpecificElementMinionAttack, DecreasesSpecificElementMinionAttack,
        DecreasesMinionsToSpawn, DecreasesMinionHp, ForbidsSpecificElementFlasks,
    }
}
