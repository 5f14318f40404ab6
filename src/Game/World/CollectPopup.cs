namespace Quenmara;

/// <summary>Tells how much was collected: the amount rises over its place, and is gone.</summary>
public sealed class CollectPopup : Node
{
    static readonly Clip atOnce = Popup(0), afterFlight = Popup(Shower.SecondsToArrive);

    readonly Label value = new() { Style = Theme.Outlined(54) with { Colour = Theme.Gold }, Align = TextAlign.Middle, Lines = 1, Fills = true };
    readonly ClipPlayer animator = new();

    public CollectPopup()
    {
        Size = new(320, 80);
        Active = Touchable = false;
        animator.Ended = () => Active = false;
        Children = [value, animator];
    }

    static Clip Popup(float start) => new("CollectResourcesPopup", start + 1.7f, ClipEnd.Rest)
    {
        Tracks =
        [
            new(Channel.Alpha, [new(start, 0), new(start + 0.1f, 1), new(start + 1.2f, 1), new(start + 1.7f, 0)]),
            new(Channel.Scale, [new(start, 0.4f, Ease.Over), new(start + 0.3f, 1)]),
            new(Channel.Y, [new(start, 0, Ease.Out), new(start + 1.7f, -70)]),
        ],
    };

    /// <summary>Where it was collected, or where it comes to by a <see cref="Shower"/>.</summary>
    public void Show(uint amount, bool isOnItsWay = false)
    {
        value.Text = $"+{NumberUtil.NumberWithSeparator(amount)}";
        Active = true;
        animator.Play(isOnItsWay ? afterFlight : atOnce);
    }
}
