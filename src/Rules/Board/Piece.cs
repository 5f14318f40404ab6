using System.Numerics;

namespace Quenmara;

/// <summary>A piece on a board, or above it while it falls in. Where it shows on its way is its view's affair.</summary>
public sealed partial class Piece(Piece.Type type, Vector2 position, bool dragAllowed)
{
    const int ElementCount = (int)LastRegular + 1;

    public readonly Type type = type;

    /// <summary>None above the board, and once the piece is removed.</summary>
    public Tile? tile;

    public bool sourceDragAllowed = dragAllowed;

    /// <summary>Another piece may be swapped onto it.</summary>
    public bool targetDragAllowed = dragAllowed;

    public Vector2 targetPosition = position;
    public readonly Queue<Vector2> nextTargetPositions = [];

    /// <summary>A view is moving it, and takes the targets one after the other. Without a view it is there at once.</summary>
    public bool isOnItsWay;

    /// <summary>The element as a regular type, Count for a colour bomb.</summary>
    public Type GetTypeAsRegular() => IsColorBomb() ? Type.Count : (Type)((byte)type % ElementCount);

    public bool IsRegular() => type <= LastRegular;
    public bool IsSpecial() => type > LastRegular;
    public bool IsStriped() => GetKind() == Kind.Striped;
    public bool IsStripedHorizontal() => type is >= Type.StripedHorizontalFire and <= Type.StripedHorizontalWater;
    public bool IsWrapped() => GetKind() == Kind.Wrapped;
    public bool IsColorBomb() => type == Type.ColorBomb;

    public Kind GetKind() => type switch
    {
        <= LastRegular => Kind.Regular,
        < Type.WrappedFire => Kind.Striped,
        <= LastElementDriven => Kind.Wrapped,
        _ => Kind.ColorBomb,
    };

    /// <summary>Has the same element. A colour bomb matches nothing, not even another one.</summary>
    public bool Matches(Piece other) => !IsColorBomb() && GetTypeAsRegular() == other.GetTypeAsRegular();

    public void Attach(Tile newTile)
    {
        tile = newTile;
        newTile.piece = this;
    }

    public void Detach()
    {
        tile?.piece = null;
        tile = null;
    }

    /// <summary>Goes to a tile and leaves the old one as it is: in a swap, the other piece stands there by now.</summary>
    public void CloneTo(Tile targetTile)
    {
        Attach(targetTile);
        SetTargetPosition(Board.GridToWorldPosition(targetTile.x, targetTile.y));
    }

    public void Move(Tile targetTile)
    {
        Detach();
        CloneTo(targetTile);
    }

    void SetTargetPosition(Vector2 position)
    {
        if (isOnItsWay) nextTargetPositions.Enqueue(position);
        else targetPosition = position;
    }

    /// <summary>Any element but those. If they leave none, only the first two of them count.</summary>
    public static Type GetRandomRegularType(RandomUtil random, params ReadOnlySpan<Type> forbiddenTypes)
    {
        Span<Type> allowed = stackalloc Type[ElementCount];
        int count = 0;
        for (var type = Type.RegularFire; type <= LastRegular; type++)
            if (!forbiddenTypes.Contains(type)) allowed[count++] = type;
        return count > 0 ? allowed[random.GetRandomValueFromRange(0, count)] : GetRandomRegularType(random, forbiddenTypes[..2]);
    }
}
