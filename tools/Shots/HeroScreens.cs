/*
 * Shows moments of the hero's inventory and gem screens. Open equips the player, loads one of the
 * two tabs by the name and waits until it is showing; then it calls the handlers that a player's
 * taps would reach. Equip must come first, because the cases pick items and gems that a new player
 * does not have. ShowGems handles the gem names, the switch in Open the rest.
 */
using Quenmara.Engine;

namespace Quenmara.Tools;

using Tab = TabsSceneManager.SceneType;

/// <summary>Moments of the hero's screens that a few clicks lead to.</summary>
public static class HeroScreens
{
    /// <summary>An item of the bag beside what is worn, and a chosen gem.</summary>
    public const string Comparison = "InventoryComparison", Gem = "GemsChosen";

    /// <summary>Three gems are about to become one.</summary>
    public const string Upgrade = "UpgradeGem";

    const string GemItem = "GemsItemChosen", GemTarget = "GemsPickItem", Insertion = "InsertGem", Removal = "RemoveGem";
    const string Worn = "InventoryWorn", Carried = "InventoryCarried", Sale = "SellItem", SaleOfAll = "SellAllItems", Ultimates = "UltimatesPreview", Bonuses = "RewardBonusesPreview";

    public static readonly IReadOnlyList<string> Names = [Comparison, Worn, Carried, Sale, SaleOfAll, Ultimates, Bonuses, Gem, GemItem, GemTarget, Insertion, Removal, Upgrade];

    public static Node Open(Host host, GameRun run, string name)
    {
        var game = run.gameManager!;
        Equip(game.player);
        var tabs = game.gameSceneManager.main.tabsSceneManager;
        // nameof gives the word Gem and not the constant's value, and it is contained in
        // GemsChosen as well as in InsertGem. A new name with this word therefore opens the gems
        // tab.
        bool isAboutGems = name.Contains(nameof(Gem));
        tabs.LoadScene(isAboutGems ? Tab.HeroProfileGems : Tab.HeroProfileInventory);
        host.Frame();
        Screens.Until(host, () => tabs.currentScene?.GetSceneStatus() == Scene.SceneStatus.Showing);
        if (isAboutGems)
        {
            ShowGems(tabs.heroProfileGems, game.player, name);
            return tabs.heroProfileGems;
        }
        var inventory = tabs.heroProfileInventory;
        var view = inventory.Find<HeroProfileInventoryView>()!;
        host.Run(0.3f);
        switch (name)
        {
            case Comparison: inventory.OnItemTapped(game.player.inventoryItems.First(item => item.slot == Item.Slot.Amulet)); break;
            case Worn: inventory.OnSlotTapped(Item.Slot.Hands); break;
            case Carried: Screens.Carry(host, inventory.inventoryPanel.FirstTile!, view.equipment); break;
            // The sell button is the same for Sale and SaleOfAll; what differs is whether an item
            // or a slot was tapped before it.
            case Sale:
                inventory.OnItemTapped(game.player.inventoryItems[0]);
                inventory.OnSellButton();
                break;
            case SaleOfAll:
                inventory.OnSlotTapped(Item.Slot.Legs);
                inventory.OnSellButton();
                break;
            case Ultimates: inventory.OnUltimatesPreviewButton(0); break;
            case Bonuses: inventory.OnItemBonusPreviewButton(0); break;
        }
        return inventory;
    }

    static void ShowGems(HeroProfileGems gems, Player player, string name)
    {
        // Runs for every gem name, so something worn must hold a gem, which Equip sees to;
        // otherwise First throws.
        var item = player.equippedItems.Values.First(item => item.HasAnyGem());
        switch (name)
        {
            case Gem: gems.OnGemTapped(4); break;
            case GemItem: gems.equipmentPanel[(int)item.slot].worn.Tapped!(item); break;
            case GemTarget:
                // Insert acts on the chosen gem, so the gem is tapped first.
                gems.OnGemTapped(4);
                gems.OnInsertButton();
                break;
            case Insertion: gems.OnInsertGem(4, item); break;
            case Removal: gems.OnRemoveGem(item); break;
            case Upgrade: gems.OnUpgradeGem(1); break;
        }
    }

    /// <summary>Gives a new player things to wear and to choose from.</summary>
    public static void Equip(Player player)
    {
        // A second call returns here, so nothing is given twice.
        if (player.inventoryItems.Count > 1) return; // another screen may have opened a chest
        CombatScreens.Raise(player);
        for (var slot = Item.Slot.Torso; slot < Item.Slot.Count; slot++)
        {
            // One chest of each type is added per slot. The cast binds before the division, so
            // slots 0 to 2 get set 0 and slots 3 to 5 get set 1.
            for (var chest = ChestManager.ChestType.Common; chest < ChestManager.ChestType.Count; chest++)
                player.rules.chestManager.AddChest(chest, forceSlot: slot, forceSetId: (uint)slot / 3);
            // Wears the last item but one, so the bag must hold at least two by now; the last is
            // not put on and can be compared with it.
            Inventory.Equip(player, player.inventoryItems[^2]);
        }
        // The loop has no body because opening is the whole work; it ends when OpenChest returns
        // null.
        while (player.rules.chestManager.OpenChest() != null) { }
        // Level n lies at index n - 1. The formula gives uneven counts, 3, 6, 2, 5, 1, 4, 0 and 3,
        // so level 7 shows how an empty stack looks.
        for (uint level = 1; level <= 8; level++) player.gems[level - 1] = level * 3 % 7;
        player.playerWorld.generators[(int)PlayerWorld.ResourceType.Gem].level = 1;
        player.GetGoldStorage().currentCapacity = 200;
        // ToList fixes the choice of up to nine items, worn ones first, before the loop fills
        // sockets, which the filter itself asks about. An item of slot 5, for example, gets 5 + 1
        // = 6 and element 5 % 5 = 0.
        foreach (var item in player.equippedItems.Values.Concat(player.inventoryItems).Where(item => item.HasAnyEmptySocket()).Take(9).ToList())
            GemWorkshop.InsertGem(player, item, (uint)item.slot + 1, (Element.ElementType)((int)item.slot % 5));
    }
}
