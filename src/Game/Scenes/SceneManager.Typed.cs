namespace Quenmara;

/// <summary>A scene manager with its own names for scenes and transitions; in both, 0 is None: no request.</summary>
public abstract class SceneManager<TScene, TTransition> : SceneManager
    where TScene : struct, Enum
    where TTransition : struct, Enum
{
    /// <summary>Its scenes by the names that requests have for them. Other names only close the current one.</summary>
    protected Dictionary<TScene, Scene> scenes = [];

    protected TScene nextScene;
    protected TTransition nextTransition;

    public override void OnStart(GameManager gameManager)
    {
        base.OnStart(gameManager);
        foreach (var scene in scenes.Values) Own(scene);
    }

    /// <summary>Asks for a scene; the last request before the manager's next step wins.</summary>
    public virtual void LoadScene(TScene scene, TTransition transition = default)
    {
        if (!CanLoadNewScene()) return;
        nextTransition = transition;
        nextScene = scene;
    }

    protected Scene? SceneOf(TScene type) => scenes.GetValueOrDefault(type);

    protected virtual Transition? TransitionOf(TTransition type) => null;

    protected bool IsNext(TScene type) => EqualityComparer<TScene>.Default.Equals(nextScene, type);

    protected override bool IsNewSceneTriggered() => !IsNext(default);

    protected override bool IsNewTransitionTriggered() => !EqualityComparer<TTransition>.Default.Equals(nextTransition, default);

    protected override Scene? FetchNextScene()
    {
        var scene = SceneOf(nextScene);
        nextScene = default;
        return scene;
    }

    protected override Transition? FetchNextTransition()
    {
        var transition = TransitionOf(nextTransition);
        nextTransition = default;
        return transition;
    }
}
