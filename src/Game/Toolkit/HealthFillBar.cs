/*
 * Lets the fill bar update first, then picks a clip by the fill as drawn, and plays it only when
 * the threshold is crossed, so that a running clip isn't started anew each frame.
 */
namespace Quenmara;

/// <summary>A fill bar for health, which blinks while little is left.</summary>
public sealed class HealthFillBar(ClipPlayer healthBarBlinking, Image image, Label? currentValueText = null, Label? maxValueText = null, Image? icon = null)
    : FillBar(image, currentValueText, maxValueText, icon)
{
    public enum State : byte { NotTriggered, TriggeredBelowThreshold, TriggeredAboveThreshold }

    const float blinkingThreshold = 0.2f;

    /// <summary>
    /// Starts as NotTriggered, which matches neither result, so the first update plays a clip.
    /// </summary>
    State healthFillBarState;

    public override void OnUpdate()
    {
        base.OnUpdate();
        var state = image.Fill <= blinkingThreshold ? State.TriggeredBelowThreshold : State.TriggeredAboveThreshold;
        if (state == healthFillBarState) return;
        healthFillBarState = state;
        healthBarBlinking.Play(state == State.TriggeredBelowThreshold ? "HealthBarBlinking" : "HealthBarBlinkingDefault");
    }
}
