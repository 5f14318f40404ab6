using System.Numerics;

namespace Quenmara.Tools;

/// <summary>Plays the board like a quick player: whenever it may, it drags a piece.</summary>
public sealed class BoardHand(GameRun run)
{
    static readonly Vector2 FirstCell = new(124, 364);
    const float CellSize = 100;

    MatchThreeCombat Combat => run.gameManager!.gameSceneManager.matchThreeCombat;

    public Board Board => run.gameManager!.combatManager.board!;

    public bool IsMyTurn => Combat.GetSceneStatus() == Scene.SceneStatus.Showing && Combat.boardTurn.grid.AllowsDrag();

    /// <summary>Drags the piece of a cell one step; the board may refuse.</summary>
    public void Swap(int x, int y, int stepX, int stepY)
    {
        var from = FirstCell + new Vector2(x, y) * CellSize;
        var pointer = run.stage.pointer;
        pointer.Press(from);
        pointer.Move(from + new Vector2(stepX, stepY) * CellSize * 0.8f);
        pointer.Release(from + new Vector2(stepX, stepY) * CellSize);
    }

    /// <summary>Makes the best swap that there is.</summary>
    public void SwapWell()
    {
        if (Board.SuggestSwap() is var (dragged, other))
            Swap(dragged.tile!.x, dragged.tile.y, other.tile!.x - dragged.tile.x, other.tile.y - dragged.tile.y);
    }

    /// <summary>Makes the only swap that the tutorial allows, or the best one.</summary>
    public void SwapAsAllowed()
    {
        var tiles = Board.tiles.Cast<Tile>().ToArray();
        if (tiles.Where(tile => tile.CanBeSwappedAndSourceDragIsAllowed()).ToArray() is not [var from])
        {
            SwapWell();
            return;
        }
        var to = tiles.First(tile => tile != from && tile.CanBeSwappedAndTargetDragIsAllowed());
        Swap(from.x, from.y, to.x - from.x, to.y - from.y);
    }
}
