using System.Diagnostics.CodeAnalysis;

namespace Quenmara;

/// <summary>A rule that changes a whole combat.</summary>
public sealed partial class CombatTrait(CombatTrait.Type type, uint[] config)
{
    public readonly Type type = type;

    /// <summary>What it holds depends on the type.</summary>
    public readonly uint[] config = config;

    /// <summary>Gives what the first trait of that type holds. Duels have no traits at all.</summary>
    public static bool HasTrait(CombatTrait[]? combatTraits, Type traitType, [NotNullWhen(true)] out uint[]? config)
    {
        config = combatTraits?.FirstOrDefault(trait => trait.type == traitType)?.config;
        return config != null;
    }

    /// <summary>A combat of spells has neither board nor minions. The trait that says so is its first.</summary>
    public static bool IsSymbolDrawingOnly([NotNullWhen(true)] CombatTrait[]? combatTraits) =>
        combatTraits is [{ type: Type.SymbolDrawingOnly }, ..];
}
