namespace Quenmara;

public sealed partial class Board
{
    static readonly Tile.Desc ordinary = new(Tile.Type.Standard, Tile.AuxType.None, Piece.Type.Count);

    /// <summary>The other two cells of each line of three that a cell can be in, by their distance from it.</summary>
    static readonly (int one, int other)[] partnersInLine = [(-2, -1), (-1, 1), (1, 2)];

    /// <summary>
    /// Lays the board. Cells that the opponent's map leaves out are ordinary, with any piece. Without actions no line is
    /// ready, unless the map itself holds one.
    /// </summary>
    public void Init(SortedList<(uint x, uint y), Tile.Desc>? predefinedTiles, bool forceNoActions)
    {
        var map = tutorialCombat == TutorialCombat.None ? predefinedTiles : tutorialBoards[(int)tutorialCombat];
        for (int x = 0; x < Width; x++)
            for (int y = 0; y < Height; y++)
                Lay(x, y, map, forceNoActions && tutorialCombat == TutorialCombat.None);
        currentMultiTileScore = initialMultiTileScore;
    }

    void Lay(int x, int y, SortedList<(uint x, uint y), Tile.Desc>? map, bool forceNoActions)
    {
        var desc = DescOf(map, x, y);
        var tile = tiles[x, y] = new Tile(this, x, y, desc.type, desc.auxType);
        if (tile.IsMulti) initialMultiTileScore += (uint)tile.type;
        if (tile.type != Tile.Type.Standard || tile.IsBlocked()) view?.CreateSpecialTile(tile);
        if (tile.type == Tile.Type.Wall || desc.pieceType == Piece.Type.None) return;

        var pieceType = desc.pieceType;
        if (pieceType == Piece.Type.Count && forceNoActions) pieceType = GetRandomRegularTypeWithoutLine(x, y, forbiddenPieceType);
        // The advisor allows single swaps in the first combats, until the player knows how it goes.
        CreateNewPiece(x, y, pieceType, true, tutorialCombat is TutorialCombat.None or TutorialCombat.SpecialStory);
        if (desc.pieceType == Piece.Type.Count || !forceNoActions) return;
        BreakLine(tile, -1, 0, map);
        BreakLine(tile, 0, -1, map);
    }

    static Tile.Desc DescOf(SortedList<(uint x, uint y), Tile.Desc>? map, int x, int y) =>
        map != null && map.TryGetValue(((uint)x, (uint)y), out var desc) ? desc : ordinary;

    /// <summary>A given piece stays: if it completes a line with the two before it, one of those is changed unless both are given too.</summary>
    void BreakLine(Tile tile, int stepX, int stepY, SortedList<(uint x, uint y), Tile.Desc>? map)
    {
        Tile? near = GetTile(tile.x + stepX, tile.y + stepY), far = GetTile(tile.x + 2 * stepX, tile.y + 2 * stepY);
        if (!HasSameElement(tile, near) || !HasSameElement(tile, far)) return;
        var changed = IsGiven(near!) ? far! : near!;
        if (IsGiven(changed)) return;
        Remove(changed.piece!);
        var pieceType = GetRandomRegularTypeWithoutLine(changed.x, changed.y, tile.piece!.GetTypeAsRegular(), forbiddenPieceType);
        CreateNewPiece(changed.x, changed.y, pieceType, true, true);

        bool IsGiven(Tile other) => DescOf(map, other.x, other.y).pieceType != Piece.Type.Count;
    }

    static bool HasSameElement(Tile? tile, Tile? other) =>
        tile?.CanBeMatched() == true && other?.CanBeMatched() == true && tile.piece!.Matches(other.piece!);

    /// <summary>An element that makes no line of three with what is laid around the cell so far.</summary>
    Piece.Type GetRandomRegularTypeWithoutLine(int x, int y, params ReadOnlySpan<Piece.Type> forbiddenTypes)
    {
        List<Piece.Type> forbidden = [.. forbiddenTypes];
        foreach (var (one, other) in partnersInLine)
        {
            Forbid(GetTile(x + one, y), GetTile(x + other, y));
            Forbid(GetTile(x, y + one), GetTile(x, y + other));
        }
        return Piece.GetRandomRegularType(random, [.. forbidden]);

        void Forbid(Tile? one, Tile? other)
        {
            if (HasSameElement(one, other)) forbidden.Add(one!.piece!.GetTypeAsRegular());
        }
    }
}
