/*
 * Runs the combat as a state machine. Build makes the parts and joins them by callbacks, LoadScene
 * starts either a classic combat on the board or one that is a single spell, and OnShowing hands
 * the current state to the part or method that deals with it, which enters the next. In a classic
 * round the board is played, the opponents' traits run, the player chooses, a spell may be drawn,
 * both sides attack, and OnRoundEnd picks the next round, wave or the end. The parts share one
 * ScreenState and the lanes, while combatManager holds the combat itself.
 */
using State = Quenmara.MatchThreeCombat.MatchThreeCombatSceneState;

namespace Quenmara;

/// <summary>
/// The combat, from the first fall of the pieces to the way back to the hub. It leads its parts from state to state, and the
/// minions' side of a round by itself.
/// </summary>
public sealed class MatchThreeCombat : Scene
{
    /// <summary>
    /// The order counts: OnShowing gives PlayerInput to ValidateBoard to boardTurn, and
    /// SymbolDrawing to SymbolReady to spell, by comparing values. A state inserted inside one of
    /// these ranges goes to that part; one added elsewhere needs its own case, or nothing happens
    /// in it.
    /// </summary>
    public enum MatchThreeCombatSceneState : byte
    {
        None, PlayerInput, SwapPieces, FindActions, ApplyActions, ApplyInitialGravity, ApplyCrossGravity, ValidateBoard,
        MinionSpawningPrepare, OpponentMinionPerRoundTraits, UltimatesFinalization, MinionSpawning, MinionTraits,
        MinionClashPlayerPrepare, MinionClashPlayer, MinionClashOpponentPrepare, MinionClashOpponent, RoundEnd,
        SymbolDrawing, SymbolScore, WaitForAdviceAfterSymbolDrawingAndRedirectBackToSymbolDrawing, WaitForAdviceAfterSymbolDrawing, SymbolReady,
        WaveEnd, CombatEnd, CombatSummary, WaitForCombatSummaryEnd, WaitForChests, Finished,
    }

    /// <summary>In seconds; two presses of Escape that are closer leave the combat.</summary>
    const double EscapeClickTime = 1;

    const string BoardScenery = "Combat/BackgroundForest", SpellScenery = "Combat/BackgroundVolcano";

    /// <summary>
    /// The same object goes to boardTurn, offer, clash, spell and summary, so a part can move the
    /// whole scene on by entering a state.
    /// </summary>
    readonly ScreenState<State> state = new();
    /// <summary>
    /// When Escape was last pressed during a combat that could be given up.
    /// </summary>
    double escapeTime;

    /// <summary>All of the board and the minions; hidden while a spell is drawn.</summary>
    Node mainScreen = null!;

    /// <summary>Nothing can be pressed while the combat goes on by itself.</summary>
    readonly Blocker raycastBlocker = new();

    /// <summary>Beside the stage, where pictures are made in the background until they are needed.</summary>
    readonly Node wings = new() { X = -Stage.Size.X };

    /// <summary>A message stays as long as it holds.</summary>
    readonly MessageBox messages = new() { Seconds = (float)EscapeClickTime };

    WaveCounter waves = null!;
    CombatHero hero = null!;
    Clash clash = null!;
    CombatSummary summary = null!;

    public Lanes lanes { get; private set; } = null!;
    public BoardTurn boardTurn { get; private set; } = null!;
    public MinionOffer offer { get; private set; } = null!;
    public SpellDrawing spell { get; private set; } = null!;

    public Button collectRewardsButton => summary.exitButton;

    /// <summary>What it was worth is being told.</summary>
    public bool IsSummaryShown => summary.IsShown;

    CombatManager combatManager => gameManager.combatManager;
    AdvisorManager advisorManager => gameManager.advisorManager;

    double FrameNow => gameManager.stage.time.Now;

    /// <summary>
    /// UltimatesFinalization counts through offer.MayChoose, because after some ultimates the
    /// minion is still chosen in that state.
    /// </summary>
    bool IsPlayersTurn => state.IsIn(State.PlayerInput) || offer.MayChoose;

