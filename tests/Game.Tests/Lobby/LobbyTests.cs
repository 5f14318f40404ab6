/*
 * Plays the way from the hub into the duel and story lobbies and on to a fight or the story map.
 * The constructor opens the hub and raises the hero to the level that Medium asks for. OpenLobby
 * presses Combat, which returns to the lobby used last, and OpenDuels goes on to the duels from
 * there. Tests wait for a scene with RunUntil where loading takes an unknown number of frames.
 */
using Quenmara.Engine;
using static Quenmara.BotPvp.Difficulty;

namespace Quenmara.Tests;

public sealed class LobbyTests : GameTest
{
    readonly Player player;

    public LobbyTests()
    {
        OpenHub();
        player = game.playerManager.player;
        // Exactly the level required, so Medium is open while Hard is still locked.
        player.heroLevel = BotPvp.DifficultyReq[(int)Medium];
    }

    LobbyCombat Duels => hub.tabsSceneManager.lobbyCombat;

    void OpenLobby()
    {
        Press("Combat");
        Frames(5);
    }

    void OpenDuels()
    {
        OpenLobby();
        Press("Duel");
        Frames(5);
    }

    /// <summary>Long enough for the tooltip to go again.</summary>
    void Choose(BotPvp.Difficulty difficulty)
    {
        host.Click(Duels.difficultyButtons[(int)difficulty]);
        host.Run(TooltipButton.TimeUntilFade + 1);
    }

    [Fact]
    public void A_duel_of_an_unlocked_difficulty_is_begun()
    {
        OpenDuels();
        Choose(Medium);
        Assert.Equal(Medium, player.pvpInfo.currentDifficulty);
        Choose(Hard);
        // The click on the locked difficulty must leave the earlier choice in place.
        Assert.Equal(Medium, player.pvpInfo.currentDifficulty);

        Press("Fight");
        host.RunUntil(() => game.gameSceneManager.currentScene is CombatLoading, "both teams are shown");
        Assert.Equal(Medium, game.combatManager.GetDifficulty());
        // The count is still full while the teams are shown, so pressing Fight has not taken a
        // ticket by itself.
        Assert.Equal(PvpTicketGenerator.MaxPvpTicketCount, player.pvpInfo.GetTicket(game.rules.clock.CurrentDateTime)); // paid on the way
    }

    [Fact]
    public void Without_a_ticket_the_fight_waits_for_the_next_one()
    {
        // Each call that returns true uses up a ticket, so the empty loop ends when none is left.
        while (player.pvpInfo.OnStartCombat()) { }
        OpenDuels();
        Press("Fight");
        Frames(5);
        Assert.IsType<Main>(game.gameSceneManager.currentScene);

        // An hour is enough for a ticket to come back. The same button must then work without the
        // lobby being opened again.
        rehearsal.time.Skip(TimeSpan.FromHours(1));
        host.Run(1.5f);
        Press("Fight");
        host.RunUntil(() => game.gameSceneManager.currentScene is CombatLoading, "both teams are shown");
    }

    [Fact]
    public void The_hub_remembers_which_lobby_was_open()
    {
        OpenDuels();
        host.Press(Key.Escape);
        Frames(5);
        Assert.False(hub.tabsSceneManager.IsAnyTabVisible());

        OpenLobby();
        // Combat alone leads back to the duels, although the tab had been closed in between.
        Assert.Same(Duels, hub.tabsSceneManager.currentScene);
        Press("Story");
        Frames(5);
        Assert.IsType<LobbyStory>(hub.tabsSceneManager.currentScene);
    }

    [Fact]
    public void Only_the_present_chapter_leads_to_the_story()
    {
        OpenLobby();
        Press("Rifts");
        Frames(5);
        // Pressing Rifts leads nowhere: the story lobby is still the current tab.
        Assert.IsType<LobbyStory>(hub.tabsSceneManager.currentScene);

        Press("Introduction");
        // Checked before waiting, while the hub is still there and the trigger is that of the
        // button.
        Assert.Equal(AdvisorManager.AdviceTrigger.LobbyStory_SelectChapterIntroButton, game.advisorManager.currentTrigger);
        host.RunUntil(() => game.gameSceneManager.IsStoryVisible(), "the story map");
    }

    [Fact]
    public void Each_visit_shows_the_next_tip_and_after_the_last_one_the_first()
    {
        var tips = game.languageManager.combatLobbyTips;
        // Starts at the last tip to reach the wrap at once: with ten tips the visits show those at
        // 9, 0 and 1.
        player.pvpInfo.combatLobbyTip = (uint)tips.Length - 1;
        foreach (string tip in new[] { tips[^1], tips[0], tips[1] })
        {
            OpenDuels();
            Assert.Contains($"Tip: {tip}", ShownTexts());
            host.Press(Key.Escape);
            Frames(5);
        }
    }
}
