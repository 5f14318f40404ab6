/*
 * Shows what is worn in one slot of the hero, or the slot's empty picture, and accepts gems
 * dropped on it. A gem is taken only while an item is shown that has an empty socket, and is then
 * handed with that item to the screen. Show must run after the equipment or the choice has
 * changed.
 */
namespace Quenmara;

/// <summary>A worn item, into which gems can be dropped, or the place for one.</summary>
public sealed class GemEquipmentSlot : Node
{
    public const float Side = 148;

    /// <summary>An item without sockets has nothing to do with gems.</summary>
    public const float NonInteractableAlpha = 0.5f;

    readonly Item.Slot slot;
    readonly Image empty;

    public readonly DraggableItem worn;

    public GemEquipmentSlot(HeroProfileGems screen, Item.Slot slot)
    {
        this.slot = slot;
        Size = new(Side);
        Children =
        [
            empty = new(Item.GetEmptyPicture(slot)) { Fills = true },
            new DropPlace
            {
                Fills = true, Solid = false, Takes = thing => thing is GemDraggable && worn?.Active == true && worn.item.HasAnyEmptySocket(),
                Dropped = thing => screen.OnInsertGem(((GemDraggable)thing).level, worn!.item),
                Glow = new Glow { Fills = false, Place = new(-15, -15, Side + 30, Side + 30) },
                Children = [worn = screen.CreateItem(Side)],
            },
        ];
    }

    public void Show(Player player, Item? focused, bool blinks)
    {
        var item = player.GetEquippedItemForSlot(slot);
        empty.Active = item == null;
        worn.Active = item != null;
        // The worn item is hidden but keeps its former contents, which is why the drop test looks
        // at Active before it asks for a socket.
        if (item == null) return;
        worn.Init(item, item == focused, player.currentSetBonusIds.Contains(item.setId));
        worn.Alpha = item.socketCount > 0 ? 1 : NonInteractableAlpha;
        worn.Blinks = blinks && item.HasAnyEmptySocket();
    }
}
