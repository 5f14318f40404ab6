namespace Quenmara.Engine;

/// <summary>Takes presses: the first such node from the one hit upwards gets the press, its release and the click.</summary>
public interface IPointerHandler
{
    void OnPointerDown(PointerEvent e);

    /// <summary>The press has ended, wherever the pointer is by now.</summary>
    void OnPointerUp(PointerEvent e);

    /// <summary>Pressed and released here, without a drag or a hold between.</summary>
    void OnPointerClick(PointerEvent e);

    /// <summary>The mouse has come over it, or has left.</summary>
    void OnPointerOver(bool isOver) { }

    /// <summary>What the mouse looks like over it.</summary>
    Cursor Cursor => Cursor.Arrow;
}

/// <summary>Can be dragged, or moves something while the pointer is dragged over it.</summary>
public interface IDragHandler
{
    /// <summary>Whether a drag that begins now is wanted; false leaves it to the parents.</summary>
    bool CanDrag(PointerEvent e) => true;

    void OnBeginDrag(PointerEvent e);
    void OnDrag(PointerEvent e);
    void OnEndDrag(PointerEvent e);
}

/// <summary>Something can be dropped here; <see cref="PointerEvent.Dragged"/> names it.</summary>
public interface IDropHandler
{
    /// <summary>Whether it wants what is dropped; false leaves it to the parents.</summary>
    bool TakesDrop(PointerEvent e) => true;

    void OnDrop(PointerEvent e);
}

public interface IWheelHandler
{
    void OnWheel(PointerEvent e);
}

/// <summary>Pressed and held still for a moment.</summary>
public interface IHoldHandler
{
    void OnHold(PointerEvent e);
}
