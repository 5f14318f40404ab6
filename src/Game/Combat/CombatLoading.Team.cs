/*
 * Shows the team and the reserve as card tiles and lets the player exchange them. The first click
 * on a tile selects it and enters EditTeam, where a click on the team moves the selection and a
 * click on the reserve swaps the two cards. Swaps go through teamEdit, which is then applied or
 * discarded. Two flags spare needless rebuilding: combatLoadingRebuiltRequired for the team, and
 * minionPoolRebuiltRequired for the reserve, which is filled when the editor opens.
 */
using Location = Quenmara.HeroProfileMinion.Location;

namespace Quenmara;

public sealed partial class CombatLoading
{
    const uint InitialHeroProfileMinionPoolCount = 10, ExtendHeroProfileMinionPoolCount = 5;

    readonly ObjectPool<HeroProfileMinion> heroProfileMinionPool = new();

    /// <summary>Whether the tiles show the team for rifts.</summary>
    bool initializedForRifts;

    /// <summary>
    /// True at first, and again after the team is rebuilt or a change is discarded. ReloadPool
    /// clears it.
    /// </summary>
    bool minionPoolRebuiltRequired = true;

    /// <summary>The card of the team that is to be replaced.</summary>
    HeroProfileMinion? selectedHeroProfileMinion;

    /// <summary>
    /// Made anew when OnEditTeam takes up the state, so one object gathers the swaps between
    /// opening the editor and closing it.
    /// </summary>
    TeamEdit teamEdit = null!;

    public override void OnStart(SceneManager newSceneManager)
    {
        base.OnStart(newSceneManager);
        heroProfileMinionPool.Init(() => new(), InitialHeroProfileMinionPoolCount, ExtendHeroProfileMinionPoolCount);
    }

    /// <summary>Only the cards of rifts tire, and all of them must be able to fight.</summary>
    bool IsFullTeam() =>
        !combatManager.IsClassicCombat() || !combatManager.IsRiftCombat() || player.minionInfo.GetHandCards(forRifts: true).TrueForAll(card => card.GetFitness() > 0);

    /// <summary>
    /// Has to run before ReloadMinions, which acts on the flag raised here. As the two values
    /// differ at this point, flipping the field makes them equal.
    /// </summary>
    void ChooseTeam()
    {
        if (combatManager.IsRiftCombat() == initializedForRifts) return;
        initializedForRifts = !initializedForRifts;
        gameManager.rules.combatLoadingRebuiltRequired = true;
    }

    // ---- tiles

    void ReloadMinions()
    {
        tooltipForMinions.Hide();
        if (!gameManager.rules.combatLoadingRebuiltRequired) return;
        gameManager.rules.combatLoadingRebuiltRequired = false;
        // The reserve comes from the same collection of cards, so it is out of date as well. Its
        // tiles wait until the editor is opened.
        minionPoolRebuiltRequired = true;
        ShowCards(handPanel, player.minionInfo.GetHandCards(initializedForRifts), Location.Hand);
    }

    void ReloadPool()
    {
        if (!minionPoolRebuiltRequired) return;
        minionPoolRebuiltRequired = false;
        var cards = player.minionInfo.GetPoolCards(initializedForRifts);
        ShowCards(poolPanel, cards, Location.Pool);
        ShowEmptySlots(cards.Count);
    }

    /// <summary>The strongest first.</summary>
    void ShowCards(Layout panel, List<PlayerMinionCard> cards, Location location)
    {
        // The copy is needed because Detach changes the children during the loop. Old tiles are
        // released before new ones are acquired, so the pool can hand them out again.
        foreach (var tile in panel.Children.OfType<HeroProfileMinion>().ToList())
        {
            tile.Detach();
            heroProfileMinionPool.Release(tile);
        }
        // Sorts the given list itself, lowest first. Each tile then goes in at index 0 and pushes
        // the earlier ones back, so cards ranked 1, 2, 3 appear as 3, 2, 1, ahead of the empty
        // slots.
        cards.Sort();
        foreach (var card in cards)
        {
            var tile = heroProfileMinionPool.Acquire();
            Init(tile, card, location);
            panel.Insert(tile, 0);
        }
    }

