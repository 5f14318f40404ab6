/*
 * Checks how a player is built from the server's response and from the data kept on the device.
 * CreateResponse makes the response of a beginner, the tests change single fields of it, and Load
 * turns it into a ready player or throws. A recorder counts what is stored on the device and keeps
 * the last of it, so that a second player can be loaded from it. The last tests cover old versions
 * and repeated loads.
 */
namespace Quenmara.Tests;

public sealed class PlayerLoadTests
{
    static readonly DateTime Now = GameDay.At(2000, 3);

    readonly RecordedSaves saves = new();
    readonly Player player;

    public PlayerLoadTests() => player = TestRules.Create(saves: saves).player;

    /// <summary>What the server keeps of a player who has just begun.</summary>
    static LoadPlayerResponse CreateResponse()
    {
        // This player gets no recorder, so making a response never adds to the counts that the
        // tests check.
        var beginner = TestRules.Create().player;
        beginner.userId = "someone else";
        beginner.heroLevel = 1;
        var response = PlayerSaveData.Prepare(beginner).ToResponse();
        response.playerId = 7;
        response.appVersion = Patch.AppVersion;
        response.currentDateTime = DateUtil.DateTimeToSeconds(Now);
        return response;
    }

    [Fact]
    public void A_beginner_can_be_loaded()
    {
        var response = CreateResponse();
        response.src = "org";
        player.Load(response, null);
        Assert.True(player.isReady && player.IsPlayerLoaded());
        Assert.Equal(Player.Source.Organic, player.source);
        // A successful load stores the data of the device once. The next test relies on this
        // count.
        Assert.Equal(("someone", Now, 1), (player.heroName, player.rules.clock.CurrentDateTime, saves.storedCount));
        Assert.Equal((5u, 72u), (player.pvpInfo.GetTicket(Now), player.storyInfo.GetStamina(Now)));
        Assert.Equal(QuestManager.DailyQuestVariants.Length, player.quests[(int)Quest.Type.Daily].Count);
    }

    [Theory]
    [InlineData(nameof(LoadPlayerResponse.gems), "1,x", "'x'")]
    [InlineData(nameof(LoadPlayerResponse.invItems), "0|0", "Field 3 is missing")]
    [InlineData(nameof(LoadPlayerResponse.generators), "", "Field 1 ")]
    [InlineData(nameof(LoadPlayerResponse.quests), "99|0|0|1|0|0", "99 ")]
    [InlineData(nameof(LoadPlayerResponse.gadabout), "2000", "Field 2 is missing")]
    public void Half_a_player_is_none(string field, string text, string reason)
    {
        // A good load comes first, so that the failing one has to take readiness away again and
        // not merely leave it unset.
        player.Load(CreateResponse(), null);
        var response = CreateResponse();
        // The field is found by its name, which is also the name that the error message must give.
        typeof(LoadPlayerResponse).GetField(field)!.SetValue(response, text);
        var error = Assert.Throws<FormatException>(() => player.Load(response, null));
        Assert.StartsWith($"playerConfiguration.{field} = \"{text}\": ", error.Message);
        Assert.Contains(reason, error.Message);
        Assert.False(player.isReady || player.IsPlayerLoaded());
        // Still the one store of the good load: a failed load must not overwrite what the device
        // remembers with half a player.
        Assert.Equal(1, saves.storedCount);
    }

