/*
 * Lays an empty button and a worn item over the same place, and Show makes just one of them
 * active, by what the player wears in the slot. A tap on either reaches the same callback with the
 * same slot, so an empty place can be chosen too. The badge is a child of neither, so it follows
 * only the player's list of new slots.
 */
namespace Quenmara;

/// <summary>A place for one kind of item beside the hero, with what is worn there.</summary>
public sealed class EquipmentSlot : Node
{
    readonly Item.Slot slot;
    readonly Button empty;
    readonly Image focus, notification;
    readonly Label requiredLevel;

    public readonly DraggableItem worn;

    public EquipmentSlot(Item.Slot slot, Box place, LanguageManager texts, Action touched, Action<Item.Slot> tapped)
    {
        this.slot = slot;
        Place = place;
        float size = place.Width;
        Children =
        [
            empty = new()
            {
                Fills = true, Look = new(Item.GetEmptyPicture(slot), Item.GetEmptyPicture(slot)), Pressed = () => tapped(slot),
                Children =
                [
                    requiredLevel = new($"{texts.heroProfileLevelRequirement} {ItemManager.ItemSlotReq[(int)slot]}")
                    {
                        Floats = true, Style = Theme.Outlined(25) with { Colour = Theme.Gold }, Align = TextAlign.Middle, Lines = 1, Place = new(0, size - 38, size, 34),
                    },
                    focus = new("Hero/TileFocus") { Floats = true, Place = new(size * -0.1f, size * -0.1f, size * 1.2f, size * 1.2f) },
                ],
            },
            worn = new(size) { Touched = touched, Tapped = _ => tapped(slot) },
            notification = new("Kit/BadgeNew") { Place = new(size * 0.7f, size * -0.06f, size * 0.36f, size * 0.36f) },
        ];
    }

    public void Show(Player player, bool isFocused, IReadOnlyCollection<uint> activeSets)
    {
        var item = player.GetEquippedItemForSlot(slot);
        worn.Active = item != null;
        empty.Active = item == null;
        // An empty place skips Init and only hides the tile. The worn tile is told of the focus
        // itself, as the picture switched below belongs to the empty button.
        if (item != null) worn.Init(item, isFocused, activeSets.Contains(item.setId));
        focus.Active = isFocused;
        // The level itself is enough: with 10 required, the text shows at level 9 and is gone at
        // 10.
        requiredLevel.Active = player.heroLevel < ItemManager.ItemSlotReq[(int)slot];
        notification.Active = player.newElement.equipmentSlots.Contains((byte)slot);
    }
}
