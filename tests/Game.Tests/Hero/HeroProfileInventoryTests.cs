/*
 * Plays the hero's inventory tab: comparing, equipping, dragging and selling items, and the badges
 * and advisor triggers that go with them. The constructor equips a hero, takes the rewards and
 * opens the tab, and xUnit repeats this for each test. Tests act on the nodes of the view and then
 * check the player's data, often through Wealth, which joins the number of items with the gold.
 * Items are picked and values read before an action, since the helpers search the current state
 * again at each call.
 */
using Quenmara.Engine;
using Quenmara.Tools;

namespace Quenmara.Tests;

using static Item.Slot;

public sealed class HeroProfileInventoryTests : GameTest
{
    readonly Player player;

    public HeroProfileInventoryTests()
    {
        OpenHub();
        player = game.player;
        HeroScreens.Equip(player);
        TakeRewards();
        Press("Hero");
        host.Run(0.5);
    }

    HeroProfileInventory Tab => hub.tabsSceneManager.heroProfileInventory;
    HeroProfileInventoryView View => Tab.Find<HeroProfileInventoryView>()!;

    /// <summary>
    /// Tiles that are not shown are left out, so this follows the filter that a chosen slot puts on
    /// the bag.
    /// </summary>
    IEnumerable<DraggableItem> Bag => View.inventory.FindAll<DraggableItem>().Where(tile => tile.ActiveInTree);

    /// <summary>
    /// Single also fails if the item has two tiles or none, so each lookup checks the bag as well.
    /// </summary>
    DraggableItem TileOf(Item item) => Bag.Single(tile => tile.item == item);

    /// <summary>One that lies in view.</summary>
    Item Best(Item.Slot slot) => player.inventoryItems.Where(item => item.slot == slot).MaxBy(item => item)!;

    /// <summary>Everything that can be gained or lost here.</summary>
    (int Items, uint Gold) Wealth => (player.inventoryItems.Count + player.equippedItems.Count, player.GetGoldStorage().currentCapacity);

    void Drag(Node from, Node to) => host.Drag(from.StageBox.Middle, to.StageBox.Middle);

    [Fact]
    public void An_item_is_compared_put_on_and_taken_off_and_stays_so_after_a_restart()
    {
        var (worn, better) = (player.equippedItems[Hands], Best(Hands));
        // The value to expect comes from a trial that leaves the player as he is, which the
        // comparison with health below confirms.
        uint health = player.maxHealthPoints, after = player.EquipItemTemporarily(better).maxHealthPoints;
        host.Click(TileOf(better));
        host.Run(0.5);
        Assert.Contains(NumberUtil.NumberWithSeparator(after), ShownTexts());
        Assert.Contains($"+{NumberUtil.NumberWithSeparator(after - health)}", ShownTexts());
        Assert.Equal(health, player.maxHealthPoints);

        Press("Equip");
        Assert.Equal((better, after), (player.equippedItems[Hands], player.maxHealthPoints));
        // The item that was replaced must return to the bag instead of being lost.
        Assert.Contains(worn, Bag.Select(tile => tile.item));

        host.Run(0.5);
        host.Click(View.equipment.slots[(int)Torso]);
        Press("Unequip");
        Assert.False(player.equippedItems.ContainsKey(Torso));

        // Taken with new gloves on and an empty torso slot, so the restart has to keep both a
        // change and a gap.
        string name = PlayerSaveData.Prepare(player).eqItems;
        ComeBack();
        Assert.Equal(name, PlayerSaveData.Prepare(game.player).eqItems);
    }

    [Fact]
    public void A_chosen_slot_tells_what_its_item_gives_or_that_there_is_none()
    {
        var amulet = Best(Amulet);
        if (!player.IsEquipped(amulet)) Tab.Equip(amulet);
        Tab.OnSlotTapped(Amulet);
        // The index of a button is also the index of its bonus on the amulet.
        foreach (var (i, button) in View.rewardBonuses.Index())
        {
            string value = $"{amulet.rewardBonus[i].value}%";
            // The sum over what is worn equals the amulet's own share here, so a bonus of 5 has to
            // read "5%" twice.
            Assert.Equal([value, value], button.FindAll<Label>().Where(label => label.ActiveInTree).Select(label => label.Text)); // of all, and the amulet's
        }
        Tab.Unequip(amulet);
        Frames(1);
        Assert.Contains("No equipped item for this type.", ShownTexts());
    }

    [Fact]
    public void Items_are_dragged_on_and_off_and_nowhere_else()
    {
        var (worn, better) = (player.equippedItems[Belt], Best(Belt));
        // The drop lands in the middle of the whole equipment panel, not on the belt's slot, and
        // the item still has to find its place.
        Drag(TileOf(better), View.equipment);
        Assert.Same(better, player.equippedItems[Belt]);
        Drag(View.equipment.slots[(int)Belt], View.inventory);
        Assert.False(player.equippedItems.ContainsKey(Belt));

        // Measured with the belt slot empty and both belts in the bag.
        var wealth = Wealth;
        host.Drag(TileOf(worn).StageBox.Middle, new(1000, 60)); // the title
        host.Drag(TileOf(worn).StageBox.Middle, TileOf(better).StageBox.Middle);
        // Putting an item on moves it from one count to the other and leaves their sum alone, so
        // Wealth would not notice it and the slot is checked on its own.
        Assert.False(player.equippedItems.ContainsKey(Belt));
        Assert.Equal(wealth, Wealth);
    }

