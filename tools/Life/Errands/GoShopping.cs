namespace Quenmara.Tools;

/// <summary>Summons minions for all tokens, and buys chests before the gold runs over.</summary>
sealed class GoShopping(Person person) : Errand(person)
{
    const double MuchGold = 0.8;

    public override void Do()
    {
        var gold = person.Game.player.GetGoldStorage();
        bool isRich = gold.currentCapacity > gold.maxCapacity * MuchGold;
        if (!isRich && !Hub.view.store.badge.Active || !person.Press(Hub.view.store)) return;
        while (person.Press(person.eyes.See<StoreOffer>().Skip(isRich ? 0 : ChestManager.ChestTypeForSale.Length).Select(offer => offer.button).LastOrDefault(person.eyes.MayPress)))
            isRich = false;
    }
}
