using SkiaSharp;

namespace Quenmara;

public static class GameObjectUtil
{
    const float FullAlpha = 1;
    const float HalfAlpha = 0.5f;

    /// <summary>Enables or disables a button together with its label, which is half transparent on a disabled one.</summary>
    public static void SetButtonInteractableWithInnerText(bool interactable, Button button, Label label, bool colorReverted)
    {
        button.Enabled = interactable;
        float alpha = interactable != colorReverted ? FullAlpha : HalfAlpha;
        label.Colour = label.Colour.WithAlpha((byte)(alpha * 255 + 0.5f));
    }
}
