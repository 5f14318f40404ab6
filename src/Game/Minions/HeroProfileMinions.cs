/*
 * Runs the tab of minion cards: it keeps the chosen card, answers the clicks that the view passes
 * on, and tells the view what to show. A team change starts in OnEditTeamButton, goes through
 * swaps and ends by applying or discarding, both of which lead to EndEdit. Making a card stronger
 * opens a panel for the chosen card; the panel's button comes back here, the card itself decides
 * whether it works, and OnStronger redraws.
 */
namespace Quenmara;

using static AdvisorManager.AdviceTrigger;

/// <summary>The hero's minion cards: looked at, sent into the team, fed with others, and ascended.</summary>
public sealed class HeroProfileMinions : HeroProfileBase
{
    /// <summary>
    /// Set by BuildContent. The properties and handlers read it without a check, so the content has
    /// to be built before they are used.
    /// </summary>
    HeroProfileMinionsView view = null!;

    /// <summary>The one whose details show, none before the hero has any.</summary>
    PlayerMinionCard? currentMinionCard;

    public Button minionsEdit => view.editTeamButton;
    public Button minionsApply => view.applyTeamButton;
    public Node minionsHand => view.team.minionsHand;
    public Node minionsPool => view.team.minionsPool;

    protected override Node BuildContent() => view = new(this, gameManager);

    public override void LoadScene()
    {
        base.LoadScene();
        // The highest card of the hand by the cards' own order, or null if the hand is empty, in
        // which case ShowDetails hides the details.
        currentMinionCard = player.minionInfo.handCards.Max();
        view.team.Selected = currentMinionCard;
        view.team.minionsPool.ScrollToTop();
        ShowCards();
    }

    protected override void OnShowing()
    {
        base.OnShowing();
        // ShowTeam clears this flag, so the cards are built again here only if it was set after
        // the last time.
        if (gameManager.rules.heroProfileMinionsRebuiltRequired) ShowCards();
    }

    /// <summary>Swaps count at once: a change that is cut short by the end of the visit stays.</summary>
    public override void UnloadScene()
    {
        view.team.Apply();
        if (gameManager.IsPlayerLoaded) player.newElement.OnHeroProfileMinionsExit();
        base.UnloadScene();
    }

    public override void OnSceneDisable()
    {
        view.teamChanges.Hide();
        view.levelUp.Hide();
        view.ascension.Hide();
    }

    /// <summary>Who leaves with a changed team is asked about it first.</summary>
    public override bool CanBeUnloaded()
    {
        // Swaps that are not yet applied hold up the exit. The dialog's buttons settle them, and a
        // later call then answers true. An edit without swaps does not hold anyone up.
        if (!view.team.AnySwapped) return true;
        if (!view.teamChanges.IsOpen) view.teamChanges.Open();
        return false;
    }

    public override void HandleEscape()
    {
        // An open panel takes the key for itself. The panels also get this method as their way to
        // close.
        if (view.OpenPanel is not { } panel)
        {
            base.HandleEscape();
            return;
        }
        panel.Close();
        gameManager.audioManager.PlayTabClose();
    }

    void ShowCards()
    {
        ShowTeam();
        view.ShowButtons();
        ShowDetails();
    }

    void ShowTeam()
    {
        gameManager.rules.heroProfileMinionsRebuiltRequired = false;
        view.ShowTeam(player);
    }

    void ShowDetails()
    {
        view.details.Active = currentMinionCard != null;
        if (currentMinionCard != null) view.details.Show(currentMinionCard, mayRise: !view.team.IsChanging);
    }

    public void OnMinionClick(HeroProfileMinion tile)
    {
        currentMinionCard = tile.minionCard;
        ShowDetails();
        if (view.team.IsChanging)
        {
            // During a team change a click only shows the details and, for a card of the hand,
            // fires the trigger. The card is not marked as seen.
            if (tile.location == HeroProfileMinion.Location.Hand) Trigger(Minions_MinionHandSelect);
            return;
        }
        view.team.MarkSeen(tile);
        gameManager.audioManager.PlayTabOpen();
    }

    // ---- the team

    public void OnEditTeamButton()
    {
        Trigger(Minions_Edit);
        view.team.Selected = null;
        view.team.Begin();
        view.ShowButtons();
        // Has to follow Begin, because it reads IsChanging to switch off the buttons that make a
        // card stronger.
        ShowDetails();
        PlayClick();
    }

    public void OnMinionSwapped(PlayerMinionCard card)
    {
        Trigger(Minions_MinionPoolSelect);
        currentMinionCard = card;
        ShowDetails();
    }

    public void OnApplyTeamButton()
    {
        Trigger(Minions_Apply);
        view.team.Apply();
        EndEdit();
    }

    public void OnDiscardTeamButtton()
    {
        view.team.Discard();
        EndEdit();
    }

    void EndEdit()
    {
        // The tab's own buttons lead here as well as those of the dialog, so the dialog may be
        // closed already.
        if (view.teamChanges.IsOpen) view.teamChanges.Close();
        view.team.Selected = currentMinionCard;
        ShowCards();
        PlayClick();
    }

    // ---- stronger cards

    public void OnLevelUpButton()
    {
        // The button lies in the details, which ShowDetails hides while there is no card, so the
        // card is not null here.
        view.levelUp.Open(currentMinionCard!);
        gameManager.audioManager.PlayTabOpen();
    }

    public void OnAscendButton()
    {
        view.ascension.Open(currentMinionCard!);
        gameManager.audioManager.PlayTabOpen();
    }

    public void LevelUp_OnLevelUpButton(IReadOnlyList<PlayerMinionCard> fedCards)
    {
        // The open check comes first, so a press on a closed panel feeds nothing. If LevelUp
        // returns false, the panel stays open and nothing is redrawn.
        if (view.levelUp.IsOpen && currentMinionCard!.LevelUp(fedCards)) OnStronger(view.levelUp);
    }

    public void Ascend_AscendButton()
    {
        if (view.ascension.IsOpen && currentMinionCard!.Ascend()) OnStronger(view.ascension);
    }

    void OnStronger(ViewPanel panel)
    {
        panel.Close();
        // Not ShowCards, which would also fill the details afresh; ShowStronger brings them up to
        // date instead.
        ShowTeam();
        view.details.ShowStronger(currentMinionCard!);
        gameManager.audioManager.PlayMinionLevelUp();
    }
}
