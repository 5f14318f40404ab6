namespace Quenmara;

/// <summary>The title picture; night lies there until it is drawn.</summary>
public sealed class TitleBackdrop : Node
{
    public TitleBackdrop()
    {
        Size = Stage.Size;
        Children = [new Blocker { Colour = Theme.Night }, new Diorama("Dynamic/Title") { Foreground = "name" }];
    }
}
