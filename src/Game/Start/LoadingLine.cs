namespace Quenmara;

/// <summary>Something is on its way: the turning ring and a word about it, in the lower left corner.</summary>
public sealed class LoadingLine : Node
{
    readonly Label label = new() { Style = Theme.Outlined(32), Place = new(104, 996, 700, 60), VerticalAlign = VerticalAlign.Middle };

    public LoadingLine() => Children = [new Spinner { Place = new(28, 996, 60, 60) }, label];

    public string Text { set => label.Text = value; }
}
