/*
 * Drives the ranking tabs by button presses and checks when they ask the server, when they reuse
 * the last answer, and what they show. The constructor opens the hub and listens to the log, so
 * sources gathers one word for each ranking fetched, in order, and the tests compare that list
 * with the tabs they opened. Shown and Rows look at the current tab afresh at each use, so they
 * must be read after the tab has opened.
 */
using Quenmara.Engine;
using Tab = Quenmara.TabsSceneManager.SceneType;

namespace Quenmara.Tests;

public sealed class RankingScreensTests : GameTest
{
    /// <summary>Where each ranking so far came from.</summary>
    readonly List<string> sources = [];

    public RankingScreensTests()
    {
        OpenHub();
        run.log.Received += (message, _, _) =>
        {
            // The slice cuts off these opening words and the last character, so "Get ranking from
            // cache." would leave "cache".
            const string Start = "Get ranking from ";
            if (message.StartsWith(Start)) sources.Add(message[Start.Length..^1]);
        };
    }

    RankingBase Shown => (RankingBase)hub.tabsSceneManager.currentScene!;
    RankingTopEntryBar[] Rows => [.. Shown.FindAll<RankingTopEntryBar>().Where(row => row.ActiveInTree)];

    void Open(string button)
    {
        Press(button);
        Frames(8);
    }

    void WinPoints(uint vp) => game.player.ranking.AddVp(DateUtil.DateTimeToDaysExcludingMidnightTicks(game.rules.clock.CurrentDateTime), vp);

    [Fact]
    public void The_server_is_asked_again_after_a_minute_or_a_gain_of_points()
    {
        Open("Ranking");
        Open("War Rank");
        Open("Overall Rank");
        Assert.Equal(["backend", "cache", "cache"], sources);
        Assert.NotEmpty(Rows);

        // One point is enough to make the cached answer old: the next tab goes to the backend and
        // the one after it to the cache. Then only time passes, and the backend is asked again.
        WinPoints(1);
        Open("Region Rank");
        Open("War Rank");
        host.Run((float)RankingManager.IntervalBetweenGetRankingChecks);
        Open("Region Rank");
        Assert.Equal(["backend", "cache", "backend"], sources[3..]);
    }

    [Fact]
    public void Points_won_while_the_server_answers_make_its_answer_old()
    {
        hub.tabsSceneManager.LoadScene(Tab.RankingBattle);
        host.RunUntil(() => sources.Count > 0, "the server is asked");
        // The request is already out, so its answer lacks these points. Its rows are still shown,
        // but the next tab may not reuse it.
        WinPoints(500);
        Frames(8);
        Assert.NotEmpty(Rows);
        Open("War Rank");
        Assert.Equal(["backend", "backend"], sources);
    }

    [Fact]
    public void Old_rows_are_hidden_until_the_tab_has_its_own_answer()
    {
        Open("Ranking");
        Open("War Rank");
        WinPoints(1);
        // The tab now opens without its answer. The earlier answer is too old after the gain, so
        // nothing may be listed.
        rehearsal.waitsForServer = false;
        hub.tabsSceneManager.LoadScene(Tab.RankingBattle);
        host.RunUntil(() => Shown is RankingBattle, "the tab opens");
        Assert.Empty(Rows);

        // Its answer, late, belongs to nobody.
        hub.tabsSceneManager.LoadScene(Tab.RankingOverall);
        rehearsal.waitsForServer = true;
        Frames(8);
        Assert.IsType<RankingOverall>(Shown);
        Assert.NotEmpty(Rows);
        // Active is the row's own switch. ActiveInTree would not do, as it could be false just
        // because the tab is closed.
        Assert.DoesNotContain(hub.tabsSceneManager.rankingBattle.FindAll<RankingTopEntryBar>(), row => row.Active);
    }

    [Fact]
    public void The_player_finds_his_place_and_what_it_is_worth()
    {
        WinPoints(16_000_000);
        game.saveManager.SavePlayerSync("test", forced: true);
        Frames(8);
        Open("Ranking");
        Assert.Equal(("1", "16M"), (Shown.view.position.Text, Shown.view.victoryPoints.Text));
        Assert.Contains(game.player.heroName, Rows[0].FindAll<Label>().Select(label => label.Text));
        Assert.Contains("100%", ShownTexts());

        Open("War Rank");
        Assert.Contains("War Rank II Rewards", ShownTexts()); // one tenth rank in five days
        Open("Overall Rank");
        Assert.Contains("x12", ShownTexts());
    }

    [Fact]
    public void The_countdown_ends_with_the_day_until_the_tab_is_opened_again()
    {
        Open("Ranking");
        rehearsal.time.Skip(TimeSpan.FromDays(1));
        host.Run(1.5f);
        Assert.Equal(DateUtil.FormatAsCountdown(TimeSpan.Zero), Shown.view.countdown.Text);
        // The detour through another tab makes Region Rank open anew, which is when the countdown
        // is set again.
        Open("War Rank");
        Open("Region Rank");
        Assert.NotEqual(DateUtil.FormatAsCountdown(TimeSpan.Zero), Shown.view.countdown.Text);
    }

    [Fact]
    public void The_rules_open_from_the_question_mark_and_stay_to_be_read()
    {
        Open("Ranking");
        Press("?");
        host.Run(10);
        Assert.Equal(1, Shown.view.explanation.Alpha);
        host.Click(Shown.view.rankImage);
        host.Run(1);
        Assert.Equal(0, Shown.view.explanation.Alpha);
    }
}
