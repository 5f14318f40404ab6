namespace Quenmara;

/// <summary>Where short messages float up, each for a moment.</summary>
public sealed class MessageBox : Node
{
    const float UsualSeconds = 2.2f;

    static readonly Clip message = new("Message", UsualSeconds)
    {
        Tracks =
        [
            new(Channel.Alpha, [new(0, 0), new(0.15f, 1), new(1.8f, 1), new(UsualSeconds, 0)]),
            new(Channel.Scale, [new(0, 0.8f, Ease.Over), new(0.25f, 1)]),
            new(Channel.Y, [new(0, 30, Ease.Out), new(0.4f, 0), new(1.7f, -10, Ease.In), new(UsualSeconds, -60)]),
        ],
    };

    public MessageBox()
    {
        Place = new(460, 440, 1000, 96);
        Touchable = false;
    }

    /// <summary>How long a message shows: no longer than it is true.</summary>
    public float Seconds { get; init; } = UsualSeconds;

    /// <summary>Those before stay to their end, above the newest. Without it, the newest takes the place of the one before.</summary>
    public bool Piles { get; init; }

    public void Show(string text)
    {
        const float Gap = 8;
        if (Piles) foreach (var older in Children) older.Y -= Height + Gap;
        else Children = [];

        var animator = new ClipPlayer { Speed = UsualSeconds / Seconds };
        var plate = new Row
        {
            Height = Height, Padding = new(56, 0),
            Children = [new Image("Kit/Glass") { Slice = Slice.All(32), Fills = true }, new Label(text) { Style = Theme.Outlined(44), Lines = 1 }, animator],
        };
        var place = new Row { Size = Size, Along = Along.Middle, Children = [plate] };
        animator.Ended = place.Destroy;
        Add(place);
        animator.Play(message);
    }
}
