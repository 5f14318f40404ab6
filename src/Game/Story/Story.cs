namespace Quenmara;

/// <summary>The view of the story map.</summary>
public sealed class Story() : Panorama("Kit/Dusk")
{
    public bool IsStoryVisible() => GetSceneStatus() == SceneStatus.Showing;
}
