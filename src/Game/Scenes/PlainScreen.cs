namespace Quenmara;

/// <summary>A screen with a title, a picture and a way back.</summary>
public abstract class PlainScreen(string pictureName) : Scene
{
    static readonly Box PanelPlace = new(300, 160, 1320, 800);

    protected abstract string Title { get; }

    protected override void Build()
    {
        var panel = new TitledPanel(PanelPlace, 620);
        panel.title.Text = Title;
        panel.Add(new Image(pictureName) { Place = new(500, 240, 320, 320) });
        panel.Add(new Button { Look = Theme.CloseButton, Place = new(1250, -40, 100, 100), Pressed = HandleEscape });
        Children = [new Image("Kit/Dusk") { Size = Stage.Size, Solid = true }, panel];
    }
}
