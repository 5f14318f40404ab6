namespace Quenmara;

/// <summary>Signs the player in.</summary>
public sealed class GooglePlayManager
{
    public void OnStart(GameManager gameManager) { }
}
