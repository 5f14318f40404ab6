namespace Quenmara;

/// <summary>
/// A screen: made once at the start, then loaded, shown and unloaded many times by its manager. An author writes what a
/// visit begins with (<see cref="LoadScene"/>), what must stand before it shows (<see cref="IsReady"/>) and what it does
/// while it shows (<see cref="OnShowing"/>).
/// </summary>
public abstract class Scene : Node
{
    public enum SceneStatus : byte { Off, Loading, Loaded, Showing, Transitioned, Unloading, Unloaded }

    /// <summary>Advanced by the manager every frame while this scene is the current one. An animation joins by itself.</summary>
    public readonly List<Animatable> activeAnimations = [];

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
    protected Player player => gameManager.player;

    /// <summary>Asks the server. A question is given its handler, which hears the answer while the scene shows, else never.</summary>
    protected BackendManager backendManager => sceneManager.backendManager;

    protected Main hub => gameManager.gameSceneManager.main;

    /// <summary>The game clock, which the main loop refreshes once a frame.</summary>
    protected DateTime Now => gameManager.rules.clock.CurrentDateTime;

    // What the log calls the scene when it begins to load, and when it has.
    protected virtual string LoadingName => $"{GetType().Name} scene";
    protected virtual string LoadedName => LoadingName;

    /// <summary>The scene that a widget is part of, none if it hangs in no scene.</summary>
    public static Scene? Around(Node widget)
    {
        for (var node = widget.Parent; node != null; node = node.Parent)
        {
            if (node is Scene scene) return scene;
            if (node is ViewPanels panels) return panels.view;
        }
        return null;
    }

    /// <summary>Makes the view, once, when the scene is first switched on.</summary>
    protected virtual void Build() { }

    /// <summary>Begins a visit.</summary>
    public virtual void LoadScene()
    {
        gameManager.log.Log($"{LoadingName} is loading.");
        SetSceneStatus(SceneStatus.Loading);
    }

    /// <summary>What the scene needs before it can show is there.</summary>
    protected virtual bool IsReady => true;

    protected virtual void OnLoaded() { }

    /// <summary>One frame in which the scene shows.</summary>
    protected virtual void OnShowing() { }

    /// <summary>One frame.</summary>
    public virtual void OnUpdate()
    {
        if (sceneStatus == SceneStatus.Loading && IsReady)
        {
            SetSceneStatus(SceneStatus.Loaded);
            gameManager.log.Log($"{LoadedName} has been loaded.");
            OnLoaded();
        }
        else if (sceneStatus == SceneStatus.Showing)
        {
            backendManager.HandleResponse();
            OnShowing();
        }
    }

    /// <summary>The back key.</summary>
    public virtual void HandleEscape() => sceneManager.LeaveCurrent();

    public virtual void OnStart(SceneManager newSceneManager) => sceneManager = newSceneManager;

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

    public virtual void UnloadScene() => SetSceneStatus(SceneStatus.Unloaded);

    /// <summary>The scene is being switched off: hide panels, reset what belongs to one visit.</summary>
    public virtual void OnSceneDisable() { }

    /// <summary>A frame has been rendered; only the current game scene is told.</summary>
    public virtual void AfterRender() { }

    /// <summary>The game goes to the background or quits.</summary>
    public virtual void HandleApplicationQuit() { }

    /// <summary>While this answers false, the manager ignores requests.</summary>
    public virtual bool CanBeUnloaded() => true;

    public virtual void SwitchOn()
    {
        if (!isBuilt) Build();
        isBuilt = true;
        Active = true;
    }

    public virtual void Disable()
    {
        OnSceneDisable();
        this.FinishMotions();
        SetSceneStatus(SceneStatus.Off);
        Active = false;
        foreach (var part in FindAll<Kept>()) part.Release(); // as large as the whole screen, some of them
    }

    public SceneStatus GetSceneStatus() => sceneStatus;
    public void SetSceneStatus(SceneStatus status) => sceneStatus = status;

    /// <summary>The tutorial may wait for this.</summary>
    protected void Trigger(AdvisorManager.AdviceTrigger trigger) => gameManager.advisorManager.currentTrigger = trigger;

    /// <summary>Widgets that click ask their scene for the sound.</summary>
    public virtual void PlayClick() => gameManager.audioManager.PlayClick();
}