    /// <summary>
    /// The order follows what the constructors take: the lanes come before offer and clash, hero
    /// before clash, and background and mainScreen before spell.
    /// </summary>
    protected override void Build()
    {
        var tooltip = new TextTooltip();
        var background = new Image(BoardScenery) { Size = Stage.Size, Solid = true };
        mainScreen = new() { Size = Stage.Size };
        // offer doesn't exist yet at this point. The lambda reads the property when a lane is
        // pressed, and by then it is set; passing offer.OnLanePositionButton directly would fail
        // here on null.
        lanes = new(gameManager, tooltip, field => offer.OnLanePositionButton(field));
        boardTurn = new(gameManager, state) { Begun = () => offer.Close(), Ended = () => state.Enter(State.MinionSpawningPrepare) };
        hero = new(gameManager);
        offer = new(gameManager, state, lanes, tooltip) { Placed = () => state.Enter(State.MinionTraits) };
        clash = new(gameManager.audioManager, state, lanes, hero);
        spell = new(gameManager, state, background, mainScreen) { Ended = OnSpellEnded };
        summary = new(gameManager, state) { Arrived = HideCombat, Left = () => state.Enter(State.Finished) };
        // Later children lie over earlier ones: the blocker covers the lanes, the board and the
        // cards, but not the tooltip.
        mainScreen.Children = [lanes, boardTurn, hero, waves = new(), offer, clash, raycastBlocker, tooltip, wings];
        Children = [spell.background, background, mainScreen, spell, summary, messages];
    }

    string SceneryName => combatManager.IsClassicCombat() ? BoardScenery : SpellScenery;

    /// <summary>
    /// Everything left by an earlier combat is put back before the first state is entered. Both
    /// kinds of combat set up the drawing with their scenery, since a classic one can come to a
    /// spell as well.
    /// </summary>
    public override void LoadScene()
    {
        base.LoadScene();
        // Makes sure the first Escape can't pass for a second one: the time since then is
        // infinite, and that isn't below EscapeClickTime.
        escapeTime = double.NegativeInfinity;
        raycastBlocker.Active = true;
        summary.Hide();
        boardTurn.grid.effects.Prepare();
        spell.SetupSymbolDrawing(SceneryName);
        if (combatManager.IsClassicCombat())
        {
            SetupClassicCombat();
            state.Enter(State.ApplyInitialGravity);
        }
        else
        {
            spell.SetupSymbolDrawingOnlyCombat();
            state.Enter(State.SymbolDrawing);
        }
        gameManager.audioManager.PlayBattleMusic();
    }

    /// <summary>
    /// StartClassicCombat has to come first, as the lines after it read the opponent and the hand
    /// from combatManager.
    /// </summary>
    void SetupClassicCombat()
    {
        combatManager.StartClassicCombat(boardTurn);
        // From here on combatManager reports its steps to clash; OnFinished takes the delegate
        // away again.
        combatManager.Show = clash.ShowStep;
        boardTurn.Init();
        hero.Init(combatManager);
        waves.Init(combatManager.opponent!.opponentMinionCards.Length);
        // Before the second tutorial combat is completed the lanes start closed. The offer opens
        // them with AllowClicks when a round has no guiding advice.
        lanes.Init(canBeClicked: advisorManager.IsSecondTutorialCombatCompleted());
        offer.Init();
        // One minion of each card type is enough for the pictures. They stay in the wings until
        // the cards of the first offer are about to open.
        wings.Children =
        [
            .. from minion in combatManager.handMinions.DistinctBy(minion => minion.card.type)
               from picture in MinionSelectionCard.PicturesOf(minion).Concat(CombatFieldView.PicturesOf(minion))
               select picture,
        ];
        advisorManager.LoadInGameAdvicesOnClassicCombatStart(combatManager.opponent.predefinedCombatFields, combatManager.opponent.randomCombatFields);
    }

    /// <summary>Leaves the board for a spell, whatever the round is at.</summary>
    public void CastSpell() => state.Enter(State.SymbolDrawing);

    /// <summary>Leaves a combat that is decided, whatever still moves.</summary>
    public void ShowCombatSummary() => state.Enter(State.CombatSummary);

