/*
 * Checks a player's generators, storages, points and wheel by setting fields directly and then
 * calling the world's operations at chosen moments. xUnit builds the class anew for each case, so
 * a case starts with its own player, world and recorded saves. Time passes only where a test hands
 * over a moment other than Now. Loading is tested by reading back the texts that SavedWorld makes.
 */
namespace Quenmara.Tests;

public sealed class PlayerWorldTests
{
    static readonly DateTime Now = GameDay.At(2000, 2);

    readonly RecordedSaves saves = new();
    readonly Player player;
    readonly PlayerWorld world;

    public PlayerWorldTests()
    {
        player = TestRules.Create(saves: saves).player;
        player.userId = "someone";
        world = player.playerWorld;
    }

    /// <summary>
    /// The generator starts as if it had run for five minutes: 300 seconds at a point each. Its
    /// four hours count from then too, so it stops 3:55 after Now.
    /// </summary>
    [Fact]
    public void A_new_player_finds_five_minutes_of_points()
    {
        world.Load(Now, SavedWorld.Save(world), null);
        Assert.Equal(300u, world.vpGenerator.currentCapacity);
        Assert.Equal(Now.AddMinutes(-5 + 4 * 60), world.vpGenerator.activeUntil);
        Assert.True(world.IsVpReady(Now));
    }

    /// <summary>
    /// The bonus reaches the load through the save text, the angle through the local data, which
    /// counts only if its userId is the player's. 45 fits multipliers 1 and 3, but 4 replaces it
    /// with -45.
    /// </summary>
    [Theory]
    [InlineData("someone", 1, 45f)]
    [InlineData("somebody else", 1, 0f)]
    [InlineData("someone", 3, 45f)]
    [InlineData("someone", 4, -45f)] // won on another device since
    public void The_wheels_arrow_stays_where_the_players_own_device_left_it_unless_that_is_wrong_by_now(string userId, uint multiplier, float expected)
    {
        world.vpGenerator.SetBonus(Now, multiplier);
        var localData = new PlayerData { userId = userId, vpWheelArrowRotationAngle = 45 };
        world.Load(Now, SavedWorld.Save(world), localData);
        Assert.Equal(expected, world.vpWheelArrowRotate);
    }

    /// <summary>
    /// Commas part the regions, bars their fields. The first text also has too few regions, yet the
    /// unreadable field is what gets reported.
    /// </summary>
    [Theory]
    [InlineData("0|0|0|0|0|0|0|0|0|0,x", "playerConfiguration.regions = \"x\": Field 1 of \"x\" should be a number: \"x\"")]
    [InlineData("0,0,0,0,0,0", "playerConfiguration.regions = \"0,0,0,0,0,0\": 6 instead of 5")]
    public void Unreadable_worlds_say_why(string regions, string message)
    {
        var saved = SavedWorld.Save(world);
        saved.regions = regions;
        Assert.Equal(message, Assert.Throws<FormatException>(() => new PlayerWorld(player).Load(Now, saved, null)).Message);
    }

    /// <summary>
    /// One scaled unit below the limit nothing is claimed and the generator keeps what it holds; at
    /// the limit it is emptied. Energy goes straight to the player, a gem comes back as its level.
    /// </summary>
    [Theory]
    [InlineData(PlayerWorld.ResourceType.Energy, 349_999u, false, 0u)]
    [InlineData(PlayerWorld.ResourceType.Energy, 350_000u, true, 1u)]
    [InlineData(PlayerWorld.ResourceType.Gem, 449_999u, false, 0u)]
    [InlineData(PlayerWorld.ResourceType.Gem, 450_000u, true, 0u)]
    public void Energy_and_gems_come_whole(PlayerWorld.ResourceType type, uint held, bool isReady, uint energy)
    {
        var generator = Build(type, held);
        Assert.Equal(isReady, world.ClaimResource(Now, type, out uint gemLevel));
        Assert.Equal(isReady ? 0 : held, generator.currentCapacityScaled);
        Assert.Equal(energy, player.energy);
        Assert.Equal(isReady && type == PlayerWorld.ResourceType.Gem ? 1u : 0u, gemLevel);
    }

