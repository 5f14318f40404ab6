namespace Quenmara;

/// <summary>Learns by which link a new player came.</summary>
public sealed class FacebookManager
{
    public bool deepLinkReceived;

    public void OnStart(GameManager gameManager) { }
    public void Initialize(bool fetchDeepLink) { }
    public void HandleDeepLink() { }
}
