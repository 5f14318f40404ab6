namespace Quenmara;

/// <summary>Reminds the player of the game while it is closed.</summary>
public sealed class NotificationManager
{
    public void OnStart(GameManager gameManager) { }
    public void SetNotifications(DateTime now) { }
    public void CancelNotifications() { }
}
