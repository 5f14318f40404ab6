/*
 * Compares the maps of the introduction and of the active rifts with the configuration tables, and
 * walks them to see where they lead. Null stands for the introduction throughout. GetContents
 * reads an untouched map, while Walk sends a StoryWalker over a new one and CanReach asks what it
 * got done when some tiles are refused. That refusal is the means of proof: what can't be reached
 * without a tile lies behind it.
 */
namespace Quenmara.Tests;

/// <summary>Whether the drawn maps hold what the game's tables ask for, and lead where they should.</summary>
public sealed class StoryMapsTests
{
    static readonly DateTime Now = GameDay.At(2000);

    public static TheoryData<uint?> Maps => new(StoryTileEnemy.ActiveRifts.Cast<uint?>().Prepend(null));

    public static TheoryData<uint> Rifts => [.. StoryTileEnemy.ActiveRifts];

    [Theory]
    [MemberData(nameof(Maps))]
    public void Every_row_of_the_tables_is_there_once(uint? rift)
    {
        var contents = GetContents(rift);
        Check<StoryTileEnemy>(StoryTileEnemy.IntroConfigurations, StoryTileEnemy.RiftConfigurations);
        Check<StoryTileChest>(StoryTileChest.IntroConfigurations, StoryTileChest.RiftConfigurations);
        Check<StoryTileItemChest>(StoryTileItemChest.IntroConfigurations, StoryTileItemChest.RiftConfigurations);
        Check<StoryTileStamina>(StoryTileStamina.IntroConfigurations, StoryTileStamina.RiftConfigurations);
        Check<StoryTileCombatToken>(StoryTileCombatToken.IntroConfigurations, StoryTileCombatToken.RiftConfigurations);

        // A content's uniqueId is its row in the table. The sorted ids must run 0, 1, 2 and so on
        // up to the last row, so a missing, doubled or unknown one fails.
        void Check<T>(Array introduction, Array[] rifts) where T : StoryTileExtension => Assert.Equal(
            Enumerable.Range(0, (rift is { } index ? rifts[index] : introduction).Length),
            contents.OfType<T>().Select(content => (int)content.uniqueId).Order());
    }

    /// <summary>With one gate of a colour, no key is ever spent on the wrong one; and every extra reward can be paid for.</summary>
    [Theory]
    [MemberData(nameof(Maps))]
    public void Keys_and_crystals_are_those_that_are_asked_for(uint? rift)
    {
        var contents = GetContents(rift);
        var gates = contents.OfType<StoryTileGate>().Select(gate => gate.type).Order().ToList();
        // A colour with a gate has exactly one key, and a colour without has none. The next check
        // makes sure that no colour has two gates.
        Assert.Equal(gates.Distinct(), contents.OfType<StoryTileKey>().Select(key => key.type).Order());
        Assert.Equal(gates.Distinct(), gates);
        // Both lists keep repeats, so a crystal that two enemies ask for has to lie on the map
        // twice.
        Assert.Equal(
            contents.OfType<StoryTileEnemy>().SelectMany(enemy => enemy.configuration.extraRewardPowerCrystals).Order(),
            contents.OfType<StoryTilePowerCrystal>().Select(crystal => crystal.type).Order());
    }

    [Theory]
    [MemberData(nameof(Maps))]
    public void The_hero_gets_everywhere_and_to_the_portal_last(uint? rift)
    {
        var walker = Walk(rift, out var map);
        Assert.True(map.isOver);
        // The walk must have opened each tile that isn't blocked for good and, by the next check,
        // finished each content except blockers.
        Assert.Empty(map.Tiles.Where(tile => !tile.alwaysBlocked && !tile.accessible).Select(tile => tile.tilePosition));
        Assert.Empty(
            from tile in map.Tiles.Except(walker.done)
            where tile.storyTileExtension is not (null or StoryTileBlocker)
            select tile.tilePosition);
        Assert.IsType<StoryTilePortal>(walker.done[^1].storyTileExtension);
    }

