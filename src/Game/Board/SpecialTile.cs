using System.Numerics;

namespace Quenmara;

/// <summary>What a cell shows under its piece, a layer or a wall, or the chains over it.</summary>
public sealed class SpecialTile : Image
{
    const float TileSize = 100;

    public SpecialTile(Tile tile, string name) : base($"UI3/MatchThree{name}Tile")
    {
        Size = new Vector2(TileSize);
        At = Board.GridToWorldPosition(tile.x, tile.y);
    }
}
