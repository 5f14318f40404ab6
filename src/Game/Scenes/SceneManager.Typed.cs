namespace Quenmara;

/// <summary>
/// A scene manager with its own names for scenes and transitions; in both, 0 is None: no request. Its scenes are its fields,
/// each called like the name that requests have for it. The names without a field only close the current scene.
/// </summary>
public abstract class SceneManager<TScene, TTransition> : SceneManager
    where TScene : struct, Enum
    where TTransition : struct, Enum
{
    readonly Dictionary<TScene, Scene> scenes = [];

    protected TScene nextScene;
    protected TTransition nextTransition;

    public override void OnStart(GameManager gameManager)
    {
        base.OnStart(gameManager);
        foreach (var field in GetType().GetFields())
        {
            if (field.DeclaringType != GetType() || field.GetValue(this) is not Scene scene) continue;
            scenes.Add(Enum.Parse<TScene>(field.Name, ignoreCase: true), scene);
            Own(scene);
        }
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
