namespace Quenmara;

/// <summary>The hero's way over the story map. It outlives the visits of the story screen.</summary>
public sealed partial class StoryManager
{
    const uint SemiUnlockDepthInGame = 2;
    const uint SemiUnlockDepthPreview = 1;

    public bool storyPlayerHeroRebuiltRequired;

    /// <summary>None before the first visit.</summary>
    public StoryMap? map;

    /// <summary>Where the hero stands.</summary>
    public StoryTile? currentStoryTile;

    /// <summary>What the player is dealing with. A combat that begins while it is set is a story combat.</summary>
    public StoryTile? clickedStoryTile;

    /// <summary>
    /// A visit of the map begins. Tells what it goes on with: after a won combat the hero steps onto the enemy's tile.
    /// </summary>
    public StorySceneState EnterMap(Player player)
    {
        if (map is { isOver: false } && map.storyInfo == player.storyInfo)
            return clickedStoryTile?.GetNextStorySceneState(sceneLoad: true) ?? StorySceneState.Map;

        map = StoryMaps.Create(player.storyInfo);
        clickedStoryTile = null;
        foreach (var tilePosition in player.storyInfo.completedStoryTiles) map.GetTile(tilePosition)?.DisableTileExtension();
        if (player.storyInfo.IsIntroChapter() && player.rules.advisorManager.IsStoryGoalCompleted())
            PreviewTile(StoryInfo.AncientTabletTile);

        // A map may have been redrawn since the player was saved, and something else be there now.
        var tile = map.GetTile(player.storyInfo.currentStoryTile);
        if (tile?.IsBlocking() != false) tile = map.GetTile(StoryInfo.StartingTilePosition)!;
        tile.SetVisible();
        tile.SetAccessibility(true);
        MoveTo(tile);
        return StorySceneState.Map;
    }

    /// <summary>Shows a tile from afar, if the map has it.</summary>
    public void PreviewTile((int x, int y) tilePosition) => map!.GetTile(tilePosition)?.PreviewTile(SemiUnlockDepthPreview);

    /// <summary>The hero steps onto a tile and sees what he can reach from there.</summary>
    public void MoveTo(StoryTile tile)
    {
        currentStoryTile = tile;
        tile.UnlockNeighbors(SemiUnlockDepthInGame);
        if (map!.storyInfo.currentStoryTile == tile.tilePosition) return;
        map.storyInfo.currentStoryTile = tile.tilePosition;
        map.storyInfo.player.rules.saves.SaveDelayed();
    }

    /// <summary>The hero waits beside what he can't step onto yet: a closed gate, a note, an enemy.</summary>
    public void MoveBeside(StoryTile tile) => MoveTo(tile.GetBestNeighbor(currentStoryTile!));
}
