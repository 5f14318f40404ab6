namespace Quenmara;

public sealed partial class BotPvp
{
    /// <summary>Its values are those of <see cref="OpponentMinionCard.RankType"/>.</summary>
    public enum Difficulty : byte { Easy, Medium, Hard, Count }

    /// <summary>One wave on its board.</summary>
    public sealed record Configuration(
        OpponentMinionCard[] minionCards, SortedList<(uint x, uint y), Tile.Desc> predefinedTiles, List<CombatField.Type> randomCombatFields);
}
