namespace Quenmara;

/// <summary>
/// The panel in which a tooltip button explains itself. Several buttons may share one. A tap on it is none on the button
/// that it hangs in.
/// </summary>
public class Tooltip : Fade, IPointerHandler
{
    /// <summary>The button that it explains at present.</summary>
    public TooltipButton? shownBy;

    public Tooltip()
    {
        Floats = Solid = true;
        Hide();
    }

    public void Hide()
    {
        Init(MinAlpha, DefaultTransitionTime);
        Touchable = false;
        shownBy = null;
    }

    public void Show(TooltipButton button)
    {
        Init(MaxAlpha, DefaultTransitionTime);
        Touchable = true;
        shownBy = button;
    }

    public void FadeOut()
    {
        SetAlpha(MinAlpha);
        Touchable = false;
    }

    void IPointerHandler.OnPointerDown(PointerEvent e) { }
    void IPointerHandler.OnPointerUp(PointerEvent e) { }
    void IPointerHandler.OnPointerClick(PointerEvent e) { }
}
