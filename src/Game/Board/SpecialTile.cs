using System.Numerics;

namespace Quenmara;

/// <summary>What a cell shows under its piece, a layer or a wall, or the chains over it.</summary>
public sealed class SpecialTile : Image
{
    const float TileSize = 100;

    /// <summary>The tile as it was when this was made.</summary>
    public readonly Tile.Type shows;

    public SpecialTile(Tile tile, string name) : base($"UI3/MatchThree{name}Tile")
    {
        shows = tile.type;
        Size = new Vector2(TileSize);
        At = Board.GridToWorldPosition(tile.x, tile.y);
    }
}
