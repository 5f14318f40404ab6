using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>What opens over the regions.</summary>
public static class RegionsScreens
{
    const string Details = "RegionDetails", Rules = "WarRules", Recruits = "Recruits", Wheel = "Wheel", Summary = "WarSummary";

    public static readonly IReadOnlyList<string> Names = [Details, Rules, Recruits, Wheel, Summary];

    public static Node Open(Host host, GameRun run, string name)
    {
        var hub = run.gameManager!.gameSceneManager.main;
        var regions = hub.mainSceneManager.regions;
        hub.ShowView(MainSceneManager.SceneType.Regions);
        host.Frame();
        Screens.Until(host, () => regions.GetSceneStatus() == Scene.SceneStatus.Showing);
        if (name == Summary) ShowSummary(host, regions);
        else if (name == Rules) regions.OnWarRulesButton();
        else if (name == Wheel) regions.OnVictoryPointsButton();
        else if (name == Recruits)
        {
            var minions = run.gameManager.player.minionInfo;
            minions.recruitToken = 60;
            minions.StartRecruit(run.gameManager.rules.clock.CurrentDateTime, 2);
            minions.StartRecruit(run.gameManager.rules.clock.CurrentDateTime, 2);
            regions.recruits.Show(run.gameManager.rules.clock.CurrentDateTime);
        }
        else regions.map.regions[(int)PlayerWorld.RegionType.Harbour].Click();
        return regions.details.Parent!;
    }

    static void ShowSummary(Host host, Regions regions)
    {
        var summary = new WarSummary { day = 4, playerVp = 271_000, refFriendVp = 6240, prevWorkerCounts = [4900, 4640, 4400, 2190, 1190], workerCounts = [5240, 4980, 4610, 2300, 1150] };
        uint[] ranks = [7, 8, 6, 9, 9];
        ranks.CopyTo(summary.regionRanks, 0);
        summary.CalculateWarRank();
        regions.summary.Show(summary);
        for (int frame = 0; frame < 300; frame++) host.Frame();
    }
}
