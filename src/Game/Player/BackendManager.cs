namespace Quenmara;

/// <summary>A channel to the server.</summary>
public sealed class BackendManager
{
    public void OnStart(GameManager gameManager, SceneManager? sceneManager, SaveManager? saveManager) { }

    /// <summary>One line for the server's log.</summary>
    public void Log(string rndHash, string message) { }
}
