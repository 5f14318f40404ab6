using System.Text.RegularExpressions;
using Quenmara.Engine;
using Quenmara.Tools;

namespace Quenmara.Tests;

using Resource = PlayerWorld.ResourceType;

/// <summary>What the advisor says without being asked: guides for the first days, and an offer for who comes back.</summary>
public sealed class GuidePlayTests : GameTest
{
    LanguageManager texts => game.languageManager;
    PlayerWorld world => game.player.playerWorld;

    // ---- guides

    [Fact]
    public void Each_guide_comes_for_its_reason()
    {
        OpenHub();
        var player = game.player;
        player.inGameAdvices = uint.MaxValue;
        player.minionInfo.lastRecruitClaimTime = DateUtil.MinValue;

        CombatScreens.MeetRival(game);
        game.gameSceneManager.LoadScene(GameSceneManager.SceneType.MatchThreeCombat);
        var combat = game.gameSceneManager.matchThreeCombat;
        WaitFor(combat);
        game.combatManager.combatResult = CombatManager.CombatResult.Lost;
        combat.ShowCombatSummary();
        host.Run(3);
        Assert.False(game.gameSceneManager.IsAdvisorActive());
        Press("Continue");
        Listen(texts.guideLostCombat);

        host.Click(hub.view.regions);
        host.Run(1);
        Rest();
        host.Click(hub.view.city);
        Listen(texts.guideNoRecruitment);

        world.cityHall.level = 2;
        Fill(Resource.Stone);
        Rest();
        host.Run(0.5);
        Fill(Resource.Wood); // he goes on about the other one
        Listen(string.Format(texts.guideFullStorage[0], texts.storageNames[(int)Resource.Stone]));

        player.xp = 900;
        var now = game.rules.clock.CurrentDateTime;
        rehearsal.time.Skip(DateUtil.DaysToDateTimeIncludingMidnightTicks(DateUtil.DateTimeToDaysExcludingMidnightTicks(now) + 1).AddMinutes(-90.5) - now);
        Listen(string.Format(texts.guideEndOfBattle, texts.regionNames[(int)PlayerWorld.GetRegion(now)], "1h 30m"));
        Rest();
        host.Run(2);
        Assert.False(game.gameSceneManager.IsAdvisorActive());
    }

    // ---- the offer

    [Theory]
    [InlineData("Double", 7, 2)] // the video is watched to its end
    [InlineData("Double", 7, 2, true)] // after a look at something else, which doesn't cost the day's other offer
    [InlineData("Double", 2, 0)] // closed early
    [InlineData("Skip", 0, 0)]
    public void Who_comes_back_is_offered_a_video_that_doubles_what_the_regions_have_made(string answer, int watched, uint paid, bool isMinimised = false)
    {
        OpenHub();
        game.OnApplicationQuit();
        rehearsal.time.Skip(TimeSpan.FromHours(5));
        game.Restart();
        host.Frame();
        Screens.OpenHub(host, run);
        host.RunUntil(() => game.panelsSceneManager.currentScene is Advisor { IsSpeaking: true }, "the offer");
        host.Run(1);
        uint vp = game.advisorManager.currentVpGadaboutVpCount;
        Assert.NotEqual(0u, vp);
        if (isMinimised) LookAway();
        Press(answer);
        host.Run(0.5);
        if (isMinimised) LookAway(); // from the video
        host.Run(watched);
        if (paid > 0) Listen(string.Format(texts.gadaboutVpSummary, NumberUtil.NumberWithShortendEncoding(paid * vp, false), ResourceManager.GetIconNameForVictoryPoints()));
        else host.Press(Key.Escape);
        host.Run(1);
        Assert.Equal((false, AdvisorManager.GadaboutState.Off), (game.gameSceneManager.IsAdvisorActive(), game.advisorManager.currentGadaboutState));
        Assert.Equal((paid * vp, paid / 2), (game.player.ranking.regionVp, game.player.gadabout.vpOfferCount));
    }

    // ---- the player

    void LookAway()
    {
        game.OnApplicationPause(true);
        game.OnApplicationPause(false);
    }

    void Fill(Resource resource) => world.storages[(int)resource].currentCapacity = world.storages[(int)resource].maxCapacity;

    /// <summary>Long enough for the advisor to speak again.</summary>
    void Rest() => rehearsal.time.Skip(TimeSpan.FromSeconds(AdvisorManager.AdvisorDelayMinimumInterval));

    /// <summary>Waits for the advisor to say that, and clicks him away.</summary>
    void Listen(string speech)
    {
        WaitFor(speech);
        host.Press(Key.Escape); // shows the whole text
        host.Press(Key.Escape);
        host.RunUntil(() => !game.gameSceneManager.IsAdvisorActive(), "he leaves");
    }

    void WaitFor(string speech) => host.RunUntil(() => ShownTexts().Any(text => Letters(text) == Letters(speech)), speech);

    /// <summary>He sets the words on his parchment in his own way.</summary>
    static string Letters(string text) => Regex.Replace(text, @"<[^>]+>|\s", "");
}
