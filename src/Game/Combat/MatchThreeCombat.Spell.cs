/*
 * Runs the drawing of a spell as a chain of scene states. SymbolDrawing picks the symbol and runs
 * the time, and SymbolScore shows the grade. From there a classic combat goes through SymbolReady
 * back to the board, by way of an advice while drawing is still being taught; a combat of spells
 * returns to SymbolDrawing until it ends in CombatSummary. The handlers run repeatedly: TakeEntry
 * marks the first run in a state, and joined animations hold back the rest. They share
 * currentSymbol, symbolScore and autoSpell, which StartDrawing sets anew for each spell.
 */
namespace Quenmara;

using static AdvisorManager.Advice;
using static MatchThreeCombat.MatchThreeCombatSceneState;

/// <summary>
/// A spell: the player traces a symbol against time, and the minion that was just spawned attacks the harder for it. Some
/// combats are nothing but spells, whose scores add up to a target.
/// </summary>
public sealed partial class MatchThreeCombat
{
    // In seconds; then the time runs even if nobody draws.
    const double SymbolDrawingWarmupLimit = 1.3;
    const double SymbolDrawingWarmupLimitInTutorial = 3;
    /// <summary>
    /// An hour: in expo mode the countdown practically waits for a touch.
    /// </summary>
    const double SymbolDrawingWarmupLimitInExpo = 3600;

    /// <summary>How long the grade is shown, in seconds.</summary>
    const double SymbolEvalAnimationLength = 1.5;

    const uint SymbolOfDrawingLesson = 4;
    const uint ShownEnergyLimit = 999;

    readonly SymbolSheet symbolSheet = new();
    readonly MatchThreeSymbolDrawingTransition symbolDrawingTransition = new();

    Symbol? currentSymbol;
    /// <summary>
    /// Start of the warm-up and later of the countdown; symbolDrawingWarmupCompleted tells which,
    /// and StartCountdown changes both together.
    /// </summary>
    double symbolDrawingStartTime;
    bool symbolDrawingWarmupCompleted;
    bool autoSpell;
    uint symbolScore;
    double symbolEvalEndTime;
    bool isAdviceBeforeDrawing;
    /// <summary>
    /// Set when an advice comes up; RunDrawingTime then starts the clock afresh, so that time spent
    /// reading is not counted.
    /// </summary>
    bool resetTimeBeforeSymbolDrawing;

    /// <summary>Attempts of the drawing lesson that failed in a row.</summary>
    uint symbolDrawingFailCount;

    AdvisorManager advisorManager => gameManager.advisorManager;

    /// <summary>The score to reach, then the symbol of each round; only for a combat of spells.</summary>
    uint[] DrawingConfig => combatManager.combatTraits![0].config;

    /// <summary>
    /// The first number is the target, so currentRound has to count from 1 and is itself the index
    /// of the round's symbol: four numbers make three rounds, read at 1, 2 and 3.
    /// </summary>
    int DrawingRoundCount => DrawingConfig.Length - 1;

    bool IsDrawingTargetReached => combatManager.cumulativeSymbolScore >= DrawingConfig[0];

    /// <summary>
    /// Already true in the last round, which keeps GoOnDrawing from counting past the end of
    /// DrawingConfig. A target reached in round 2 of 5 ends the combat early.
    /// </summary>
    bool IsDrawingOver => IsDrawingTargetReached || combatManager.currentRound == DrawingRoundCount;

    /// <summary>For every combat, before anything else of it is set up.</summary>
    void SetupSymbolDrawing()
    {
        resultSummaryPanel.Active = false;
        timeoutBar.Fill = 1;
        advisorPointer.Active = symbolDrawingScreen.Active = energyButton.Active = false;
        duelists.Active = drawingTarget.Active = drawingCounter.Active = false;
        ClearSymbol();
        mainScreen.Active = true;
        symbolDrawingTransition.Init(background, symbolDrawingBackground, mainScreen, symbolDrawingScreen);
        drawingScenery.PictureName = combatManager.IsClassicCombat() ? background.PictureName : SpellScenery;
        fullPowerText.Text = texts.fullPower;
        ShowEnergy();
    }

