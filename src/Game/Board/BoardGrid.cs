using System.Numerics;

namespace Quenmara;

/// <summary>The board on the screen: frame and cells, what lies under and over the pieces, the pieces, and the light above them.</summary>
public sealed class BoardGrid : Node
{
    public const float FrameSize = 800;
    const float CellSize = WorldLayer.PixelsPerUnit;
    const float Edge = (FrameSize - Board.Width * CellSize) / 2;
    const uint InitialPiecePoolCount = 98;
    const uint ExtendPiecePoolCount = 7;

    static readonly Clip shake = new("Shake", 0.35f, ClipEnd.Rest)
    {
        Tracks =
        [
            new(Channel.X, [new(0, 0), new(0.04f, 7), new(0.1f, -6), new(0.17f, 4), new(0.25f, -2), new(0.35f, 0)]),
            new(Channel.Y, [new(0, 0), new(0.05f, -6), new(0.12f, 5), new(0.2f, -3), new(0.28f, 1), new(0.35f, 0)]),
        ],
    };

    readonly WorldLayer backTiles = Layer(), frontTiles = Layer();
    readonly WorldLayer pieces = new PieceLayer { Position = new(FrameSize / 2) };
    readonly ClipPlayer motion = new(shake);
    readonly ObjectPool<PieceView> piecePool;

    /// <summary>All views that are out of the pool, also those whose piece is gone and which still burst.</summary>
    readonly Dictionary<Piece, PieceView> views = [];

    readonly Dictionary<Tile, SpecialTile> backTileViews = [], frontTileViews = [];

    /// <summary>The one that the player's hand moves.</summary>
    public Board? board;

    public readonly BoardEffects effects = new() { Position = new(FrameSize / 2) };
    public readonly SwapPointer pointer = new();

    public BoardGrid()
    {
        Size = new(FrameSize);
        var top = Layer();
        top.Add(pointer);
        Children =
        [
            new Kept { Children = [new Image("Combat/BoardFrame") { Size = Size }, .. Cells()] },
            backTiles, pieces, frontTiles, effects, top, motion,
        ];
        piecePool = new(InstantiatePiece, InitialPiecePoolCount, ExtendPiecePoolCount);
    }

    /// <summary>Asked before each drag and each swap.</summary>
    public required Func<bool> AllowsDrag { get; init; }

    /// <summary>Some piece has come to rest after a fall.</summary>
    public Action? Landed { get; set; }

    static WorldLayer Layer() => new() { Position = new(FrameSize / 2) };

    static IEnumerable<Image> Cells() =>
        from x in Enumerable.Range(0, Board.Width)
        from y in Enumerable.Range(0, Board.Height)
        select new Image((x + y) % 2 == 0 ? "Combat/BoardCell" : "Combat/BoardCellDark")
        {
            Place = new(Edge + x * CellSize, Edge + y * CellSize, CellSize, CellSize),
        };

    // ---- pieces

    PieceView InstantiatePiece()
    {
        var view = new PieceView(this);
        pieces.Add(view);
        return view;
    }

    public PieceView ViewOf(Piece piece) => views[piece];

    public void CreatePiece(Piece piece, bool show)
    {
        var view = piecePool.Acquire();
        views.Add(piece, view);
        view.Init(piece, show);
    }

    public void DestroyPiece(Piece piece)
    {
        views[piece].Hide();
        piecePool.Release(views[piece]);
        views.Remove(piece);
    }

    /// <summary>Lets a piece burst, one of so many at once; its view goes back to the pool after that.</summary>
    public void BurstPiece(Piece piece, int crowd)
    {
        effects.Burst(piece, views[piece].At, crowd);
        views[piece].Destroy(() => DestroyPiece(piece));
    }

    /// <summary>Lets a piece fly into a special one that it has helped to make.</summary>
    public void MergePiece(Piece piece, Tile into) => views[piece].MergeInto(Board.GridToWorldPosition(into.x, into.y), () => DestroyPiece(piece));

