/*
 * Opens the cards of a round and turns presses on cards, ultimates and lanes into calls to combat.
 * OnUpdate acts once on entering MinionSpawning or UltimatesFinalization; between entries the
 * press handlers do the work on the shared selection. A card and then a lane place a minion and
 * end the choice through Placed. An ultimate is selected, aimed at none, one or two lanes, and
 * played on the entry of UltimatesFinalization, after which the cards are dealt again, wait on, or
 * aren't needed. Init must precede a combat, and EndRound must close each round.
 */
using State = Quenmara.MatchThreeCombat.MatchThreeCombatSceneState;

namespace Quenmara;

using static Item.Ultimate;

/// <summary>What the player does with a round: he places a minion, and may play an ultimate before.</summary>
public sealed class MinionOffer : CombatPart
{
    /// <summary>Of an offer that comes in the place of another: first the old cards go.</summary>
    const float SecondsToClear = 0.12f;

    const float SecondsBetweenCards = 0.07f;

    /// <summary>
    /// The values are indexes into texts.minionSelectionTips, so both have to keep the same order.
    /// </summary>
    enum SelectionTip : byte { Minion, MinionOrUltimate, Field, FieldWithMinion, TargetField }

    public readonly MinionSelectionCard[] minionSelectionCards;

    /// <summary>The buttons of the player's ultimates.</summary>
    public readonly Node ultimates;

    readonly Lanes lanes;
    readonly CombatUltimate[] playerUltimates;

    /// <summary>The cards, over the board, and what to do next, over the fields.</summary>
    readonly Node selectionTab;

    /// <summary>
    /// A child of selectionTab, so it comes and goes with the cards.
    /// </summary>
    readonly Node selectionTip;
    readonly Label selectionTipText;

    /// <summary>Once played, it stays selected until the round ends.</summary>
    CombatUltimate? selectedUltimate;

    /// <summary>Where the selected ultimate is aimed; the second one only for those that move a minion.</summary>
    CombatField? selectedUltimateCombatField, selectedUltimateAuxCombatField;

    /// <summary>
    /// The readonly fields are assigned inside the tree while it is built, which keeps each node's
    /// place and its field in one spot. The presses have handlers of this class; only Placed leaves
    /// it.
    /// </summary>
    public MinionOffer(GameManager gameManager, ScreenState<State> state, Lanes lanes, TextTooltip tooltip) : base(gameManager, state)
    {
        this.lanes = lanes;
        Children =
        [
            ultimates = new Row { Position = new(1624, 14), Gap = 16, Children = playerUltimates = [.. Enumerable.Range(0, (int)Player.MaxUltimateCount).Select(BuildUltimate)] },
            new Label(texts.combatUltimates) { Style = Theme.Outlined(30), Align = TextAlign.Middle, Lines = 1, Place = new(1616, 140, 280, 44) },
            selectionTab = new()
            {
                Size = Stage.Size, Active = false,
                Children =
                [
                    new Node { Place = new(70, 310, 708, 708), Children = [new Blocker { Colour = Theme.Veil }] },
                    .. minionSelectionCards = [.. Enumerable.Range(0, CombatManager.MinionSelectionCount).Select(BuildCard)],
                    Theme.TitlePlate(new(284, 258, 280, 76)),
                    new Label(texts.pickMinion) { Style = Theme.Outlined(34), Align = TextAlign.Middle, Lines = 1, Place = new(324, 268, 200, 54) },
                    selectionTip = new()
                    {
                        Place = new(932, 210, 480, 66), Touchable = false,
                        Children =
                        [
                            Theme.Stretched("Kit/Glass", new(0, 0, 480, 66), 0.9f),
                            selectionTipText = new() { Style = Theme.Outlined(34) with { Colour = Theme.Gold }, Align = TextAlign.Middle, Lines = 1, Place = new(16, 6, 448, 54) },
                        ],
                    },
                ],
            },
        ];

        CombatUltimate BuildUltimate(int slot)
        {
            // Declared before it is made, because the handler must capture the button that it
            // belongs to.
            CombatUltimate ultimate = null!;
            return ultimate = new(gameManager, tooltip, slot, () => OnUltimateButton(ultimate));
        }
    }

