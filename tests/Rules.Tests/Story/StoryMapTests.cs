/*
 * Plays whole maps through the story manager, with a StoryWalker as the hero, and looks at what is
 * left afterwards. The walker shares the test's player, so progress goes on from one map to the
 * next: the introduction first, then the rifts. Closed gates and skipped rifts are tried on the
 * manager directly, after its map has been entered.
 */
namespace Quenmara.Tests;

public sealed class StoryMapTests
{
    static readonly DateTime Now = GameDay.At(2000);

    readonly RecordedSaves saves = new();
    readonly Player player;
    readonly StoryWalker walker;

    public StoryMapTests()
    {
        player = StoryPlayer.Create(saves);
        walker = new StoryWalker(player);
    }

    [Fact]
    public void Every_map_leads_to_its_end()
    {
        walker.WalkToTheEnd(Now);
        Assert.True(player.storyInfo.IsRiftChapter());
        Assert.Equal(StoryQuest.Id.Count, player.storyInfo.currentStoryQuest.id);
        Assert.Equal(5 * 50u, player.minionInfo.specialSummonToken); // for the gates
        foreach (uint _ in StoryTileEnemy.ActiveRifts) walker.WalkToTheEnd(Now);
        // The last rift leads back to the first: the rift starts over at 0 while the scheme goes
        // up to 1.
        Assert.Equal((0u, 1u), (player.storyInfo.riftInfo.currentRift, player.storyInfo.riftInfo.currentScheme));
    }

    [Fact]
    public void A_game_that_is_loaded_again_goes_on_where_it_was()
    {
        for (int map = 0; map < 3; map++)
            walker.WalkToTheEnd(Now, () =>
            {
                // Whenever the walker calls back, a second player is made from the saved text
                // alone. It has to enter the map before there are tiles to compare.
                var loaded = StoryPlayer.Create();
                loaded.storyInfo.DecodeFromString(player.storyInfo.EncodeAsString(0), 0);
                var (before, after) = (player.rules.storyManager, loaded.rules.storyManager);
                after.EnterMap(loaded);
                if (before.map!.isOver) return;
                Assert.Equal(before.currentStoryTile!.tilePosition, after.currentStoryTile!.tilePosition);
                Assert.Equal(GetWays(before.map), GetWays(after.map!));
            });

        static IEnumerable<(int x, int y)> GetWays(StoryMap map) =>
            map.Tiles.Where(tile => tile.accessible).Select(tile => tile.tilePosition).Order();
    }

    [Fact]
    public void A_closed_gate_stays_closed_without_its_key()
    {
        player.rules.storyManager.EnterMap(player);
        // OpenGate works on the clicked tile, and a new player holds no key for it.
        player.rules.storyManager.clickedStoryTile = player.rules.storyManager.map!.GetTile(StoryInfo.TutorialGateTile);
        Assert.False(player.rules.storyManager.OpenGate(Now, out bool isQuestProgressed));
        Assert.False(isQuestProgressed);
        Assert.Equal(0u, player.storyInfo.keyCount.Sum());
    }

    [Fact]
    public void Nobody_rolls_the_item_of_a_chest_twice()
    {
        walker.WalkToTheEnd(Now);
        var chests = player.rules.chestManager.chestsToOpen;
        // There are as many syncs as chests waiting to be opened, and the chests have their items
        // before anyone opens them.
        Assert.Equal(Enumerable.Repeat(("Story", SavePlayerTask.None, ""), chests.Count), saves.syncs);
        Assert.Equal((ChestManager.ChestType.Uncommon, 3u), (chests[0].chestType, chests[0].item.level));
    }

    [Fact]
    public void A_rift_can_be_skipped_for_the_next_one()
    {
        walker.WalkToTheEnd(Now);
        var storyManager = player.rules.storyManager;
        storyManager.EnterMap(player);
        var map = storyManager.map;
        player.storyInfo.riftInfo.triggerSkipRift = true;
        int stored = saves.storedCount;
        storyManager.SkipRift();
        Assert.True(saves.storedCount > stored); // the device forgets the switches of extra rewards, which the next rift's cells share
        storyManager.SkipRift(); // the map is over: nothing more to skip
        Assert.Equal((1u, false), (player.storyInfo.riftInfo.currentRift, player.storyInfo.riftInfo.triggerSkipRift));
        storyManager.EnterMap(player);
        // Entering again has to bring a new map for rift 1 rather than hand back the finished one.
        Assert.NotSame(map, storyManager.map);
    }
}
