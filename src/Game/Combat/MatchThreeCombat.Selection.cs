/*
 * Turns presses on cards, ultimates and fields into a placed minion or a played ultimate. The
 * selection lives in selectedCard, selectedUltimate and the two aimed fields, and MayChoose
 * decides whether a press counts at all. A new choice first clears the old one, and pressing the
 * selected card or ultimate again only deselects it. A press on a field places the minion or aims
 * the ultimate, once or twice. PlaceMinion leads on to MinionTraits; OnUltimatesFinalization
 * applies an ultimate and, except after Clone, lets the player go on to choose a minion.
 */
namespace Quenmara;

using static Item.Ultimate;
using static MatchThreeCombat.MatchThreeCombatSceneState;

/// <summary>What the player does with a round: he places a minion, and may play an ultimate before.</summary>
public sealed partial class MatchThreeCombat
{
    /// <summary>
    /// The values are indexes into texts.minionSelectionTips, so their order has to match the
    /// texts.
    /// </summary>
    enum SelectionTip : byte { Minion, MinionOrUltimate, Field, FieldWithMinion, TargetField }

    public MinionSelectionCard? selectedCard { get; private set; }

    /// <summary>Once played, it stays selected until the round ends.</summary>
    CombatUltimate? selectedUltimate;

    /// <summary>Where the selected ultimate is aimed; the second one only for those that move a minion.</summary>
    CombatField? selectedUltimateCombatField, selectedUltimateAuxCombatField;

    /// <summary>Cards, fields and ultimates wait for the player.</summary>
    public bool MayChoose => !state.IsEntryDue && state.Current is (MinionSpawning or UltimatesFinalization);

    bool IsUltimatePlayed => combatManager.playedUltimate != Item.Ultimate.None;

    void ClearMinionAndUltimateSelection()
    {
        foreach (var field in combatFields)
        {
            field.DisableBlink();
            field.SetSelected(false);
        }
        selectedCard?.SetSelected(false);
        selectedCard = null;
        // A played ultimate outlives the clearing, because OnRoundEnd still needs it to mark it as
        // used.
        if (!IsUltimatePlayed)
        {
            selectedUltimate?.SetSelected(false);
            selectedUltimate = null;
        }
        selectedUltimateCombatField = selectedUltimateAuxCombatField = null;
        selectionTip.Active = false;
    }

    /// <summary>
    /// Mentions ultimates only if one could be played now: none played this round, and at least one
    /// that is ready and not None.
    /// </summary>
    void SetInitialSelectionTip() =>
        ShowTip(!IsUltimatePlayed && playerUltimates.Any(ultimate => ultimate.IsReady && ultimate.ultimate != Item.Ultimate.None) ? SelectionTip.MinionOrUltimate : SelectionTip.Minion);

    void ShowTip(SelectionTip tip)
    {
        selectionTipText.Text = texts.minionSelectionTips[(int)tip];
        selectionTip.Active = true;
    }

    void OnMinionSelectionCardButton(MinionSelectionCard card)
    {
        if (!MayChoose || !card.canBeClicked) return;
        // Compared before the clearing, which sets selectedCard to null and would make each press
        // look like a new choice.
        bool isDeselected = card == selectedCard;
        if (!isDeselected) advisorManager.currentTrigger = AdvisorManager.AdviceTrigger.MatchThreeCombat_MinionSelection;
        ClearMinionAndUltimateSelection();
        if (isDeselected)
        {
            SetInitialSelectionTip();
            gameManager.audioManager.PlayClick();
            return;
        }
        selectedCard = card;
        card.SetSelected(true);
        foreach (var field in combatFields) field.EnableBlink();
        // Until the drawing of symbols has been learnt, a chosen card can't be pressed again, and
        // so can't be deselected.
        if (!advisorManager.IsSymbolDrawingCompleted()) card.canBeClicked = card.tutorialPointer.Active = false;
        ShowTip(SelectionTip.Field);
        gameManager.audioManager.PlayPlaySkill();
    }

