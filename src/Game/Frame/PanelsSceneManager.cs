namespace Quenmara;

/// <summary>Panels over the game screen.</summary>
public sealed class PanelsSceneManager : SceneManager<PanelsSceneManager.SceneType, PanelsSceneManager.TransitionType>
{
    public enum SceneType : byte { None, ChestOpening, MinionSummon, Advisor, LanguageControl, Empty }
    public enum TransitionType : byte { None }

    public ChestOpening chestOpening = null!;
    public MinionSummon minionSummon = null!;
    public Advisor advisor = null!;
    public LanguageControl languageControl = null!;

    public override void OnStart(GameManager gameManager)
    {
        base.OnStart(gameManager);
        chestOpening = Own(new ChestOpening());
        minionSummon = Own(new MinionSummon());
        advisor = Own(new Advisor());
        languageControl = Own(new LanguageControl());
    }

    protected override Scene? SceneOf(SceneType type) => type switch
    {
        SceneType.ChestOpening => chestOpening,
        SceneType.MinionSummon => minionSummon,
        SceneType.Advisor => advisor,
        SceneType.LanguageControl => languageControl,
        _ => null,
    };

    public bool IsAnyPanelVisible() => currentScene != null || IsNewSceneTriggered();

    public void UnloadCurrent() => LoadScene(SceneType.Empty);
}
