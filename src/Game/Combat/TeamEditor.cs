/*
 * Shows the hand of minions before a combat and lets the player exchange them with the reserve.
 * Init loads the hand; pressing one of its cards selects it and calls Wanted, and Open then starts
 * a TeamEdit and shows the reserve. Swaps go through that edit until Apply or Discard ends it, and
 * teamEdit is null whenever no edit is running. Tiles are rebuilt on demand: the flag in the rules
 * covers the hand, minionPoolRebuiltRequired the reserve, and rebuilding the hand makes the
 * reserve outdated too.
 */
using Location = Quenmara.HeroProfileMinion.Location;

namespace Quenmara;

/// <summary>The player's team, and over it the reserve while the team is changed.</summary>
public sealed class TeamEditor : Node
{
    const float HandScale = 1.07f, PoolScale = 0.88f;
    const uint InitialHeroProfileMinionPoolCount = 10, ExtendHeroProfileMinionPoolCount = 5;

    readonly GameManager gameManager;
    readonly HeroProfileMinionTooltip tooltipForMinions;
    /// <summary>
    /// Hand and reserve draw from the same pool, so a tile may return in the other place. Init
    /// therefore sets scale and location anew each time.
    /// </summary>
    readonly ObjectPool<HeroProfileMinion> heroProfileMinionPool = new(() => new(), InitialHeroProfileMinionPoolCount, ExtendHeroProfileMinionPoolCount);

    readonly Blocker minionsMask, poolBlocker;
    readonly Node selectMinion, parentPoolPanel;
    readonly Row handPanel;
    /// <summary>
    /// The number of columns has to agree with Columns in ShowEmptySlots, which works out how to
    /// fill the last row.
    /// </summary>
    readonly Grid poolPanel = new() { Columns = 5, CellSize = MinionCardFace.CardSize * PoolScale, Gap = new(38, 26), Padding = new(18, 34, 18, 24) };

    /// <summary>Whether the tiles show the team for rifts.</summary>
    bool initializedForRifts;

    /// <summary>
    /// True at first, so that the first Open builds the reserve. A swap leaves it alone, because
    /// Swap updates both tiles itself.
    /// </summary>
    bool minionPoolRebuiltRequired = true;

    /// <summary>The card of the team that is to be replaced.</summary>
    HeroProfileMinion? selectedHeroProfileMinion;

    /// <summary>None while the reserve is hidden.</summary>
    TeamEdit? teamEdit;

    public TeamEditor(GameManager gameManager, HeroProfileMinionTooltip tooltip)
    {
        (this.gameManager, tooltipForMinions) = (gameManager, tooltip);
        Size = Stage.Size;
        var view = new ScrollView { Place = new(52, 44, 1082, 644), Content = poolPanel };
        view.Add(poolBlocker = new() { Colour = new(0xE9, 0xCF, 0x9C, 0x90) }); // it can still be scrolled
        Children =
        [
            minionsMask = new() { Colour = Theme.Veil },
            selectMinion = new()
            {
                Place = new(40, 684, 1210, 66),
                Children =
                [
                    CombatLoadingView.Glass(),
                    new Label(gameManager.languageManager.combatLoadingEditMinions) { Style = Theme.Outlined(33), Align = TextAlign.Middle, Lines = 1, Place = new(24, 6, 1162, 54) },
                ],
            },
            parentPoolPanel = new()
            {
                Place = new(34, 14, 1222, 732),
                Children =
                [
                    Theme.Panel(new(0, 0, 1222, 732)),
                    Theme.Stretched("Kit/Inset", new(40, 36, 1142, 660)), view,
                    new ScrollBar(view) { Place = new(1142, 52, 28, 628) },
                ],
            },
            handPanel = new() { Place = new(59, 785, 1168, 264), Gap = 42 },
        ];
    }

    /// <summary>A card of the team was pressed while the reserve is hidden.</summary>
    public required Action Wanted { get; init; }

    /// <summary>A card was exchanged.</summary>
    public required Action Swapped { get; init; }

    Player player => gameManager.player;

    /// <summary>For a new combat.</summary>
    public void Init(bool forRifts)
    {
        // Rifts have a team of their own, so the tiles of the other one are of no use. This has to
        // be set before Close, whose ReloadMinions reads it.
        if (forRifts != initializedForRifts) gameManager.rules.combatLoadingRebuiltRequired = true;
        initializedForRifts = forRifts;
        Close();
    }

    public void Open()
    {
        // The card whose press led here stays selected, so a card of the reserve can be chosen at
        // once.
        teamEdit = new(player, initializedForRifts);
        ReloadPool();
        ShowReserve(true);
    }

    public void Apply()
    {
        // Needs an Open before it, as does Discard; without an edit this throws.
        teamEdit!.Apply();
        Close();
    }

    public void Discard()
    {
        // Has to come before Close, which drops the edit and may load the hand again from the
        // player's cards.
        teamEdit!.Discard();
        player.newElement.OnHeroProfileMinionsExit();
        // The tiles of the reserve may still show swapped cards, so the next Open has to build
        // them anew.
        minionPoolRebuiltRequired = true;
        Close();
    }

