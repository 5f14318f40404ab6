/*
 * Plays the city through taps on buildings, panels and the market, and checks resources, pictures
 * and texts. The constructor opens the hub and takes the city from it. Tests write levels and
 * capacities straight into World, then use Map.SetupBuildings or Fill so that the view and the
 * rules learn of it, and Wait moves the game's clock. OpenMarket leads the market tests to an open
 * panel with full storages.
 */
using System.Numerics;
using Quenmara.Engine;

namespace Quenmara.Tests;

using ResourceType = PlayerWorld.ResourceType;

public sealed class CityTests : GameTest
{
    readonly City city;

    public CityTests()
    {
        OpenHub();
        city = hub.mainSceneManager.city;
        Player.heroLevel = 50;
    }

    Player Player => game.player;
    PlayerWorld World => Player.playerWorld;
    CityMap Map => city.map;
    CollectBubble Bubble(ResourceType resource) => city.marks.collectButtons[(int)resource];

    void Wait(TimeSpan time)
    {
        // The clock jumps; the short run after it lets the city notice.
        rehearsal.time.Skip(time);
        host.Run(0.1);
    }

    /// <summary>Where nothing else covers it.</summary>
    void Tap(BuildingView building)
    {
        const int Steps = 12;
        var points = from x in Enumerable.Range(1, Steps - 1)
                     from y in Enumerable.Range(1, Steps - 1)
                     select building.ToStage(building.Size * new Vector2(x, y) / Steps);
        // Tries 11 x 11 points inside the building, from 1/12 to 11/12 of its size each way, and
        // clicks the first at which the pointer hits the building itself. If it is covered at all
        // of them, First throws.
        host.Click(points.First(point => host.stage.pointer.Hit(point) == building));
        host.Run(0.3);
    }

    void Escape()
    {
        host.Press(Key.Escape);
        host.Run(0.3);
    }

    void Fill(float share)
    {
        foreach (var storage in World.storages) storage.currentCapacity = (uint)(storage.maxCapacity * share);
        // The capacities were written past the rules, which have to be told.
        game.rules.OnResourcesChanged();
    }

    [Fact]
    public void A_press_on_a_generator_collects_what_is_ready_and_opens_its_panel_where_the_storage_is_full()
    {
        var (sawmill, timberYard) = (World.generators[0], World.storages[0]);
        sawmill.level = 1;
        sawmill.activeUntil = game.rules.clock.CurrentDateTime.AddDays(1);
        city.map.SetupBuildings(1);
        Wait(TimeSpan.FromHours(1));
        Assert.True(Bubble(ResourceType.Wood).Active);

        // Room for 5: the tap moves 5 wood and leaves the rest in the generator.
        timberYard.currentCapacity = timberYard.maxCapacity - 5;
        Tap(Map.sawmillDetailsButton);
        Assert.False(city.details.IsOpen);
        Assert.True(timberYard.IsFull());
        Assert.Contains("+5", ShownTexts());
        Assert.True(sawmill.currentCapacity > 0); // the rest waits there
        Assert.False(Bubble(ResourceType.Wood).Active);

        // Six minutes bring the bubble back. With a full storage it gives a message and stays,
        // while the building itself opens its panel.
        Wait(TimeSpan.FromMinutes(6));
        host.Click(Bubble(ResourceType.Wood));
        Frames(2);
        Assert.Contains("The Timber Yard is full.", ShownTexts());
        Assert.True(Bubble(ResourceType.Wood).Active);
        Tap(Map.sawmillDetailsButton);
        Assert.True(city.details.IsOpen);
        Assert.False(game.gameSceneManager.IsCityVisible());

        string before = Description();
        Assert.Contains("2h", before);
        World.generators[0].level = 2;
        host.Run(1.5); // what is open follows the clock
        Assert.NotEqual(before, Description());

        string Description() => ShownTexts().Single(text => text.StartsWith("Generates wood"));
    }

    [Fact]
    public void The_tutorials_first_wood_is_there_when_the_advisor_asks_for_it()
    {
        Fill(0.5f);
        World.LevelUpGenerator(game.rules.clock.CurrentDateTime, ResourceType.Wood);
        Player.currentAdvice = AdvisorManager.Advice.CollectWood;
        Wait(TimeSpan.FromMinutes(1));
        Tap(Map.sawmillDetailsButton);
        Assert.True(World.storages[0].currentCapacity > 150);
        Assert.Equal(AdvisorManager.AdviceTrigger.City_CollectResource, game.advisorManager.currentTrigger);
        Assert.Equal(AdvisorManager.Advice.CollectWoodCompleted, Player.currentAdvice);
    }