    /// <summary>In place of the classic set-up; the first state is then SymbolDrawing.</summary>
    void SetupSymbolDrawingOnlyCombat()
    {
        combatManager.StartSymbolDrawingOnlyCombat();
        // Reverses what SetupSymbolDrawing has just set, so it has to come after it.
        mainScreen.Active = false;
        symbolDrawingScreen.Active = duelists.Active = drawingTarget.Active = drawingCounter.Active = true;
        duelists.Init(combatManager.player!, combatManager.opponent!);
        symbolDrawingTransition.ShowDrawing();
        uint target = DrawingConfig[0];
        // Starts full and shows what is still missing: at a target of 300, a first score of 120
        // leaves 180.
        combatDrawingFillBar.Init(target, target, new() { TimeToFill = 1.5f, ConstantTimeToFillMaxValue = true });
        ShowDrawingRound();
    }

    void ShowDrawingRound() => combatDrawingSymbolCounter.Text = $"{combatManager.currentRound}/{DrawingRoundCount}";

    void ShowEnergy() => energyValue.Text = NumberUtil.NumberToStringWithMaximum(gameManager.playerManager.player.energy, ShownEnergyLimit);

    void ClearSymbol()
    {
        currentSymbol = null;
        drawingCircle.Show(null);
        symbolEval.Active = false;
    }

    // ---- drawing

    /// <summary>Leaves the board for a spell, whatever the round is at.</summary>
    public void CastSpell() => state.Enter(SymbolDrawing);

    void OnSymbolDrawing()
    {
        if (state.TakeEntry()) StartDrawing();
        // The board goes only when the fade-in is over. The warm-up counts from StartDrawing, so
        // the fade uses up part of it unless an advice resets the clock.
        if (symbolDrawingTransition.IsJoined) return;
        mainScreen.Active = false;
        if (isAdviceBeforeDrawing)
        {
            // Cleared at once, so that the next run gets past this branch, waits for the advisor
            // and at last lets the time run.
            isAdviceBeforeDrawing = false;
            resetTimeBeforeSymbolDrawing = true;
            advisorPointer.Trace(drawingCircle.Corners);
            advisorManager.LoadAdvisorSceneWithNextAdvice();
        }
        else if (advisorManager.IsAdvisorActive()) return;
        else if (advisorManager.LoadInGameAdvicesOnCastingSpell()) resetTimeBeforeSymbolDrawing = true;
        else RunDrawingTime();
    }

    void StartDrawing()
    {
        symbolScore = 0;
        autoSpell = false;
        symbolDrawingWarmupCompleted = false;
        symbolDrawingStartTime = FrameNow;
        symbolDrawingScreen.Active = true;
        if (combatManager.IsClassicCombat()) StartClassicDrawing();
        else
        {
            combatManager.currentSymbol = combatManager.symbolPool.GetSymbol(DrawingConfig[combatManager.currentRound]);
            ShowDrawingRound();
        }
        timeoutBar.Fill = 1;
        // Clears the symbol of this class, not that of combatManager, which was chosen above and
        // is copied next. After the copy it would empty the circle again.
        ClearSymbol();
        currentSymbol = combatManager.currentSymbol;
        drawingCircle.Show(currentSymbol);
        drawingCircle.Touchable = true;
        isAdviceBeforeDrawing = advisorManager.IsAdviceBeforeSymbolDrawing();
    }

    void StartClassicDrawing()
    {
        energyButton.Active = advisorManager.IsTutorialCompleted();
        energyButton.Enabled = gameManager.playerManager.player.energy > 0;
        energyButton.Touchable = true;
        // The previous symbol is passed along to the random choice. In the lesson the symbol is
        // fixed, so a repeated attempt practises the same one.
        combatManager.currentSymbol = advisorManager.IsSymbolDrawingCompleted()
            ? combatManager.symbolPool.GetRandomSymbol(gameManager.rules.random, combatManager.currentSymbol)
            : combatManager.symbolPool.GetSymbol(SymbolOfDrawingLesson);
        symbolDrawingTransition.FadeIn();
        symbolDrawingTransition.Join();
    }

