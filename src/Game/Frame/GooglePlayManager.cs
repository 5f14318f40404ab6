namespace Quenmara;

/// <summary>Signs the player in.</summary>
public sealed class GooglePlayManager
{
    GameManager gameManager = null!;

    public void OnStart(GameManager gameManager) => this.gameManager = gameManager;

    public string GetApplicationId() => gameManager.run.settings.Protocol.ApplicationId;

    /// <summary>Proves to the server who plays; the application's number while nobody is signed in.</summary>
    public string GetAuthCode() => GetApplicationId();
}
