/*
 * Lets a developer pick a symbol, draw it against the clock and read the score. The state drives
 * it: choosing a symbol enters SymbolDrawing, OnShowing then advances the clock until the time is
 * up, and in SymbolReady the strokes are scored and the summary appears. A change of page goes
 * through ShowScreen, which sets state and page together and also clears the drawing circle. That
 * fixes the order: a symbol is put in after the change, and strokes are read before it.
 */
namespace Quenmara;

/// <summary>Developers practise and tune the symbols here.</summary>
public sealed class SymbolDemo : Scene
{
    /// <summary>
    /// The order counts: HandleEscape takes anything above MainScreen as a page to go back from.
    /// </summary>
    public enum SymbolDemoSceneState : byte { None, MainScreen, SymbolDrawing, SymbolReady, Finish }

    /// <summary>In seconds; then the time limit runs even if nobody draws.</summary>
    const double SymbolDrawingWarmupLimit = 1.3;

    readonly SymbolPool symbolPool = new();
    readonly SymbolSheet sheet = new();
    SymbolDemoView view = null!;
    SymbolDemoSceneState symbolDemoSceneState;
    Symbol? currentSymbol;
    /// <summary>
    /// Start of the warm-up at first, then of the time limit itself.
    /// </summary>
    double symbolDrawingStartTime;
    bool symbolDrawingWarmupCompleted;

    double FrameNow => gameManager.stage.time.Now;

    protected override string LoadingName => "Symbol demo scene";

    protected override void Build()
    {
        sheet.Log = gameManager.log.Log;
        // The position in this sequence comes back as symbolIndex, so it must run from 0 in the
        // pool's order.
        Add(view = new(this, Enumerable.Range(0, SymbolPool.SymbolCount).Select(index => symbolPool.GetSymbol((uint)index))));
    }

    public override void LoadScene()
    {
        base.LoadScene();
        // None holds until OnLoaded, though the page with the symbols is already set.
        ShowScreen(SymbolDemoSceneState.None, view.mainScreen);
    }

    protected override void OnLoaded() => symbolDemoSceneState = SymbolDemoSceneState.MainScreen;

    protected override void OnShowing()
    {
        if (symbolDemoSceneState == SymbolDemoSceneState.SymbolDrawing) OnSymbolDrawing();
        else if (symbolDemoSceneState == SymbolDemoSceneState.SymbolReady) OnSymbolReady();
    }

    public void OnSymbolChooseButton(uint symbolIndex)
    {
        currentSymbol = symbolPool.GetSymbol(symbolIndex);
        ShowScreen(SymbolDemoSceneState.SymbolDrawing, view.symbolDrawingScreen);
        // Must follow ShowScreen, which empties the circle.
        view.drawingCircle.Show(currentSymbol);
        symbolDrawingWarmupCompleted = false;
        symbolDrawingStartTime = FrameNow;
    }

    public void OnTouched()
    {
        // The first touch starts the clock; later ones must not restart it.
        if (!symbolDrawingWarmupCompleted) StartTimeLimit();
    }

    void StartTimeLimit()
    {
        symbolDrawingWarmupCompleted = true;
        // Counts from now, so the time spent waiting is not taken from the limit.
        symbolDrawingStartTime = FrameNow;
    }

    void OnSymbolDrawing()
    {
        double passed = FrameNow - symbolDrawingStartTime, timeout = currentSymbol!.timeout;
        // During the warm-up the full time is shown. Afterwards, with a timeout of 3, one second
        // of drawing leaves 2.000; Max stops a late frame from showing a negative time.
        double left = symbolDrawingWarmupCompleted ? Math.Max(0, timeout - passed) : timeout;
        view.symbolDrawingTimer.Text = left.ToString("#0.000");
        // The end of the time just changes the state; scoring follows at the next OnShowing.
        if (!symbolDrawingWarmupCompleted) { if (passed >= SymbolDrawingWarmupLimit) StartTimeLimit(); }
        else if (passed >= timeout) symbolDemoSceneState = SymbolDemoSceneState.SymbolReady;
    }

    void OnSymbolReady()
    {
        // Read while the circle still holds the strokes, before ShowScreen clears it.
        uint symbolScore = sheet.Score(currentSymbol!, view.drawingCircle.Strokes);
        uint eval = currentSymbol!.Evaluate(symbolScore);
        // Turned into percent and cut, not rounded: 0.756 becomes 75.
        uint final = (uint)(Symbol.GetFinalSymbolScore(eval, false) * 100);
        view.symbolDrawingSummary.Text = $"Score = {symbolScore}%, Eval = {eval}, Final = {final}%";
        ShowScreen(SymbolDemoSceneState.Finish, view.symbolSummaryScreen);
    }

    public override void HandleEscape()
    {
        // From drawing or summary it returns to the choice, dropping the attempt; from the choice
        // it leaves the scene.
        if (symbolDemoSceneState > SymbolDemoSceneState.MainScreen) ShowScreen(SymbolDemoSceneState.MainScreen, view.mainScreen);
        else gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.Main);
    }

    void ShowScreen(SymbolDemoSceneState state, Node screen)
    {
        symbolDemoSceneState = state;
        view.Show(screen);
    }

    protected override void OnDestroy() => sheet.Dispose();
}
