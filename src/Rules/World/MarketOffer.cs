namespace Quenmara;

/// <summary>A priced offer of the market: what the player receives, and for what. Its id is its place in the set.</summary>
public sealed record MarketOffer(
    uint id, PlayerWorld.ResourceType offeredResource, uint offeredValue,
    PlayerWorld.ResourceType neededResource, uint neededValue, uint neededDiamonds);
