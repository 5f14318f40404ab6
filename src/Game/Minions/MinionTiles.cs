using System.Numerics;

namespace Quenmara;

/// <summary>Any number of cards, in rows that scroll.</summary>
public sealed class MinionTiles : Node
{
    readonly ScrollView view;
    readonly LongGrid<MinionSlot> grid;
    readonly Action<HeroProfileMinion, PlayerMinionCard> init;
    IReadOnlyList<PlayerMinionCard> cards = [];

    /// <summary>The pitch is the way from one card to the next.</summary>
    public MinionTiles(Box place, int columns, Vector2 pitch, Func<MinionSlot> make, Action<HeroProfileMinion, PlayerMinionCard> init)
    {
        Place = place;
        this.init = init;
        grid = new(make, ShowCard) { Across = columns, Pitch = pitch, Padding = new(18, 34, 0, 12) };
        Children =
        [
            Theme.Stretched("Kit/Inset", new(0, 0, place.Width, place.Height)),
            view = new() { Place = new(6, 6, place.Width - 44, place.Height - 12), Content = grid },
            new ScrollBar(view) { Place = new(place.Width - 36, 14, 28, place.Height - 28) },
        ];
    }

    /// <summary>The places after the last card are empty.</summary>
    public void Show(IReadOnlyList<PlayerMinionCard> cards, int placeCount)
    {
        this.cards = cards;
        grid.Show(placeCount);
    }

    public void ScrollToTop() => view.Offset = 0;

    void ShowCard(MinionSlot slot, int index)
    {
        slot.HasCard = index < cards.Count;
        if (slot.HasCard) init(slot.tile, cards[index]);
    }
}
