namespace Quenmara;

/// <summary>Covers the screen while it loads; a load that is done in a moment shows no ring.</summary>
public sealed class LoadingSpinner : Node
{
    public LoadingSpinner()
    {
        Size = Stage.Size;
        Solid = true;
        Children = [new Spinner { Place = new(900, 480, 120, 120) }];
    }
}
