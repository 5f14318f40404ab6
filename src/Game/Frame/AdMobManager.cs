/*
 * Accepts the start and restart calls and does nothing in either.
 */
namespace Quenmara;

/// <summary>Shows rewarded videos.</summary>
public sealed class AdMobManager
{
    public void OnStart(GameManager gameManager) { }
    public void OnRestart() { }
}
