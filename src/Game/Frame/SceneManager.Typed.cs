namespace Quenmara;

/// <summary>A scene manager with its own names for scenes and transitions; in both, 0 is None: no request.</summary>
public abstract class SceneManager<TScene, TTransition> : SceneManager
    where TScene : struct, Enum
    where TTransition : struct, Enum
{
    protected TScene nextScene;
    protected TTransition nextTransition;

    /// <summary>Asks for a scene; the last request before the manager's next step wins.</summary>
    public virtual void LoadScene(TScene scene, TTransition transition = default)
    {
        if (!CanLoadNewScene()) return;
        nextTransition = transition;
        nextScene = scene;
    }

    /// <summary>The owned scene of a value, none where the value only closes the current one.</summary>
    protected abstract Scene? SceneOf(TScene type);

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
