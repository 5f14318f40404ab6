/*
 * Wraps an item's picture with a focus frame, a glow and a badge, and reports presses and taps.
 * Init must supply an item before the node is used, and may be called again to show another.
 */
namespace Quenmara;

/// <summary>An item that can be tapped, and carried to where it may go.</summary>
public sealed class DraggableItem : Portable
{
    readonly DisplayableItem face;
    readonly Image focus, notification;
    readonly Glow blinking;

    public DraggableItem(float size)
    {
        Size = new(size);
        // A tenth of the size stands out on each side: for 118 that is 11.8, which makes 141.6
        // across.
        var around = new Box(size * -0.1f, size * -0.1f, size * 1.2f, size * 1.2f);
        Children =
        [
            face = new(size),
            blinking = new() { Active = false, Fills = false, Place = around },
            focus = new("Hero/TileFocus") { Place = around },
            notification = new("Kit/BadgeNew") { Place = new(size * 0.7f, size * -0.06f, size * 0.36f, size * 0.36f) },
        ];
    }

    public Item item { get; private set; } = null!;

    /// <summary>Any press, whatever becomes of it.</summary>
    public Action? Touched { get; init; }

    public Action<Item>? Tapped { get; init; }

    /// <summary>None if any item may be carried away.</summary>
    public Func<Item, bool>? IsPortable { get; init; }

    /// <summary>It wants to be chosen.</summary>
    public bool Blinks { set => blinking.Active = value; }

    /// <summary>
    /// Only a clear false forbids it: without IsPortable the result is null, which counts as
    /// allowed.
    /// </summary>
    protected override bool CanBePickedUp => IsPortable?.Invoke(item) != false;

    public void Init(Item item, bool isFocused = false, bool isSetActive = false, bool showsNew = false)
    {
        // Comes first, so that item still holds the former item while a carry is ended.
        PutDown();
        this.item = item;
        face.UpdateDisplayableItem(item);
        face.IsSetActive = isSetActive;
        focus.Active = isFocused;
        // Needs both the caller's wish and a new item; showsNew is off by default.
        notification.Active = showsNew && item.isNew != 0;
    }

    public override void OnPointerDown(PointerEvent e) => Touched?.Invoke();

    public override void OnPointerClick(PointerEvent e) => Tapped?.Invoke(item);

    /// <summary>
    /// Paints the face alone, without focus, glow or badge.
    /// </summary>
    protected override void PaintLook(Painter painter) => face.Paint(painter);
}
