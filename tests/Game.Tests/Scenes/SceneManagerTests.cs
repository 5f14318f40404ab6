using Quenmara.Engine;

namespace Quenmara.Tests;

using static ProbeSceneManager.SceneType;
using static Scene.SceneStatus;

public sealed class SceneManagerTests : GameTest
{
    const double AFrame = 1.5 * Host.FrameSeconds;

    readonly ProbeSceneManager manager = new();

    ProbeScene first => manager.first;
    ProbeScene second => manager.second;

    public SceneManagerTests()
    {
        OpenHub();
        run.root.Add(manager);
        manager.OnStart(game);
        var mainLoop = host.MainLoop;
        host.MainLoop = () => { mainLoop(); manager.OnUpdate(); };
    }

    double Now => host.stage.time.Now;

    [Fact]
    public void A_scene_shows_when_it_is_loaded_and_is_switched_off_when_the_next_one_comes()
    {
        manager.LoadScene(First);
        Frames(3);
        manager.LoadScene(Second);
        Frames(1);

        Assert.Equal(["load", "update", "update", "update", "unload", "disable"], first.asked);
        Assert.Equal((Off, false), (first.GetSceneStatus(), first.Active));
        Assert.Equal(second, manager.currentScene);
    }

    [Fact]
    public void Of_two_requests_in_one_frame_only_the_second_is_carried_out()
    {
        manager.LoadScene(First, ProbeSceneManager.TransitionType.Curtain);
        manager.LoadScene(Second);
        Frames(2);

        Assert.Empty(first.asked);
        Assert.Equal((Showing, false), (second.GetSceneStatus(), manager.curtain.Active));
    }

    [Fact]
    public void A_curtain_closes_over_the_old_scene_and_opens_on_the_new_one()
    {
        Show(First);
        first.asked.Clear();
        double asked = Now;
        manager.LoadScene(Second, ProbeSceneManager.TransitionType.Curtain);

        while (manager.currentScene == first)
        {
            host.Press(Key.Escape);
            Assert.Equal(manager.curtain, host.stage.pointer.Hit(new(960, 540)));
        }
        double swapped = Now;
        while (second.GetSceneStatus() != Showing)
        {
            Assert.True(IsSpinnerShown);
            host.Frame();
        }

        Assert.Equal(0.45, swapped - asked, AFrame);
        Assert.Equal(0.25, Now - swapped, AFrame);
        Assert.Equal(["update", "unload", "disable"], first.asked.Distinct());
        Assert.Equal((false, false), (manager.curtain.Active, IsSpinnerShown));
    }

    [Fact]
    public void A_scene_that_refuses_to_unload_stays_and_the_request_is_forgotten()
    {
        Show(First);
        first.refusesToUnload = true;
        manager.LoadScene(Second);
        first.refusesToUnload = false;
        Frames(5);

        Assert.Equal(first, manager.currentScene);
        Assert.DoesNotContain("unload", first.asked);
    }

    [Fact]
    public void A_scene_that_unloads_slowly_holds_up_the_next_one()
    {
        Show(First);
        first.asked.Clear();
        first.unloadsSlowly = true;
        manager.LoadScene(Second);
        Frames(3);
        Assert.Equal(["unload", "update", "update", "update"], first.asked);

        first.SetSceneStatus(Unloaded);
        Frames(1);
        Assert.Equal(second, manager.currentScene);
    }

    [Fact]
    public void While_a_restart_is_confirmed_a_stuck_scene_is_asked_in_every_frame()
    {
        Show(First);
        first.asked.Clear();
        first.unloadsSlowly = true;
        game.restartGameStatus = GameManager.RestartGameStatus.Confirmed;
        manager.LoadScene(Second);
        Frames(3);

        Assert.Equal(3, first.asked.Count(what => what == "unload"));
    }

    [Theory]
    [InlineData(false, Second)]
    [InlineData(true, Second)] // unloaded before it was shown
    [InlineData(true, First)] // asked for again while it loads
    [InlineData(true, Empty)]
    public void A_scene_gives_the_spinner_back_exactly_once(bool neverLoads, ProbeSceneManager.SceneType next)
    {
        first.neverLoads = neverLoads;
        manager.LoadScene(First);
        Frames(5);
        Assert.Equal(neverLoads, IsSpinnerShown);

        first.neverLoads = false;
        manager.LoadScene(next);
        Frames(5);
        manager.LoadScene(Empty);
        Frames(5);

        Assert.Equal((0, false), (game.DefaultLoadingSpinnerRequestedCount, IsSpinnerShown));
    }

    [Fact]
    public void Running_animations_are_brought_to_their_end_when_their_scene_is_unloaded()
    {
        Show(First);
        var fade = new Fade();
        first.Add(fade);
        fade.Init(0, 1);
        fade.SetAlpha(1);
        first.activeAnimations.Add(fade);
        Frames(3);
        manager.LoadScene(Second);
        Frames(1);

        Assert.Equal((true, 0), (fade.IsFinished(), first.activeAnimations.Count));
    }

    void Show(ProbeSceneManager.SceneType scene)
    {
        manager.LoadScene(scene);
        Frames(2);
        Assert.Equal(Showing, manager.currentScene!.GetSceneStatus());
    }
}
