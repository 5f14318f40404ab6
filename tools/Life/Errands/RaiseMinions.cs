using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Lets the team's minions ascend, and feeds them with those of the reserve that nobody needs.</summary>
sealed class RaiseMinions(Person person) : Errand(person)
{
    /// <summary>Rifts exhaust one team after the other.</summary>
    const uint Needed = 3 * MinionInfo.HandMinionCount;

    public override void Do()
    {
        person.Press(Hub.view.heroProfile);
        if (person.Screen is not HeroProfileInventory inventory || !person.Press(inventory.minionsTab)) return;
        foreach (var type in Team.Select(tile => tile.minionCard).ToList())
            if (person.Press(Team.FirstOrDefault(tile => tile.minionCard == type))) Raise();
    }

    IEnumerable<HeroProfileMinion> Team => person.eyes.See<HeroProfileMinion>().Where(tile => tile.location == HeroProfileMinion.Location.Hand);

    void Raise()
    {
        while (Open(panel => panel.ascend) && PressGold()) person.ledger.Count("ascension");
        Close();
        uint weakest = Team.Min(tile => tile.minionCard.perXpData.power);
        while (person.Game.player.minionInfo.GetMinionCount() > Needed && Open(panel => panel.levelUp)
            && person.Press(person.eyes.See<HeroProfileMinion>().FirstOrDefault(tile => IsFood(tile, weakest))) && PressGold()) person.ledger.Count("meal of a minion");
        Close();
    }

    bool Open(Func<MinionPanel, Button> way) => person.Press(way(person.eyes.See<MinionPanel>().First()));

    bool PressGold() => person.Press(person.eyes.FindButton(button => button.Look == Theme.GoldButton));

    static bool IsFood(HeroProfileMinion tile, uint weakest) =>
        tile is { location: HeroProfileMinion.Location.Count, IsMarkedTeamMember: false } && tile.minionCard.perXpData.power <= weakest;

    /// <summary>What could not be paid lies open still.</summary>
    void Close()
    {
        if (person.eyes.See<ViewPanel>().Any(panel => panel.IsOpen)) person.Leave();
    }
}
