/*
 * Shows the regions view and opens one of its windows over it, with made-up figures where a new
 * player would have nothing to show. Open waits for the view before it touches it, then reaches
 * the window through a button of the view or fills it directly. All names return the same node,
 * the parent of the details window.
 */
using Quenmara.Engine;

namespace Quenmara.Tools;

using RegionType = PlayerWorld.RegionType;

/// <summary>What opens over the regions.</summary>
public static class RegionsScreens
{
    public const string Wheel = "Wheel", War = "WarSummary";

    const string Details = "RegionDetails", Counting = "RegionDetailsCounting", Rules = "WarRules", Recruits = "Recruits", Battle = "BattleSummary";

    public static readonly IReadOnlyList<string> Names = [Details, Counting, Rules, Recruits, Wheel, Battle, War];

    public static Node Open(Host host, GameRun run, string name)
    {
        var hub = run.gameManager!.gameSceneManager.main;
        var regions = hub.mainSceneManager.regions;
        hub.ShowView(MainSceneManager.SceneType.Regions);
        Screens.Await(host, regions);
        // The game's own clock, so that days and recruits agree with what the rest of the game
        // takes for now.
        var now = run.gameManager.rules.clock.CurrentDateTime;
        if (name is Battle or War)
        {
            ShowSummary(regions, day: name == War ? 4u : 2);
            // Only the summaries get these five seconds, on top of the settling time that Screens
            // adds.
            host.Run(5);
        }
        else if (name == Rules) regions.OnWarRulesButton();
        else if (name == Wheel) regions.OnVictoryPointsButton();
        else if (name == Recruits)
        {
            var minions = run.gameManager.player.minionInfo;
            minions.recruitToken = 60;
            minions.StartRecruit(now, 2);
            minions.StartRecruit(now, 2);
            regions.recruits.Show(now);
        }
        else if (name == Counting)
        {
            // Two days back: if today is day 100, the window shows the region of day 98, with
            // currentDayForVp at 98 too. The object is made just for this window, so the player's
            // own regions stay as they were.
            uint day = DateUtil.DateTimeToDaysExcludingMidnightTicks(now) - 2;
            var region = PlayerWorld.GetRegion(day);
            regions.details.Show(new(run.gameManager.player) { regions = { [(int)region] = { currentDayForVp = day } } }, region, now);
        }
        else regions.map.regions[(int)RegionType.Harbour].Click();
        return regions.details.Parent!;
    }

    /// <summary>Of a war's last day, or of one before.</summary>
    public static void ShowSummary(Regions regions, uint day)
    {
        var summary = new WarSummary { day = day, playerVp = 271_000, refFriendVp = 6240, prevWorkerCounts = [4900, 4640, 4400, 2190, 1190], workerCounts = [5240, 4980, 4610, 2300, 1150] };
        // Day 4 fills five ranks, one for each of days 0 to 4. Any other day gets the three that
        // suit day 2, the only other day Open asks for.
        uint[] ranks = day == 4 ? [7, 8, 6, 9, 9] : [7, 0, 6];
        // Copies into the summary's existing array and leaves entries past the last rank
        // untouched. The ranks have to be there before the war rank is calculated.
        ranks.CopyTo(summary.regionRanks, 0);
        summary.CalculateWarRank();
        regions.summary.Show(summary);
    }
}
