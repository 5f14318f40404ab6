using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>What opens over the regions.</summary>
public static class RegionsScreens
{
    const string Details = "RegionDetails", Rules = "WarRules", Recruits = "Recruits", Wheel = "Wheel";

    public static readonly IReadOnlyList<string> Names = [Details, Rules, Recruits, Wheel];

    public static Node Open(Host host, GameRun run, string name)
    {
        var hub = run.gameManager!.gameSceneManager.main;
        var regions = hub.mainSceneManager.regions;
        hub.mainSceneManager.LoadScene(MainSceneManager.SceneType.Regions);
        host.Frame();
        Screens.Until(host, () => regions.GetSceneStatus() == Scene.SceneStatus.Showing);
        if (name == Rules) regions.OnWarRulesButton();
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
}
