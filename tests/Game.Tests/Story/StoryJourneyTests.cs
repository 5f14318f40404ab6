namespace Quenmara.Tests;

public sealed class StoryJourneyTests : StoryTest
{
    /// <summary>Who takes all that lies there, opens what he has the keys for and fights only when nothing else is left gets into the rifts.</summary>
    [Fact]
    public void A_new_player_walks_through_the_five_gates_and_the_portal_into_the_rifts()
    {
        int gates = 0;
        while (FindNext() is { } tile)
        {
            hand.Tap(tile);
            Frames(2);
            switch (tile.storyTileExtension)
            {
                case StoryTileEnemy:
                    Win();
                    break;
                case StoryTileChest:
                    host.Click(host.stage.root.FindAll<StoryChestPanel>().Single().storyChestRewardButton[0]);
                    break;
                case StoryTileGate:
                    Assert.IsType<StoryProgress>(hub.tabsSceneManager.currentScene);
                    gates++;
                    TakeRewards();
                    if (gates == 3) Restart();
                    break;
                case StoryTileItemChest:
                    host.RunUntil(() => game.panelsSceneManager.currentScene is ChestOpening, "the chest");
                    game.panelsSceneManager.UnloadCurrent();
                    break;
                case StoryTileNote:
                    Escape();
                    break;
                case StoryTilePortal:
                    Press("Continue");
                    break;
            }
            host.Run(0.3);
            if (storyInfo.IsRiftChapter()) break;
            Assert.True(IsMapShown, $"after {tile.tilePosition}");
        }
        Assert.Equal(5, gates);
        Assert.Equal(StoryQuest.Id.Count, storyInfo.currentStoryQuest.id);

        host.RunUntil(() => game.gameSceneManager.IsRegionsVisible() || game.gameSceneManager.IsCityVisible(), "the way out");
        OpenStory();
        Assert.Equal(0u, story.map!.rift);
        Assert.Equal(StoryInfo.StartingTilePosition, story.currentStoryTile!.tilePosition);
    }

    void Restart()
    {
        var before = (storyInfo.currentStoryTile, storyInfo.completedStoryTiles.Count, storyInfo.keyCount.Sum());
        host.Quitting();
        Frames(5);
        game.Restart();
        host.Frame();
        OpenHub();
        OpenStory();
        Assert.Equal(before, (storyInfo.currentStoryTile, storyInfo.completedStoryTiles.Count, storyInfo.keyCount.Sum()));
    }

    StoryTile? FindNext() => story.map!.Tiles
        .Where(tile => tile.accessible && tile.IsBlocking() && !storyInfo.completedStoryTiles.Contains(tile.tilePosition))
        .Where(tile => tile.storyTileExtension is not StoryTileGate gate || storyInfo.keyCount[(int)gate.type] > 0)
        .OrderBy(tile => tile.storyTileExtension switch
        {
            StoryTilePortal or StoryTileNote => -1,
            StoryTileEnemy enemy => (int)enemy.uniqueId + 1,
            _ => 0,
        })
        .FirstOrDefault();
}