    /// <summary>The countdown begins with the first touch, or when the player has hesitated for long enough.</summary>
    void RunDrawingTime()
    {
        if (resetTimeBeforeSymbolDrawing) symbolDrawingStartTime = FrameNow;
        resetTimeBeforeSymbolDrawing = false;
        double timeout = currentSymbol!.timeout;
        // One start time serves both phases. With a warm-up of 1.3 seconds and a timeout of 5, the
        // bar stays full until 1.3, when the start moves to now; 2 seconds later 3 are left and
        // the bar stands at 0.6.
        if (!symbolDrawingWarmupCompleted && FrameNow - symbolDrawingStartTime >= WarmupLimit) StartCountdown();
        double left = symbolDrawingWarmupCompleted ? timeout - (FrameNow - symbolDrawingStartTime) : timeout;
        timeoutBar.Fill = (float)Math.Max(0, left / timeout);
        // The energy button goes before a time that runs out in the same run: the strokes are not
        // scored and symbolScore stays 0.
        if (autoSpell) state.Enter(SymbolScore);
        else if (left <= 0) EvaluateSymbol();
    }

    double WarmupLimit =>
        GameManager.IsExpoMode(gameManager.playerManager.player.userId) ? SymbolDrawingWarmupLimitInExpo
        : advisorManager.IsSymbolDrawingCompleted() ? SymbolDrawingWarmupLimit
        : SymbolDrawingWarmupLimitInTutorial;

    void StartCountdown()
    {
        symbolDrawingWarmupCompleted = true;
        symbolDrawingStartTime = FrameNow;
    }

    void OnDrawingTouched()
    {
        advisorPointer.Active = false;
        // Only the first touch may start the countdown; a later one would give the player the
        // whole time again.
        if (!symbolDrawingWarmupCompleted) StartCountdown();
    }

    void EvaluateSymbol()
    {
        // Locked before scoring, so that the player cannot go on drawing or spend energy on a
        // symbol that is already being judged.
        energyButton.Touchable = drawingCircle.Touchable = false;
        symbolScore = symbolSheet.Score(currentSymbol!, drawingCircle.Strokes);
        gameManager.eventManager.OnSymbolScore(symbolScore);
        state.Enter(SymbolScore);
    }

    /// <summary>The energy button: the spell works at full power, and nothing needs to be drawn.</summary>
    void OnAutoSpell()
    {
        var player = gameManager.playerManager.player;
        // UseEnergy stands last because calling it has an effect: a press in another state, or a
        // second press, stops before it and costs nothing. If it returns false, the drawing simply
        // goes on.
        if (state.Current != SymbolDrawing || autoSpell || !player.UseEnergy()) return;
        // Only a mark; RunDrawingTime sees it and changes the state.
        autoSpell = true;
        energyButton.Touchable = drawingCircle.Touchable = false;
        gameManager.saveManager.SaveDelayed();
        ShowEnergy();
        gameManager.audioManager.PlayUseEnergy();
    }

    // ---- the grade

    void OnSymbolScore()
    {
        if (state.TakeEntry()) ShowSymbolScore();
        // The grade stays for its 1.5 seconds, or longer if the bar of a combat of spells is still
        // draining.
        if (FrameNow < symbolEvalEndTime || combatDrawingFillBar.IsJoined) return;
        if (!combatManager.IsClassicCombat()) GoOnDrawing();
        else if (advisorManager.IsSymbolDrawingCompleted()) state.Enter(SymbolReady);
        else TeachDrawing();
    }

