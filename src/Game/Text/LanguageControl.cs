namespace Quenmara;

/// <summary>The panel on which the player picks the game's language.</summary>
public sealed partial class LanguageControl : Scene
{
    public override void LoadScene()
    {
        base.LoadScene();
        languageControlTitle.Text = texts.languageControlTitle;
        switchNote.Text = texts.languageControlSwitchNote;
        switchNote.Active = IsInsideGame;
        for (int i = 0; i < languageNames.Length; i++) languageNames[i].Text = LanguageManager.LanguageNames[i];
    }

    bool IsInsideGame => gameManager.gameSceneManager.IsMainSceneLoaded();

    /// <summary>On the start screen a new language holds at once; inside the game every screen is built again.</summary>
    public void OnLanguageSwitchButton(LanguageManager.Language language)
    {
        if (language == texts.language) HandleEscape();
        else if (IsInsideGame) RestartIn(language);
        else
        {
            texts.OnStart(language);
            HandleEscape();
        }
    }

    void RestartIn(LanguageManager.Language language)
    {
        gameManager.saveManager.SavePlayerToStorage();
        if (gameManager.advisorManager.currentGadaboutState == AdvisorManager.GadaboutState.Off) player.gadabout.lastActive = Now;
        texts.language = language;
        player.SaveLocalData();
        gameManager.restartGameStatus = GameManager.RestartGameStatus.Confirmed;
        gameManager.Restart();
    }
}
