namespace Quenmara;

/// <summary>Would tell where an installation came from; the game keeps it switched off.</summary>
public sealed class AppsFlyerManager
{
    public void OnStart(GameManager gameManager) { }
    public void Initialize() { }
}
