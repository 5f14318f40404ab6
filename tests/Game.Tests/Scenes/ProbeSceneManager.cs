namespace Quenmara.Tests;

/// <summary>Two probes and a curtain.</summary>
public sealed class ProbeSceneManager : SceneManager<ProbeSceneManager.SceneType, ProbeSceneManager.TransitionType>
{
    public enum SceneType : byte { None, First, Second, Empty }
    public enum TransitionType : byte { None, Curtain }

    public readonly ProbeScene first = new(), second = new();
    public readonly Curtain curtain = new();

    public override void OnStart(GameManager gameManager)
    {
        base.OnStart(gameManager);
        Add(curtain);
    }

    protected override Transition? TransitionOf(TransitionType type) => type == TransitionType.Curtain ? curtain : null;
}
