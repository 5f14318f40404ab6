using static Quenmara.StorySceneState;

namespace Quenmara.Tests;

/// <summary>Walks over the story's maps like a player who takes everything, wins every combat and leaves through the portal.</summary>
public sealed class StoryWalker(Player player, Func<StoryTile, bool>? isWanted = null)
{
    readonly StoryManager storyManager = player.rules.storyManager;
    readonly RecordedSaves? saves = player.rules.saves as RecordedSaves;

    /// <summary>What was dealt with, in order.</summary>
    public readonly List<StoryTile> done = [];

    public void WalkToTheEnd(DateTime now, Action? afterEach = null)
    {
        Walk(now, afterEach);
        if (!storyManager.map!.isOver)
            throw new InvalidOperationException($"Stuck after {string.Join(", ", done.Select(tile => tile.tilePosition))}");
    }

    /// <summary>As far as one gets with what is wanted.</summary>
    public void Walk(DateTime now, Action? afterEach = null)
    {
        storyManager.EnterMap(player);
        while (!storyManager.map!.isOver && FindTile() is { } tile)
        {
            done.Add(tile);
            storyManager.clickedStoryTile = tile;
            if (saves == null || tile.storyTileExtension is StoryTileEnemy) DealWith(tile, now); // combats are saved with what they pay
            else Assert.Empty(saves.FindForgotten(player, () => DealWith(tile, now)));
            storyManager.clickedStoryTile = null;
            afterEach?.Invoke();
        }
    }

    /// <summary>What the hero could deal with now.</summary>
    public IEnumerable<StoryTile> GetContentsInReach() =>
        storyManager.map!.Tiles.Where(tile => tile.GetNextStorySceneState(sceneLoad: false) is not (MoveToTile or TileBlocked));

    /// <summary>The portal comes last, and gates only with their key.</summary>
    StoryTile? FindTile() => GetContentsInReach()
        .Where(tile => isWanted?.Invoke(tile) != false)
        .Where(tile => tile.storyTileExtension is not StoryTileGate gate || player.storyInfo.keyCount[(int)gate.type] > 0)
        .Where(tile => tile.storyTileExtension is not StoryTileNote || !player.storyInfo.completedStoryTiles.Contains(tile.tilePosition))
        .OrderBy(tile => tile.storyTileExtension is StoryTilePortal).ThenBy(tile => tile.tilePosition).FirstOrDefault();

    void DealWith(StoryTile tile, DateTime now)
    {
        switch (tile.storyTileExtension)
        {
            case StoryTileFind:
                Assert.True(storyManager.Collect(now));
                Assert.False(storyManager.Collect(now));
                break;
            case StoryTileChest:
                Assert.True(storyManager.CollectChest(now, 0));
                Assert.False(storyManager.CollectChest(now, 1));
                break;
            case StoryTileGate:
                Assert.True(storyManager.OpenGate(now, out _));
                break;
            case StoryTileEnemy:
                storyManager.MoveBeside(tile);
                tile.CompleteAction();
                Assert.Equal(MoveToTile, storyManager.EnterMap(player)); // back from the combat
                break;
            case StoryTileNote:
                Assert.True(storyManager.ReadNote(now));
                storyManager.MoveBeside(tile);
                return;
            case StoryTilePortal:
                Assert.True(storyManager.EnterPortal());
                return;
        }
        storyManager.MoveTo(tile);
    }
}
