namespace Quenmara;

using static Scene.SceneStatus;

/// <summary>Owns a fixed set of scenes and shows at most one at a time; a request is carried out in its next steps.</summary>
public abstract class SceneManager : Node
{
    public GameManager gameManager = null!;
    public BackendManager backendManager = null!;
    public Scene? currentScene;
    public Transition? currentTransition;

    Scene? sceneToBeUnloadedWithDelay;
    bool holdsSpinner;

    /// <summary>Of a scene that has gone. It is seen until the next one stands.</summary>
    Node? formerLook;

    /// <summary>Until then the next one may wait behind that look, undrawn, for its pictures. They would hold up its first frame.</summary>
    double waitsUntil;

    protected SceneManager() => Size = Stage.Size;

    bool IsGettingReady => formerLook != null && gameManager.stage.time.Now < waitsUntil;

    protected override void PaintChildren(Painter painter)
    {
        for (int i = 0; i < Children.Count; i++) if (Children[i] != currentScene || !IsGettingReady) Children[i].Paint(painter);
    }

    protected abstract Scene? FetchNextScene();
    protected abstract Transition? FetchNextTransition();
    protected abstract bool IsNewSceneTriggered();
    protected abstract bool IsNewTransitionTriggered();

    public virtual void OnStart(GameManager gameManager)
    {
        this.gameManager = gameManager;
        backendManager = new();
        backendManager.OnStart(gameManager, this);
    }

    protected virtual bool ShouldDelayUnload() => false;

    /// <summary>A scene begins to show; the one before it, if there was one, has just gone.</summary>
    protected virtual void OnSwitchedOn(Scene scene) { }

    /// <summary>The current scene has all that it needs, and can be looked at.</summary>
    protected virtual void OnShown()
    {
        formerLook?.FadeOut(formerLook.Destroy);
        formerLook = null;
    }

    /// <summary>The scene is about to go, and the next one fades in over what it looks like now.</summary>
    protected void KeepLook(Scene scene)
    {
        formerLook?.Destroy();
        formerLook = scene.LeaveLook();
        Insert(formerLook, Children.OfType<Scene>().Count()); // under all else that hangs here
        waitsUntil = gameManager.stage.time.Now + Motions.LongestWait;
    }

    protected virtual void SwitchOff(Scene scene) => scene.Disable();

    /// <summary>What the back key does where a scene has no way back of its own.</summary>
    public virtual void LeaveCurrent() { }

    public virtual void HandleApplicationQuit() => currentScene?.HandleApplicationQuit();

    /// <summary>Nothing opens or closes, and what is open can be used.</summary>
    public virtual bool IsAtRest => !IsNewSceneTriggered() && currentTransition == null && currentScene?.GetSceneStatus() is null or Showing;

    public bool IsSceneActiveOrLoading() => currentScene != null && !ShouldDelayUnload() || IsNewSceneTriggered();

    public void DelayUnload(Scene scene) => sceneToBeUnloadedWithDelay = scene;

    public void DelayedUnload()
    {
        sceneToBeUnloadedWithDelay?.Disable();
        sceneToBeUnloadedWithDelay = null;
    }

    public bool CanLoadNewScene() => currentScene == null || currentScene.CanBeUnloaded();

    /// <summary>Hangs a scene into this manager and starts it.</summary>
    protected T Own<T>(T scene) where T : Scene
    {
        Add(scene);
        scene.OnStart(this);
        return scene;
    }

    /// <summary>One frame.</summary>
    public void OnUpdate()
    {
        if (IsNewSceneTriggered()) CarryOutRequest();
        else if (currentTransition?.TryFinishOut() == Transition.State.JustFinished) currentTransition = null;

        if (currentScene is { } scene) StepScene(scene);
    }

    void CarryOutRequest()
    {
        if (IsNewTransitionTriggered())
        {
            currentTransition = FetchNextTransition();
            currentScene?.SetSceneStatus(Transitioned);
            currentTransition?.StartIn();
            return;
        }
        if (currentTransition != null)
        {
            var state = currentTransition.TryFinishIn();
            if (state == Transition.State.Active) return;
            if (state == Transition.State.JustFinished) currentTransition.StartOut();
        }
        if (currentScene != null) Unload(currentScene);
        if (currentScene == null) LoadNext();
    }

    void Unload(Scene scene)
    {
        bool asked = scene.GetSceneStatus() is not (Unloading or Unloaded);
        if (asked) scene.UnloadScene();
        bool isStuck = scene.GetSceneStatus() == Unloading && gameManager.restartGameStatus == GameManager.RestartGameStatus.Confirmed;
        if (isStuck && !asked) scene.UnloadScene();
        if (scene.GetSceneStatus() != Unloaded) return;

        for (int i = scene.activeAnimations.Count - 1; i >= 0; i--)
        {
            scene.activeAnimations[i].ForceFinish();
            scene.activeAnimations.RemoveAt(i);
        }
        GiveBackSpinner(scene);
        backendManager.Forget();
        if (ShouldDelayUnload()) DelayUnload(scene);
        else SwitchOff(scene);
        currentScene = null;
    }

    void LoadNext()
    {
        currentScene = FetchNextScene();
        if (currentScene == null) return;
        currentScene.SwitchOn();
        OnSwitchedOn(currentScene);
        currentScene.LoadScene();
        currentScene.EnableLoadingSpinner();
        holdsSpinner = true;
    }

    /// <summary>Each loading scene holds the spinner once, until it shows, fails to load or is unloaded before that.</summary>
    public void GiveBackSpinner(Scene scene)
    {
        if (!holdsSpinner) return;
        holdsSpinner = false;
        scene.DisableLoadingSpinner();
    }

    void StepScene(Scene scene)
    {
        if (IsGettingReady && scene.IsDrawable()) waitsUntil = 0;
        if (scene.GetSceneStatus() == Loaded && currentTransition == null && !IsGettingReady)
        {
            GiveBackSpinner(scene);
            scene.SetSceneStatus(Showing);
            OnShown();
        }
        if (scene.GetSceneStatus() == Showing && IsEscapeForMe()) scene.HandleEscape();
        scene.OnUpdate();
        Animatable.StepAll(scene.activeAnimations);
    }

    bool IsEscapeForMe() =>
        gameManager.stage.keyboard.WasPressed(Key.Escape)
        && (this == gameManager.panelsSceneManager || gameManager.panelsSceneManager.currentScene == null)
        && gameManager.DefaultSavingSpinnerRequestedCount <= 0
        && gameManager.stage.root.Find<AdPanel>() == null; // which takes it itself
}