    [Fact]
    public void An_upgrade_shows_in_the_panel_and_in_the_city_even_if_the_panel_is_closed_at_once()
    {
        Fill(1);
        string small = Map.cityHallDetailsButton.CurrentLook.PictureName;
        Tap(Map.cityHallDetailsButton);
        // The details panel is one for all buildings, so this button serves the quarry below as
        // well.
        var build = city.details.cityDetailsBuildButton;
        host.Click(build);
        host.Click(build); // in a hurry
        Assert.Equal(2u, World.cityHall.level);
        Escape();
        Assert.NotEqual(small, Map.cityHallDetailsButton.CurrentLook.PictureName);

        // Filled again, so that the quarry doesn't depend on what the city hall's upgrade has
        // left.
        Fill(1);
        Tap(Map.quarryDetailsButton);
        Assert.Contains("Build", ShownTexts());
        host.Click(build);
        host.Run(1);
        Assert.Contains("Upgrade", ShownTexts());
        host.Click(city.details.cityDetailsExitButton);
        Frames(2);
        Assert.True(game.gameSceneManager.IsCityVisible());
    }

    [Fact]
    public void A_locked_building_cant_be_entered_and_the_market_comes_with_the_third_city_hall()
    {
        Assert.False(Map.marketButton.Active);
        Map.laboratoryDetailsButton.Click();
        Assert.False(city.details.IsOpen);
        // Level 4 is enough for both: the market is there from level 3, which is what OpenMarket
        // sets, and the laboratory is open.
        World.cityHall.level = 4;
        Map.SetupBuildings(4);
        Assert.True(Map.marketButton.Active);
        Tap(Map.laboratoryDetailsButton);
        Assert.True(city.details.IsOpen);
    }

    // ---- market

    MarketPanel OpenMarket()
    {
        World.cityHall.level = 3;
        Map.SetupBuildings(3);
        Fill(1);
        Frames(2);
        Tap(Map.marketButton);
        return city.market;
    }

    [Fact]
    public void An_offer_is_asked_for_once_more_and_taken_once()
    {
        var market = OpenMarket();
        var panel = market.offers[0];
        var (offer, storages) = (panel.Offer, World.storages);
        uint paid = storages[(int)offer.neededResource].currentCapacity, received = storages[(int)offer.offeredResource].currentCapacity;

        host.Click(panel.button);
        host.Run(0.3);
        // Escape closes the question and leaves the market open; the sums below show that nothing
        // was paid here.
        Escape();
        Assert.False(market.trade.IsOpen);
        Assert.True(market.IsOpen);

        host.Click(panel.button);
        host.Run(0.3);
        host.Click(market.trade.tradeButton);
        host.Run(0.3);
        // The storages were full, so the received amount comes on top of the maximum and isn't cut
        // off.
        Assert.Equal(
            (paid - offer.neededValue, received + offer.offeredValue),
            (storages[(int)offer.neededResource].currentCapacity, storages[(int)offer.offeredResource].currentCapacity));
        Assert.False(panel.button.Enabled);
        Escape();
        Assert.True(game.gameSceneManager.IsCityVisible());
    }

    [Fact]
    public void What_can_no_longer_be_paid_is_refused()
    {
        var market = OpenMarket();
        host.Click(market.offers[0].button);
        host.Run(0.3);
        // The resources vanish while the question is open. All storages at 0 afterwards show that
        // nothing was paid or received.
        Fill(0);
        host.Click(market.trade.tradeButton);
        host.Run(0.3);
        Assert.All(World.storages, storage => Assert.Equal(0u, storage.currentCapacity));
        Assert.All(market.offers, offer => Assert.False(offer.button.Enabled));
    }

    [Fact]
    public void New_offers_come_with_time_for_a_diamond_and_for_a_video_but_never_under_the_players_hands()
    {
        Player.diamond = 1;
        var market = OpenMarket();
        uint set = Player.market.currentMarketOffer;
        host.Click(market.offers[0].button);
        // Long enough for new offers to be due, but the open question holds the set back until
        // Escape closes it.
        Wait(TimeSpan.FromHours(5));
        host.Run(1);
        Assert.Equal(set, Player.market.currentMarketOffer);
        Escape();
        host.Run(1);
        // The old set is read as the first argument before the second assigns the new one, so one
        // line compares them and keeps the new one for the next check.
        Assert.NotEqual(set, set = Player.market.currentMarketOffer);
        Assert.Contains("4h\u00A059m", ShownTexts());

        host.Click(market.diamondButton);
        host.Run(1);
        Assert.NotEqual(set, set = Player.market.currentMarketOffer);
        Assert.Equal((0u, false), (Player.diamond, market.diamondButton.Enabled));

        host.Click(market.watchAdButton);
        // The wait needs both: the video's panel gone and a set other than the last.
        host.RunUntil(() => host.stage.root.Find<AdPanel>() == null && Player.market.currentMarketOffer != set, "the video's reward");
    }
}
