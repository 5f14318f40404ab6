using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class DeveloperStartTests() : GameTest(new GameSettings { IsEditor = true })
{
    [Fact]
    public void Who_knows_the_taps_plays_the_developers_player()
    {
        host.RunUntil(() => run.gameManager?.gameSceneManager.splashScreen.IsConsentAsked == true, "the policies show");
        Frames(2);
        foreach (int index in new[] { 2, 0, 2, 2, 3, 1, 0, 0, 1, 3, 0, 2 }) host.Click(host.stage.root.FindAll<Toggle>().ElementAt(index));
        OpenHub();
        Assert.Equal("#Dev", game.player.userId);
    }
}
