namespace Quenmara;

/// <summary>What the board earns in a round.</summary>
public sealed partial class CombatManager
{
    const uint PointCountNeededForSpawn = 20;

    public Board? board;

    /// <summary>The player's swaps of this combat that did something.</summary>
    public uint currentMatchThreeSwapCounter;

    /// <summary>Spawn points of this round.</summary>
    public uint currentMatchThreeScore;

    /// <summary>Pieces that were removed, by element. A part of them is forgotten after each round.</summary>
    public readonly uint[] currentMatchThreePieceCounts = new uint[(int)Element.ElementType.Count];

    /// <summary>The minions in the player's hand, by element: so many points is a piece worth.</summary>
    public readonly uint[] perElementHandMinionCounts = new uint[(int)Element.ElementType.Count];

    public static uint GetPointCountNeededForSpawn() => PointCountNeededForSpawn;

    /// <summary>
    /// Looks for what happens on the board now, after a swap of the player's or by itself, and tells whether anything does:
    /// the board's actions then say what. A swap that does nothing goes back.
    /// </summary>
    public bool FindActions()
    {
        bool isSwap = board!.IsPlayerSwap();
        // Before the first swap the board only settles, and gives nothing.
        if (!board.FindActions(skipRewards: !isSwap && currentMatchThreeSwapCounter == 0, out uint newColorBombCount))
        {
            board.RollbackSwap();
            return false;
        }
        if (isSwap)
        {
            currentMatchThreeSwapCounter++;
            UpdateOpponentMinionsPerSwap();
        }
        board.CommitSwap();
        colorBombCount += newColorBombCount;
        return true;
    }

    /// <summary>Carries out a level of the actions found: pieces count, layers break, and with them the opponents' shields.</summary>
    public void ApplyActions(int level)
    {
        var actions = board!.actionDescs[level];
        if (currentMatchThreeSwapCounter > 0)
            foreach (var action in actions)
                if (action.RemovesPiece && !action.piece.IsColorBomb()) CountPiece(action.piece.GetTypeAsRegular());
        OnMultiTilesDestroyed(board.BreakLayers(actions));
    }

    void CountPiece(Piece.Type regularPieceType)
    {
        currentMatchThreePieceCounts[(int)regularPieceType]++;
        currentMatchThreeScore += perElementHandMinionCounts[(int)regularPieceType];
    }

    /// <summary>The player has swapped two pieces and something matched.</summary>
    public void UpdateOpponentMinionsPerSwap()
    {
        foreach (var lane in livingOpponents) lane.UpdatePerSwap();
    }

    /// <summary>A level of a cascade is done, which may have destroyed layers of multi tiles.</summary>
    public void OnMultiTilesDestroyed(uint layerCount) => OpponentMinion.ApplyAfterMatchThreeTraitsAndReduceShield(this, layerCount);

    /// <summary>In percent.</summary>
    public uint GetMatchThreeSpawnProgress() => Math.Min(currentMatchThreeScore * 100 / PointCountNeededForSpawn, 100);

    public bool IsMatchThreeSpawnProgressCompleted() => currentMatchThreeScore >= PointCountNeededForSpawn;
}
