using Quenmara.Engine;
using Location = Quenmara.HeroProfileMinion.Location;

namespace Quenmara.Tools;

/// <summary>Looks over the team before a combat: whoever is stronger in the reserve takes the place of the weakest, or of the exhausted.</summary>
sealed class TeamChoice(Person person)
{
    /// <summary>How strong all minions were together when the team was chosen last; nothing changes before they are stronger.</summary>
    long known = -1;

    bool isChoosing;

    /// <summary>What to press next, none if the team may stay as it is.</summary>
    public Node? FindNext(bool isReady)
    {
        var minions = person.Game.player.minionInfo;
        long power = minions.GetAllCards().Sum(card => card.perXpData.power);
        if (!isChoosing && (minions.poolCards.Count == 0 || isReady && power == known)) return null;
        var weakest = Tiles(Location.Hand).MinBy(Worth);
        var best = Tiles(Location.Pool).MaxBy(Worth);
        bool isOpen = best != null;
        if (!isOpen && isChoosing)
        {
            isChoosing = false;
            return null;
        }
        (isChoosing, known) = (true, power);
        if (!isOpen) return weakest;
        if (weakest == null || Worth(best!) <= Worth(weakest)) return person.eyes.FindButton(button => button.Look == Theme.GoldButton);
        return weakest.IsSelected ? best : weakest;
    }

    IEnumerable<HeroProfileMinion> Tiles(Location location) => person.eyes.See<HeroProfileMinion>().Where(tile => tile.location == location);

    static uint Worth(HeroProfileMinion tile) => tile.IsMarkedTeamMember ? 0 : tile.minionCard.perXpData.power;
}
