namespace Quenmara;

/// <summary>The title picture; night lies there until it is drawn.</summary>
public sealed class TitleBackdrop : Node
{
    public TitleBackdrop()
    {
        Size = Stage.Size;
        Children = [new Blocker { Colour = Theme.Night }, new Image("Dynamic/Title") { Patient = true, Size = Stage.Size }];
    }
}
