namespace Quenmara;

/// <summary>Fetches what the server has waiting for the player.</summary>
public sealed class QueueManager
{
    public void OnStart(GameManager gameManager) { }
    public void OnUpdate() { }
}
