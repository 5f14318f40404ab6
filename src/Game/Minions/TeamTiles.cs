/*
 * Shows the team and the reserve as tiles and lets cards change places between them. Show reads
 * both lists from the player and fills the tiles. Begin opens an edit, and Apply or Discard closes
 * it. During an edit, clicks and drops both end in Swap, which asks the edit to exchange the cards
 * and then fills all places again. The selected card is shared state: it drives the glow and is
 * the first half of an exchange by clicks.
 */
using Location = Quenmara.HeroProfileMinion.Location;

namespace Quenmara;

/// <summary>
/// The player's team and the reserve, the strongest first. While the team is changed, a card of the one and a card of the
/// other change places: by a click on each, or when one is dropped on the other.
/// </summary>
public sealed class TeamTiles : Node
{
    const int Columns = 5, UsualPlaces = 45;

    readonly GameManager gameManager;
    readonly HeroProfileMinionTooltip? tooltip;
    readonly MinionSlot[] hand;

    public readonly Node minionsHand;
    public readonly MinionTiles minionsPool;

    /// <summary>
    /// Remembered from the last Show and handed to the edit, so Show must come before Begin.
    /// </summary>
    bool forRifts;
    PlayerMinionCard? selected;

    /// <summary>None while the team stays as it is.</summary>
    TeamEdit? edit;

    /// <summary>With a tooltip, a card that is held shows its details there.</summary>
    public TeamTiles(GameManager gameManager, CardsPlace team, CardsPlace reserve, HeroProfileMinionTooltip? tooltip = null)
    {
        (this.gameManager, this.tooltip) = (gameManager, tooltip);
        Size = Stage.Size;
        hand = [.. Enumerable.Range(0, Columns).Select(_ => MakeSlot(team.Scale))];
        for (int i = 0; i < hand.Length; i++) hand[i].Position = i * team.Pitch;
        Children =
        [
            minionsPool = new(reserve.Place, Columns, reserve.Pitch, () => MakeSlot(reserve.Scale), (tile, card) => Init(tile, card, Location.Pool)),
            minionsHand = new() { Place = team.Place, Children = hand },
        ];
    }

    /// <summary>A card was clicked, but not to exchange it.</summary>
    public required Action<HeroProfileMinion> Clicked { get; init; }

    /// <summary>The card has come into the team.</summary>
    public required Action<PlayerMinionCard> Swapped { get; init; }

    public bool IsChanging => edit != null;

    public bool AnySwapped => edit?.AnySwapped == true;

    /// <summary>The one that glows.</summary>
    public PlayerMinionCard? Selected
    {
        get => selected;
        set
        {
            selected = value;
            // The check for null keeps tiles that have no card yet from glowing when the selection
            // is cleared.
            foreach (var tile in FindAll<HeroProfileMinion>()) tile.IsSelected = value != null && tile.minionCard == value;
        }
    }

    MinionInfo Minions => gameManager.player.minionInfo;

    MinionSlot MakeSlot(float scale)
    {
        var tile = new HeroProfileMinion { IsPortable = MayLeave };
        // A drop is accepted only from the other location, and the card beneath must be free to
        // leave too, because both cards move.
        return new(tile, scale, new()
        {
            Fills = true, Glow = new Glow("Cards/Glow") { Fills = false, Place = HeroProfileMinion.GlowPlace },
            Takes = other => other is HeroProfileMinion card && card.location != tile.location && MayLeave(tile),
            Dropped = other => Swap(((HeroProfileMinion)other).minionCard, tile.minionCard),
        });
    }

    /// <summary>
    /// Without an edit this is false, so no card can be carried.
    /// </summary>
    bool MayLeave(HeroProfileMinion tile) => edit?.MaySwap(tile.minionCard) == true;

    // ---- what shows

    public void Show(bool forRifts)
    {
        this.forRifts = forRifts;
        PlayerMinionCard[] team = [.. Minions.GetHandCards(forRifts).OrderDescending()], reserve = [.. Minions.GetPoolCards(forRifts).OrderDescending()];
        foreach (var (i, slot) in hand.Index())
        {
            slot.HasCard = i < team.Length;
            if (slot.HasCard) Init(slot.tile, team[i], Location.Hand);
        }
        // Up to 45 cards the reserve has 45 places. Beyond that it gets full rows and at least one
        // empty place: 46 cards give (9 + 1) * 5 = 50 places, and 50 cards give 55.
        minionsPool.Show(reserve, reserve.Length <= UsualPlaces ? UsualPlaces : (reserve.Length / Columns + 1) * Columns);
    }

    void Init(HeroProfileMinion tile, PlayerMinionCard card, Location location)
    {
        tile.Init(gameManager, card, OnMinionClick, location, tooltip, OnTooltipActivation, forRifts);
        // A tile can be given a different card, so its glow is worked out from the card each time.
        tile.IsSelected = card == selected;
    }

    void OnTooltipActivation(HeroProfileMinion tile)
    {
        tooltip!.Show(gameManager.languageManager, tile.minionCard, forRifts);
        MarkSeen(tile);
    }

    /// <summary>The player has looked at the card.</summary>
    public void MarkSeen(HeroProfileMinion tile)
    {
        // Returning early keeps a card that was already seen from being removed from the new ones
        // again.
        if (!tile.minionCard.isNew) return;
        gameManager.player.newElement.RemoveMinion(tile.minionCard);
        tile.IsMarkedNew = false;
    }

    // ---- changing the team

    public void Begin() => edit = new(gameManager.player, forRifts);

    public void Apply()
    {
        edit?.Apply();
        End();
    }

    public void Discard()
    {
        edit?.Discard();
        End();
    }

    void End()
    {
        // Selected is cleared through the property, so that the glow goes out as well. The tiles
        // are not filled again here; that takes a call of Show.
        edit = null;
        Selected = null;
    }

    void OnMinionClick(HeroProfileMinion tile)
    {
        var card = tile.minionCard;
        // Outside an edit a click simply selects. Within one, a card that may not swap is ignored,
        // a card from the other side than the selected one is exchanged with it, and a card from
        // the same side takes over the selection, or drops it if it was selected already. An
        // exchange returns before Clicked is raised.
        if (edit == null) Selected = card;
        else if (!edit.MaySwap(card)) return;
        else if (selected != null && edit.IsInTeam(selected) != edit.IsInTeam(card))
        {
            Swap(selected, card);
            return;
        }
        else
        {
            Selected = card == selected ? null : card;
            gameManager.audioManager.PlaySelectCard();
        }
        Clicked(tile);
    }

    void Swap(PlayerMinionCard card, PlayerMinionCard other)
    {
        // The cards may come in either order, as a drop can go both ways; the edit tells which of
        // them is in the team. An edit must be open, which both callers have checked.
        var (leaving, entering) = edit!.IsInTeam(card) ? (card, other) : (other, card);
        // If the edit refuses, the selection and the tiles stay as they were.
        if (!edit.Swap(leaving, entering)) return;
        // The field is enough here, because Show sets the glow of each tile that it fills.
        selected = null;
        Show(forRifts);
        // Must follow Show, since only then do the tiles hold the cards in their new places.
        foreach (var tile in FindAll<HeroProfileMinion>().Where(tile => tile.ActiveInTree && (tile.minionCard == leaving || tile.minionCard == entering))) tile.Arrive();
        gameManager.audioManager.PlaySwapCards();
        Swapped(entering);
    }
}
