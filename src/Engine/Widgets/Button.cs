using System.Numerics;

namespace Quenmara.Engine;

/// <summary>Can be pressed. Its children lie side by side in its middle and sink with it.</summary>
public class Button : Row, IPointerHandler
{
    ButtonLook? look;
    bool enabled = true;
    bool breathes;
    bool isHeld;
    Breathing? breathing;
    Rising? rising;

    public Button()
    {
        Solid = true;
        Along = Along.Middle;
    }

    /// <summary>What a click does.</summary>
    public Action? Pressed { get; set; }

    /// <summary>A disabled button still swallows the press, so that nothing below gets it.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            Breathe();
            Rise();
            Changed();
        }
    }

    /// <summary>None for a place that can be pressed and is drawn by its children alone.</summary>
    public ButtonLook? Look
    {
        get => look;
        set
        {
            Set(ref look, value);
            Changed();
        }
    }

    /// <summary>It wants to be pressed: it swells and shrinks a little, unless it is disabled.</summary>
    public bool Breathes
    {
        get => breathes;
        set
        {
            breathes = value;
            Breathe();
        }
    }

    /// <summary>Held down, with the pointer still on it.</summary>
    public bool IsSunk => isHeld && enabled && IsUnderPointer;

    /// <summary>Whether it comes towards the mouse, with all that hangs in it.</summary>
    protected virtual bool Rises => true;

    bool IsUnderPointer => Stage?.pointer.Over == this;

    protected internal override bool Elastic => look is not { Slice: var slice } || slice != Slice.None;

    public virtual void OnPointerDown(PointerEvent e) => Hold(true);

    public virtual void OnPointerUp(PointerEvent e) => Hold(false);

    public virtual void OnPointerClick(PointerEvent e) => Click();

    void IPointerHandler.OnPointerOver(bool isOver)
    {
        Rise();
        Changed();
    }

    /// <summary>Does what a click does, unless the button is disabled.</summary>
    public virtual void Click() { if (enabled) Pressed?.Invoke(); }

    void Hold(bool held)
    {
        if (isHeld == held) return;
        isHeld = held;
        Changed();
    }

    protected override void OnEnter()
    {
        ContentResized(); // the size of its picture is known only now
        Breathe();
    }

    protected override void OnLeave() => isHeld = false;

    void Breathe()
    {
        if (breathes && Stage != null && breathing?.Parent == null) Add(breathing = new());
        if (breathing != null) breathing.Going = breathes && enabled;
    }

    /// <summary>It answers the mouse before it is pressed.</summary>
    void Rise()
    {
        bool rises = enabled && IsUnderPointer && Rises;
        if (rises && rising?.Parent == null) Add(rising = new());
        rising?.Rise(rises);
    }

    /// <summary>A picture that doesn't stretch gives the button its size, else the content does.</summary>
    protected override Vector2 Measure(float room)
    {
        var content = base.Measure(room);
        bool asDrawn = look != null && (look.Slice == Slice.None || cells.Count == 0);
        return asDrawn && Stage?.pictures.Find(look!.Normal) is { } picture ? new(picture.width, picture.height) : content;
    }

    protected override void PaintContent(Painter painter)
    {
        Draw(painter);
        var outer = painter.Enter(Matrix3x2.CreateTranslation(0, IsSunk ? look?.Sink ?? 0 : 0), 1);
        PaintChildren(painter);
        painter.Leave(outer);
    }

    protected override void Draw(Painter painter) { if (look != null) DrawLook(painter, look); }

    protected void DrawLook(Painter painter, ButtonLook look)
    {
        string name = !enabled ? look.Disabled ?? look.Normal : IsSunk ? look.Pressed : look.Normal;
        var tint = !enabled && look.Disabled == null ? Tint.Grey : enabled && IsUnderPointer && !isHeld ? Tint.Light : null;
        if (Stage!.pictures.Find(name) is { } picture) painter.Draw(picture, new(0, 0, Width, Height), look.Slice, tint);
    }
}
