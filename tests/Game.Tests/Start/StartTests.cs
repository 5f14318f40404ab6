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

    [Fact]
    public void A_new_player_agrees_to_what_must_be_in_the_language_of_his_choice()
    {
        AwaitConsent();
        var texts = game.languageManager;
        Toggle(2);
        Assert.False(ButtonOf(texts.acceptPolicy).Enabled);

        Press(LanguageManager.LanguageNames[0]);
        host.RunUntil(game.panelsSceneManager.IsAnyPanelVisible, "the languages show");
        Frames(5);
        Press("Polski");
        host.RunUntil(() => game.gameSceneManager.splashScreen.IsConsentAsked, "the policies show again");
        Assert.Contains("Zasady", ShownTexts());
        Assert.False(ButtonOf(texts.acceptPolicy).Enabled); // what he has chosen still stands

        Toggle(2);
        Press(texts.acceptPolicy);
        OpenHub();
        Assert.Equal(LanguageManager.Language.Polish, game.storageManager.LoadPlayer()!.language);
    }

    void AwaitConsent()
    {
        host.RunUntil(() => run.gameManager?.gameSceneManager.splashScreen.IsConsentAsked == true, "the policies show");
        Frames(2);
    }

    void Toggle(int index) => host.Click(host.stage.root.FindAll<Toggle>().ElementAt(index));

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
