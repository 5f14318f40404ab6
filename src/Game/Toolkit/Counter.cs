namespace Quenmara;

/// <summary>An amount on a dark plate, with what it counts to its left. It counts to a new amount, and the sign jumps if that is more.</summary>
public sealed class Counter : Node, IStep
{
    const float Seconds = 0.5f;

    public readonly Label value = new() { Style = Theme.Outlined(40), Align = TextAlign.Middle, Lines = 1, Place = new(66, 0, 160, 68) };
    readonly Func<uint, string> write;
    readonly Image sign;
    uint? amount;
    double shown, pace;
    float wait;
    bool isMore;

    public Counter(string iconName, Func<uint, string>? write = null)
    {
        this.write = write ?? NumberUtil.NumberWithSeparator;
        Size = new(236, 72);
        Children = [new Image("Kit/Counter") { Slice = Slice.Sideways(32), Place = new(0, 0, 236, 72) }, sign = new(iconName) { Place = new(-30, -8, 88, 88) }, value];
    }

    public void Show(uint newAmount)
    {
        if (amount == newAmount) return;
        isMore = newAmount > amount;
        if (amount == null || !ActiveInTree) shown = newAmount;
        amount = newAmount;
        pace = Math.Abs(newAmount - shown) / Seconds;
        Write();
    }

    /// <summary>What will be counted is still on its way.</summary>
    public void Wait(float seconds) => wait = seconds;

    public void Step(FrameTime time)
    {
        wait = Math.Max(0, wait - time.Delta);
        if (wait > 0 || amount is not { } target || shown == target) return;
        if (isMore) sign.Jump();
        isMore = false;
        double step = pace * time.Delta;
        shown = shown < target ? Math.Min(shown + step, target) : Math.Max(shown - step, target);
        Write();
    }

    void Write() => value.Text = write((uint)shown);
}