    /// <summary>The piece that an action has brought comes out of hiding.</summary>
    public void ShowPiece(Piece piece)
    {
        views[piece].ShowAnew();
        if (piece.IsSpecial()) effects.Appear(piece, views[piece].At);
    }

    public void OnLanded(PieceView view)
    {
        effects.Land(view.At);
        Landed?.Invoke();
    }

    /// <summary>A special piece goes off.</summary>
    public void Activate(Board.ActionDesc action)
    {
        effects.Activate(action);
        if (action.type is not (Board.ActionType.ActivateStripedHorizontal or Board.ActionType.ActivateStripedVertical)) motion.Play(shake.name);
    }

    // ---- tiles

    public void CreateSpecialTile(Tile tile)
    {
        if (tile.type != Tile.Type.Standard) Show(tile, tile.type.ToString(), backTiles, backTileViews);
        if (tile.IsBlocked()) Show(tile, nameof(Tile.AuxType.Blocked), frontTiles, frontTileViews);
    }

    static void Show(Tile tile, string name, Node layer, Dictionary<Tile, SpecialTile> shown)
    {
        var view = shown[tile] = new SpecialTile(tile, name);
        layer.Add(view);
    }

    public void DestroySpecialTile(Tile tile)
    {
        Remove(tile, backTileViews);
        Remove(tile, frontTileViews);
    }

    static void Remove(Tile tile, Dictionary<Tile, SpecialTile> shown)
    {
        if (shown.Remove(tile, out var view)) view.Destroy();
    }

    /// <summary>A layer of the tile may have broken.</summary>
    public void ShowLayers(Tile tile)
    {
        if (!backTileViews.TryGetValue(tile, out var view) || view.shows == tile.type) return;
        Remove(tile, backTileViews);
        if (tile.IsMulti) Show(tile, tile.type.ToString(), backTiles, backTileViews);
        effects.Break(tile);
    }

    public void RemoveBlocked(Tile tile)
    {
        Remove(tile, frontTileViews);
        effects.Break(tile);
    }

    // ---- the hand

    /// <summary>Shows the player which piece to drag where, and allows it.</summary>
    public void StartTutorialPointerAnimation(Tile source, Tile target)
    {
        source.piece!.sourceDragAllowed = target.piece!.targetDragAllowed = true;
        pointer.StartTutorialPointerAnimation(ViewOf(source.piece).At, (target.x - source.x, target.y - source.y) switch
        {
            ( < 0, _) => SwapPointer.PointerAnimationDirection.Left,
            ( > 0, _) => SwapPointer.PointerAnimationDirection.Right,
            (_, < 0) => SwapPointer.PointerAnimationDirection.Up,
            _ => SwapPointer.PointerAnimationDirection.Down,
        });
    }

    public Vector2 ToGrid(Vector2 stagePoint) => pieces.StageToWorld(stagePoint);

    public bool IsOverPiece(Vector2 stagePoint)
    {
        for (var node = Stage!.pointer.Hit(stagePoint); node != null; node = node.Parent) if (node is PieceView) return true;
        return false;
    }

    /// <summary>The screen closes, whatever still moves or bursts.</summary>
    public void Clear()
    {
        foreach (var piece in views.Keys.ToArray()) DestroyPiece(piece);
        foreach (var tile in backTileViews.Keys.Concat(frontTileViews.Keys).ToArray()) DestroySpecialTile(tile);
        pointer.StopTutorialPointerAnimation();
    }

    /// <summary>Cuts off what is still above the board.</summary>
    sealed class PieceLayer : WorldLayer
    {
        const float Reach = FrameSize / 2 - Edge;

        protected override void PaintContent(Painter painter)
        {
            painter.Clip(new(-Reach, -Reach, 2 * Reach, 2 * Reach));
            base.PaintContent(painter);
            painter.Unclip();
        }

        protected override bool LetsIn(Vector2 point) => MathF.Abs(point.X) < Reach && MathF.Abs(point.Y) < Reach;
    }
}