    void OnUltimateButton(CombatUltimate ultimate)
    {
        if (!MayChoose || ultimate.ultimate == Item.Ultimate.None || IsUltimatePlayed) return;
        bool isDeselected = ultimate == selectedUltimate;
        ClearMinionAndUltimateSelection();
        gameManager.audioManager.PlayClick();
        if (isDeselected)
        {
            SetInitialSelectionTip();
            return;
        }
        selectedUltimate = ultimate;
        ultimate.SetSelected(true);
        // Reshuffle needs no field, so it takes effect without being aimed.
        if (ultimate.ultimate == Reshuffle)
        {
            state.Enter(UltimatesFinalization);
            return;
        }
        foreach (var field in combatFields.Where(field => field.IsTaken)) field.EnableBlink();
        ShowTip(SelectionTip.FieldWithMinion);
    }

    void OnLanePositionButton(CombatField field)
    {
        if (!MayChoose) return;
        // A played ultimate is still selected, so the null check alone would send the press to
        // aiming, and no minion could be placed any more.
        if (selectedUltimate == null || IsUltimatePlayed) PlaceMinion(field);
        else if (selectedUltimateCombatField == null) AimUltimate(field);
        else AimUltimateAgain(field);
    }

    void PlaceMinion(CombatField field)
    {
        // During the tutorial a field that has a minion is refused. Afterwards it is accepted, and
        // only canBeClicked limits the choice.
        if (selectedCard == null || !ViewOf(field).canBeClicked || !advisorManager.IsTutorialCompleted() && field.minion != null) return;
        advisorManager.currentTrigger = AdvisorManager.AdviceTrigger.MatchThreeCombat_LaneSelection;
        foreach (var view in combatFields) view.DisableBlink();
        selectionTip.Active = false;
        raycastBlocker.Active = true;
        combatManager.SpawnMinion(field, selectedCard.minion, selectedCard.boosted);
        state.Enter(MinionTraits);
        gameManager.audioManager.PlaySelectUltimate();
    }

    void AimUltimate(CombatField field)
    {
        if (field.minion == null) return;
        selectedUltimateCombatField = field;
        gameManager.audioManager.PlayPlayUltimate();
        // Teleport and Clone need a second field and wait for another press; the others take
        // effect on this one.
        if (selectedUltimate!.ultimate is not (Teleport or Clone))
        {
            state.Enter(UltimatesFinalization);
            return;
        }
        ViewOf(field).SetSelected(true);
        foreach (var view in combatFields) view.EnableBlink();
        // A clone can't go to the field it is copied from, so that field stops blinking.
        // AimUltimateAgain refuses it too.
        if (selectedUltimate.ultimate == Clone) ViewOf(field).DisableBlink();
        ShowTip(SelectionTip.TargetField);
    }

    void AimUltimateAgain(CombatField field)
    {
        gameManager.audioManager.PlayPlayUltimate();
        if (selectedUltimate!.ultimate == Clone && field == selectedUltimateCombatField) return;
        selectedUltimateAuxCombatField = field;
        state.Enter(UltimatesFinalization);
    }

    /// <summary>The ultimate takes effect. One that is aimed at a single field then waits there for the clash, while a minion is chosen.</summary>
    void OnUltimatesFinalization()
    {
        if (!state.TakeEntry()) return;
        var ultimate = selectedUltimate!.ultimate;
        // Has to run before the selection is cleared, since clearing drops both aimed fields.
        combatManager.PlayUltimate(ultimate, selectedUltimateCombatField, selectedUltimateAuxCombatField);
        if (combatManager.ultimateCombatField is { } field) ViewOf(field).SetUltmate(ultimate);
        ClearMinionAndUltimateSelection();
        // A clone counts as the minion of this round, so no card is chosen. Teleport and Reshuffle
        // enter MinionSpawning anew, which offers the cards again. The rest stay in this state,
        // where MayChoose still holds and the used entry keeps the effect from happening twice.
        switch (ultimate)
        {
            case Clone:
                raycastBlocker.Active = true;
                state.Enter(MinionTraits);
                break;
            case Teleport or Reshuffle:
                state.Enter(MinionSpawning);
                break;
            default:
                SetInitialSelectionTip();
                break;
        }
    }
}
