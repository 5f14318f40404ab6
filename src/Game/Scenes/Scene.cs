namespace Quenmara;

/// <summary>A screen: made once at the start, then loaded, shown and unloaded many times by its manager.</summary>
public abstract class Scene : Node
{
    public enum SceneStatus : byte { Off, Loading, Loaded, Showing, Transitioned, Unloading, Unloaded }

    /// <summary>Advanced by the manager every frame while this scene is the current one.</summary>
    public List<Animatable> activeAnimations = [];

    public SceneManager sceneManager = null!;
    SceneStatus sceneStatus;
    bool isBuilt;

    protected Scene()
    {
        Size = Stage.Size;
        Active = false;
    }

    protected GameManager gameManager => sceneManager.gameManager;
    protected LanguageManager texts => gameManager.languageManager;

    /// <summary>The game clock, which the main loop refreshes once a frame.</summary>
    protected DateTime Now => gameManager.rules.clock.CurrentDateTime;

    /// <summary>Makes the view, once, when the scene is first switched on.</summary>
    protected virtual void Build() { }

    public abstract void LoadScene();
    public abstract void OnUpdate();

    /// <summary>The back key.</summary>
    public abstract void HandleEscape();

    public virtual void OnStart(SceneManager newSceneManager)
    {
        sceneManager = newSceneManager;
        activeAnimations = [];
    }

    public virtual void EnableLoadingSpinner()
    {
        int count = ++gameManager.DefaultLoadingSpinnerRequestedCount;
        gameManager.defaultLoadingSpinner.Active = true;
        gameManager.log.Log($"Default loading spinner enabled: {count}");
    }

    public virtual void DisableLoadingSpinner()
    {
        int count = --gameManager.DefaultLoadingSpinnerRequestedCount;
        if (count > 0) return;
        gameManager.defaultLoadingSpinner.Active = false;
        gameManager.log.Log($"Default loading spinner disabled: {count}");
    }

    public virtual void UnloadScene()
    {
        SetSceneStatus(SceneStatus.Unloaded);
        sceneManager.stopCoroutineFrameCount = gameManager.stage.time.Frame;
    }

    /// <summary>The scene is being switched off: hide panels, reset what belongs to one visit.</summary>
    public virtual void OnSceneDisable() { }

    /// <summary>A frame has been rendered; only the current game scene is told.</summary>
    public virtual void AfterRender() { }

    /// <summary>The game goes to the background or quits.</summary>
    public virtual void HandleApplicationQuit() { }

    /// <summary>While this answers false, the manager ignores requests.</summary>
    public virtual bool CanBeUnloaded() => true;

    public void SwitchOn()
    {
        if (!isBuilt) Build();
        isBuilt = true;
        Active = true;
    }

    public void Disable()
    {
        OnSceneDisable();
        SetSceneStatus(SceneStatus.Off);
        Active = false;
    }

    public SceneStatus GetSceneStatus() => sceneStatus;
    public void SetSceneStatus(SceneStatus status) => sceneStatus = status;
}
