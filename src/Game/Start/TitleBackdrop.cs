namespace Quenmara;

/// <summary>The title picture, darker where texts lie on it; night lies there until it is drawn.</summary>
public sealed class TitleBackdrop : Node
{
    public TitleBackdrop()
    {
        Size = Stage.Size;
        Children = [new Blocker { Colour = Theme.Night }, new Diorama("Dynamic/Title") { Foreground = "name" }, new Image("Kit/ShadeLower") { Place = new(0, 380, 1920, 700) }];
    }
}
