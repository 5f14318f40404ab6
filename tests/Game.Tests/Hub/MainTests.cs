/*
 * Checks how the hub, its views, its tabs and the panels above them open, close and wait for one
 * another. The constructor opens the hub, and tests load scenes through the managers and then step
 * through frames. Several of them look at the states in between, because the end state alone would
 * not show a scene that vanished too early or came too soon.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

using Game = GameSceneManager.SceneType;
using Panel = PanelsSceneManager.SceneType;
using Tab = TabsSceneManager.SceneType;
using View = MainSceneManager.SceneType;

public sealed class MainTests : GameTest
{
    uint Prodigy => game.player.quests[(int)Quest.Type.General][(uint)Quest.Id.Prodigy].currentValue;

    public MainTests() => OpenHub();

    [Fact]
    public void Escape_closes_a_video_first_then_the_panel_then_the_tab_and_nothing_while_the_game_saves()
    {
        hub.tabsSceneManager.LoadScene(Tab.Skins);
        game.panelsSceneManager.LoadScene(Panel.LanguageControl);
        Frames(5);

        game.adMobManager.ShowAd(AdMobManager.AdUnitType.Market);
        Frames(1);
        // The ad takes the first Escape, so panel and tab are both still open.
        Assert.Equal((true, true), OpenAfterEscape());
        Assert.Null(host.stage.root.Find<AdPanel>());
        // This is a counter, so the test takes back the one request it adds. While the request
        // stands, Escape must change nothing.
        game.DefaultSavingSpinnerRequestedCount++;
        Assert.Equal((true, true), OpenAfterEscape());
        game.DefaultSavingSpinnerRequestedCount--;
        Assert.Equal((false, true), OpenAfterEscape());
        Assert.Equal((false, false), OpenAfterEscape());
        // With nothing left to close, a further Escape must leave the hub in the city.
        Assert.Equal((false, false), OpenAfterEscape());
        Assert.True(game.gameSceneManager.IsCityVisible());

        (bool Panel, bool Tab) OpenAfterEscape()
        {
            host.Press(Key.Escape);
            Frames(5);
            return (game.panelsSceneManager.IsAnyPanelVisible(), hub.tabsSceneManager.IsAnyTabVisible());
        }
    }

    [Fact]
    public void The_hub_its_view_and_its_tab_leave_the_screen_together()
    {
        hub.tabsSceneManager.LoadScene(Tab.Skins);
        Frames(5);
        // Collected while they are shown, so that the same scenes can still be checked once the
        // hub has left.
        Scene[] leaving = [hub, hub.mainSceneManager.city, hub.tabsSceneManager.skins];

        game.gameSceneManager.LoadScene(Game.ShowRoom);
        // Looks at each frame: as long as the hub is active, its view and tab must be too. The
        // loop ends with the hub, and by that same frame the other two must have gone.
        while (hub.Active)
        {
            Assert.All(leaving, scene => Assert.True(scene.Active));
            host.Frame();
        }

        Assert.All(leaving, scene => Assert.Equal((false, Scene.SceneStatus.Off), (scene.Active, scene.GetSceneStatus())));
        Frames(5);
        Assert.False(IsSpinnerShown);
    }

    [Theory]
    [InlineData(Tab.Skins)]
    [InlineData(Tab.StoryProgress)] // makes its view anew at each visit
    public void A_tab_fades_in_over_the_hub(Tab tab)
    {
        hub.tabsSceneManager.LoadScene(tab);
        Frames(3);
        // Strictly between 0 and 1, so the fade has begun and is not over. A tab that appears at
        // once would fail here.
        Assert.InRange(hub.tabsSceneManager.currentScene!.Alpha, 0.01f, 0.99f);
        host.Run(0.3);
        Assert.Equal(1, hub.tabsSceneManager.currentScene!.Alpha);
    }

    /// <summary>Else it goes on at the next visit, and hides what shows by then.</summary>
    [Theory]
    [InlineData(View.City, View.Regions)]
    [InlineData(View.Regions, View.City)]
    public void What_leaves_in_a_view_or_its_panels_has_gone_when_another_comes(View view, View next)
    {
        hub.ShowView(view);
        Frames(5);
        var (inView, inPanels) = (new Node(), new Node());
        hub.mainSceneManager.currentScene!.Add(inView);
        // Single also makes sure that just one view's panels are active.
        hub.mainSceneManager.panels.FindAll<ViewPanels>().Single(panels => panels.Active).Add(inPanels);
        // The second node starts to fade when the first has gone, so waiting for the view's own
        // node would not be enough.
        inView.Depart(() => inPanels.FadeOut()); // one after the other
        hub.ShowView(next);
        // The old view is current for a while, so it is ruled out by being the scene around
        // inView.
        host.RunUntil(() => hub.mainSceneManager.currentScene is { ActiveInTree: true } shown && shown != Scene.Around(inView), "the next view");
        Assert.Equal((false, false), (inView.Active, inPanels.Active));
    }

    [Fact]
    public void A_developer_gains_a_level_with_a_click_which_quests_count()
    {
        game.SetApplicationMode(ApplicationMode.Developer);
        var before = (game.player.heroLevel, Prodigy);
        hub.OnLevelButton();
        // The click has to count for the quest as a level gained in play does: one more on both.
        Assert.Equal((before.heroLevel + 1, before.Prodigy + 1), (game.player.heroLevel, Prodigy));
    }

    [Fact]
    public void The_hub_waits_as_long_as_its_tab_refuses_to_close()
    {
        var tab = new ProbeScene { refusesToUnload = true };
        tab.OnStart(hub.tabsSceneManager);
        // Put in place by hand instead of being loaded, so the probe alone decides when the hub
        // may go.
        hub.tabsSceneManager.currentScene = tab;

        game.gameSceneManager.LoadScene(Game.ShowRoom);
        Frames(60);
        // Sixty frames later the hub is still on its way out, so the wait has no shorter limit.
        Assert.Equal(Scene.SceneStatus.Unloading, hub.GetSceneStatus());

        tab.refusesToUnload = false;
        Frames(5);
        Assert.IsType<ShowRoom>(game.gameSceneManager.currentScene);
    }
}
