using Quenmara.Engine;

namespace Quenmara.Tools;

/// <summary>What opens over the regions.</summary>
public static class RegionsScreens
{
    const string Details = "RegionDetails", Rules = "WarRules";

    public static readonly IReadOnlyList<string> Names = [Details, Rules];

    public static Node Open(Host host, GameRun run, string name)
    {
        var hub = run.gameManager!.gameSceneManager.main;
        var regions = hub.mainSceneManager.regions;
        hub.mainSceneManager.LoadScene(MainSceneManager.SceneType.Regions);
        host.Frame();
        Screens.Until(host, () => regions.GetSceneStatus() == Scene.SceneStatus.Showing);
        if (name == Rules) regions.OnWarRulesButton();
        else regions.map.regions[(int)PlayerWorld.RegionType.Harbour].Click();
        return regions.details.Parent!;
    }
}
