namespace Quenmara;

/// <summary>A button for something that comes again after a while; until then it tells how long.</summary>
public sealed class WaitingButton : Node
{
    readonly RoundButton button;
    readonly TimerPlate timer;
    readonly bool worksMeanwhile;

    public WaitingButton(RoundButton button, bool worksMeanwhile = false)
    {
        (this.button, this.worksMeanwhile) = (button, worksMeanwhile);
        Children = [button, timer = new() { Position = new(button.X - 10, button.Y + 112) }];
    }

    /// <summary>Once it is ready, a badge may point at it.</summary>
    public void Show(TimeSpan left, bool isNews)
    {
        bool isReady = left <= TimeSpan.Zero;
        button.Enabled = isReady || worksMeanwhile;
        button.label.Active = isReady;
        button.badge.Active = isReady && isNews;
        timer.Active = !isReady;
        if (!isReady) timer.Show(left);
    }
}