    protected override void OnShowing()
    {
        // First, so that a wave doesn't end before its last death has begun.
        if (combatManager.IsClassicCombat()) lanes.OnUpdate();
        // One case runs per call; a state entered by its handler is dealt with in a later call.
        // None has no case, so the scene then rests.
        switch (state.Current)
        {
            case >= State.PlayerInput and <= State.ValidateBoard: boardTurn.OnUpdate(); break;
            case State.MinionSpawningPrepare: OnMinionSpawningPrepare(); break;
            // The state that follows is passed along, which lets RunAnimations serve this list and
            // those of both attacks.
            case State.OpponentMinionPerRoundTraits: clash.RunAnimations(combatManager.opponentTraitAnimations, State.MinionSpawning); break;
            case State.MinionSpawning: OnMinionSpawning(); break;
            case State.UltimatesFinalization: offer.OnUpdate(); break;
            case State.MinionTraits: OnMinionTraits(); break;
            case State.MinionClashPlayerPrepare: OnMinionClashPlayerPrepare(); break;
            case State.MinionClashPlayer: clash.RunAnimations(combatManager.playerAttackAnimations, State.MinionClashOpponentPrepare); break;
            case State.MinionClashOpponentPrepare: OnMinionClashOpponentPrepare(); break;
            case State.MinionClashOpponent: clash.RunAnimations(combatManager.opponentAttackAnimations, State.RoundEnd); break;
            case State.RoundEnd: OnRoundEnd(); break;
            case >= State.SymbolDrawing and <= State.SymbolReady: spell.OnUpdate(); break;
            case State.WaveEnd: OnWaveEnd(); break;
            case State.CombatEnd: OnCombatEnd(); break;
            case State.CombatSummary: summary.OnCombatSummary(SceneryName); break;
            case State.WaitForCombatSummaryEnd or State.WaitForChests: summary.OnUpdate(); break;
            case State.Finished: OnFinished(); break;
        }
        // Comes after the switch because the handler may just have changed the state.
        raycastBlocker.Active = !IsPlayersTurn;
    }

    // ---- the minions' side of a round

    void OnMinionSpawningPrepare()
    {
        // A field whose minion still breaks would be taken for one that is free.
        if (boardTurn.progress.IsMoving || lanes.IsAnyFieldDying) return;
        // The blink starts here and runs on through the opponents' traits; OnMinionSpawning waits
        // for its end before the cards come.
        boardTurn.progress.Blink();
        combatManager.BeginMinionPhase();
        state.Enter(State.OpponentMinionPerRoundTraits);
        gameManager.audioManager.PlayChargeSkill();
    }

    void OnMinionSpawning()
    {
        if (boardTurn.progress.IsBlinking) return;
        // Has to stand before offer.OnUpdate, which takes the entry: after it IsEntryDue would be
        // false and the wings would keep their pictures.
        if (state.IsEntryDue) wings.Children = [];
        offer.OnUpdate();
    }

    void OnMinionTraits()
    {
        // The animations are checked first. If TakeEntry came first, it would use up the entry
        // while something still moves, and this state would never be left.
        if (activeAnimations.Count > 0 || !state.TakeEntry()) return;
        // selectedCard is null when the round's minion is a copy made by an ultimate; then no
        // spell is due and the clash follows.
        state.Enter(offer.selectedCard is { } card && combatManager.IsSpellDue(card.minion) ? State.SymbolDrawing : State.MinionClashPlayerPrepare);
    }

    void OnSpellEnded()
    {
        // In a classic combat the spell is a step of the round, and the clash comes next.
        // Otherwise the spell was the whole combat.
        if (combatManager.IsClassicCombat()) state.Enter(State.MinionClashPlayerPrepare);
        else EndCombat();
    }

    void OnMinionClashPlayerPrepare()
    {
        combatManager.PreparePlayerAttacks();
        state.Enter(State.MinionClashPlayer);
    }

    void OnMinionClashOpponentPrepare()
    {
        // Runs once the player's attacks have been shown, as their animations lead to this state.
        combatManager.PrepareOpponentAttacks();
        state.Enter(State.MinionClashOpponent);
    }

