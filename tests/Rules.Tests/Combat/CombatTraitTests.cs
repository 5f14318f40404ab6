/*
 * Checks the two questions asked of a list of traits: whether the combat is one of spells, which
 * the first trait alone decides, and whether a trait is there at all, wherever it stands. Both
 * answer no when there is no list.
 */
namespace Quenmara.Tests;

public sealed class CombatTraitTests
{
    static readonly CombatTrait spells = new(CombatTrait.Type.SymbolDrawingOnly, [200, 5, 3]);
    static readonly CombatTrait tired = new(CombatTrait.Type.DecreasesMinionHp, [2]);

    [Fact]
    public void Only_the_first_trait_makes_a_combat_of_spells()
    {
        Assert.True(CombatTrait.IsSymbolDrawingOnly([spells, tired]));
        Assert.False(CombatTrait.IsSymbolDrawingOnly([tired, spells]));
        Assert.False(CombatTrait.IsSymbolDrawingOnly(null)); // a duel
    }

    [Fact]
    public void A_trait_is_found_wherever_it_stands()
    {
        Assert.True(CombatTrait.HasTrait([spells, tired], CombatTrait.Type.DecreasesMinionHp, out uint[]? config));
        // The numbers handed out must belong to the trait that was found, not to the first in the
        // list.
        Assert.Equal([2u], config);
        Assert.False(CombatTrait.HasTrait([spells], CombatTrait.Type.DecreasesMinionHp, out _));
        Assert.False(CombatTrait.HasTrait(null, CombatTrait.Type.DecreasesMinionHp, out _));
    }
}
