/*
 * Takes a round from the full progress bar to its result. The blinking bar leads to the opponent's
 * traits, the cards are offered, and once a minion is placed its traits, a spell if one is due,
 * and the attacks follow. The handlers are called again and again and return early until the
 * animations they depend on have ended. The choice itself is made in the button handlers, which
 * enter MinionTraits. OnRoundEnd then picks the next round, the next wave or the end of the
 * combat.
 */
namespace Quenmara;

using static MatchThreeCombat.MatchThreeCombatSceneState;

/// <summary>The minions' part of a round: one is placed, then both sides attack.</summary>
public sealed partial class MatchThreeCombat
{
    void OnMinionSpawningPrepare()
    {
        // A field whose minion still breaks would be taken for one that is free.
        if (spawnProgressBar.IsJoined || combatFields.Any(field => field.IsDying)) return;
        // OnMinionSpawning waits until this blink has ended, so the cards don't appear before it.
        progressBarAnimation.Play(ProgressBarBlinkAnimationName);
        combatManager.BeginMinionPhase();
        currentAnimationLevel = 0;
        state.Enter(OpponentMinionPerRoundTraits);
        gameManager.audioManager.PlayChargeSkill();
    }

    void OnMinionSpawning()
    {
        // TakeEntry stands last because it uses up the entry; asked while the bar still blinks, it
        // would lose the entry and the cards would never be offered.
        if (progressBarAnimation.State == ProgressBarBlinkAnimationName || !state.TakeEntry()) return;
        wings.Children = [];
        selectionTab.Active = selectionTab2.Active = true;
        raycastBlocker.Active = false;
        // With advice due, neither cards nor fields accept clicks yet, so that the player can't
        // choose ahead of the guidance.
        bool isGuided = advisorManager.ShouldAdviceBeLoadedForMinionSpawning();
        OfferMinions(canBeClicked: !isGuided);
        if (isGuided) advisorManager.LoadAdvisorSceneWithNextAdvice();
        else foreach (var field in combatFields) field.AllowClicks();
        SetInitialSelectionTip();
        advisorManager.LoadInGameAdvicesOnMinionSpawning(combatManager.currentRound, playerUltimates[0].IsReady, playerUltimates[1].IsReady);
        gameManager.audioManager.PlayTabOpen();
    }

    void OfferMinions(bool canBeClicked)
    {
        // The hand must hold at least this many minions; cards beyond the count are hidden and not
        // set up.
        int count = combatManager.GetOfferedMinionCount();
        foreach (var (i, card) in minionSelectionCards.Index())
        {
            card.Active = i < count;
            if (!card.Active) continue;
            card.Init(texts, combatManager.handMinions[i], combatManager.currentMatchThreePieceCounts, GetForcedBoost(i), canBeClicked);
            card.Arrive();
        }
    }

    /// <summary>After the first combats the pieces decide.</summary>
    bool? GetForcedBoost(int card)
    {
        // Null leaves the boost to the piece counts, true or false overrides them. In the first
        // combat each card gets false. In the second, with three cards in round 1, cards 0 and 1
        // get false and card 2 gets true.
        if (advisorManager.IsSecondTutorialCombatCompleted()) return null;
        return advisorManager.IsFirstTutorialCombatCompleted() && combatManager.currentRound == 1 && card == minionSelectionCards.Length - 1;
    }

    void OnMinionTraits()
    {
        if (activeAnimations.Count > 0 || !state.TakeEntry()) return;
        // No card is selected after a Clone, so the pattern fails and the clash follows without a
        // spell.
        bool isSpellDue = selectedCard is { minion: var minion }
            && combatManager.player!.keyElements[(int)minion.card.GetDesc().elementType]
            && advisorManager.IsSecondTutorialCombatCompleted();
        state.Enter(isSpellDue ? SymbolDrawing : MinionClashPlayerPrepare);
    }

    void OnMinionClashPlayerPrepare()
    {
        combatManager.PreparePlayerAttacks();
        currentAnimationLevel = 0;
        state.Enter(MinionClashPlayer);
    }

    void OnMinionClashOpponentPrepare()
    {
        combatManager.PrepareOpponentAttacks();
        currentAnimationLevel = 0;
        state.Enter(MinionClashOpponent);
    }

    void OnRoundEnd()
    {
        if (advisorManager.ShouldAdviceBeLoadedForMatchThreeRoundEnd()) advisorManager.LoadAdvisorSceneWithNextAdvice();
        if (combatManager.ultimateCombatField is { } field) ViewOf(field).HideUltimate();
        // Takes the placed minion from selectedCard, so it has to come before the selection is
        // cleared below. The same holds for the ultimate, which is marked as used first.
        var end = combatManager.EndRound(selectedCard?.minion);
        if (selectedUltimate != null) selectedUltimate.IsReady = false;
        ClearMinionAndUltimateSelection();
        InitSpawnProgressBar();
        if (end == CombatManager.RoundEnd.CombatEnd) PrepareSummary();
        state.Enter(end switch
        {
            CombatManager.RoundEnd.NextRound => PlayerInput,
            CombatManager.RoundEnd.WaveEnd => WaveEnd,
            _ => CombatEnd,
        });
    }

    /// <summary>Nothing moves any more, and the last of the fallen has gone.</summary>
    bool IsQuiet => activeAnimations.Count == 0 && !combatOpponentMinions.Any(lane => lane.IsDeathAnimationActive());

    void OnWaveEnd()
    {
        if (!IsQuiet) return;
        combatManager.StartNextWave();
        SetupOpponentMinions();
        // Read after StartNextWave and counted from 0: the value 1 is shown as 2 and picks the
        // second entry of the opponent's cards.
        uint wave = combatManager.currentWave;
        currentWaveText.SetValue(wave + 1);
        currentWaveText.Join();
        currentWaveTextAnimator.Play(CombatStat.ValueUpdateAnimationName);
        advisorManager.LoadInGameAdvicesOnNewWave(combatManager.opponent!.opponentMinionCards[(int)wave]);
        state.Enter(PlayerInput);
    }

    void OnCombatEnd()
    {
        if (!IsQuiet) return;
        var audio = gameManager.audioManager;
        audio.PlayBackgroundMusic();
        // Comes before the result is read. Any result other than Win sounds as lost.
        combatManager.EndCombat();
        if (combatManager.combatResult == CombatManager.CombatResult.Win) audio.PlayCombatWon();
        else audio.PlayCombatLost();
        state.Enter(CombatSummary);
    }
}