    void OnRoundEnd()
    {
        if (advisorManager.ShouldAdviceBeLoadedForMatchThreeRoundEnd()) advisorManager.LoadAdvisorSceneWithNextAdvice();
        if (combatManager.ultimateCombatField is { } field) lanes.ViewOf(field).HideUltimate();
        // Reads the selected card before offer.EndRound sets it to null.
        var end = combatManager.EndRound(offer.selectedCard?.minion);
        offer.EndRound();
        boardTurn.progress.Init();
        // While the last ones fall, the large pictures of the summary are made.
        if (end == CombatManager.RoundEnd.CombatEnd) wings.Children = CombatSummaryView.PicturesOf(isWinner: combatManager.currentHealthPoints > 0);
        state.Enter(end switch
        {
            CombatManager.RoundEnd.NextRound => State.PlayerInput,
            CombatManager.RoundEnd.WaveEnd => State.WaveEnd,
            _ => State.CombatEnd,
        });
    }

    /// <summary>Nothing moves any more, and the last of the fallen has gone.</summary>
    bool IsQuiet => activeAnimations.Count == 0 && !lanes.IsAnyOpponentDying;

    void OnWaveEnd()
    {
        // Until then the state stays WaveEnd and this is asked again, so the new opponents don't
        // take the lanes of those still falling.
        if (!IsQuiet) return;
        combatManager.StartNextWave();
        lanes.SetupOpponentMinions();
        // Read after StartNextWave, and counted from 0: the second wave is 1, is shown as 2, and
        // finds its cards at index 1.
        uint wave = combatManager.currentWave;
        waves.Show(wave + 1);
        advisorManager.LoadInGameAdvicesOnNewWave(combatManager.opponent!.opponentMinionCards[(int)wave]);
        state.Enter(State.PlayerInput);
    }

    // ---- the end

    void OnCombatEnd()
    {
        // Waits for clash as well, which a mere change of wave doesn't. EndCombat then leaves the
        // state, so it isn't called again from here.
        if (IsQuiet && clash.IsQuiet) EndCombat();
    }

    void EndCombat()
    {
        var audio = gameManager.audioManager;
        audio.PlayBackgroundMusic();
        // Settles combatResult, which the next line reads. A result other than Win sounds like a
        // defeat.
        combatManager.EndCombat();
        if (combatManager.combatResult == CombatManager.CombatResult.Win) audio.PlayCombatWon();
        else audio.PlayCombatLost();
        state.Enter(State.CombatSummary);
    }

    /// <summary>
    /// Called by the summary through Arrived, so the board stays in view behind it until then.
    /// </summary>
    void HideCombat()
    {
        mainScreen.Active = false;
        spell.Hide();
    }

    void OnFinished()
    {
        // Detached before CleanUp, so that nothing done there is shown any more.
        combatManager.Show = null;
        combatManager.CleanUp();
        gameManager.audioManager.PlayBackgroundMusic();
        gameManager.gameSceneManager.LoadScene(GameSceneManager.SceneType.Main);
        // Without this the state would stay Finished, and OnShowing would clean up and load the
        // hub again.
        state.Enter(State.None);
    }

    /// <summary>Leaves the summary; during the combat, two presses in a row give it up.</summary>
    public override void HandleEscape()
    {
        if (state.Current == State.WaitForCombatSummaryEnd)
        {
            summary.OnExitButton();
            return;
        }
        // Giving up is possible only after the tutorial and while no advice shows. Such a press
        // isn't remembered either, so it can't be the first of two.
        if (!advisorManager.IsTutorialCompleted() || advisorManager.currentInGameAdvice != AdvisorManager.InGameAdvice.None) return;
        if (state.Current == State.CombatEnd) return; // nobody gives up what is decided
        // Presses at 10.0 and 10.6 are 0.6 apart and leave at once, without a summary. With the
        // second at 11.2 the question shows again, and a third at 11.9 would leave, as it is
        // measured from the second.
        if (FrameNow - escapeTime < EscapeClickTime)
        {
            messages.Children = [];
            state.Enter(State.Finished);
        }
        else messages.Show(texts.combatGiveUp);
        escapeTime = FrameNow;
    }

    public override void UnloadScene()
    {
        // What still flies or glows is cleared by hand before the scene goes, including the
        // particles found anywhere in its tree.
        boardTurn.grid.Clear();
        clash.Clear();
        foreach (var swarm in FindAll<Particles>()) swarm.Clear();
        base.UnloadScene();
    }
}
