/*
 * Runs a spell as a chain of states, of which OnUpdate handles the current one each frame.
 * SymbolDrawing shows a symbol and counts down, and SymbolScore grades the strokes or the spell
 * bought with energy. In a classic combat SymbolReady then applies the spell and fades back to the
 * board, with advice in between during the drawing lesson. A combat of spells goes back to
 * SymbolDrawing for the next round until it is over. Both ways finish with Ended. One of the
 * set-ups has to run first, since the transition gets its nodes there.
 */
using State = Quenmara.MatchThreeCombat.MatchThreeCombatSceneState;

namespace Quenmara;

using static AdvisorManager.Advice;

/// <summary>
/// A spell: the player traces a symbol against time, and the minion that was just spawned attacks the harder for it. Some
/// combats are nothing but spells, whose scores add up to a target.
/// </summary>
public sealed class SpellDrawing : CombatPart
{
    // In seconds; then the time runs even if nobody draws.
    const double SymbolDrawingWarmupLimit = 1.3;
    const double SymbolDrawingWarmupLimitInTutorial = 3;
    const double SymbolDrawingWarmupLimitInExpo = 3600;

    const uint SymbolOfDrawingLesson = 4;
    const uint ShownEnergyLimit = 999;

    /// <summary>Lies behind the scenery of the board, and shows as that fades.</summary>
    public readonly Kept background;

    readonly Image scenery;
    readonly Node boardBackground, boardScreen;
    readonly SpellDrawingView view;
    readonly MatchThreeSymbolDrawingTransition symbolDrawingTransition;
    readonly SymbolSheet symbolSheet;

    Symbol? currentSymbol;
    /// <summary>
    /// Has two meanings: until the warm-up is completed it is when the waiting began, afterwards
    /// when the countdown began.
    /// </summary>
    double symbolDrawingStartTime;
    bool symbolDrawingWarmupCompleted;
    bool autoSpell;
    uint symbolScore;
    double symbolEvalEndTime;
    bool isAdviceBeforeDrawing;
    /// <summary>
    /// Set when advice is shown, so that the time spent reading it isn't taken from the player.
    /// </summary>
    bool resetTimeBeforeSymbolDrawing;

    /// <summary>Attempts of the drawing lesson that failed in a row.</summary>
    uint symbolDrawingFailCount;

    public SpellDrawing(GameManager gameManager, ScreenState<State> state, Node boardBackground, Node boardScreen) : base(gameManager, state)
    {
        (this.boardBackground, this.boardScreen) = (boardBackground, boardScreen);
        symbolSheet = new() { Log = gameManager.log.Log };
        background = new() { Size = Stage.Size, Active = false, Children = [scenery = new() { Size = Stage.Size }, new Image("Combat/SpellVeil") { Size = Stage.Size }] };
        Children = [view = new(gameManager, OnDrawingTouched, OnAutoSpell), symbolDrawingTransition = new()];
    }

    /// <summary>The spell has worked; in a combat of spells, it was the last one.</summary>
    public required Action Ended { get; init; }

    public DrawingCircle drawingCircle => view.drawingCircle;

    /// <summary>For every combat, before anything else of it is set up.</summary>
    public void SetupSymbolDrawing(string sceneryName)
    {
        view.timeoutBar.Fill = 1;
        view.advisorPointer.Active = view.energyButton.Active = view.IsDuel = false;
        ClearSymbol();
        view.Settle(isThere: false);
        boardScreen.Settle(isThere: true);
        // Init also puts the fade fully on the board. It must come before FadeIn, FadeOut or
        // ShowDrawing, which work on the nodes stored here.
        symbolDrawingTransition.Init(boardBackground, background, boardScreen, view);
        scenery.PictureName = sceneryName;
        ShowEnergy();
    }

    /// <summary>In place of the classic set-up; the first state is then SymbolDrawing.</summary>
    public void SetupSymbolDrawingOnlyCombat()
    {
        combat.StartSymbolDrawingOnlyCombat();
        boardScreen.Active = false;
        view.Active = view.IsDuel = true;
        view.duelists.Init(combat.player!, combat.opponent!);
        // Jumps to the drawing without a fade, so the first round has nothing to wait for. This
        // relies on SetupSymbolDrawing having run before.
        symbolDrawingTransition.ShowDrawing();
        // Starts full, at the target, and sinks as points are scored.
        view.combatDrawingFillBar.Init(combat.symbolTarget, combat.symbolTarget, new() { TimeToFill = 1.5f, ConstantTimeToFillMaxValue = true });
        ShowDrawingRound();
    }

