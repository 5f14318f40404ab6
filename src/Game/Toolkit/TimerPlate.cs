namespace Quenmara;

/// <summary>Tells how long something still takes, in place of its button's label.</summary>
public sealed class TimerPlate : Node
{
    readonly Label time = new() { Style = Theme.Outlined(26) with { Font = Font.Bold, OutlineWidth = 0.14f }, Align = TextAlign.Middle, Lines = 1, Place = new(6, 0, 136, 42) };
    TimeSpan shown = TimeSpan.MinValue;

    public TimerPlate()
    {
        Size = new(148, 42);
        Children = [new Image("Kit/Glass") { Slice = Slice.All(32, 0.6f), Fills = true }, time];
    }

    /// <summary>The text is written anew only when the second has changed.</summary>
    public void Show(TimeSpan left)
    {
        Active = true;
        if (left == shown) return;
        shown = left;
        time.Text = DateUtil.FormatAsCountdown(left);
    }
}
