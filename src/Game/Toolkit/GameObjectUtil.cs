namespace Quenmara;

public static class GameObjectUtil
{
    const float FullAlpha = 1;
    const float HalfAlpha = 0.5f;

    /// <summary>Enables or disables a button together with its label, which is half transparent on a disabled one.</summary>
    public static void SetButtonInteractableWithInnerText(bool interactable, Button button, Label label, bool colorReverted)
    {
        button.Enabled = interactable;
        label.Alpha = interactable != colorReverted ? FullAlpha : HalfAlpha;
    }
}