    /// <summary>The round has its minion, from the offer or as a copy.</summary>
    public required Action Placed { get; init; }

    /// <summary>
    /// Null while nothing is chosen, and also when an ultimate has supplied the minion. After a
    /// minion is placed it stays set until EndRound, since the scene still asks it for a due spell
    /// and for the end of the round.
    /// </summary>
    public MinionSelectionCard? selectedCard { get; private set; }

    /// <summary>Cards, fields and ultimates wait for the player.</summary>
    public bool MayChoose => state.IsIn(State.MinionSpawning) || state.IsIn(State.UltimatesFinalization);

    /// <summary>
    /// Asks combat and not selectedUltimate, which is set as soon as a button is pressed.
    /// </summary>
    bool IsUltimatePlayed => combat.playedUltimate != Item.Ultimate.None;

    /// <summary>No row places them: the chosen one rises.</summary>
    MinionSelectionCard BuildCard(int place)
    {
        // The first three places are at x = 26, 293 and 560.
        var card = new MinionSelectionCard { Position = new(26 + 267 * place, 347), Scale = 0.985f };
        card.Pressed = () => OnMinionSelectionCardButton(card);
        return card;
    }

    /// <summary>For a new combat.</summary>
    public void Init()
    {
        // Switched off without a fade, so OfferMinions takes the first offer of the combat for a
        // newly opened one.
        selectionTab.Active = false;
        foreach (var ultimate in playerUltimates) ultimate.Init();
        ClearMinionAndUltimateSelection();
    }

    /// <summary>The cards lie over the board until the player swaps again.</summary>
    public void Close() => selectionTab.FadeOutAtOnce();

    public override void OnUpdate()
    {
        // Later calls in the same state do nothing; the choice then goes on through presses alone.
        if (!state.TakeEntry()) return;
        if (state.Current == State.MinionSpawning) OnMinionSpawning();
        else OnUltimatesFinalization();
    }

    // ---- the offer

    void OnMinionSpawning()
    {
        // Asked once, before the advice is loaded. While the player is guided, neither the cards
        // nor the lanes are opened for clicks here.
        bool isGuided = advisor.ShouldAdviceBeLoadedForMinionSpawning();
        OfferMinions(canBeClicked: !isGuided);
        if (isGuided) advisor.LoadAdvisorSceneWithNextAdvice();
        else foreach (var field in lanes.combatFields) field.AllowClicks();
        SetInitialSelectionTip();
        // Reads two ultimates by index, so Player.MaxUltimateCount may not fall below 2.
        advisor.LoadInGameAdvicesOnMinionSpawning(combat.currentRound, playerUltimates[0].IsReady, playerUltimates[1].IsReady);
        audio.PlayTabOpen();
    }

    void OfferMinions(bool canBeClicked)
    {
        int count = combat.GetOfferedMinionCount();
        // False when an ultimate leads back to MinionSpawning in the same round: the cards still
        // lie there and are exchanged in place.
        bool isReopened = !selectionTab.Active;
        if (isReopened) selectionTab.FadeIn();
        foreach (var (i, card) in minionSelectionCards.Index())
        {
            // Fewer minions than places may be offered: with 2, the cards at 0 and 1 show and the
            // rest are hidden.
            card.Active = i < count;
            if (!card.Active) continue;
            // Compared before Init below, which gives the card its new minion.
            bool isNew = isReopened || card.minion != combat.handMinions[i]; // an ultimate may leave the offer as it was
            if (isNew && !isReopened) card.DepartAtOnce();
            // Runs for cards that stay as well, because their clicks may have been switched off.
            card.Init(texts, combat.handMinions[i], combat.currentMatchThreePieceCounts, GetForcedBoost(i), canBeClicked);
            // The cards arrive one after another. The third comes after 2 * 0.07 = 0.14 seconds in
            // a fresh offer, and after 0.12 + 0.14 = 0.26 when it replaces another.
            if (isNew) card.Arrive(after: (isReopened ? 0 : SecondsToClear) + i * SecondsBetweenCards);
        }
    }

