namespace Quenmara;

/// <summary>A cell of the story map.</summary>
public sealed partial class StoryTile
{
    public (int x, int y) tilePosition;
    public bool alwaysBlocked;

    /// <summary>The fog is gone and the content shows.</summary>
    public bool visible;

    /// <summary>The hero may go there.</summary>
    public bool accessible;
}
