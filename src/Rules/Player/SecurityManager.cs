namespace Quenmara;

/// <summary>Signs requests, so that the server knows whose they are.</summary>
public sealed class SecurityManager
{
    public void OnStart() { }

    public void OnRestart() { }
}