    /// <summary>
    /// The level is drawn by chance, so the ranges lie around 15, 35 and 50 percent. With such
    /// shares the standard deviation in 10,000 draws is at most 50, which makes a miss by 200 very
    /// rare.
    /// </summary>
    [Fact]
    public void Gems_are_up_to_two_levels_below_the_mine()
    {
        uint[] counts = new uint[6];
        for (int i = 0; i < 10_000; i++)
        {
            var mine = Build(PlayerWorld.ResourceType.Gem, 450_000);
            mine.level = 5;
            counts[world.CollectResource(Now, PlayerWorld.ResourceType.Gem)]++;
        }
        Assert.Equal([0u, 0u, 0u], counts[..3]);
        Assert.InRange(counts[3], 1300u, 1700u);
        Assert.InRange(counts[4], 3300u, 3700u);
        Assert.InRange(counts[5], 4800u, 5200u);
    }

    /// <summary>
    /// The wait counts from lastCollect: 299 seconds are refused, 300 are enough.
    /// </summary>
    [Fact]
    public void Stored_resources_wait_five_minutes_and_need_room()
    {
        var sawmill = Build(PlayerWorld.ResourceType.Wood, 50_000);
        sawmill.lastCollect = Now.AddSeconds(-299);
        Assert.False(world.ClaimResource(Now, PlayerWorld.ResourceType.Wood, out _));

        Assert.True(world.ClaimResource(Now.AddSeconds(1), PlayerWorld.ResourceType.Wood, out uint collected));
        Assert.Equal((300u, 300u), (collected, world.storages[0].currentCapacity));
        Assert.True(player.rules.cityStorageFillbarRebuiltRequired);
        Assert.False(world.ClaimResource(Now.AddHours(1), PlayerWorld.ResourceType.Wood, out _));
    }

    [Fact]
    public void The_wood_that_the_tutorial_asks_for_is_ready_at_once()
    {
        Build(PlayerWorld.ResourceType.Wood, 100).lastCollect = Now.AddSeconds(-10);
        player.currentAdvice = AdvisorManager.Advice.CollectWood;
        Assert.True(world.ClaimResource(Now, PlayerWorld.ResourceType.Wood, out _));
        player.currentAdvice = AdvisorManager.Advice.CollectWoodCompleted;
        // The first claim has changed the generator, so it is set up again; only the advice
        // differs between the two claims.
        Build(PlayerWorld.ResourceType.Wood, 100).lastCollect = Now.AddSeconds(-10);
        Assert.False(world.ClaimResource(Now, PlayerWorld.ResourceType.Wood, out _));
    }

    /// <summary>
    /// A storage has to wait for the city hall, and the hall for the other buildings. The two
    /// raises cost 360 of the first resource and 180 of each other one.
    /// </summary>
    [Fact]
    public void The_city_is_raised_together()
    {
        player.heroLevel = 1;
        foreach (var storage in world.storages) storage.AddToCapacity(10_000);
        Assert.False(world.LevelUpStorage(Now, PlayerWorld.ResourceType.Wood));
        Assert.True(world.LevelUpCityHall(Now));
        Assert.False(world.LevelUpCityHall(Now));
        Assert.True(world.LevelUpStorage(Now, PlayerWorld.ResourceType.Wood));
        Assert.Equal([9640u, 9820u, 9820u], world.storages.Select(storage => storage.currentCapacity));
        Assert.True(world.IsAnyStorageFull());

        Assert.False(world.AreAllBuildingsAtCurrentMaxLevels());
        foreach (var type in (PlayerWorld.ResourceType[])[PlayerWorld.ResourceType.Wood, PlayerWorld.ResourceType.Stone, PlayerWorld.ResourceType.Gold])
        {
            // Ends only when LevelUpGenerator refuses at the current limit.
            while (world.LevelUpGenerator(Now, type)) { }
            world.LevelUpStorage(Now, type);
        }
        Assert.True(world.AreAllBuildingsAtCurrentMaxLevels());
    }

