/*
 * Numbers the kinds of field; TraitBoosts is indexed by these values, so keep both in step.
 */
namespace Quenmara;

public sealed partial class CombatField
{
    public enum Type : byte { Default, AttackBoost, ArmorBoost, HpBoost, Blocked }
}
