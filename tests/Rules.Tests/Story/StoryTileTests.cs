/*
 * Checks the story map on small maps drawn as text: which tiles are neighbors, how sight and
 * access spread, where the hero stops and what finds are worth. In a drawing, @ is the tile (0,
 * 0), x grows to the right and y upwards, and lines such as "3,0 Key Red" put contents on tiles.
 * Draw turns the text into a map tied to the player's story info. Look then turns the state of its
 * tiles into one letter each, so that a whole row can be compared at once.
 */
using static Quenmara.StorySceneState;

namespace Quenmara.Tests;

public sealed class StoryTileTests
{
    /// <summary>
    /// One fixed moment, so that stamina and tickets read before and after a find differ by the
    /// find and not by time passed.
    /// </summary>
    static readonly DateTime Now = GameDay.At(2000);

    readonly Player player = StoryPlayer.Create();

    [Theory]
    [InlineData(3, 2, new[] { 2, 3, 3, 3, 2, 2, 4, 2, 2, 1, 3, 1 })]
    [InlineData(4, 3, new[] { 4, 4, 5, 4, 3, 3, 5, 3, 4, 2, 5, 2 })]
    [InlineData(1, -1, new[] { 1, 0, 2, 0, 0, -1, 2, -1, 1, -2, 2, -2 })]
    public void Odd_rows_lie_half_a_cell_further_right(int x, int y, int[] neighbors)
    {
        var map = Draw(
            """
             . . . . . . .
            . . . . . . .
             . . . . . . .
            . . . . . . .
             . . . . . . .
            @ . . . . . .
             . . . . . . .
            . . . . . . .
            """);
        // The order counts as well: the row above from left to right, then left and right, then
        // the row below. For the even row of (3, 2) the tiles above are x 2 and 3, for the odd row
        // of (4, 3) they are 4 and 5.
        Assert.Equal(
            neighbors.Chunk(2).Select(neighbor => (neighbor[0], neighbor[1])),
            map.GetTile((x, y))!.GetNeighbors().Select(neighbor => neighbor.tilePosition));
        // Ties the neighbor list to the positions in the world: both have to shift the same rows,
        // or a neighbor would lie too far off.
        Assert.All(map.GetTile((x, y))!.GetNeighbors(), neighbor => Assert.InRange(
            (neighbor.GetWorldTilePosition() - map.GetTile((x, y))!.GetWorldTilePosition()).Length(), 1.5f, 1.93f));
    }

    /// <summary>
    /// Odd rows have to be written with a leading space. The rows without a remark hold an unknown
    /// sign, two contents on one tile, an unknown color and an unknown content.
    /// </summary>
    [Theory]
    [InlineData("@ . .\n. .")] // an odd row that isn't shifted
    [InlineData("@ ?")]
    [InlineData(". .")] // no beginning
    [InlineData("@ .\n2,0 Blocker")] // where no tile is
    [InlineData("@ .\n1,0 Blocker\n1,0 Blocker")]
    [InlineData("@ .\n1,0 Key Pink")]
    [InlineData("@ .\n1,0 Dragon")]
    public void A_map_that_cannot_be_read_says_why(string drawing) => Assert.Throws<FormatException>(() => Draw(drawing));

    [Fact]
    public void Sight_and_ways_end_at_what_is_in_the_way()
    {
        // The hero sees the key and the rock, and through thin fog two more tiles behind each.
        var map = Draw(
            """
            @ . . . . . . . H
            3,0 Key Red
            """);
        map.GetTile((0, 0))!.UnlockNeighbors(2);
        Assert.Equal("vvvvss---", Look(map, tile => tile.visible ? 'v' : tile.semiVisible ? 's' : '-'));
        Assert.Equal("aaaa-----", Look(map, tile => tile.accessible ? 'a' : '-'));
        // Tile 2 is free and tile 3 holds the key. Tile 4 is only half visible and not accessible,
        // so it is blocked.
        Assert.Equal([MoveToTile, Key, TileBlocked], new[] { 2, 3, 4 }.Select(x => map.GetTile((x, 0))!.GetNextStorySceneState(false)));
        // The same tile answers differently when the scene loads: contents not yet dealt with
        // don't start by themselves, and the map is shown. Once they are completed, the answer is
        // to move there.
        Assert.Equal(Map, map.GetTile((3, 0))!.GetNextStorySceneState(sceneLoad: true));

        // Forgets the tiles changed by the first unlocking, so that the last check sees only what
        // the key's completion and the second unlocking changed.
        map.changedTiles.Clear();
        map.GetTile((3, 0))!.CompleteAction();
        Assert.Equal(MoveToTile, map.GetTile((3, 0))!.GetNextStorySceneState(sceneLoad: true));
        map.GetTile((3, 0))!.UnlockNeighbors(2);
        Assert.Equal("vvvvvvvvv", Look(map, tile => tile.visible ? 'v' : '-'));
        // The last tile can be seen but not entered, so being visible doesn't make a tile
        // accessible.
        Assert.Equal("aaaaaaaa-", Look(map, tile => tile.accessible ? 'a' : '-'));
        // Tile 3 is listed along with the five behind it, while 0 to 2, which were open before,
        // are not reported again.
        Assert.Equal([3, 4, 5, 6, 7, 8], map.changedTiles.Select(tile => tile.tilePosition.x).Order());
    }

