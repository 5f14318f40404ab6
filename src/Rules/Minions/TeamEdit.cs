namespace Quenmara;

/// <summary>A change of the player's team, or of the one for rifts. Swaps count at once, and can be taken back together.</summary>
public sealed class TeamEdit(Player player, bool forRifts)
{
    readonly List<PlayerMinionCard> handCards = player.minionInfo.GetHandCards(forRifts);
    readonly List<PlayerMinionCard> poolCards = player.minionInfo.GetPoolCards(forRifts);
    readonly PlayerMinionCard[] initialHandCards = [.. player.minionInfo.GetHandCards(forRifts)];
    readonly PlayerMinionCard[] initialPoolCards = [.. player.minionInfo.GetPoolCards(forRifts)];

    public bool AnySwapped { get; private set; }

    public bool IsInTeam(PlayerMinionCard card) => handCards.Contains(card);

    /// <summary>Whether it can change places with a card of the other side. The exhausted don't enter a rift.</summary>
    public bool MaySwap(PlayerMinionCard card) => IsInTeam(card) || !forRifts || card.GetFitness() > 0;

    /// <summary>Puts a card of the reserve in the place of one of the team, and tells whether that was possible.</summary>
    public bool Swap(PlayerMinionCard handCard, PlayerMinionCard poolCard)
    {
        if (!IsInTeam(handCard) || !poolCards.Contains(poolCard) || !MaySwap(poolCard)) return false;
        handCards.Remove(handCard);
        poolCards.Add(handCard);
        poolCards.Remove(poolCard);
        handCards.Add(poolCard);
        MarkRiftCards();
        poolCard.isNew = false;
        player.newElement.SetHeroProfileMinionsNotification();
        AnySwapped = true;
        return true;
    }

    public void Apply()
    {
        if (AnySwapped) OnTeamChanged();
    }

    /// <summary>Cards that have been looked at stay so.</summary>
    public void Discard()
    {
        if (!AnySwapped) return;
        handCards.Clear();
        handCards.AddRange(initialHandCards);
        poolCards.Clear();
        poolCards.AddRange(initialPoolCards);
        MarkRiftCards();
        OnTeamChanged();
    }

    /// <summary>The marks are what is saved of the team for rifts.</summary>
    void MarkRiftCards()
    {
        if (!forRifts) return;
        foreach (var card in handCards) card.isOnRiftHand = true;
        foreach (var card in poolCards) card.isOnRiftHand = false;
    }

    void OnTeamChanged()
    {
        AnySwapped = false;
        player.rules.OnCardsChanged();
        player.rules.saves.SaveDelayed();
    }
}