    void ShowSymbolScore()
    {
        symbolEvalEndTime = FrameNow + SymbolEvalAnimationLength;
        // Full power takes the last index of symbolEvaluation without asking the symbol, as no
        // strokes were scored.
        uint grade = autoSpell ? (uint)texts.symbolEvaluation.Length - 1 : currentSymbol!.Evaluate(symbolScore);
        if (!autoSpell) gameManager.audioManager.PlayBoostSkill();
        // Reported first: the bar and the ending below read cumulativeSymbolScore after this call.
        combatManager.OnCastSpell(symbolScore, grade, autoSpell);
        if (combatManager.IsClassicCombat())
        {
            // A score of 0 reads as time run out, unless the energy button is the reason for it.
            ShowGrade(autoSpell || symbolScore > 0 ? texts.symbolEvaluation[(int)grade] : texts.symbolTimesUp, grade);
            return;
        }
        // The text gives points instead of a word, and the grade passed on stays below
        // SuperbSymbolEval even for the best drawing.
        ShowGrade(string.Format(texts.symbolPoints, symbolScore), Math.Min(grade, Symbol.SuperbSymbolEval - 1));
        // A score beyond the target makes the difference negative once it is an int, and Max turns
        // that into an empty bar: 300 less 350 gives -50, shown as 0.
        combatDrawingFillBar.SetValue((uint)Math.Max(0, (int)(DrawingConfig[0] - combatManager.cumulativeSymbolScore)));
        combatDrawingFillBar.Join();
        if (symbolScore > 0) duelists.Hit();
        if (IsDrawingOver) duelists.End(IsDrawingTargetReached);
    }

    /// <summary>The next symbol, until the target is reached or there are no more.</summary>
    void GoOnDrawing()
    {
        if (!IsDrawingOver)
        {
            // Raised before the state is entered, because StartDrawing finds the round's symbol
            // with it.
            combatManager.currentRound++;
            state.Enter(SymbolDrawing);
            return;
        }
        gameManager.audioManager.PlayBackgroundMusic();
        if (IsDrawingTargetReached) gameManager.audioManager.PlayCombatWon();
        else gameManager.audioManager.PlayCombatLost();
        combatManager.combatResult = IsDrawingTargetReached ? CombatManager.CombatResult.Win : CombatManager.CombatResult.Lost;
        state.Enter(CombatSummary);
    }

    /// <summary>In the drawing lesson a failed attempt is explained and repeated; after the third the combat goes on.</summary>
    void TeachDrawing()
    {
        bool failed = currentSymbol!.Evaluate(symbolScore) == 0;
        symbolDrawingFailCount = failed ? symbolDrawingFailCount + 1 : 0;
        // Grade 0 is a failure. The first two lead back to drawing, the third falls to the last
        // case and goes on; a success sets the count to 0 and takes the first case.
        var (advice, next) = symbolDrawingFailCount switch
        {
            0 => (UnguidedPvpDrawingAtLeastOk, WaitForAdviceAfterSymbolDrawing),
            1 => (UnguidedPvpDrawingFirstFail, WaitForAdviceAfterSymbolDrawingAndRedirectBackToSymbolDrawing),
            2 => (UnguidedPvpDrawingSecondFail, WaitForAdviceAfterSymbolDrawingAndRedirectBackToSymbolDrawing),
            _ => (UnguidedPvpDrawingThirdFail, WaitForAdviceAfterSymbolDrawing),
        };
        // Cleared whenever the combat goes on, so that a later lesson begins without failures;
        // before a repeat the pointer traces the shape instead.
        if (next == WaitForAdviceAfterSymbolDrawing) symbolDrawingFailCount = 0;
        else advisorPointer.Trace(drawingCircle.Corners);
        advisorManager.LoadAdvisorScene(advice);
        state.Enter(next);
    }

    void OnWaitForAdviceAfterSymbolDrawingAndRedirectBackToSymbolDrawing()
    {
        // Entering the state again runs StartDrawing, which resets score and warm-up for the new
        // attempt.
        if (!advisorManager.IsAdvisorActive()) state.Enter(SymbolDrawing);
    }

    void OnWaitForAdviceAfterSymbolDrawing()
    {
        if (!advisorManager.IsAdvisorActive()) state.Enter(SymbolReady);
    }

    // ---- back to the board

    void OnSymbolReady()
    {
        if (state.TakeEntry())
        {
            // OnSymbolDrawing switched the board off; it must be back before the drawing screen
            // fades away.
            mainScreen.Active = true;
            combatManager.ApplySpell(symbolScore, autoSpell);
            symbolDrawingTransition.FadeOut();
            symbolDrawingTransition.Join();
        }
        if (symbolDrawingTransition.IsJoined) return;
        // Hidden only after the fade, which needs the screen until its end.
        symbolDrawingScreen.Active = energyButton.Active = false;
        state.Enter(MinionClashPlayerPrepare);
    }
}
