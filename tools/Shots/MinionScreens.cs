/*
 * Brings the minions tab to a chosen moment by playing it with the pointer. Open first makes sure
 * the player has cards and materials through Recruit, waits for the tab, then clicks or drags
 * tiles that Tiles finds in the tree. Screens calls it with the hub open and lets it settle
 * afterwards.
 */
using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>Moments of the tab of minions that a few clicks lead to.</summary>
public static class MinionScreens
{
    public const string Change = "MinionsChange", LevelUp = "MinionsLevelUp";

    const string Carried = "MinionsCarried", Question = "MinionsQuestion", Traits = "MinionsTraits", Ascension = "MinionsAscension";

    public static readonly IReadOnlyList<string> Names = [Change, Carried, Question, Traits, LevelUp, Ascension];

    public static Node Open(Host host, GameRun run, string name)
    {
        var game = run.gameManager!;
        Recruit(game.player);
        var tabs = game.gameSceneManager.main.tabsSceneManager;
        var tab = tabs.heroProfileMinions;
        tabs.LoadScene(TabsSceneManager.SceneType.HeroProfileMinions);
        Screens.Await(host, tab);
        host.Run(0.3);
        // Both tiles are picked before anything is clicked: the first active one of the pool and
        // the last active one of the hand. Either index throws if its list is empty.
        var (best, worst) = (Tiles(tab.minionsPool)[0], Tiles(tab.minionsHand)[^1]);
        switch (name)
        {
            case Change or Carried or Question:
                Click(host, tab.minionsEdit);
                // Carried leaves the pool card hanging on the pressed pointer over the hand card.
                // Change and Question click the hand card instead, and only Question goes on to
                // click the pool card as well.
                if (name == Carried) Screens.Carry(host, best, over: worst);
                else Click(host, worst);
                if (name != Question) break;
                Click(host, best);
                // Escape comes after both cards were clicked, so the tab is asked to close in the
                // middle of an edit.
                tab.HandleEscape();
                break;
            // The tile whose card has the longest list of traits; on a tie the first one found
            // wins.
            case Traits: Click(host, Tiles(tab).MaxBy(tile => tile.minionCard.GetDesc().traits.Length)!); break;
            case LevelUp:
                Click(host, worst);
                tab.OnLevelUpButton();
                host.Run(0.3);
                // Cards marked as team members are left out, then one more is skipped: of unmarked
                // tiles A, B, C, D, E it clicks B, C and D. With fewer tiles it clicks those that
                // are left.
                foreach (var tile in Tiles(tab.Find<MinionLevelUpPanel>()!).Where(tile => !tile.IsMarkedTeamMember).Skip(1).Take(3)) Click(host, tile);
                host.Run(2.5);
                break;
            case Ascension:
                // First throws if no active card is below its ascension count.
                Click(host, Tiles(tab).First(tile => tile.minionCard.ascension < tile.minionCard.GetAscensionCount()));
                tab.OnAscendButton();
                break;
        }
        return tab;
    }

    /// <summary>
    /// The result is a list made at the time of the call, so it doesn't follow tiles that appear or
    /// hide later.
    /// </summary>
    public static List<HeroProfileMinion> Tiles(Node place) => [.. place.FindAll<HeroProfileMinion>().Where(tile => tile.ActiveInTree)];

    static void Click(Host host, Node node)
    {
        var place = node.StageBox.Middle;
        host.stage.pointer.Press(place);
        host.stage.pointer.Release(place);
        // The frame lets the game act on the click before the next one looks for its tile.
        host.Frame();
    }

    /// <summary>Gives a new player cards, one of which is ready to ascend, and what it costs to make them stronger.</summary>
    public static void Recruit(Player player)
    {
        var minions = player.minionInfo;
        // With more than five cards in the pool nothing below happens either, so such a player
        // gets no storages filled and no materials.
        if (minions.poolCards.Count > 5) return; // a reward may have brought one
        // Takes each third type, starting with Gabor and ending before Count.
        for (var type = PlayerMinionCard.Type.Gabor; type < PlayerMinionCard.Type.Count; type += 3)
            minions.poolCards.Add(new(player, type, ascension: 1, isNew: type > PlayerMinionCard.Type.Sigurd, fitness: 0, isOnRiftHand: false));
        player.newElement.SetHeroProfileMinionsNotification();
        player.rules.OnCardsChanged();
        foreach (var storage in player.playerWorld.storages) storage.currentCapacity = storage.maxCapacity;
        for (int material = 0; material < (int)MinionInfo.MaterialType.Count; material++) minions.materials[material] += 12;
    }
}
