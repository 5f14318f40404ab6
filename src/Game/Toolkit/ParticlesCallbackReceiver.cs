namespace Quenmara;

/// <summary>Remembers that an effect has played to its end.</summary>
public sealed class ParticlesCallbackReceiver
{
    public bool stopActionReceived;

    public ParticlesCallbackReceiver(Particles particles) => particles.Stopped += () => stopActionReceived = true;

    public void Init() => stopActionReceived = false;
}
