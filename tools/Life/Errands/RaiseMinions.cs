using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Makes those minions strong that can become the strongest, then the next ones, and feeds them with the others.</summary>
sealed class RaiseMinions(Person person) : Errand(person)
{
    /// <summary>The team, and some who could take a tired one's place.</summary>
    const int Favourites = 7;

    /// <summary>Rifts exhaust one team after the other.</summary>
    const uint Needed = 3 * MinionInfo.HandMinionCount;

    const int MostFoodAtOnce = 10;

    MinionInfo Minions => person.Game.player.minionInfo;

    public override void Do()
    {
        person.Press(Hub.view.heroProfile);
        if (person.Screen is not HeroProfileInventory inventory || !person.Press(inventory.minionsTab)) return;
        var favourites = Minions.GetAllCards().Where(CanRise).OrderByDescending(card => card.GetDesc().starCount).ThenByDescending(card => card.perXpData.power).Take(Favourites).ToHashSet();
        foreach (var card in favourites)
            if (person.Press(person.eyes.See<HeroProfileMinion>().FirstOrDefault(tile => tile.minionCard == card))) Raise(favourites);
    }

    static bool CanRise(PlayerMinionCard card) => card.perXpData.maxXpPerLevel > 0 || card.ascension < card.GetAscensionCount();

    void Raise(HashSet<PlayerMinionCard> favourites)
    {
        while (Open(panel => panel.ascend) && PressGold()) person.ledger.Count("ascension");
        Close();
        while (Minions.GetMinionCount() > Needed && Open(panel => panel.levelUp) && Choose(favourites) && PressGold()) person.ledger.Count("meal of a minion");
        Close();
    }

    bool Open(Func<MinionPanel, Button> way) => person.eyes.See<MinionPanel>().FirstOrDefault() is { } panel && person.Press(way(panel));

    /// <summary>The weakest lie first.</summary>
    bool Choose(HashSet<PlayerMinionCard> favourites)
    {
        int count = (int)Math.Min(MostFoodAtOnce, Minions.GetMinionCount() - Needed);
        var food = person.eyes.See<HeroProfileMinion>()
            .Where(tile => tile is { location: HeroProfileMinion.Location.Count, IsMarkedTeamMember: false } && Minions.poolCards.Contains(tile.minionCard) && !favourites.Contains(tile.minionCard));
        return food.Take(count).ToList().Count(person.Press) > 0;
    }

    bool PressGold() => person.Press(person.eyes.FindButton(button => button.Look == Theme.GoldButton));

    /// <summary>What could not be paid lies open still.</summary>
    void Close()
    {
        if (person.eyes.See<ViewPanel>().Any(panel => panel.IsOpen)) person.Leave();
    }
}
