namespace Quenmara;

public sealed partial class CombatTrait
{
    public enum Type : byte
    {
        /// <summary>Holds the score to reach, then the symbol of each round.</summary>
        SymbolDrawingOnly,

        /// <summary>Holds an <see cref="Element.ElementType"/> and the percent by which it changes the player's minions.</summary>
        IncreasesSpecificElementMinionAttack,

        /// <summary>Holds the same.</summary>
        DecreasesSpecificElementMinionAttack,

        /// <summary>One minion less to choose from.</summary>
        DecreasesMinionsToSpawn,

        /// <summary>Holds the health that the player's minions lose each round instead of 1.</summary>
        DecreasesMinionHp,

        /// <summary>Holds the <see cref="Piece.Type"/> that the board leaves out.</summary>
        ForbidsSpecificElementFlasks,
    }
}
