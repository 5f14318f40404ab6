/*
 * Checks what choosing a language does before the game is entered, inside the hub, and when the
 * language is the present one. Each test brings the game to its starting point, calls Open,
 * presses a language by its shown name and then looks at game, the panel or the texts.
 */
namespace Quenmara.Tests;

using Language = LanguageManager.Language;

public sealed class LanguageControlTests : GameTest
{
    const string English = "English", Polish = "Polski";

    [Fact]
    public void On_the_start_screen_another_language_holds_at_once()
    {
        host.RunUntil(() => run.gameManager?.gameSceneManager.currentScene is SplashScreen, "the start screen shows");
        var before = game;
        Open();
        Assert.DoesNotContain(game.languageManager.languageControlSwitchNote, ShownTexts());
        Press(Polish);
        Frames(3);

        Assert.Equal((Language.Polish, false), (game.languageManager.language, game.panelsSceneManager.IsAnyPanelVisible()));
        Assert.Same(before, game);
    }

    [Fact]
    public void Inside_the_game_another_language_starts_it_anew()
    {
        OpenHub();
        Open();
        Assert.Contains(game.languageManager.languageControlSwitchNote, ShownTexts());
        Press(Polish);
        // The choice has restarted the game, so the hub has to be reached again before anything is
        // pressed there.
        OpenHub();

        Assert.Equal(Language.Polish, game.languageManager.language);
        // Found by its text, so this press needs the hub to show the title in the new language.
        Press(game.languageManager.skinsTitle);
    }

    [Fact]
    public void The_present_language_only_closes_the_panel()
    {
        OpenHub();
        var before = game;
        Open();
        Press(English);
        Frames(3);

        Assert.Same(before, game);
        Assert.False(game.panelsSceneManager.IsAnyPanelVisible());
    }

    void Open()
    {
        game.panelsSceneManager.LoadScene(PanelsSceneManager.SceneType.LanguageControl);
        host.RunUntil(() => game.panelsSceneManager.currentScene?.GetSceneStatus() == Scene.SceneStatus.Showing, "the panel shows");
    }
}
