namespace Quenmara;

/// <summary>
/// Fades over between the board and the drawing of a spell. The scenery of the drawing lies behind that of the board, so
/// that nothing grows dark on the way.
/// </summary>
public sealed class MatchThreeSymbolDrawingTransition : Animatable
{
    /// <summary>In seconds.</summary>
    const float TransitionTime = 0.3f;

    const float MaxAlpha = 1;

    // 1 is the board, 0 the drawing.
    float currentAlpha;
    float targetAlpha;

    Node background = null!;
    Node drawingBackground = null!;
    Node mainScreen = null!;
    Node symbolDrawingScreen = null!;

    public void Init(Node background, Node drawingBackground, Node mainScreen, Node symbolDrawingScreen)
    {
        this.background = background;
        this.drawingBackground = drawingBackground;
        this.mainScreen = mainScreen;
        this.symbolDrawingScreen = symbolDrawingScreen;
        Show(MaxAlpha);
    }

    /// <summary>Towards the drawing.</summary>
    public void FadeIn() => targetAlpha = 0;

    /// <summary>Back to the board.</summary>
    public void FadeOut() => targetAlpha = MaxAlpha;

    /// <summary>The drawing stands there at once.</summary>
    public void ShowDrawing() => Show(0);

    public override bool IsFinished() => currentAlpha == targetAlpha;

    public override void OnUpdate()
    {
        currentAlpha = Approach(currentAlpha, targetAlpha, FrameTime / TransitionTime);
        UpdateAlpha();
    }

    void Show(float alpha)
    {
        currentAlpha = targetAlpha = alpha;
        UpdateAlpha();
    }

    void UpdateAlpha()
    {
        background.Alpha = mainScreen.Alpha = currentAlpha;
        symbolDrawingScreen.Alpha = MaxAlpha - currentAlpha;
        drawingBackground.Active = currentAlpha < MaxAlpha;
        mainScreen.Touchable = mainScreen.Alpha > 0.5f;
        symbolDrawingScreen.Touchable = symbolDrawingScreen.Alpha > 0.5f;
    }
}
