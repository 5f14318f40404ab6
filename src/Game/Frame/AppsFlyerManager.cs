namespace Quenmara;

/// <summary>Tells where an installation came from; the game keeps it switched off.</summary>
public sealed class AppsFlyerManager
{
    public void OnStart(GameManager gameManager) { }
    public void OnRestart() { }
}
