/*
 * Opens a building's panel, the market or a trade over the city. Open lifts the city hall, shows
 * the city, waits for it and then clicks what the name stands for, as a player would. Every name
 * ends in the same details, whose parent is returned.
 */
using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>What opens over the city.</summary>
public static class CityScreens
{
    public const string Sawmill = "BuildingPanelSawmill";

    const string Market = "Market", Trade = "MarketTrade";

    /// <summary>A new player has built none of them but for the storages.</summary>
    static readonly Dictionary<string, Func<CityMap, BuildingView>> buildings = new()
    {
        ["BuildingPanel"] = map => map.cityHallDetailsButton,
        [Sawmill] = map => map.sawmillDetailsButton,
        ["BuildingPanelQuarry"] = map => map.quarryDetailsButton,
        ["BuildingPanelGoldMine"] = map => map.goldMineDetailsButton,
        ["BuildingPanelLaboratory"] = map => map.laboratoryDetailsButton,
        ["BuildingPanelGemMine"] = map => map.gemMineDetailsButton,
        ["BuildingPanelTimberYard"] = map => map.timberYardDetailsButton,
        ["BuildingPanelStoneStorage"] = map => map.stoneStorageDetailsButton,
        ["BuildingPanelBank"] = map => map.bankDetailsButton,
        ["BuildingPanelWarRoom"] = map => map.warRoomDetailsButton,
    };

    public static readonly IReadOnlyList<string> Names = [.. buildings.Keys, Market, Trade];

    public static Node Open(Host host, GameRun run, string name)
    {
        var hub = run.gameManager!.gameSceneManager.main;
        var city = hub.mainSceneManager.city;
        // Done before the city is shown and clicked, since a new player lacks most of the
        // buildings.
        UnlockAll(run.gameManager.player.playerWorld.cityHall);
        hub.ShowView(MainSceneManager.SceneType.City);
        Screens.Await(host, city);
        // A name that is no key of the table leads to the market, which both Market and Trade
        // need.
        if (buildings.TryGetValue(name, out var find)) find(city.map).Click();
        else city.map.marketButton.Click();
        if (name == Trade)
        {
            // The storages are full and the offers refreshed before a button is looked for,
            // because the search takes the last offer whose button is enabled and throws if there
            // is none.
            run.gameManager.player.diamond = 9;
            foreach (var storage in run.gameManager.player.playerWorld.storages) storage.currentCapacity = storage.maxCapacity;
            foreach (var offer in city.market.offers) offer.Refresh();
            city.market.offers.Last(offer => offer.button.Enabled).button.Click();
        }
        return city.details.Parent!;
    }

    /// <summary>
    /// Only ever raises the level: a city hall that is already higher keeps its own.
    /// </summary>
    static void UnlockAll(CityHall cityHall) => cityHall.level = Math.Max(cityHall.level, Generator.GemReq[0]);
}
