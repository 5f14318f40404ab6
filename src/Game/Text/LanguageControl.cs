namespace Quenmara;

/// <summary>The panel on which the player picks the game's language.</summary>
public sealed partial class LanguageControl : Scene
{
    public override void LoadScene()
    {
        gameManager.log.Log("LanguageControl scene is loading.");
        SetSceneStatus(SceneStatus.Loading);
        languageControlTitle.Text = texts.languageControlTitle;
        switchNote.Text = texts.languageControlSwitchNote;
        switchNote.Active = IsInsideGame;
        for (int i = 0; i < languageNames.Length; i++) languageNames[i].Text = LanguageManager.LanguageNames[i];
    }

    public override void OnUpdate()
    {
        if (GetSceneStatus() != SceneStatus.Loading) return;
        SetSceneStatus(SceneStatus.Loaded);
        gameManager.log.Log("LanguageControl scene has been loaded.");
    }

    public override void HandleEscape() => gameManager.panelsSceneManager.UnloadCurrent();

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
        if (gameManager.advisorManager.currentGadaboutState == AdvisorManager.GadaboutState.Off) gameManager.player.gadabout.lastActive = Now;
        texts.language = language;
        gameManager.player.SaveLocalData();
        gameManager.restartGameStatus = GameManager.RestartGameStatus.Confirmed;
        gameManager.Restart();
    }
}