    public void Hide() => view.Active = false;

    void ShowDrawingRound() => view.combatDrawingSymbolCounter.Text = $"{combat.currentRound}/{combat.symbolRoundCount}";

    void ShowEnergy() => view.energyValue.Text = NumberUtil.NumberToStringWithMaximum(player.energy, ShownEnergyLimit);

    protected override void OnDestroy() => symbolSheet.Dispose();

    public override void OnUpdate()
    {
        switch (state.Current)
        {
            case State.SymbolDrawing: OnSymbolDrawing(); break;
            case State.SymbolScore: OnSymbolScore(); break;
            case State.WaitForAdviceAfterSymbolDrawingAndRedirectBackToSymbolDrawing: GoOnAfterAdvice(State.SymbolDrawing); break;
            case State.WaitForAdviceAfterSymbolDrawing: GoOnAfterAdvice(State.SymbolReady); break;
            case State.SymbolReady: OnSymbolReady(); break;
        }
    }

    /// <summary>
    /// Leaves the waiting state in the first frame in which no advisor is active, so the advice
    /// must be loaded before that state is entered.
    /// </summary>
    void GoOnAfterAdvice(State next)
    {
        if (!advisor.IsAdvisorActive()) state.Enter(next);
    }

    void ClearSymbol()
    {
        currentSymbol = null;
        drawingCircle.Show(null);
        view.grade.Active = false;
    }

    // ---- drawing

    void OnSymbolDrawing()
    {
        // The entry is taken once per visit to the state, so a repeated lesson or a new round sets
        // everything up afresh.
        if (state.TakeEntry()) StartDrawing();
        // Until the fade is over, neither advice nor the clock goes on. Only then is the board
        // switched off, since it has to be seen while it fades.
        if (symbolDrawingTransition.IsJoined) return;
        boardScreen.Active = false;
        if (isAdviceBeforeDrawing)
        {
            // Cleared at once, or the same advice would be loaded again in the next frame.
            isAdviceBeforeDrawing = false;
            resetTimeBeforeSymbolDrawing = true;
            view.advisorPointer.Trace(drawingCircle.Corners);
            advisor.LoadAdvisorSceneWithNextAdvice();
        }
        else if (advisor.IsAdvisorActive()) return;
        else if (advisor.LoadInGameAdvicesOnCastingSpell()) resetTimeBeforeSymbolDrawing = true;
        else RunDrawingTime();
    }

    void StartDrawing()
    {
        // Stays 0 for a spell bought with energy, because that way skips EvaluateSymbol.
        symbolScore = 0;
        autoSpell = false;
        symbolDrawingWarmupCompleted = false;
        symbolDrawingStartTime = Now;
        view.Active = true;
        if (combat.IsClassicCombat()) StartClassicDrawing();
        else
        {
            combat.currentSymbol = combat.GetSymbolOfRound();
            ShowDrawingRound();
        }
        view.timeoutBar.Fill = 1;
        // Must come before the assignment below, as it sets currentSymbol to null and empties the
        // circle.
        ClearSymbol();
        currentSymbol = combat.currentSymbol;
        drawingCircle.Show(currentSymbol);
        drawingCircle.Touchable = true;
        isAdviceBeforeDrawing = advisor.IsAdviceBeforeSymbolDrawing();
    }

    void StartClassicDrawing()
    {
        view.energyButton.Active = advisor.IsTutorialCompleted();
        view.energyButton.Enabled = player.energy > 0;
        view.energyButton.Touchable = true;
        // Until the lesson is completed the symbol is the same each time, so a repeated attempt is
        // made at the same one.
        combat.currentSymbol = advisor.IsSymbolDrawingCompleted()
            ? combat.symbolPool.GetRandomSymbol(gameManager.rules.random, combat.currentSymbol)
            : combat.symbolPool.GetSymbol(SymbolOfDrawingLesson);
        symbolDrawingTransition.FadeIn();
        symbolDrawingTransition.Wait(CombatFieldView.SecondsToLand);
        symbolDrawingTransition.Join();
        // The start moves on by the same wait as the fade, so that the landing doesn't count as
        // hesitation.
        symbolDrawingStartTime += CombatFieldView.SecondsToLand;
    }

