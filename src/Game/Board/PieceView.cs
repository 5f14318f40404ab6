using System.Numerics;

namespace Quenmara;

/// <summary>A piece as the player sees it: it goes where its model stands by now, and follows the hand that drags it.</summary>
public sealed class PieceView : Animatable, IStep, IDragHandler
{
    /// <summary>A cell of the grid is a unit.</summary>
    public const float UnitsPerSecond = 7.5f;

    /// <summary>How far the hand must go to swap.</summary>
    public const float DragDistance = 0.7f;

    const float DiagonalFactor = 1.4142135f;
    const float CellSize = 100, SpriteSize = 90;
    const float HeldScale = 1.12f;

    /// <summary>How fast a piece comes after the hand, and slips aside or back, a second.</summary>
    const float FollowRate = 60, SlipRate = 24;

    /// <summary>The shares of the hand's way that a neighbour yields, and that a piece moves which can't go there.</summary>
    const float YieldShare = 0.7f, StuckShare = 0.15f;

    const float FallStretch = 0.05f;

    const string Come = "Come", Land = "Land", Burst = "Burst";

    static readonly Clip[] clips =
    [
        new(Come, 0.3f) { Tracks = [new(Channel.Scale, [new(0, 0.2f, Ease.Out), new(0.14f, 1.25f), new(0.3f, 1)])] },
        new(Land, 0.26f)
        {
            Tracks =
            [
                new(Channel.ScaleX, [new(0, 1, Ease.Out), new(0.05f, 1.12f), new(0.13f, 0.96f), new(0.26f, 1)]),
                new(Channel.ScaleY, [new(0, 1, Ease.Out), new(0.05f, 0.82f), new(0.13f, 1.06f), new(0.26f, 1)]),
                new(Channel.Y, [new(0, 0, Ease.Out), new(0.05f, 8), new(0.13f, -7), new(0.26f, 0)]),
            ],
        },
        new(Burst, 0.16f)
        {
            Tracks =
            [
                new(Channel.Scale, [new(0, 1, Ease.Out), new(0.07f, 1.3f, Ease.In), new(0.16f, 0.5f)]),
                new(Channel.Alpha, [new(0, 1), new(0.07f, 1), new(0.16f, 0)]),
            ],
        },
    ];

    readonly BoardGrid grid;
    readonly Image sprite = new() { Place = new((CellSize - SpriteSize) / 2, (CellSize - SpriteSize) / 2, SpriteSize, SpriteSize) };
    readonly Image specialPieceAnimation = new("Combat/SpecialGlow") { Place = new(-10, -10, 120, 120), Alpha = 0.55f };
    readonly ClipPlayer motion = new(clips);

    public Piece piece = null!;

    /// <summary>Pieces fall faster once the round has earned its points.</summary>
    public float speedModifier = 1;

    Vector2 place;
    bool isDragged;
    bool falls;

    // The stretch of the way to the present target: where it began, and where the piece showed then.
    Vector2 stretchStart, shownStart;
    bool isSwift;

    /// <summary>How far it is pulled out of its place, and how far it should be.</summary>
    Vector2 pull, wantedPull;

    /// <summary>The neighbour that makes room while this piece is dragged its way.</summary>
    PieceView? yielding;

    public PieceView(BoardGrid grid)
    {
        this.grid = grid;
        Size = new(CellSize);
        Solid = true;
        Active = false;
        specialPieceAnimation.Add(new Turning { Speed = 0.2f });
        sprite.Add(motion);
        Children = [specialPieceAnimation, sprite];
    }

    public void Init(Piece newPiece, bool show)
    {
        piece = newPiece;
        speedModifier = 1;
        place = stretchStart = shownStart = piece.targetPosition;
        pull = wantedPull = Vector2.Zero;
        isDragged = false;
        Scale = 1;
        Touchable = true;
        ShowPlace();
        if (show) Show();
    }

    /// <summary>By the type's number: some members of the enum have two names.</summary>
    public static string GetSpriteName(Piece.Type type) => spriteNames[(int)type];

    static readonly string[] spriteNames =
    [
        .. new[] { "Regular", "StripedHorizontal", "StripedVertical", "Wrapped" }
            .SelectMany(kind => Enumerable.Range(0, (int)Element.ElementType.Count).Select(element => kind + Element.GetElementName((Element.ElementType)element))),
        "ColorBomb",
    ];

    public void Show()
    {
        sprite.PictureName = "UI3/" + GetSpriteName(piece.type);
        specialPieceAnimation.Active = piece.IsSpecial();
        Active = true;
    }

    /// <summary>Shows a piece that has just come into being, and lets it pop up.</summary>
    public void ShowAnew()
    {
        Show();
        motion.Play(Come);
    }

    public void Hide()
    {
        Active = false;
        motion.Ended = null;
        motion.Rest();
    }

    /// <summary>It swells and is gone, then the call comes.</summary>
    public void Destroy(Action then)
    {
        Go(then);
        motion.Play(Burst);
    }

    /// <summary>It flies to another cell and is gone there, then the call comes.</summary>
    public void MergeInto(Vector2 cell, Action then)
    {
        const float Seconds = 0.16f;
        var way = WorldLayer.ToPixels(cell - place);
        MoveToLast();
        Go(then);
        motion.Play(new Clip("Merge", Seconds)
        {
            Tracks =
            [
                new(Channel.X, [new(0, 0, Ease.In), new(Seconds, way.X)]),
                new(Channel.Y, [new(0, 0, Ease.In), new(Seconds, way.Y)]),
                new(Channel.Scale, [new(0, 1), new(0.06f, 1.12f), new(Seconds, 0.6f)]),
            ],
        });
    }

