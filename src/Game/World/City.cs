namespace Quenmara;

/// <summary>The view of the player's city.</summary>
public sealed class City() : Panorama("City/Ground")
{
    public bool IsCityVisible() => GetSceneStatus() == SceneStatus.Showing;
}