    /// <summary>The countdown begins with the first touch, or when the player has hesitated for long enough.</summary>
    void RunDrawingTime()
    {
        // Whichever phase is running starts over after advice: the warm-up gets its full limit
        // again, or the countdown its full timeout.
        if (resetTimeBeforeSymbolDrawing) symbolDrawingStartTime = Now;
        resetTimeBeforeSymbolDrawing = false;
        double timeout = currentSymbol!.timeout;
        if (!symbolDrawingWarmupCompleted && Now - symbolDrawingStartTime >= WarmupLimit) StartCountdown();
        // During the warm-up the full timeout is left, so the bar stays full. With a timeout of 5
        // s and a countdown begun 2 s ago, 3 s are left and the bar stands at 0.6.
        double left = symbolDrawingWarmupCompleted ? timeout - (Now - symbolDrawingStartTime) : timeout;
        view.timeoutBar.Fill = (float)Math.Max(0, left / timeout);
        // Tested before the time, so that a spell paid for in the last moment isn't graded by its
        // strokes.
        if (autoSpell) state.Enter(State.SymbolScore);
        else if (left <= 0) EvaluateSymbol();
    }

    /// <summary>
    /// Expo mode is asked first and so wins over the lesson; its limit of an hour means that in
    /// practice only a touch starts the countdown.
    /// </summary>
    double WarmupLimit =>
        GameManager.IsExpoMode(player.userId) ? SymbolDrawingWarmupLimitInExpo
        : advisor.IsSymbolDrawingCompleted() ? SymbolDrawingWarmupLimit
        : SymbolDrawingWarmupLimitInTutorial;

    void StartCountdown()
    {
        symbolDrawingWarmupCompleted = true;
        symbolDrawingStartTime = Now;
    }

    /// <summary>
    /// Called for every stroke, but only the first one starts the countdown; lifting the hand wins
    /// no extra time.
    /// </summary>
    void OnDrawingTouched()
    {
        view.advisorPointer.Active = false;
        if (!symbolDrawingWarmupCompleted) StartCountdown();
    }

    void EvaluateSymbol()
    {
        // The circle ignores the hand from here on, so the strokes can't change after they are
        // scored.
        view.energyButton.Touchable = drawingCircle.Touchable = false;
        symbolScore = symbolSheet.Score(currentSymbol!, drawingCircle.Strokes);
        gameManager.eventManager.OnSymbolScore(symbolScore);
        state.Enter(State.SymbolScore);
    }

    /// <summary>The energy button: the spell works at full power, and nothing needs to be drawn.</summary>
    void OnAutoSpell()
    {
        // UseEnergy stands last because it is the step that pays: a second press, or one in
        // another state, stops before it.
        if (state.Current != State.SymbolDrawing || autoSpell || !player.UseEnergy()) return;
        // Only a mark: RunDrawingTime changes the state in a later update, once no fade or advice
        // is in the way.
        autoSpell = true;
        view.energyButton.Touchable = drawingCircle.Touchable = false;
        gameManager.saveManager.SaveDelayed();
        ShowEnergy();
        audio.PlayUseEnergy();
    }

    // ---- the grade

    void OnSymbolScore()
    {
        if (state.TakeEntry()) ShowSymbolScore();
        // Holds the state until both the grade's animation and the bar have finished.
        if (Now < symbolEvalEndTime || view.combatDrawingFillBar.IsJoined) return;
        if (!combat.IsClassicCombat()) GoOnDrawing();
        else if (advisor.IsSymbolDrawingCompleted()) state.Enter(State.SymbolReady);
        else TeachDrawing();
    }