    void Go(Action then)
    {
        specialPieceAnimation.Active = false;
        Touchable = false;
        motion.Ended = () =>
        {
            motion.Ended = null;
            then();
        };
    }

    // ---- its way

    /// <summary>The model has a new target. Whoever calls steps the view until it is there.</summary>
    public void SetOut(bool falls)
    {
        this.falls = falls;
        if (!piece.isOnItsWay) BeginStretch(isSwift: false);
        piece.isOnItsWay = true;
    }

    void BeginStretch(bool isSwift)
    {
        this.isSwift = isSwift;
        stretchStart = place;
        shownStart = place + pull;
        pull = wantedPull = Vector2.Zero;
    }

    public override bool IsFinished() => place == piece.targetPosition && piece.nextTargetPositions.Count == 0;

    public override void OnUpdate()
    {
        var target = piece.targetPosition;
        if (place == target)
        {
            piece.targetPosition = piece.nextTargetPositions.Dequeue();
            BeginStretch(isSwift: true);
            return;
        }
        float step = FrameTime * UnitsPerSecond * speedModifier * (place.X == target.X ? 1 : DiagonalFactor);
        place = new(Approach(place.X, target.X, step), Approach(place.Y, target.Y, step));
        ShowPlace();
    }

    public override void OnFinish()
    {
        piece.isOnItsWay = false;
        stretchStart = place;
    }

    public override void ForceFinish()
    {
        while (piece.nextTargetPositions.TryDequeue(out var next)) piece.targetPosition = next;
        place = piece.targetPosition;
        OnFinish();
        ShowPlace();
    }

    /// <summary>The way is even, what shows isn't: it gathers speed, arrives a little early and uses the time to settle.</summary>
    void ShowPlace()
    {
        var target = piece.targetPosition;
        float way = Vector2.Distance(stretchStart, target), done = Vector2.Distance(stretchStart, place);
        if (way == 0) At = place + pull;
        else if (!falls) At = Vector2.Lerp(shownStart, target, Ease.Soft.At(done / way));
        else
        {
            float shown = isSwift ? done : Fall(done);
            bool hasLanded = shown >= way;
            var next = Vector2.Lerp(stretchStart, target, MathF.Min(shown / way, 1));
            bool hasJustLanded = hasLanded && At != next;
            At = next;
            Scale2 = hasLanded ? Vector2.One : new(1 - FallStretch, 1 + FallStretch);
            if (hasJustLanded && piece.nextTargetPositions.Count == 0) Settle();
        }
    }

    /// <summary>One cell takes as long as at an even speed, and more take less.</summary>
    static float Fall(float even) => even < 0.5f ? even * even * 4 / 3 : (even * 4 - 1) / 3;

    void Settle()
    {
        motion.Play(Land);
        grid.OnLanded(this);
    }

    // ---- the hand

    void IDragHandler.OnBeginDrag(PointerEvent e)
    {
        if (!grid.AllowsDrag() || piece.tile?.CanBeSwappedAndSourceDragIsAllowed() != true) return;
        isDragged = true;
        Scale = HeldScale;
        MoveToLast();
    }

    void IDragHandler.OnDrag(PointerEvent e)
    {
        if (!isDragged) return;
        if (!grid.AllowsDrag())
        {
            LetGo();
            return;
        }
        var (x, y) = StepTowards(grid.ToGrid(e.Position) - place);
        if ((x, y) == (0, 0) || !grid.IsOverPiece(e.Position)) Follow(grid.ToGrid(e.Position) - grid.ToGrid(e.PressedAt));
        else
        {
            LetGo(); // one request a drag
            grid.board!.Swap(piece.tile, x, y);
        }
    }

    /// <summary>The neighbouring cell that the hand has reached, sideways before up and down; rows grow downward.</summary>
    static (int x, int y) StepTowards(Vector2 hand) =>
        MathF.Abs(hand.X) >= DragDistance ? (MathF.Sign(hand.X), 0) : MathF.Abs(hand.Y) >= DragDistance ? (0, -MathF.Sign(hand.Y)) : (0, 0);

    void Follow(Vector2 hand)
    {
        bool isSideways = MathF.Abs(hand.X) > MathF.Abs(hand.Y);
        var way = Vector2.Clamp(isSideways ? new(hand.X, 0) : new(0, hand.Y), new(-DragDistance), new(DragDistance));
        var neighbour = grid.board!.GetTile(piece.tile!.x + MathF.Sign(way.X), piece.tile.y - MathF.Sign(way.Y));
        bool canGo = neighbour != piece.tile && neighbour?.CanBeSwappedAndTargetDragIsAllowed() == true;
        Yield(canGo ? grid.ViewOf(neighbour!.piece!) : null, way);
        wantedPull = canGo ? way : way * StuckShare;
    }

    void Yield(PieceView? neighbour, Vector2 way)
    {
        if (yielding != neighbour) yielding?.wantedPull = Vector2.Zero;
        yielding = neighbour;
        neighbour?.wantedPull = -way * YieldShare;
    }

    void IDragHandler.OnEndDrag(PointerEvent e) => LetGo();

    void LetGo()
    {
        isDragged = false;
        Scale = 1;
        wantedPull = Vector2.Zero;
        Yield(null, Vector2.Zero);
    }

    void IStep.Step(FrameTime time)
    {
        if (pull == wantedPull) return;
        pull = Vector2.Lerp(wantedPull, pull, MathF.Exp(-(isDragged ? FollowRate : SlipRate) * time.Delta));
        if (Vector2.Distance(pull, wantedPull) < 0.005f) pull = wantedPull;
        ShowPlace();
    }
}