    [Fact]
    public void What_the_panel_names_is_sold_and_nothing_else()
    {
        var boots = Inventory.GetItems(player, Legs);
        // The value is added up before the sale, while the boots still belong to the player.
        uint gold = player.GetGoldStorage().currentCapacity, value = (uint)boots.Sum(item => Gold.GetItemSellValue(player, item));
        int others = player.inventoryItems.Count - boots.Count;
        host.Click(View.equipment.slots[(int)Legs]);
        // Choosing a slot narrows the bag to its type. Sets are compared because the order of the
        // tiles does not matter here.
        Assert.Equal(boots.ToHashSet(), Bag.Select(tile => tile.item).ToHashSet());
        Press("Sell all");
        host.Run(0.5);
        // If this click reached the slot, the choice would change to the torso while the panel is
        // still asking about the boots.
        host.Click(View.equipment.slots[(int)Torso]); // behind the panel
        Press("Sell");
        Assert.Equal((others, gold + value), (player.inventoryItems.Count, player.GetGoldStorage().currentCapacity));

        host.Run(0.5);
        host.Click(View.equipment.slots[(int)Legs]); // again: shows all
        var one = Best(Torso);
        host.Click(TileOf(one));
        Press("Sell");
        host.Run(0.5);
        // Escape has to close the question alone: the item stays unsold and the tab stays open.
        host.Press(Key.Escape);
        host.Run(0.5);
        Assert.Contains(one, player.inventoryItems);
        Assert.Same(Tab, hub.tabsSceneManager.currentScene);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // the button to take it off again comes in the place of the first
    public void A_double_click_puts_on_and_does_nothing_else(bool isSlotChosen)
    {
        var better = Best(Hands);
        if (isSlotChosen) host.Click(View.equipment.slots[(int)Hands]);
        host.Click(TileOf(better));
        // Kept as a point and not as a button, because both clicks must hit the same spot whatever
        // lies there by the second one.
        var place = View.equip.StageBox.Middle;
        host.Click(place);
        host.Click(place);
        Assert.Same(better, player.equippedItems[Hands]);
        // The second click must not fall through to the sale either.
        Assert.False(View.sell.IsOpen);
    }

    [Fact]
    public void Fast_clicks_sell_once()
    {
        host.Click(TileOf(Best(Ring)));
        var (items, gold) = Wealth;
        // Read before the sale, since Best(Ring) would name another ring afterwards.
        uint value = Gold.GetItemSellValue(player, Best(Ring));
        host.Click(View.sellOne);
        var confirm = View.sell.FindAll<Button>().Last();
        // The first click sells. The other nineteen hit a panel that is done, and must take
        // neither a second item nor more gold.
        for (int i = 0; i < 20; i++) host.Click(confirm);
        Assert.Equal((items - 1, gold + value), Wealth);
    }

    [Fact]
    public void What_a_chest_brings_meanwhile_shows_at_once()
    {
        game.chestManager.AddChest(ChestManager.ChestType.Legendary, true, Crystal);
        Frames(2);
        // A new item is added at the end of the list, so the last one is what the chest brought.
        Assert.Contains(player.inventoryItems[^1], Bag.Select(tile => tile.item));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_amulet_comes_first_only_for_an_advisor_who_can_explain_it(bool hasPanel)
    {
        // The tab is left and entered again because the order of the tiles is settled on entering,
        // after the conditions below are set.
        host.Click(Tab.exitHeroProfileButton);
        Frames(5);
        // Clears the single bit of this advice and leaves the others as they were.
        player.inGameAdvices &= ~(uint)AdvisorManager.InGameAdvice.AcquireRewardBonus;
        game.advisorManager.hasPanel = hasPanel;
        hub.OnHeroProfileButton();
        Frames(5);
        var amulet = player.inventoryItems.First(item => item.slot == Amulet);
        // Both answers follow hasPanel: with a panel the amulet leads the bag and is marked as
        // new, without one neither holds.
        Assert.Equal((hasPanel, hasPanel), (Tab.inventoryPanel.FirstTile!.item == amulet, amulet.isNew != 0));
    }

    [Fact]
    public void The_advisor_hears_what_is_looked_up()
    {
        host.Click(View.equipment.slots[(int)Hands]);
        Assert.Equal(AdvisorManager.AdviceTrigger.Inventory_SelectItem, game.advisorManager.currentTrigger);
        host.Click(View.Find<SetBonuses>()!);
        Assert.Equal(AdvisorManager.AdviceTrigger.Inventory_SetBonus, game.advisorManager.currentTrigger);
        host.Click(View.FindAll<UltimateButton>().Last());
        Assert.Equal(AdvisorManager.AdviceTrigger.Inventory_Ultimate, game.advisorManager.currentTrigger);
    }

    [Fact]
    public void Badges_stay_until_the_tab_is_left()
    {
        Assert.True(Tab.inventoryTab.badge.Active);
        // While this advice is current, leaving the tab must keep the notification.
        game.advisorManager.currentInGameAdvice = AdvisorManager.InGameAdvice.AcquireRewardBonus;
        host.Click(Tab.gemsTab);
        Frames(5);
        Assert.True(player.newElement.heroProfileInventoryNotification); // the advisor still points at what is new

        game.advisorManager.currentInGameAdvice = AdvisorManager.InGameAdvice.None;
        // The tab has to be visited and left once more, since the marks are cleared on leaving and
        // not when the advice ends.
        host.Click(hub.tabsSceneManager.heroProfileGems.inventoryTab);
        Frames(5);
        host.Click(Tab.exitHeroProfileButton);
        Frames(5);
        Assert.False(player.newElement.heroProfileInventoryNotification);
        Assert.DoesNotContain(player.inventoryItems, item => item.isNew != 0);
    }
}