    void Close()
    {
        teamEdit = null;
        // Before the tiles are reloaded, or a tile could go back to the pool still marked as
        // selected.
        Select(null);
        ReloadMinions();
        ShowReserve(false);
    }

    void ShowReserve(bool isShown)
    {
        minionsMask.Active = parentPoolPanel.Active = isShown;
        selectMinion.Active = !isShown;
    }

    // ---- tiles

    void ReloadMinions()
    {
        // Done even if nothing is rebuilt, as the tooltip may belong to a tile of the reserve that
        // is about to be hidden.
        tooltipForMinions.Hide();
        if (!gameManager.rules.combatLoadingRebuiltRequired) return;
        gameManager.rules.combatLoadingRebuiltRequired = false;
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
        // ToList makes a copy, because Detach changes the children during the loop. Empty slots
        // are not tiles of this type and stay in the panel.
        foreach (var tile in panel.Children.OfType<HeroProfileMinion>().ToList())
        {
            tile.Detach();
            heroProfileMinionPool.Release(tile);
        }
        // Sorts the given list itself, weakest first. Each card is then inserted at the front, so
        // 1, 2, 3 ends up as 3, 2, 1, and the empty slots stay behind the cards.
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
        // Finds the first card that is not stronger. Among 9, 7 and 4, a 7 gets place 1, before
        // its equal, and a 3 finds none and goes behind the last card but before the empty slots.
        int place = others.FindIndex(other => tile.minionCard.CompareTo(other.minionCard) >= 0);
        panel.Insert(tile, place < 0 ? others.Count : place);
    }

    /// <summary>Fills the last row, and the first rows in any case.</summary>
    void ShowEmptySlots(int cardCount)
    {
        const int Columns = 5, UsualCells = 45;
        // 12 cards get 33 slots and 45 get none. Above that the last row is filled: 47 cards get 5
        // - 2 = 3 slots, while 50 get a whole empty row of 5.
        int count = cardCount <= UsualCells ? UsualCells - cardCount : Columns - (cardCount - UsualCells) % Columns;
        var slots = poolPanel.Children.OfType<HeroProfileMinionEmptySlot>().ToList();
        for (; slots.Count < count; slots.Add(new())) { }
        foreach (var (i, slot) in slots.Index())
        {
            // Slots are added but not removed; those not needed now are hidden and wait for a
            // smaller reserve.
            slot.Active = i < count;
            if (slot.Parent == null) poolPanel.Add(slot);
        }
    }

    void OnTooltipActivation(HeroProfileMinion tile)
    {
        var card = tile.minionCard;
        tooltipForMinions.Show(gameManager.languageManager, card, initializedForRifts);
        // Looking at a new card is what makes it known. The mark goes from card and tile first, so
        // that the notification is worked out without it.
        if (!card.isNew) return;
        tile.IsMarkedNew = card.isNew = false;
        player.newElement.SetHeroProfileMinionsNotification();
    }

    // ---- changing the team

    void OnMinionClick(HeroProfileMinion tile)
    {
        // With the reserve hidden, a press selects and asks for the reserve. With it open, a press
        // in the hand selects, or deselects the card already chosen, and a press in the reserve
        // swaps if a card of the hand is selected.
        if (teamEdit == null)
        {
            Select(tile);
            Wanted();
        }
        else if (tile.location == Location.Hand)
        {
            Select(tile == selectedHeroProfileMinion ? null : tile);
            gameManager.audioManager.PlaySelectCard();
        }
        else if (selectedHeroProfileMinion is { } selected) Swap(teamEdit, selected, tile);
    }

    /// <summary>While no card of the team is selected, none of the reserve can be.</summary>
    void Select(HeroProfileMinion? tile)
    {
        // The old tile is unmarked first, so selecting the same tile again still leaves it marked.
        selectedHeroProfileMinion?.IsSelected = false;
        selectedHeroProfileMinion = tile;
        tile?.IsSelected = true;
        poolBlocker.Active = tile == null;
    }

    void Swap(TeamEdit edit, HeroProfileMinion handTile, HeroProfileMinion poolTile)
    {
        // Both cards are read before the Init calls below, which give the tiles other cards.
        var (leaving, entering) = (handTile.minionCard, poolTile.minionCard);
        // The edit may refuse; selection and tiles then stay as they are, and Swapped isn't
        // called.
        if (!edit.Swap(leaving, entering)) return;
        Select(null);
        Init(handTile, entering, Location.Hand);
        Init(poolTile, leaving, Location.Pool);
        foreach (var tile in new[] { handTile, poolTile })
        {
            // The tiles stay in their panels and have just traded cards, so either may now stand
            // in the wrong place.
            PutInOrder(tile);
            tile.Arrive();
        }
        gameManager.audioManager.PlaySwapCards();
        Swapped();
    }
}
