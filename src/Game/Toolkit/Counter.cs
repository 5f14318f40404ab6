namespace Quenmara;

/// <summary>An amount on a dark plate, with what it counts to its left.</summary>
public sealed class Counter : Node
{
    public readonly Label value = new() { Style = Theme.Outlined(40), Align = TextAlign.Middle, Lines = 1, Place = new(66, 0, 160, 68) };

    public Counter(string iconName)
    {
        Size = new(236, 72);
        Children = [new Image("Kit/Counter") { Slice = Slice.Sideways(32), Place = new(0, 0, 236, 72) }, new Image(iconName) { Place = new(-30, -8, 88, 88) }, value];
    }
}