    /// <summary>
    /// Three hours bring 10,800 points; war room level 1 adds five percent, cut to 11,339. Friends'
    /// points are booked apart without that addition. TryCollectPassiveVp only tells the sum, so
    /// ClaimVp still finds it, and a tenth of 12,339, cut to 1233, goes to the parent.
    /// </summary>
    [Fact]
    public void A_collection_pays_the_region_that_fights_and_the_parent()
    {
        world.vpGenerator.lastUpdate = world.vpGenerator.lastCollect = Now.AddHours(-3);
        world.vpGenerator.activeUntil = Now.AddHours(1);
        world.AssignRefFriendVp(1000);
        world.warRoom.level = 1;
        Assert.Equal(11_339u + 1000, world.TryCollectPassiveVp(Now));
        Assert.True(world.ClaimVp(Now, out uint collected));
        Assert.False(world.ClaimVp(Now, out _));

        Assert.Equal(12_339u, collected);
        Assert.Equal((11_339u, 1000u), (world.regions[0].passiveVp, world.regions[0].refFriendVp));
        Assert.Equal(12_339u, player.ranking.regionVp);
        Assert.Equal(Now.AddHours(5), world.vpGenerator.activeUntil);
        Assert.Equal([("CollectPassiveVp", SavePlayerTask.PassVpToParent, "1233")], saves.syncs);
    }

    /// <summary>
    /// 50,000 scaled are 5000 points; with the friends' 1000, doubled, that makes 12,000. No
    /// PassVpToParent is recorded here, unlike with ClaimVp.
    /// </summary>
    [Fact]
    public void A_doubled_collection_leaves_the_parents_share_to_its_caller()
    {
        world.vpGenerator.lastUpdate = Now;
        world.vpGenerator.currentCapacityScaled = 50_000;
        world.AssignRefFriendVp(1000);
        Assert.Equal(12_000u, world.CollectPassiveVp(Now, 2, true));
        Assert.Empty(saves.syncs);
    }

    [Theory]
    [InlineData(CombatManager.CombatResult.Win, BotPvp.Difficulty.Hard, 0u, 0u, 14_400u)]
    [InlineData(CombatManager.CombatResult.Win, BotPvp.Difficulty.Hard, 0u, 10u, 15_840u)]
    [InlineData(CombatManager.CombatResult.Lost, BotPvp.Difficulty.Easy, 1u, 0u, 3_779u)]
    public void Duels_give_points(
        CombatManager.CombatResult result, BotPvp.Difficulty difficulty, uint warRoomLevel, uint amulet, uint expected)
    {
        world.warRoom.level = warRoomLevel;
        if (amulet > 0) player.rewardBonus[0] = new Item.RewardBonus { type = Item.RewardBonusType.XpVp, value = amulet };
        Assert.Equal(expected, world.GetActiveVpAfterCombat(result, difficulty));
    }

    /// <summary>
    /// Buying is refused while a spin is free or already bought. The one purchase takes 3 of the 5
    /// diamonds, so the last attempt fails with 2 left.
    /// </summary>
    [Fact]
    public void The_wheel_is_free_every_three_hours_and_else_costs_diamonds()
    {
        player.diamond = 5;
        player.currentAdvice = AdvisorManager.Advice.RegionsVpBonusWheelSpin;
        Assert.False(world.BuyVpWheelSpin(Now));
        Assert.Equal(3u, world.SpinVpWheel(Now)); // the tutorial's
        Assert.Equal(0u, world.SpinVpWheel(Now.AddMinutes(179)));
        Assert.True(world.IsVpGenerationBonusActive(Now.AddMinutes(119)));

        player.currentAdvice = AdvisorManager.Advice.TutorialCompleted;
        Assert.True(world.BuyVpWheelSpin(Now));
        Assert.False(world.BuyVpWheelSpin(Now));
        Assert.InRange(world.SpinVpWheel(Now), 2u, 4u);
        Assert.False(world.BuyVpWheelSpin(Now));
        Assert.Equal(2u, player.diamond);
    }

    /// <summary>
    /// With lastUpdate at Now, a claim at that moment adds nothing to the held amount. lastCollect
    /// is left alone, so tests of the wait set it themselves.
    /// </summary>
    Generator Build(PlayerWorld.ResourceType type, uint held)
    {
        var generator = world.generators[(int)type];
        generator.level = 1;
        generator.currentCapacityScaled = held;
        generator.lastUpdate = Now;
        return generator;
    }
}
