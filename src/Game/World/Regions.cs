namespace Quenmara;

/// <summary>The view of the five regions at war.</summary>
public sealed class Regions() : Panorama("Regions/Map")
{
    public bool IsRegionsVisible() => GetSceneStatus() == SceneStatus.Showing;

    public bool IsWarSummaryVisible() => false;
}