    void ShowSymbolScore()
    {
        symbolEvalEndTime = Now + SpellGrade.SymbolEvalAnimationLength;
        // A bought spell takes the last of the texts, the highest index: with five texts, grade 4.
        uint grade = autoSpell ? (uint)texts.symbolEvaluation.Length - 1 : currentSymbol!.Evaluate(symbolScore);
        if (!autoSpell) audio.PlayBoostSkill();
        // The combat has to learn of the spell first, as its total and its end are read further
        // down.
        combat.OnCastSpell(symbolScore, grade, autoSpell);
        if (combat.IsClassicCombat())
        {
            // A score of 0 without energy shows the text for time running out instead of a grade.
            ShowGrade(autoSpell || symbolScore > 0 ? texts.symbolEvaluation[(int)grade] : texts.symbolTimesUp, grade);
            return;
        }
        // Capped one below superb, so that points are shown in the standard style, while a grade
        // above 0 still lets the corners sparkle.
        ShowGrade(string.Format(texts.symbolPoints, symbolScore), Math.Min(grade, Symbol.SuperbSymbolEval - 1));
        // The cast to int lets an overshoot turn negative before it is cut to 0: a target of 300
        // with 350 scored gives -50, then 0. With 120 scored, 180 remain.
        view.combatDrawingFillBar.SetValue((uint)Math.Max(0, (int)(combat.symbolTarget - combat.cumulativeSymbolScore)));
        view.combatDrawingFillBar.Join();
        if (symbolScore > 0) view.duelists.Hit();
        if (combat.isSymbolDrawingOver) view.duelists.End(combat.isSymbolTargetReached);
    }

    /// <summary>The first line is the grade, the second what it is worth.</summary>
    void ShowGrade(string text, uint grade)
    {
        // Energy is asked first, since its grade could also equal the superb one.
        view.grade.Show(text, autoSpell ? SpellGrade.Auto : grade == Symbol.SuperbSymbolEval ? SpellGrade.Superb : SpellGrade.Standard);
        if (grade > 0) drawingCircle.Sparkle();
    }

    /// <summary>The next symbol, until the target is reached or there are no more.</summary>
    void GoOnDrawing()
    {
        if (combat.isSymbolDrawingOver)
        {
            Ended();
            return;
        }
        // Raised before the state is entered, because StartDrawing picks the symbol and writes the
        // counter by the round.
        combat.currentRound++;
        state.Enter(State.SymbolDrawing);
    }

    /// <summary>In the drawing lesson a failed attempt is explained and repeated; after the third the combat goes on.</summary>
    void TeachDrawing()
    {
        bool failed = currentSymbol!.Evaluate(symbolScore) == 0;
        // Three failures in a row count 1, 2, 3: the first two lead back to the drawing, the third
        // goes on to the board. A success gives 0 at any point.
        symbolDrawingFailCount = failed ? symbolDrawingFailCount + 1 : 0;
        var (advice, next) = symbolDrawingFailCount switch
        {
            0 => (UnguidedPvpDrawingAtLeastOk, State.WaitForAdviceAfterSymbolDrawing),
            1 => (UnguidedPvpDrawingFirstFail, State.WaitForAdviceAfterSymbolDrawingAndRedirectBackToSymbolDrawing),
            2 => (UnguidedPvpDrawingSecondFail, State.WaitForAdviceAfterSymbolDrawingAndRedirectBackToSymbolDrawing),
            _ => (UnguidedPvpDrawingThirdFail, State.WaitForAdviceAfterSymbolDrawing),
        };
        // Going on clears the count, so a later lesson begins again with the first explanation.
        if (next == State.WaitForAdviceAfterSymbolDrawing) symbolDrawingFailCount = 0;
        else view.advisorPointer.Trace(drawingCircle.Corners);
        advisor.LoadAdvisorScene(advice);
        state.Enter(next);
    }

    // ---- back to the board

    void OnSymbolReady()
    {
        if (state.TakeEntry())
        {
            // OnSymbolDrawing switched the board off, so it must be back before it can fade in.
            boardScreen.Active = true;
            combat.ApplySpell(symbolScore, autoSpell);
            symbolDrawingTransition.FadeOut();
            symbolDrawingTransition.Join();
        }
        if (symbolDrawingTransition.IsJoined) return;
        view.Active = view.energyButton.Active = false;
        // The state isn't changed here, so Ended has to leave it; otherwise it would be called
        // again in the next update.
        Ended();
    }
}