    [Theory]
    [MemberData(nameof(Rifts))]
    public void The_mandatory_enemies_of_a_rift_are_those_who_stand_in_the_way(uint rift)
    {
        // The walk avoids this one enemy and may take on the others. If the portal is then out of
        // reach, the enemy stands in the way and has to be mandatory; an outlier must be one that
        // can be passed, even when it is mandatory.
        foreach (var enemy in GetContents(rift).OfType<StoryTileEnemy>())
            Assert.Equal(
                enemy.configuration is { mandatory: true, outlier: false },
                !CanReach<StoryTilePortal>(rift, tile => tile.storyTileExtension is not StoryTileEnemy other || other.uniqueId != enemy.uniqueId));
    }

    /// <summary>The tutorial waits for one tile after the other, and takes any enemy for the one that it means.</summary>
    [Fact]
    public void In_the_tutorial_one_thing_is_in_reach_at_a_time()
    {
        (int x, int y)[] cells =
        [
            StoryInfo.TutorialFirstEnemyTile, StoryInfo.TutorialPowerCrystalTile, StoryInfo.TutorialSecondEnemyTile,
            StoryInfo.TutorialSpecialEnemyTile,
        ];
        // Runs once more than there are cells. With two done, the only content in reach must be
        // the second enemy; with all four done the gate must be in reach, and other things may be
        // too.
        for (int done = 0; done <= cells.Length; done++)
        {
            var inReach = Walk(null, out var map, tile => cells[..done].Contains(tile.tilePosition)).GetContentsInReach().ToList();
            if (done < cells.Length) Assert.Equal(cells[done], Assert.Single(inReach).tilePosition);
            else Assert.Contains(map.GetTile(StoryInfo.TutorialGateTile), inReach);
        }
        var contents = cells.Append(StoryInfo.TutorialGateTile).Select(cell => Create(null).GetTile(cell)!.storyTileExtension!);
        Assert.Equal(
            [
                (typeof(StoryTileEnemy), 0), (typeof(StoryTilePowerCrystal), StoryTileExtension.NoUniqueId), (typeof(StoryTileEnemy), 1),
                (typeof(StoryTileEnemy), 2), (typeof(StoryTileGate), StoryTileExtension.NoUniqueId),
            ],
            contents.Select(content => (content.GetType(), content.uniqueId)));
    }

    /// <summary>Who read the tablet before the last gate is open would never finish the quest.</summary>
    [Fact]
    public void The_tablet_lies_behind_all_gates_and_the_portal_behind_the_tablet()
    {
        var map = Create(null);
        Assert.IsType<StoryTileNote>(map.GetTile(StoryInfo.AncientTabletTile)!.storyTileExtension);
        var gates = map.Tiles.Where(tile => tile.storyTileExtension is StoryTileGate).ToList();
        Assert.Equal(StoryQuest.TargetValues[(int)StoryQuest.Id.Chapter1_FiveGates], (uint)gates.Count);
        // Each gate in turn is left shut while the rest may be opened, so the tablet lies behind
        // every single one and not just behind some.
        Assert.All(gates, gate => Assert.False(CanReach<StoryTileNote>(null, tile => tile.tilePosition != gate.tilePosition)));
        Assert.False(CanReach<StoryTilePortal>(null, tile => tile.storyTileExtension is not StoryTileNote));
    }

    static bool CanReach<T>(uint? rift, Func<StoryTile, bool> isWanted) =>
        Walk(rift, out _, isWanted).done.Any(tile => tile.storyTileExtension is T);

    /// <summary>
    /// Makes a new player for each walk, so that walks can't influence each other. The map is taken
    /// from the manager only after the walk, which enters it.
    /// </summary>
    static StoryWalker Walk(uint? rift, out StoryMap map, Func<StoryTile, bool>? isWanted = null)
    {
        var player = CreatePlayer(rift);
        var walker = new StoryWalker(player, isWanted);
        walker.Walk(Now);
        map = player.rules.storyManager.map!;
        return walker;
    }

    static List<StoryTileExtension> GetContents(uint? rift) => [.. Create(rift).Tiles.Select(tile => tile.storyTileExtension).OfType<StoryTileExtension>()];

    static StoryMap Create(uint? rift) => StoryMaps.Create(CreatePlayer(rift).storyInfo);

    static Player CreatePlayer(uint? rift)
    {
        var player = StoryPlayer.Create();
        // A new player is in the introduction already; a rift needs both the chapter and its
        // number.
        if (rift is { } number) (player.storyInfo.currentChapter, player.storyInfo.riftInfo.currentRift) = (StoryInfo.Chapter.Rifts, number);
        return player;
    }
}