    [Fact]
    public void A_preview_opens_no_way()
    {
        var map = Draw("@ . . . .");
        map.GetTile((3, 0))!.PreviewTile(1);
        Assert.Equal("--svs", Look(map, tile => tile.visible ? 'v' : tile.semiVisible ? 's' : '-'));
        // The previewed tile is fully visible, yet blocked, because a preview leaves its access as
        // it was.
        Assert.Equal(TileBlocked, map.GetTile((3, 0))!.GetNextStorySceneState(false));
    }

    [Fact]
    public void The_hero_waits_where_he_comes_from_and_never_on_another_enemy()
    {
        var map = Draw(
            """
             H . .
            @ . . .
             H . .
            1,0 Enemy 3
            2,0 Enemy 4
            1,-1 Enemy 5
            """);
        // Opens the whole map, so that only distance and enemies decide between the neighbors.
        foreach (var tile in map.Tiles) tile.SetAccessibility(true);
        var hero = map.GetTile((0, 0))!;
        Assert.Equal((0, 0), map.GetTile((1, 0))!.GetBestNeighbor(hero).tilePosition);
        Assert.Equal((1, 1), map.GetTile((2, 0))!.GetBestNeighbor(hero).tilePosition); // (1, 0) is nearer, but taken
        // Completing the enemy frees its tile, which is now as near to the hero as (1, 1). The tie
        // goes to (1, 1) because GetNeighbors lists the row above first.
        map.GetTile((1, -1))!.storyTileExtension!.completed = true;
        Assert.Equal((1, 1), map.GetTile((2, 0))!.GetBestNeighbor(hero).tilePosition); // as near, and first
        Assert.Equal(hero, hero.GetBestNeighbor(hero)); // enemies all around
    }

    /// <summary>
    /// Each row holds the find as it is written in a drawing, a way to read the stock it adds to,
    /// and the expected gain. The stocks lie in different places, hence the functions.
    /// </summary>
    public static TheoryData<string, Func<Player, uint>, uint> Finds => new()
    {
        { "Stamina 0", player => player.storyInfo.GetStamina(Now), 20 },
        { "CombatToken 0", player => player.pvpInfo.GetTicket(Now), 1 },
        { "MaxStamina", player => player.storyInfo.staminaGenerator.maxCapacity, 2 },
        { "Key Red", player => player.storyInfo.keyCount[0], 1 },
        { "PowerCrystal Blue", player => player.storyInfo.powerCrystalCount[4], 1 },
        { "ItemChest 0", player => (uint)player.inventoryItems.Count, 1 },
    };

    [Theory]
    [MemberData(nameof(Finds))]
    public void What_lies_on_the_way_is_worth_taking(string find, Func<Player, uint> count, uint gain)
    {
        // Read before collecting, so the check holds whatever the new player starts with.
        uint before = count(player);
        ((StoryTileFind)Draw($"@ .\n1,0 {find}").GetTile((1, 0))!.storyTileExtension!).Collect(Now, player);
        Assert.Equal(before + gain, count(player));
    }

    /// <summary>
    /// The text is read in the constructor, so a drawing with a mistake throws right here.
    /// </summary>
    StoryMap Draw(string text) => new(player.storyInfo, null, text);

    /// <summary>
    /// Positions sort by x first and then by y, so the letters read from left to right only on a
    /// map of a single row.
    /// </summary>
    static string Look(StoryMap map, Func<StoryTile, char> look) => string.Concat(map.Tiles.OrderBy(tile => tile.tilePosition).Select(look));
}
