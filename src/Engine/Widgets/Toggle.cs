/*
 * Switches its state at once, while the picture follows within 0.12 seconds. IsOn holds the state;
 * Step moves shown towards it frame by frame, and Draw blends the two looks by it. Away from a
 * stage there is nobody to see the change, so shown jumps to its target.
 */
using System.Numerics;

namespace Quenmara.Engine;

/// <summary>Is on or off, and a click changes it.</summary>
public class Toggle : Button, IStep
{
    const float SwitchSeconds = 0.12f;

    static readonly ButtonLook on = new("Kit/ToggleOn", "Kit/ToggleOn");
    static readonly ButtonLook off = new("Kit/ToggleOff", "Kit/ToggleOff");

    bool isOn;
    float shown; // from off, 0, to on, 1

    public Toggle() => Look = off;

    /// <summary>Setting it doesn't count as a click.</summary>
    public bool IsOn
    {
        get => isOn;
        set
        {
            isOn = value;
            if (Stage == null) shown = Target;
        }
    }

    /// <summary>The player has switched it.</summary>
    public Action<bool>? Switched { get; set; }

    float Target => isOn ? 1 : 0;

    public override void Click()
    {
        if (!Enabled) return;
        // The state changes before Switched and the button's own Click are called, so handlers of
        // either already read the new value.
        IsOn = !isOn;
        Switched?.Invoke(isOn);
        base.Click();
    }

    void IStep.Step(FrameTime time)
    {
        if (shown == Target) return;
        float way = time.Delta / SwitchSeconds;
        // Min and Max make it land on exactly 1 or 0, which the comparison above needs to stop. A
        // frame of 0.03 seconds goes a quarter of the way. Switched back halfway, it returns from
        // where it is.
        shown = isOn ? MathF.Min(1, shown + way) : MathF.Max(0, shown - way);
        Changed();
    }

    protected override void Draw(Painter painter)
    {
        // The off look stays at full strength beneath the on look until that covers it. If both
        // were faded, the background would shine through halfway.
        if (shown < 1) DrawLook(painter, off);
        var outer = painter.Enter(Matrix3x2.Identity, shown);
        if (shown > 0) DrawLook(painter, on);
        painter.Leave(outer);
    }
}
