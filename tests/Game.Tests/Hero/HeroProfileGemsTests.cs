/*
 * Plays the hero's gem tab with the pointer and then compares the player's gems, gold, sockets and
 * stats. xUnit makes a new instance for each test, so the constructor runs first and leaves the
 * gem tab open with a ring of two empty sockets and known stocks. The tests start from those
 * numbers, reach the nodes through the short properties and let the stage run between clicks.
 */
using Quenmara.Engine;
using Quenmara.Tools;

namespace Quenmara.Tests;

public sealed class HeroProfileGemsTests : GameTest
{
    /// <summary>
    /// Stocks of gems are indexed by level minus one, so gems of level 2 lie at index 1 and those
    /// they are upgraded to, level 3, at index 2.
    /// </summary>
    const uint Level = 2;

    readonly Player player;
    readonly Item ring;

    public HeroProfileGemsTests()
    {
        OpenHub();
        player = game.player;
        HeroScreens.Equip(player);
        TakeRewards();
        ring = player.equippedItems[Item.Slot.Ring];
        (ring.socketCount, ring.gems[0].level) = (2, 0);
        // The gem was taken out by writing to the ring itself, so the hero's values are brought up
        // to date before a test reads stats as its starting point.
        player.UpdateFightingValues();
        player.gems[Level - 1] = 7;
        player.gems[Level] = 0;
        player.GetGoldStorage().currentCapacity = 5000;
        player.GetGoldStorage().maxCapacity = 10000;
        Press("Hero");
        host.Run(0.3);
        Press("Gems");
        host.Run(0.3);
    }

    HeroProfileGems Tab => hub.tabsSceneManager.heroProfileGems;
    GemDraggable Gem => Tab.gems[(int)Level - 1];
    GemEquipmentSlot Ring => Tab.equipmentPanel[(int)Item.Slot.Ring];
    uint Gold => player.GetGoldStorage().currentCapacity;

    void Drag(Node from, Node to) => host.Drag(from.StageBox.Middle, to.StageBox.Middle);

    /// <summary>
    /// Runs the stage before the click so that the choice of elements can appear, and after it so
    /// that the insertion can finish.
    /// </summary>
    void Choose(Element.ElementType element)
    {
        host.Run(0.3);
        host.Click(Tab.gemElements[(int)element]);
        host.Run(0.3);
    }

    [Fact]
    public void A_gem_is_dragged_into_a_worn_item_and_strengthens_the_hero()
    {
        uint fire = player.stats[0];
        Drag(Gem, Ring);
        Choose(Element.ElementType.Fire);
        // One of the seven gems is used, which leaves 6.
        Assert.Equal((Level, Element.ElementType.Fire, 6u), (ring.gems[0].level, ring.gems[0].type, player.gems[Level - 1]));
        Assert.True(player.stats[0] > fire);

        Drag(Gem, Tab.equipmentPanel[(int)Item.Slot.Torso]); // has no socket
        host.Run(0.5);
        Assert.DoesNotContain("Insert Gem", ShownTexts());
    }

    [Fact]
    public void Insert_asks_for_what_is_missing()
    {
        host.Click(Gem);
        Press("Insert");
        // The second click falls on the same button and must not end the choice that the first one
        // began.
        host.Click(Tab.insertGem); // a double click
        Assert.Contains("Pick an item!", ShownTexts());
        host.Click(Ring);
        Choose(Element.ElementType.Water);
        Assert.Equal(Element.ElementType.Water, ring.gems[0].type);

        host.Click(Ring);
        Press("Insert");
        Assert.Contains("Pick a gem!", ShownTexts());
        host.Press(Key.Escape); // only the choice ends
        Assert.Same(Tab, hub.tabsSceneManager.currentScene);
        host.Click(Ring);
        Press("Insert");
        // The first socket already holds water, so this gem has to land in gems[1]. It is the
        // second one spent: 7 - 2 = 5.
        host.Click(Gem);
        Choose(Element.ElementType.Earth);
        Assert.Equal((Element.ElementType.Earth, 5u), (ring.gems[1].type, player.gems[Level - 1]));

        var saved = PlayerSaveData.Prepare(player);
        ComeBack();
        // The field still holds the player of the constructor, so the state after the return is
        // read from game.player.
        var loaded = PlayerSaveData.Prepare(game.player);
        Assert.Equal((saved.eqItems, saved.gems), (loaded.eqItems, loaded.gems));
    }

    [Fact]
    public void Three_gems_become_one_however_often_the_button_is_pressed()
    {
        // The class needs its namespace here because the property Gold hides it.
        uint gold = Gold, cost = Quenmara.Gold.GetUpgradeGemCost(player, Level);
        host.Drag(Gem.StageBox.Middle, new(383, 537));
        host.Run(0.3);
        var upgrade = Tab.Find<GemPanel>()!.FindAll<Button>().Single(button => button.ActiveInTree && button.Pressed == Tab.OnUpgradeGemButton);
        for (int i = 0; i < 10; i++) host.Click(upgrade);
        host.Press(Key.Escape);
        host.Run(5);
        // Seven gems would be enough for two upgrades, leaving 1 and 2. The expected 4 and 1, with
        // the cost paid once, show that nine of the ten clicks did nothing.
        Assert.Equal((4u, 1u, gold - cost), (player.gems[Level - 1], player.gems[Level], Gold));
        Assert.False(Tab.Find<GemPanel>()!.IsOpen);
        Assert.Same(Tab, hub.tabsSceneManager.currentScene);
    }

    [Fact]
    public void An_item_in_the_middle_is_freed_of_a_gem()
    {
        ring.InsertGem(4, Element.ElementType.Fire);
        ring.InsertGem(5, Element.ElementType.Wind);
        // Index 3 is the stock of level 4, the level of the fire gem that is taken out below.
        uint gold = Gold, loose = player.gems[3];
        host.Drag(Ring.StageBox.Middle, new(383, 537));
        host.Run(0.3);
        var panel = Tab.Find<GemPanel>()!;
        host.Click(panel.FindAll<Button>().First(button => button.ActiveInTree && button.Look?.Normal == "UI/Gem4Fire"));
        host.Run(5);
        // The wind gem of level 5 moves up into the first socket, and the second one becomes
        // empty.
        Assert.Equal((5u, 0u, loose + 1, gold - Quenmara.Gold.GetRemoveGemCost(player, ring)), (ring.gems[0].level, ring.gems[1].level, player.gems[3], Gold));
        Assert.False(panel.IsOpen);
    }
}
