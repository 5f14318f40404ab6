/*
 * Shows either an empty tile or a draggable item, depending on whether Show gets null.
 */
namespace Quenmara;

/// <summary>A place in the bag, with an item or without.</summary>
public sealed class InventorySlot : Node
{
    readonly Image empty = new("Kit/TileEmpty") { Fills = true };

    public readonly DraggableItem item;

    public InventorySlot(float size, Action touched, Action<Item> tapped)
    {
        Size = new(size);
        Children = [empty, item = new(size) { Touched = touched, Tapped = tapped }];
    }

    public void Show(Item? newItem, bool isFocused, bool isSetActive)
    {
        empty.Active = newItem == null;
        item.Active = newItem != null;
        // With null, Init is skipped: the hidden node keeps its former item, so check Active
        // before reading it.
        if (newItem != null) item.Init(newItem, isFocused, isSetActive, showsNew: true);
    }
}
