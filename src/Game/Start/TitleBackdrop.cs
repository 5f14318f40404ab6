namespace Quenmara;

/// <summary>The title picture, darker where texts lie on it; night lies there until it is drawn.</summary>
public sealed class TitleBackdrop : Node
{
    readonly Diorama title = new("Dynamic/Title") { Foreground = "name", Guest = "guide" };

    public TitleBackdrop()
    {
        Size = Stage.Size;
        Children = [new Blocker { Colour = Theme.Night }, title, new Image("Kit/ShadeLower") { Place = new(0, 380, 1920, 700) }];
    }

    /// <summary>The advisor leaves the picture, as he can't be in two places.</summary>
    public void DismissAdvisor() => title.DismissGuest();
}
