namespace Quenmara;

/// <summary>The bag. A worn item that is dropped here is taken off.</summary>
public sealed class InventoryPanel : Node
{
    const int InventoryItemsPerRow = 10;

    /// <summary>The bag always ends with an empty row, and is never shorter than its window.</summary>
    const int MinimumRows = 4;

    readonly ScrollView scrollView;
    readonly LongGrid<InventorySlot> grid;
    IReadOnlyList<Item> items = [];
    Item? focused;
    IReadOnlyCollection<uint> activeSets = [];

    public InventoryPanel(Action touched, Action<Item> tapped, Func<Item, bool> mayBeTakenOff, Action<Item> dropped)
    {
        Place = new(788, 636, 1056, 398);
        grid = new(() => new InventorySlot(new(94) { Touched = touched, Tapped = tapped }), ShowSlot)
        {
            Across = InventoryItemsPerRow, Pitch = new(101), Padding = new(10, 14, 0, 7),
        };
        Children =
        [
            new DropPlace
            {
                Fills = true, Takes = thing => thing is DraggableItem { item: var item } && mayBeTakenOff(item), Dropped = thing => dropped(((DraggableItem)thing).item),
                Glow = new Glow(),
                Children =
                [
                    new Image("Kit/Inset") { Slice = Slice.All(32), Fills = true },
                    scrollView = new() { Place = new(6, 6, 1016, 386), Content = grid },
                    new ScrollBar(scrollView) { Place = new(1024, 10, 24, 378) },
                ],
            },
        ];
    }

    /// <summary>The tile at the front, none in an empty bag.</summary>
    public DraggableItem? FirstTile => items.Count > 0 ? grid.CellAt(0)?.item : null;

    /// <summary>The chosen item shows whether the hero would gain from its set.</summary>
    public void Show(IReadOnlyList<Item> items, Item? focused, IReadOnlyCollection<uint> activeSets)
    {
        (this.items, this.focused, this.activeSets) = (items, focused, activeSets);
        int rows = Math.Max(MinimumRows, (items.Count + InventoryItemsPerRow - 1) / InventoryItemsPerRow + 1);
        grid.Show(rows * InventoryItemsPerRow);
    }

    public void ScrollToTop() => scrollView.Offset = 0;

    void ShowSlot(InventorySlot slot, int index)
    {
        var item = index < items.Count ? items[index] : null;
        slot.Show(item, item != null && item == focused, item != null && item == focused && activeSets.Contains(item.setId), showsNew: true);
    }
}
