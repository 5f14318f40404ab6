namespace Quenmara;

public sealed partial class Board
{
    const int Row = 0, Column = 1;

    /// <summary>The special piece that a match leaves behind, the better the later.</summary>
    enum Reward : byte { None, Striped, Wrapped, ColorBomb }

    /// <summary>
    /// Finds what the begun swap has made or, without one, chance, and carries it out up to the last piece that goes off.
    /// False when nothing happened.
    /// </summary>
    /// <param name="skipRewards">Matches leave no special pieces behind.</param>
    /// <param name="newColorBombCount">How many colour bombs the matches leave behind.</param>
    public bool FindActions(bool skipRewards, out uint newColorBombCount)
    {
        newColorBombCount = 0;
        actionDescs.Clear();
        if (!FindCombination() && !FindMatches(skipRewards, ref newColorBombCount)) return false;
        for (int level = 0; TriggerActivations(level); level++) { }
        return true;
    }

    // ---- special pieces that are swapped with one another

    bool FindCombination()
    {
        if (currentSwap is not var (dragged, other)) return false;
        Tile tile = dragged.tile!, otherTile = other.tile!;
        switch (dragged.GetKind(), other.GetKind())
        {
            case (Piece.Kind.Striped or Piece.Kind.Wrapped, Piece.Kind.ColorBomb):
                FireAll(dragged);
                ExecuteSpecialAction(otherTile, ActionType.Destroy);
                return true;
            case (Piece.Kind.ColorBomb, Piece.Kind.Striped or Piece.Kind.Wrapped):
                FireAll(other);
                ExecuteSpecialAction(tile, ActionType.Destroy);
                return true;
        }
        if (Join(dragged, other) is not { } joined) return false;
        ExecuteSpecialAction(tile, joined);
        ExecuteSpecialAction(otherTile, ActionType.Destroy);
        return true;
    }

    /// <summary>What the two do as one.</summary>
    static ActionType? Join(Piece dragged, Piece other) => (dragged.GetKind(), other.GetKind()) switch
    {
        (Piece.Kind.Striped, Piece.Kind.Striped) => ActionType.ActivateStripedCross,
        (Piece.Kind.Striped, Piece.Kind.Wrapped) or (Piece.Kind.Wrapped, Piece.Kind.Striped) => ActionType.ActivateStripedCrossWide,
        (Piece.Kind.Wrapped, Piece.Kind.Wrapped) => ActionType.ActivateWrappedWide,
        (Piece.Kind.Regular, Piece.Kind.ColorBomb) => ActivateColorBomb(dragged.type),
        (Piece.Kind.ColorBomb, Piece.Kind.Regular) => ActivateColorBomb(other.type),
        (Piece.Kind.ColorBomb, Piece.Kind.ColorBomb) => ActionType.ActivateColorBombAll,
        _ => null,
    };

    static ActionType ActivateColorBomb(Piece.Type element) => ActionType.ActivateColorBombFire + (byte)element;

    /// <summary>A colour bomb makes every piece of the element striped or wrapped like the one that it was swapped with, and fires them.</summary>
    void FireAll(Piece model)
    {
        var element = model.GetTypeAsRegular();
        bool isStriped = model.IsStriped(), isVertical = false;
        for (int i = 0; i < Width * Height; i++)
        {
            // Striped pieces take turns in reading order, wrapped ones go off column by column.
            var tile = isStriped ? tiles[i % Width, i / Width] : tiles[i / Height, i % Height];
            if (tile.piece?.GetTypeAsRegular() != element) continue;
            if (tile.piece.GetKind() != model.GetKind())
            {
                var kind = !isStriped ? Piece.Type.WrappedFire : isVertical ? Piece.Type.StripedVerticalFire : Piece.Type.StripedHorizontalFire;
                ReplacePiece(0, tile, kind + (byte)element);
                isVertical = !isVertical;
            }
            ExecuteSpecialAction(tile, ActivationOf(tile.piece));
        }
    }

    // ---- runs of three or more

    bool FindMatches(bool skipRewards, ref uint newColorBombCount)
    {
        var shapes = JoinRuns(FindRuns());
        if (shapes.Count == 0) return false;
        int first = 0;
        for (int i = 0; i < shapes.Count; i++)
        {
            var swappedTile = shapes[i].tiles.Find(IsSwapped);
            if (swappedTile != null) first = i;
            if (!skipRewards && PlaceReward(shapes[i], swappedTile) == Reward.ColorBomb) newColorBombCount++;
        }
        for (int i = 0; i < shapes.Count; i++) ExecuteBasicActions(shapes[(first + i) % shapes.Count].tiles, 0);
        return true;
    }

    bool IsSwapped(Tile tile) => currentSwap is var (dragged, other) && (tile.piece == dragged || tile.piece == other);

