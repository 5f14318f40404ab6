/*
 * Hands the player a ranking summary, opens the inbox tab and presses the first row of type
 * OverallRanking, so the tab it returns has that letter open. Open goes straight to the tabs of
 * the main scene, so the hub must stand before it is called.
 */
using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>The inbox with its longest letter open, the one about all wars.</summary>
public static class LetterScreen
{
    public const string ScreenName = "MessagesLetter";

    public static Node Open(Host host, GameRun run)
    {
        const uint Seconds = 86_400 * 2900u;
        var game = run.gameManager!;
        // Tries days 0 to 4 in order and takes the first whose region is Volcanic; First throws if
        // none is.
        uint lastDayOfWar = Enumerable.Range(0, 5).Select(day => (uint)day).First(day => PlayerWorld.GetRegion(day) == PlayerWorld.RegionType.Volcanic);
        Ranking.HandleRankingSummary(game.player, Seconds, lastDayOfWar, 9_000_000, 42, 30, 8);
        var tabs = game.gameSceneManager.main.tabsSceneManager;
        tabs.LoadScene(TabsSceneManager.SceneType.MessagesInbox);
        Screens.Await(host, tabs.messagesInbox);
        host.Frame();
        var letter = tabs.messagesInbox.FindAll<InboxMsg>().First(row => row.message.type == Message.MessageType.OverallRanking);
        letter.Pressed!();
        return tabs.messagesInbox;
    }
}
