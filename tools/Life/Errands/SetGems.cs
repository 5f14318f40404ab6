/*
 * Opens the gems tab of the hero profile and presses each gem again and again while it can be
 * inserted or, failing that, upgraded. A gem is done when it can't be pressed or when both
 * attempts come to nothing.
 */
namespace Quenmara.Tools;

/// <summary>Puts gems into whatever has room for them, and melts those that are left over.</summary>
sealed class SetGems(Person person) : Errand(person)
{
    HeroProfileGems Tab => Hub.tabsSceneManager.heroProfileGems;

    public override void Do()
    {
        person.Press(Hub.view.heroProfile);
        if (person.Screen is not HeroProfileInventory inventory || !person.Press(inventory.gemsTab)) return;
        foreach (var gem in Tab.gems)
            while (person.Press(gem) && (Insert() || Upgrade())) { }
    }

    bool Insert()
    {
        if (!person.Press(Tab.Find<GemDetails>()!.insertButton)) return false;
        var place = person.eyes.See<GemEquipmentSlot>().FirstOrDefault(slot => slot.worn.Active && slot.worn.item.HasAnyEmptySocket());
        // The size of the bag picks the element, so the choice varies without chance: 7 items and
        // 3 elements give index 1.
        return place != null && person.Press(place.worn) && person.Press(Tab.gemElements[person.Game.player.inventoryItems.Count % Tab.gemElements.Count]);
    }

    bool Upgrade() => person.Press(Tab.Find<GemDetails>()!.upgradeButton) && person.Press(person.eyes.FindButton(button => button.Look == Theme.GoldButton));
}
