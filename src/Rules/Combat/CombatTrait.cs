namespace Quenmara;

/// <summary>A rule that changes a whole combat.</summary>
public sealed partial class CombatTrait(CombatTrait.Type type, uint[] config)
{
    public readonly Type type = type;

    /// <summary>What it holds depends on the type.</summary>
    public readonly uint[] config = config;
}
