namespace Quenmara;

/// <summary>
/// A button that also explains itself: a short tap is a click, holding it shows its tooltip. One that can't be clicked
/// shows it at once.
/// </summary>
public class TooltipButton : Button, IStep
{
    public const float TimeUntilConsideredHold = 0.3f;

    /// <summary>Counted from the press.</summary>
    public const float TimeUntilFade = 3;

    Tooltip? tooltip;
    double startOfInteraction;
    bool buttonIsBeingPressed;
    bool waitingUntilFade;
    bool forceShowingTooltipForInteractableButton;
    bool fadeOnlyWhenClicked;
    bool tooltipDisabled;
    Action<TooltipButton>? onTooltipActivationFunction;

    /// <summary>Without a shared tooltip the button shows its own, which hangs in it. The function fills the tooltip before it shows.</summary>
    public void Init(
        bool forceShowingTooltipForInteractableButton = false, bool tooltipDisabled = false,
        Tooltip? sharedExternalTooltip = null, Action<TooltipButton>? onTooltipActivationFunction = null)
    {
        this.forceShowingTooltipForInteractableButton = forceShowingTooltipForInteractableButton;
        this.tooltipDisabled = tooltipDisabled;
        this.onTooltipActivationFunction = onTooltipActivationFunction;
        tooltip = sharedExternalTooltip ?? Find<Tooltip>();
        tooltip?.Hide();
        fadeOnlyWhenClicked = buttonIsBeingPressed = waitingUntilFade = false;
    }

    /// <summary>The tooltip is visible, or still fading.</summary>
    bool IsShowing => tooltip?.shownBy == this;

    /// <summary>Works like any button, with its pressed look and clicks on release.</summary>
    bool IsPlain => forceShowingTooltipForInteractableButton || tooltipDisabled;

    /// <summary>A tooltip that hangs in it must stand still.</summary>
    protected override bool Rises => Find<Tooltip>() == null;

    double SincePress => Stage!.time.Now - startOfInteraction;

    public bool IsClickable() => Enabled && Pressed != null;

    /// <summary>The tooltip that shows stays until the next press anywhere.</summary>
    public void FadeOnlyWhenClicked() => fadeOnlyWhenClicked = true;

    public override void OnPointerDown(PointerEvent e)
    {
        if (!IsShowing)
        {
            startOfInteraction = Stage!.time.Now;
            buttonIsBeingPressed = true;
            waitingUntilFade = fadeOnlyWhenClicked = false;
        }
        if (IsPlain) base.OnPointerDown(e);
    }

    public override void OnPointerUp(PointerEvent e)
    {
        if (IsPlain) base.OnPointerUp(e);
        else if (!IsShowing && IsClickable() && SincePress < TimeUntilConsideredHold)
        {
            buttonIsBeingPressed = false;
            if (!e.Dragging && Covers(FromStage(e.Position))) Click();
        }
        waitingUntilFade = true;
    }

    public override void OnPointerClick(PointerEvent e)
    {
        if (IsPlain) base.OnPointerClick(e);
    }

    void IStep.Step(FrameTime time)
    {
        if (ShouldShow()) Show(tooltip!);
        else if (IsShowing) StepTooltip(tooltip!);
    }

    bool ShouldShow() =>
        !tooltipDisabled && buttonIsBeingPressed
        && (!IsClickable() || forceShowingTooltipForInteractableButton || SincePress >= TimeUntilConsideredHold);

    void Show(Tooltip tooltip)
    {
        onTooltipActivationFunction?.Invoke(this);
        tooltip.Show(this);
        buttonIsBeingPressed = false;
        Scene.Around(this)?.PlayClick();
    }

    void StepTooltip(Tooltip tooltip)
    {
        if (waitingUntilFade && (Stage!.pointer.WasPressed || !fadeOnlyWhenClicked && SincePress >= TimeUntilFade))
        {
            fadeOnlyWhenClicked = waitingUntilFade = false;
            tooltip.FadeOut();
            tooltip.Join();
        }
        if (tooltip.Alpha == 0) tooltip.shownBy = null;
    }
}
