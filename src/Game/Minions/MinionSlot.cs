using System.Numerics;

namespace Quenmara;

/// <summary>A place for a card, with one or without.</summary>
public sealed class MinionSlot : Node
{
    readonly HeroProfileMinionEmptySlot empty = new();
    readonly Node content;

    public readonly HeroProfileMinion tile;

    /// <summary>Where other cards can be dropped on the card, it lies in the place that takes them.</summary>
    public MinionSlot(HeroProfileMinion tile, float scale, DropPlace? place = null)
    {
        this.tile = tile;
        content = place ?? (Node)tile;
        place?.Add(tile);
        Size = MinionCardFace.CardSize * scale;
        Children = [new Node { Size = MinionCardFace.CardSize, Pivot = Vector2.Zero, Scale = scale, Children = [empty, content] }];
    }

    public bool HasCard
    {
        get => content.Active;
        set => (content.Active, empty.Active) = (value, !value);
    }
}
