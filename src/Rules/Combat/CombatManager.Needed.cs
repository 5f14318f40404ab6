namespace Quenmara;

/// <summary>What the board earns in a round.</summary>
public sealed partial class CombatManager
{
    const uint PointCountNeededForSpawn = 20;

    public Board? board;
    public uint currentRound;

    /// <summary>The player's swaps of this combat that did something.</summary>
    public uint currentMatchThreeSwapCounter;

    /// <summary>Spawn points of this round.</summary>
    public uint currentMatchThreeScore;

    /// <summary>Pieces that were removed, by element.</summary>
    public readonly uint[] currentMatchThreePieceCounts = new uint[(int)Element.ElementType.Count];

    /// <summary>The minions in the player's hand, by element: so many points is a piece worth.</summary>
    public readonly uint[] perElementHandMinionCounts = new uint[(int)Element.ElementType.Count];

    public uint colorBombCount;

    public void CountPiece(Piece.Type regularPieceType)
    {
        currentMatchThreePieceCounts[(int)regularPieceType]++;
        currentMatchThreeScore += perElementHandMinionCounts[(int)regularPieceType];
    }

    public void OnBoardActions(uint newColorBombCount) => colorBombCount += newColorBombCount;

    /// <summary>In percent.</summary>
    public uint GetMatchThreeSpawnProgress() => Math.Min(currentMatchThreeScore * 100 / PointCountNeededForSpawn, 100);

    public bool IsMatchThreeSpawnProgressCompleted() => currentMatchThreeScore >= PointCountNeededForSpawn;
}
