/*
 * Builds the city's ground, buildings, cottages and villagers as one world that CityMarks and the
 * panels also draw on. The constructor makes the views and groups them by resource, then lists
 * everything in painting order. Cottages and villagers pass through Newcomer, which notes the city
 * hall level each one needs. SetupBuildings applies those levels and lets each building choose its
 * look, so it has to be called after a level changes.
 */
using System.Numerics;

namespace Quenmara;

using static MovingPart;
using ResourceType = PlayerWorld.ResourceType;

/// <summary>The city as it lives, with what can be pressed in it. Previews show it too.</summary>
public sealed class CityMap : WorldView
{
    public readonly BuildingView sawmillDetailsButton, quarryDetailsButton, goldMineDetailsButton, laboratoryDetailsButton, gemMineDetailsButton;
    public readonly BuildingView timberYardDetailsButton, stoneStorageDetailsButton, bankDetailsButton;
    public readonly BuildingView cityHallDetailsButton, warRoomDetailsButton, marketButton;

    /// <summary>By <see cref="ResourceType"/>.</summary>
    public readonly BuildingView[] generators;

    /// <summary>By the resource that is stored.</summary>
    public readonly BuildingView[] storages;

    /// <summary>
    /// CityMarks takes the signs from here and SetupBuildings the views, so a building missing from
    /// this list gets neither its sign shown nor its look renewed.
    /// </summary>
    public readonly BuildingView[] buildings;

    readonly Image ground = new("City/Ground") { Patient = true, Scenery = true, Position = -Stage.Size / 2, Size = Stage.Size };

    /// <summary>What comes as the city hall grows.</summary>
    readonly List<(Node Node, uint CityHallLevel)> newcomers = [];

    public CityMap(GameRules rules, Action<BuildingView> onBuilding, Action onMarket)
    {
        // CityMarks turns the position in this array into a ResourceType, and City looks up
        // bubbles by that number, so the order must be that of the enum.
        generators =
        [
            sawmillDetailsButton = Generator(BuildingPlace.Sawmill, ResourceType.Wood),
            quarryDetailsButton = Generator(BuildingPlace.Quarry, ResourceType.Stone),
            goldMineDetailsButton = Generator(BuildingPlace.GoldMine, ResourceType.Gold),
            laboratoryDetailsButton = Generator(BuildingPlace.Laboratory, ResourceType.Energy),
            gemMineDetailsButton = Generator(BuildingPlace.GemMine, ResourceType.Gem),
        ];
        // Follows the same order as the generators, for the first three resources; bars and popups
        // are made from it by position.
        storages =
        [
            timberYardDetailsButton = Storage(BuildingPlace.TimberYard, ResourceType.Wood),
            stoneStorageDetailsButton = Storage(BuildingPlace.StoneStorage, ResourceType.Stone),
            bankDetailsButton = Storage(BuildingPlace.Bank, ResourceType.Gold),
        ];
        cityHallDetailsButton = new(BuildingPlace.CityHall, new CityHallBuilding(rules), onBuilding);
        warRoomDetailsButton = new(BuildingPlace.WarRoom, new WarRoomBuilding(rules), onBuilding);
        // The market passes no Building, so its view has no level, and a press ignores the view
        // and calls onMarket.
        marketButton = new(BuildingPlace.Market, building: null, _ => onMarket());
        buildings = [.. generators, .. storages, cityHallDetailsButton, warRoomDetailsButton, marketButton];
        // The order decides what covers what, so a new building or villager belongs between the
        // things behind it and those in front. The light comes last, to lie over the whole city.
        Children = // from the back to the front
        [
            ground,
            Cottage(1, 958, 128, 13), Cottage(0, 1040, 196, 2, Smoke(86, 41)),
            gemMineDetailsButton, goldMineDetailsButton, sawmillDetailsButton, timberYardDetailsButton,
            Cottage(2, 1192, 474, 4, Smoke(86, 29)), Villager(2, 1238, 540, 1262, 610, 1),
            bankDetailsButton,
            Cottage(3, 1756, 590, 10, Smoke(102, 27)),
            quarryDetailsButton, cityHallDetailsButton,
            Villager(1, 724, 668, 812, 676, 1), Villager(4, 1040, 752, 930, 758, 6), Villager(0, 1110, 742, 1190, 788, 1),
            warRoomDetailsButton,
            Villager(3, 930, 800, 1010, 826, 9),
            marketButton, stoneStorageDetailsButton, laboratoryDetailsButton,
            Cottage(4, 1046, 924, 7), Cottage(5, 926, 952, 16, Smoke(102, 41)),
            new Image("City/Light") { Scenery = true, Position = -Stage.Size / 2, Size = Stage.Size },
        ];

        BuildingView Generator(BuildingPlace place, ResourceType resourceType) => new(place, new GeneratorBuilding(rules, resourceType), onBuilding);
        BuildingView Storage(BuildingPlace place, ResourceType resourceType) => new(place, new StorageBuilding(rules, resourceType), onBuilding);
    }

    public bool IsReady => ground.IsReady;

    /// <summary>Shows every building as it is by now.</summary>
    public void SetupBuildings(uint cityHallLevel)
    {
        foreach (var view in buildings) view.ShowLook();
        // The market isn't in newcomers, so its required level is checked here on its own.
        marketButton.Active = cityHallLevel >= MarketManager.MarketReq;
        foreach (var (node, level) in newcomers) node.Active = cityHallLevel >= level;
    }

    /// <summary>The point is that of the whole picture on which it stands.</summary>
    Node Cottage(int number, float x, float y, uint cityHallLevel, params ReadOnlySpan<MovingPart> parts)
    {
        // The world's origin is the middle of the stage, so half the stage is taken off the
        // picture point. A further (80, 152) leads from the point where the house stands to the
        // picture's corner: (958, 128) becomes (878, -24) before the stage is taken off.
        var cottage = new Image($"City/House{number}") { Position = new Vector2(x, y) - Stage.Size / 2 - new Vector2(80, 152) };
        foreach (var part in parts) cottage.Add(part.Make());
        return Newcomer(cottage, cityHallLevel);
    }

    Node Villager(int number, float fromX, float fromY, float toX, float toY, uint cityHallLevel) =>
        Newcomer(new Villager(number, new(fromX, fromY), new(toX, toY)), cityHallLevel);

    /// <summary>
    /// Hands the node back, so that it can be noted and listed among Children in one step. With a
    /// city hall of level 4 the cottages for 2 and 4 show, while those for 7 and above stay hidden.
    /// </summary>
    Node Newcomer(Node node, uint cityHallLevel)
    {
        newcomers.Add((node, cityHallLevel));
        return node;
    }
}
