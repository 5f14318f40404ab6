namespace Quenmara;

/// <summary>Tells how much was collected: the amount rises over its place, and is gone.</summary>
public sealed class CollectPopup : Node
{
    static readonly Clip popup = new("CollectResourcesPopup", 1.7f, ClipEnd.Rest)
    {
        Tracks =
        [
            new(Channel.Alpha, [new(0, 0), new(0.1f, 1), new(1.2f, 1), new(1.7f, 0)]),
            new(Channel.Scale, [new(0, 0.4f, Ease.Over), new(0.3f, 1)]),
            new(Channel.Y, [new(0, 0, Ease.Out), new(1.7f, -70)]),
        ],
    };

    readonly Label value = new() { Style = Theme.Outlined(54) with { Colour = Theme.Gold }, Align = TextAlign.Middle, Lines = 1, Fills = true };
    readonly ClipPlayer animator = new();

    public CollectPopup()
    {
        Size = new(320, 80);
        Active = Touchable = false;
        animator.Ended = () => Active = false;
        Children = [value, animator];
    }

    public void Show(uint amount)
    {
        value.Text = $"+{NumberUtil.NumberWithSeparator(amount)}";
        Active = true;
        animator.Play(popup);
    }
}
