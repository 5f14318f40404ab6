namespace Quenmara;

/// <summary>Keeps the rankings that the server sent for a while.</summary>
public sealed class RankingManager
{
    public void OnStart(GameManager gameManager) { }
    public void OnUpdate() { }
}
