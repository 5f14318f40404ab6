using Quenmara.Engine;
using SkiaSharp;

namespace Quenmara.Tests;

public sealed class StartTests : GameTest
{
    [Fact]
    public void The_loader_and_the_start_screen_lead_to_the_hub()
    {
        var shown = new List<string>();
        while (IsUnderWay())
        {
            host.Frame();
            if (run.gameManager?.gameSceneManager.splashScreen.IsConsentAsked == true) Press("Accept");
            Assert.NotEqual(SKColors.Black, host.Pixel(96, 54));
            string screen = run.loader?.GetType().Name ?? game.gameSceneManager.currentScene!.GetType().Name;
            if (shown.LastOrDefault() != screen) shown.Add(screen);
        }

        Assert.Equal([nameof(Loader), nameof(SplashScreen), nameof(Main)], shown);
        Assert.True(game.gameSceneManager.IsCityVisible());
        Assert.False(IsSpinnerShown);

        bool IsUnderWay() => run.gameManager == null || hub.GetSceneStatus() != Scene.SceneStatus.Showing;
    }

    [Theory]
    [InlineData(3071, 0, 720)]
    [InlineData(3072, 1, 1080)]
    [InlineData(5119, 1, 1080)]
    [InlineData(5120, 2, 1080)]
    public void The_memory_decides_how_sharp_pictures_are(int memory, uint row, int height)
    {
        OpenHub();
        host.Memory = memory;
        game.Restart();
        host.Frame();

        Assert.Equal((row, height), (run.restartState.QualityConfigIndex, host.MaxRenderHeight));
    }

    [Fact]
    public void A_press_may_wander_as_far_after_a_restart_as_before()
    {
        host.DotsAnInch = 320;
        OpenHub();
        Assert.Equal(20, host.stage.pointer.DragThreshold);

        game.Restart();
        host.Frame();
        OpenHub();
        Assert.Equal(20, host.stage.pointer.DragThreshold);
    }

    [Fact]
    public void An_error_on_the_way_to_the_start_screen_is_shown()
    {
        using var host = new HeadlessHost(rehearsal.pictures, 192, 108);
        var run = new GameRun(host, new GameSettings(), this.run.sounds, rehearsal.time, new BrokenRandom()) { log = { handler = this.run.log.handler } };
        host.Run(1);

        Assert.True(run.gameManager!.gameSceneManager.IsUtilityPanelVisible());
        Assert.False(run.gameManager.active);
        Assert.Single(run.gameManager.storageManager.LoadExceptions()!.exceptions);
    }

    sealed class BrokenRandom : Random
    {
        public override int Next(int minValue, int maxValue) => throw new InvalidOperationException("no luck");
    }
}