    [Theory]
    [InlineData("me", true)]
    [InlineData("you", false)]
    public void The_device_remembers_what_the_server_does_not_know(string userId, bool isSpinFree)
    {
        // The response is made before the changes below, so except for the generator text set
        // later, what the next player knows of them can only come from the device.
        var response = CreateResponse();
        response.userId = "me";
        player.Load(response, null);
        player.playerWorld.SetVpGenerationBonus(Now, 2);
        player.playerWorld.GrantVpWheelSpin();
        player.rndHash = "tag";
        (player.combatLoadingTip, player.pvpInfo.combatLobbyTip) = (3, 4);
        player.minionInfo.lastRecruitClaimTime = Now.AddHours(-2);
        player.pvpInfo.currentDifficulty = BotPvp.Difficulty.Hard;
        player.bestItems[2] = 50;
        player.guide.lastActiveDays[1] = 1999;
        player.gadabout.lastActive = Now.AddHours(-1);
        player.storyInfo.extraRewards.Add((3, 4), [StoryInfo.ExtraRewardStatus.On]);
        player.SaveLocalData();
        // Both rows get this same text, taken after the spin was granted. As the spin is free only
        // for the same user, that knowledge must come from the device and not from this field.
        response.vpGenerator = player.playerWorld.vpGenerator.EncodeAsString(0);

        var next = TestRules.Create(saves: saves).player;
        response.userId = userId;
        next.Load(response, saves.stored);
        Assert.Equal(isSpinFree, next.playerWorld.IsVpWheelSpinFree(Now));
        // Unlike the free spin, these values and those below come back for either user id.
        Assert.Equal(("tag", 3u, BotPvp.Difficulty.Hard, 50u), (next.rndHash, next.combatLoadingTip, next.pvpInfo.currentDifficulty, next.bestItems[2]));
        Assert.Equal((4u, Now.AddHours(-2)), (next.pvpInfo.combatLobbyTip, next.minionInfo.lastRecruitClaimTime));
        Assert.Equal((1999u, Now.AddHours(-1), 1), (next.guide.lastActiveDays[1], next.gadabout.lastActive, next.storyInfo.extraRewards.Count));
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(3, false)]
    public void Who_comes_back_after_hours_is_made_an_offer(int hoursAway, bool isOffered)
    {
        // SaveLocalData puts this time into the text that is handed to Load below. The rows show
        // only that 3 hours are too few for an offer and 5 are enough.
        player.gadabout.lastActive = Now.AddHours(-hoursAway);
        var response = CreateResponse();
        response.currentAdvice = (uint)AdvisorManager.Advice.TutorialCompleted;
        var advisor = player.rules.advisorManager;
        advisor.hasPanel = true;
        // The argument is worked out before Load starts, so it still holds the time set above.
        player.Load(response, player.SaveLocalData());
        Assert.Equal(isOffered ? AdvisorManager.GadaboutState.PresentOffer : AdvisorManager.GadaboutState.Off, advisor.currentGadaboutState);
    }

    [Theory]
    [InlineData("0.11.9", "3_2 4_3 4_5 7_7 7_9 9_9", 0u)]
    [InlineData("", "3_2 4_3 4_5 7_7 7_9 9_9", 0u)]
    [InlineData("0.12.0", "1_1 3_3 8_10 9_9", 3u)]
    public void A_player_of_an_old_version_is_brought_up_to_date(string version, string tiles, uint streak)
    {
        var response = CreateResponse();
        var story = player.storyInfo;
        story.completedStoryTiles.UnionWith([(1, 1), (3, 3), (8, 10), (9, 9)]);
        // Only 0.12.0 gets a text in today's form. The others get an older form with the same four
        // tiles at its end, and loading turns these into the six of the expected list. An empty
        // version counts as old.
        response.storyInfo = version == "0.12.0" ? story.EncodeAsString(0) : "1/0/0/0|0:0:0:0:0|0:0:0:0:0|0/0|0_0|1_1:3_3:8_10:9_9";
        // The fourth field is the place in the streak. It stays 3 for 0.12.0 and goes back to 0
        // for the older versions.
        response.dailyReward = "0|0|0|3|0";
        response.appVersion = version;
        player.Load(response, null);
        Assert.Equal((tiles, streak), (string.Join(' ', player.storyInfo.completedStoryTiles.Select(tile => $"{tile.x}_{tile.y}")), player.dailyReward.streakRewardIndex));
    }

    [Fact]
    public void Experience_bonuses_of_a_slot_multiply_but_not_with_those_of_the_last_load()
    {
        var response = CreateResponse();
        response.xpBonuses = "5|150,5|120";
        player.Load(response, null);
        player.Load(response, null);
        // Two bonuses of slot 5 become one: 150 * 120 / 100 = 180 percent. If the second load
        // built on the first, the result would be 180 * 1.5 * 1.2 = 324.
        Assert.Equal(180u, Assert.Single(player.xpBonuses.Values).multiplier);
    }
}