    void Init(HeroProfileMinion tile, PlayerMinionCard card, Location location)
    {
        tile.Scale = location == Location.Hand ? HandScale : PoolScale;
        tile.Init(gameManager, card, OnMinionClick, location, tooltipForMinions, OnTooltipActivation, initializedForRifts);
    }

    /// <summary>Moves a tile to where its card belongs among the others.</summary>
    static void PutInOrder(HeroProfileMinion tile)
    {
        var panel = tile.Parent!;
        var others = panel.Children.OfType<HeroProfileMinion>().Where(other => other != tile).ToList();
        // Finds the first other tile that doesn't rank above this one. Among 9, 7, 4 a card of 7
        // gets index 1, before its equal; a card of 2 finds none and goes behind the last tile,
        // still before the empty slots.
        int place = others.FindIndex(other => tile.minionCard.CompareTo(other.minionCard) >= 0);
        panel.Insert(tile, place < 0 ? others.Count : place);
    }

    void OnTooltipActivation(HeroProfileMinion tile)
    {
        var card = tile.minionCard;
        tooltipForMinions.Show(texts, card, initializedForRifts);
        // Opening the tooltip counts as having seen the card, so the mark goes from card and tile,
        // and the notification is set again.
        if (!card.isNew) return;
        tile.IsMarkedNew = card.isNew = false;
        player.newElement.SetHeroProfileMinionsNotification();
    }

    // ---- changing the team

    void OnMinionClick(HeroProfileMinion tile)
    {
        if (state.Current == CombatLoadingSceneState.Default)
        {
            Select(tile);
            state.Enter(CombatLoadingSceneState.EditTeam);
            gameManager.audioManager.PlayTabOpen();
        }
        else if (tile.location == Location.Hand)
        {
            // A second click on the selected tile clears the selection, and a click on another
            // moves it.
            Select(tile == selectedHeroProfileMinion ? null : tile);
            gameManager.audioManager.PlaySelectCard();
        }
        else if (selectedHeroProfileMinion is { } selected) Swap(selected, tile);
    }

    /// <summary>While no card of the team is selected, none of the reserve can be.</summary>
    void Select(HeroProfileMinion? tile)
    {
        // The old mark is cleared before the new one is set, so selecting the same tile again
        // leaves it marked. With null on either side that assignment is skipped.
        selectedHeroProfileMinion?.IsSelected = false;
        selectedHeroProfileMinion = tile;
        tile?.IsSelected = true;
        poolBlocker.Active = tile == null;
    }

    void Swap(HeroProfileMinion handTile, HeroProfileMinion poolTile)
    {
        // Asked before the swap. A team that was not full may need another text afterwards, while
        // for a full one ReloadTip would merely use up the next tip.
        bool wasFullTeam = IsFullTeam();
        var (leaving, entering) = (handTile.minionCard, poolTile.minionCard);
        // When the swap is refused, tiles and selection stay as they were.
        if (!teamEdit.Swap(leaving, entering)) return;
        Select(null);
        // The tiles keep their panels and exchange cards, so both then have to be put in order
        // again.
        Init(handTile, entering, Location.Hand);
        Init(poolTile, leaving, Location.Pool);
        foreach (var tile in new[] { handTile, poolTile })
        {
            PutInOrder(tile);
            tile.Arrive();
        }
        gameManager.audioManager.PlaySwapCards();
        if (!wasFullTeam) ReloadTip();
    }

    void OnEditTeam()
    {
        if (!state.TakeEntry()) return;
        teamEdit = new(player, initializedForRifts);
        ReloadPool();
        ShowTeamEditor(true);
    }

    void OnApplyTeamButton()
    {
        // No rebuild is needed here, since Swap has already given the tiles their new cards.
        teamEdit.Apply();
        CloseTeamEditor();
    }

    void OnDiscardTeamButtton()
    {
        teamEdit.Discard();
        player.newElement.OnHeroProfileMinionsExit();
        // The reserve's tiles may still show swapped cards, so they are built again at the next
        // opening.
        minionPoolRebuiltRequired = true;
        CloseTeamEditor();
    }

    void CloseTeamEditor()
    {
        Select(null);
        // The panels close when OnDefault takes up this state and calls ShowTeamEditor(false).
        state.Enter(CombatLoadingSceneState.Default);
        gameManager.audioManager.PlayClick();
    }
}
