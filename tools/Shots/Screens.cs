using Quenmara.Engine;

namespace Quenmara.Tools;

using Game = GameSceneManager.SceneType;
using Panel = PanelsSceneManager.SceneType;
using Tab = TabsSceneManager.SceneType;
using View = MainSceneManager.SceneType;

/// <summary>Every screen of the game by name, and the way to each.</summary>
public static class Screens
{
    const string Loader = "Loader", UtilityPanel = "UtilityPanel";

    /// <summary>Long enough for what arrives or is drawn in the background.</summary>
    const float SettlingSeconds = 0.6f;

    public static readonly IReadOnlyList<string> Names =
    [
        Loader, nameof(Game.SplashScreen),
        .. Of(View.EmptyDelayed), .. Of(Tab.Empty, Tab.EmptyDelayed), .. Of(Panel.Empty),
        .. Of(Game.SplashScreen, Game.Main),
        UtilityPanel,
    ];

    static IEnumerable<string> Of<T>(params T[] others) where T : struct, Enum =>
        Enum.GetValues<T>().Skip(1).Except(others).Select(value => value.ToString());

    /// <summary>Runs frames until the screen stands. The host may be any, a window too.</summary>
    public static void Open(Host host, GameRun run, string name)
    {
        if (!Names.Contains(name)) throw new ArgumentException($"there is no screen {name}; 'list' names them all");
        if (name == Loader) host.Frame();
        else if (name == nameof(Game.SplashScreen)) Until(host, () => run.gameManager?.gameSceneManager.currentScene is SplashScreen);
        else OpenFromHub(host, run, name);
    }

    static void OpenFromHub(Host host, GameRun run, string name)
    {
        Until(host, () => run.gameManager?.gameSceneManager.IsMainSceneLoaded() == true && run.gameManager.gameSceneManager.currentTransition == null);
        var game = run.gameManager!;
        var hub = game.gameSceneManager.main;
        if (name == UtilityPanel) game.utilityPanelManager.ShowUtilityPanel(UtilityPanelManager.UtilityPanelType.ConnectionLost);
        else if (Enum.TryParse(name, out View view)) Show(hub.mainSceneManager, () => hub.mainSceneManager.LoadScene(view));
        else if (Enum.TryParse(name, out Tab tab)) Show(hub.tabsSceneManager, () => hub.tabsSceneManager.LoadScene(tab));
        else if (Enum.TryParse(name, out Panel panel)) Show(game.panelsSceneManager, () => game.panelsSceneManager.LoadScene(panel));
        else Show(game.gameSceneManager, () => game.gameSceneManager.LoadScene(Enum.Parse<Game>(name)));
        for (float left = SettlingSeconds; left > 0; left -= Host.FrameSeconds) host.Frame();

        void Show(SceneManager manager, Action load)
        {
            load();
            host.Frame();
            Until(host, () => manager.currentScene?.GetSceneStatus() == Scene.SceneStatus.Showing);
        }
    }

    static void Until(Host host, Func<bool> condition)
    {
        const float Patience = 60;
        for (float waited = 0; !condition(); waited += Host.FrameSeconds)
        {
            if (waited > Patience) throw new TimeoutException("a screen didn't show within a minute");
            host.Frame();
        }
    }
}