    /// <summary>After the first combats the pieces decide.</summary>
    bool? GetForcedBoost(int card)
    {
        // Null means that nothing is forced, whereas false below forces a card to come without a
        // boost.
        if (advisor.IsSecondTutorialCombatCompleted()) return null;
        // In the first tutorial combat no card is boosted. In the second one the last card is, in
        // the round numbered 1.
        return advisor.IsFirstTutorialCombatCompleted() && combat.currentRound == 1 && card == minionSelectionCards.Length - 1;
    }

    /// <summary>The ultimate that was played is spent.</summary>
    public void EndRound()
    {
        // Before the clearing, which drops selectedUltimate once combat no longer counts an
        // ultimate as played. Without one, nothing happens.
        selectedUltimate?.IsReady = false;
        ClearMinionAndUltimateSelection();
    }

    // ---- choosing

    void ClearMinionAndUltimateSelection()
    {
        foreach (var field in lanes.combatFields)
        {
            field.DisableBlink();
            field.SetSelected(false);
        }
        selectedCard?.SetSelected(false);
        selectedCard = null;
        // A played ultimate is kept through later choices, because EndRound still has to mark it
        // as spent.
        if (!IsUltimatePlayed)
        {
            selectedUltimate?.SetSelected(false);
            selectedUltimate = null;
        }
        selectedUltimateCombatField = selectedUltimateAuxCombatField = null;
        selectionTip.Active = false;
    }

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
        // Must be worked out before the clearing sets selectedCard to null; otherwise a second
        // press would select the card again.
        bool isDeselected = card == selectedCard;
        if (!isDeselected) advisor.currentTrigger = AdvisorManager.AdviceTrigger.MatchThreeCombat_MinionSelection;
        // Also drops an ultimate that was selected but not played: a card and such an ultimate
        // exclude each other.
        ClearMinionAndUltimateSelection();
        if (isDeselected)
        {
            SetInitialSelectionTip();
            audio.PlayClick();
            return;
        }
        selectedCard = card;
        card.SetSelected(true);
        OfferFields();
        // Until symbol drawing has been taught, a chosen card can't be pressed again and so can't
        // be deselected.
        if (!advisor.IsSymbolDrawingCompleted()) card.canBeClicked = card.tutorialPointer.Active = false;
        ShowTip(SelectionTip.Field);
        audio.PlayPlaySkill();
    }

    void OnUltimateButton(CombatUltimate ultimate)
    {
        // One ultimate a round: after it is played, the buttons do nothing until combat has
        // forgotten it.
        if (!MayChoose || ultimate.ultimate == Item.Ultimate.None || IsUltimatePlayed) return;
        bool isDeselected = ultimate == selectedUltimate;
        ClearMinionAndUltimateSelection();
        audio.PlayClick();
        if (isDeselected)
        {
            SetInitialSelectionTip();
            return;
        }
        selectedUltimate = ultimate;
        ultimate.SetSelected(true);
        // Reshuffle needs no target, so it takes effect without a press on a lane.
        if (ultimate.ultimate == Reshuffle)
        {
            state.Enter(State.UltimatesFinalization);
            return;
        }
        foreach (var field in lanes.combatFields.Where(field => field.IsTaken)) field.EnableBlink();
        ShowTip(SelectionTip.FieldWithMinion);
    }

    public void OnLanePositionButton(CombatField field)
    {
        if (!MayChoose) return;
        // An ultimate that is selected but not yet played claims the press, first for its target
        // and then for its destination. Once it is played, lanes take minions again.
        if (selectedUltimate == null || IsUltimatePlayed) PlaceMinion(field);
        else if (selectedUltimateCombatField == null) AimUltimate(field);
        else AimUltimateAgain(field);
    }

    /// <summary>For a minion from the offer, or for one that stands on a field already.</summary>
    void OfferFields(CombatField? origin = null)
    {
        foreach (var field in combat.combatFields.Where(MayTakeMinion))
            lanes.ViewOf(field).EnableBlink(losesMinion: field.minion != null && field != origin);
    }

    /// <summary>While the tutorial lasts, no minion is given up for another.</summary>
    bool MayTakeMinion(CombatField field) => field.minion == null || advisor.IsTutorialCompleted();

    void PlaceMinion(CombatField field)
    {
        // Presses before a card is chosen are ignored, as are those on a closed lane or, during
        // the tutorial, on a taken one.
        if (selectedCard == null || !lanes.ViewOf(field).canBeClicked || !MayTakeMinion(field)) return;
        advisor.currentTrigger = AdvisorManager.AdviceTrigger.MatchThreeCombat_LaneSelection;
        foreach (var view in lanes.combatFields) view.DisableBlink();
        selectionTip.Active = false;
        combat.SpawnMinion(field, selectedCard.minion, selectedCard.boosted);
        // Comes after SpawnMinion, so the minion is on its field when the scene goes on to the
        // traits.
        Placed();
        audio.PlaySelectUltimate();
    }

    void AimUltimate(CombatField field)
    {
        // Ultimates are aimed at minions: a press on a free lane leaves the ultimate selected and
        // waiting.
        if (field.minion == null) return;
        selectedUltimateCombatField = field;
        audio.PlayPlayUltimate();
        // Teleport and Clone need a second lane; the others are complete with this one.
        if (selectedUltimate!.ultimate is not (Teleport or Clone))
        {
            state.Enter(State.UltimatesFinalization);
            return;
        }
        lanes.ViewOf(field).SetSelected(true);
        OfferFields(field);
        // OfferFields may have let the origin blink too. A copy can't go onto its own original, so
        // that is undone for Clone.
        if (selectedUltimate.ultimate == Clone) lanes.ViewOf(field).DisableBlink();
        ShowTip(SelectionTip.TargetField);
    }

    void AimUltimateAgain(CombatField field)
    {
        audio.PlayPlayUltimate();
        // The press is ignored, and the player may pick another lane. A Teleport onto its own lane
        // goes through to combat.
        if (selectedUltimate!.ultimate == Clone && field == selectedUltimateCombatField) return;
        selectedUltimateAuxCombatField = field;
        state.Enter(State.UltimatesFinalization);
    }

    /// <summary>The ultimate takes effect. One that is aimed at a single field then waits there for the clash, while a minion is chosen.</summary>
    void OnUltimatesFinalization()
    {
        // The state is entered after an ultimate has been selected, so it isn't null here.
        var ultimate = selectedUltimate!.ultimate;
        // Lanes that weren't asked for are null: both for Reshuffle, the second one for those
        // aimed once. The selection is cleared only afterwards, as that forgets the lanes.
        combat.PlayUltimate(ultimate, selectedUltimateCombatField, selectedUltimateAuxCombatField);
        // The mark stays on the lane until the scene hides it at the end of the round.
        if (combat.ultimateCombatField is { } field) lanes.ViewOf(field).SetUltmate(ultimate);
        ClearMinionAndUltimateSelection();
        switch (ultimate)
        {
            // The copy is the round's minion, so no card is needed. selectedCard has just been
            // cleared, which tells the scene that no spell is due.
            case Clone:
                Placed();
                break;
            // Entering MinionSpawning again makes OnUpdate compare the cards with the hand and
            // replace those that changed.
            case Teleport or Reshuffle:
                state.Enter(State.MinionSpawning);
                break;
            // The state stays UltimatesFinalization with its entry taken. MayChoose still holds,
            // so a card and a lane can be pressed as before.
            default:
                SetInitialSelectionTip();
                break;
        }
    }
}
