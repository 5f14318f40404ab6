using SkiaSharp;

namespace Quenmara;

/// <summary>A panel of one of the hub's views. While it is open, a veil keeps everything below it out of reach.</summary>
public abstract class ViewPanel : Node
{
    readonly Blocker veil;
    readonly Node sheet = new() { Size = Stage.Size };

    protected ViewPanel(SKColor? veilColour = null)
    {
        veil = new() { Colour = veilColour ?? Theme.Veil };
        Size = Stage.Size;
        Active = false;
        Children = [veil, sheet];
    }

    /// <summary>What lies over the veil, and comes and goes as one.</summary>
    protected IReadOnlyList<Node> Content { set => sheet.Children = value; }

    public bool IsOpen { get; private set; }

    public void Open()
    {
        IsOpen = Touchable = true;
        Active = true;
        veil.FadeIn();
        sheet.Arrive();
    }

    /// <summary>Gone at once: its screen is left.</summary>
    public void Hide() => IsOpen = Touchable = Active = false;

    public void Close()
    {
        IsOpen = Touchable = false;
        sheet.Depart();
        veil.FadeOut(() => Active = false);
    }
}
