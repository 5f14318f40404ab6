/*
 * Draws the loose gems of one level with their count and lets one be tapped or carried. The owner
 * supplies the callbacks and calls Show with the current numbers; the count kept from there
 * decides whether a gem can be picked up. What a tap or a drop leads to is decided outside, by the
 * level that is passed on.
 */
using System.Numerics;

namespace Quenmara;

/// <summary>The loose gems of one level.</summary>
public sealed class GemDraggable : Portable
{
    const uint MaxDisplayedCount = 99;
    const float Side = 104, GemSide = 88, MissingAlpha = 0.4f;

    readonly Image image, focus, notification;
    readonly Label countText;
    readonly Glow blinking = new("Hero/GemFocus") { Active = false };
    /// <summary>
    /// The number last passed to Show. It is not read from the player, so it must be refreshed when
    /// gems are gained or spent.
    /// </summary>
    uint count;

    public readonly uint level;

    public GemDraggable(uint level, Vector2 middle)
    {
        this.level = level;
        Size = new(Side);
        // The ring gives the middle, whereas Position is the upper left corner. With a side of
        // 104, a middle of (311, 78) becomes (259, 26).
        Position = middle - Size / 2;
        const float Edge = (Side - GemSide) / 2;
        Children =
        [
            focus = new("Hero/GemFocus") { Place = new(-8, -8, Side + 16, Side + 16) },
            blinking,
            image = new(Gem.GetPicture(level)) { Place = new(Edge, Edge, GemSide, GemSide) },
            countText = new() { Style = Theme.Outlined(30), Align = TextAlign.Middle, Lines = 1, Place = new(50, 66, 72, 40) },
            notification = new("Kit/BadgeNew") { Place = new(68, -4, 36, 36) },
        ];
    }

    /// <summary>Any press, whatever becomes of it.</summary>
    public required Action Touched { get; init; }

    public required Action<uint> Tapped { get; init; }

    public required Action<uint> PickedUp { get; init; }

    public required Func<bool> MayBeCarried { get; init; }

    /// <summary>It wants to be chosen.</summary>
    public bool Blinks { set => blinking.Active = value; }

    protected override bool CanBePickedUp => count > 0 && MayBeCarried();

    public void Show(uint newCount, bool isFocused, bool isNew)
    {
        count = newCount;
        countText.Text = count == 0 ? "" : NumberUtil.NumberToStringWithMaximum(count, MaxDisplayedCount);
        image.Alpha = count == 0 ? MissingAlpha : 1;
        focus.Active = isFocused;
        notification.Active = isNew;
    }

    public override void OnPointerDown(PointerEvent e) => Touched();

    protected override void OnPickedUp()
    {
        // Hidden at once, because PickedUp reports the gem as seen without this being shown anew.
        notification.Active = false;
        PickedUp(level);
    }

    public override void OnPointerClick(PointerEvent e) => Tapped(level);

    protected override void PaintLook(Painter painter) => image.Paint(painter);
}
