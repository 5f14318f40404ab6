namespace Quenmara.Tools;

/// <summary>Summons minions for all tokens, and buys a chest before the gold runs over.</summary>
sealed class GoShopping(Person person) : Errand(person)
{
    const double MuchGold = 0.8;

    public override void Do()
    {
        var gold = person.Game.player.GetGoldStorage();
        bool isRich = gold.currentCapacity > gold.maxCapacity * MuchGold;
        if (!isRich && !Hub.view.store.badge.Active || !person.Press(Hub.view.store)) return;
        int chests = ChestManager.ChestTypeForSale.Length;
        while (Buy(person.eyes.See<StoreOffer>().Skip(chests))) person.ledger.Count("minion bought");
        if (isRich && Buy(person.eyes.See<StoreOffer>().Take(chests))) person.ledger.Count("chest bought");
    }

    /// <summary>The best that can be paid.</summary>
    bool Buy(IEnumerable<StoreOffer> offers) => person.Press(offers.Select(offer => offer.button).LastOrDefault(person.eyes.MayPress));
}
