/*
 * Builds the hero and the plain items that the item, gem and skin tests share, with round numbers
 * that make expected sums easy to follow.
 */
namespace Quenmara.Tests;

/// <summary>Players whose hero can be dressed.</summary>
public static class HeroPlayer
{
    public static Player Create(uint level = 50, Hero.Race race = Hero.Race.Untamed, ISaves? saves = null)
    {
        var player = SavedQuests.CreateRules(GameDay.At(2000), saves).player;
        player.heroLevel = level;
        player.heroRace = race;
        // Comes after the race is set, since the skin bonuses depend on it.
        player.TakeOnRace();
        return player;
    }

    public static Item CreateItem(Item.Slot slot, uint setId = 0, uint socketCount = 0) => new()
    {
        slot = slot,
        setId = setId,
        level = 10,
        rarity = Item.Rarity.Magic,
        stats = [100, 100, 100, 100, 100],
        healthPoints = 1000,
        socketCount = socketCount,
    };
}
