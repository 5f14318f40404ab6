/*
 * Switches one place of the bag between an empty tile and a draggable item, which the caller
 * supplies and which sets the size.
 */
namespace Quenmara;

/// <summary>A place in the bag, with an item or without.</summary>
public sealed class InventorySlot : Node
{
    readonly Image empty = new("Kit/TileEmpty") { Fills = true };

    public readonly DraggableItem item;

    public InventorySlot(DraggableItem item)
    {
        this.item = item;
        Size = item.Size;
        Children = [empty, item];
    }

    public void Show(Item? newItem, bool isFocused, bool isSetActive = false, bool showsNew = false)
    {
        empty.Active = newItem == null;
        item.Active = newItem != null;
        // Without an item the tile is only hidden, and Init isn't called with null.
        if (newItem != null) item.Init(newItem, isFocused, isSetActive, showsNew);
    }
}
