using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>What opens over the city.</summary>
public static class CityScreens
{
    const string Building = "BuildingPanel", NotBuilt = "BuildingPanelNotBuilt", Market = "Market", Trade = "MarketTrade";

    public static readonly IReadOnlyList<string> Names = [Building, NotBuilt, Market, Trade];

    public static Node Open(Host host, GameRun run, string name)
    {
        var hub = run.gameManager!.gameSceneManager.main;
        var city = hub.mainSceneManager.city;
        hub.ShowView(MainSceneManager.SceneType.City);
        host.Frame();
        Screens.Until(host, () => city.GetSceneStatus() == Scene.SceneStatus.Showing);
        switch (name)
        {
            case Building: city.map.cityHallDetailsButton.Click(); break;
            case NotBuilt: city.map.quarryDetailsButton.Click(); break;
            default: city.map.marketButton.Click(); break;
        }
        if (name == Trade)
        {
            run.gameManager.player.diamond = 9;
            foreach (var storage in run.gameManager.player.playerWorld.storages) storage.currentCapacity = storage.maxCapacity;
            foreach (var offer in city.market.offers) offer.Refresh();
            city.market.offers.Last(offer => offer.button.Enabled).button.Click();
        }
        return city.details.Parent!;
    }
}