    /// <summary>Notes on each tile which runs it is in, and counts the runs.</summary>
    int FindRuns()
    {
        int runCount = 0;
        foreach (var tile in tiles)
        {
            tile.newPiece = false;
            Array.Clear(tile.matches);
            FindMatch(Row, tile, GetTile(tile.x - 1, tile.y), GetTile(tile.x - 2, tile.y), ref runCount);
            FindMatch(Column, tile, GetTile(tile.x, tile.y - 1), GetTile(tile.x, tile.y - 2), ref runCount);
        }
        return runCount;
    }

    /// <summary>The third piece makes a run, and those behind it go on with it.</summary>
    static void FindMatch(int direction, Tile tile, Tile? previous, Tile? beforePrevious, ref int runCount)
    {
        if (!HasSameElement(tile, previous)) return;
        if (previous!.matches[direction].id == 0)
        {
            if (!HasSameElement(previous, beforePrevious)) return;
            beforePrevious!.matches[direction] = new(++runCount, 0);
            previous.matches[direction] = new(runCount, 1);
        }
        var (id, index) = previous.matches[direction];
        tile.matches[direction] = new(id, index + 1);
    }

    /// <summary>Runs that cross make one shape, named after one of them.</summary>
    List<(int id, List<Tile> tiles)> JoinRuns(int runCount)
    {
        int[] joined = new int[runCount + 1]; // by run: the one it belongs to, 0 where it names a shape
        foreach (var tile in tiles)
        {
            int row = tile.matches[Row].id, column = tile.matches[Column].id;
            if (row == 0 || column == 0) continue;
            int shape = Math.Min(GetShapeId(joined, row), GetShapeId(joined, column));
            if (row != shape) joined[row] = shape;
            if (column != shape) joined[column] = shape;
        }
        var shapes = new SortedList<int, List<Tile>>();
        foreach (var tile in tiles)
        {
            int run = tile.matches[Row].id > 0 ? tile.matches[Row].id : tile.matches[Column].id;
            if (run == 0) continue;
            int shape = GetShapeId(joined, run);
            if (!shapes.TryGetValue(shape, out var its)) shapes.Add(shape, its = []);
            its.Add(tile);
        }
        return [.. shapes.Select(shape => (shape.Key, shape.Value))];
    }

    static int GetShapeId(int[] joined, int run)
    {
        while (joined[run] != 0) run = joined[run];
        return run;
    }

    // ---- what a shape leaves behind

    static Reward RewardOf((int id, List<Tile> tiles) shape)
    {
        var reward = Reward.None;
        foreach (var (id, index) in shape.tiles.SelectMany(tile => tile.matches))
        {
            if (index == 4) return Reward.ColorBomb; // five in a line
            if (id != 0 && id != shape.id) reward = Reward.Wrapped; // a crossing
            else if (index == 3 && reward == Reward.None) reward = Reward.Striped;
        }
        return reward;
    }

    /// <summary>Notes the new special piece on its tile: where the player moved a piece to, else on any tile of the shape.</summary>
    Reward PlaceReward((int id, List<Tile> tiles) shape, Tile? swappedTile)
    {
        var reward = RewardOf(shape);
        if (reward == Reward.None) return reward;
        var target = swappedTile?.CanBePrimaryRewardTarget() == true ? swappedTile : FindTarget(shape.tiles, ref reward);
        if (reward == Reward.None) return reward;
        var element = shape.tiles[0].piece!.GetTypeAsRegular();
        target.newPiece = true;
        target.newPieceType = reward switch
        {
            Reward.ColorBomb => Piece.Type.ColorBomb,
            Reward.Wrapped => Piece.Type.WrappedFire + (byte)element,
            _ => (IsStripeHorizontal(swappedTile) ? Piece.Type.StripedHorizontalFire : Piece.Type.StripedVerticalFire) + (byte)element,
        };
        return reward;
    }

    /// <summary>It follows the player's hand.</summary>
    bool IsStripeHorizontal(Tile? swappedTile) =>
        swappedTile != null && currentSwap is var (dragged, other) ? dragged.tile!.y == other.tile!.y : random.GetNormalizedRandomValue() < 0.5f;

    /// <summary>Where nothing stands but special and blocked pieces, the new one must be worth more than the old.</summary>
    Tile FindTarget(List<Tile> shape, ref Reward reward)
    {
        var drawn = shape[random.GetRandomValueFromRange(0, shape.Count)];
        if (drawn.CanBePrimaryRewardTarget()) return drawn;
        if (shape.Find(tile => tile.CanBePrimaryRewardTarget()) is { } regular) return regular;
        var target = drawn.IsBlocked() ? shape.FindLast(tile => !tile.IsBlocked()) ?? drawn : drawn;
        if (target.IsBlocked()) return target;
        if (target.piece!.IsWrapped() && reward < Reward.Wrapped) reward = Reward.Wrapped;
        if (target.piece.IsStriped() && reward == Reward.Striped) reward = Reward.None;
        return target;
    }
}
