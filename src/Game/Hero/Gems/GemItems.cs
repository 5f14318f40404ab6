namespace Quenmara;

/// <summary>The items in the bag that hold gems, the best gem first.</summary>
public sealed class GemItems : Node
{
    const float Side = 132;

    /// <summary>As many places as the window shows.</summary>
    const int MinimumInventoryItems = 13;

    readonly ScrollView scrollView;
    readonly LongGrid<InventorySlot> grid;
    IReadOnlyList<Item> items = [];
    Item? focused;

    public GemItems(HeroProfileGems screen)
    {
        Place = new(76, 862, 1768, 172);
        grid = new(() => new InventorySlot(screen.CreateItem(Side)), ShowSlot) { Pitch = new(142), Padding = new(20, 14, 10, 0) };
        Children =
        [
            new Image("Kit/Inset") { Slice = Slice.All(32), Fills = true },
            scrollView = new() { Sideways = true, Place = new(6, 6, 1756, 160), Content = grid },
        ];
    }

    public void Show(IReadOnlyList<Item> items, Item? focused)
    {
        (this.items, this.focused) = (items, focused);
        grid.Show(Math.Max(MinimumInventoryItems, items.Count + 1)); // a free place at the end tells that there are no more
    }

    public void ScrollToStart() => scrollView.Offset = 0;

    void ShowSlot(InventorySlot slot, int index)
    {
        var item = index < items.Count ? items[index] : null;
        slot.Show(item, item != null && item == focused);
    }
}
