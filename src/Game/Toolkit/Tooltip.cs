namespace Quenmara;

/// <summary>The panel in which a tooltip button explains itself.</summary>
public sealed class Tooltip : Node
{
    public readonly Fade fade = new() { Alpha = 0 };

    public Tooltip() => Add(fade);
}
