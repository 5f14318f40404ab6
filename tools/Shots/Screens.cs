/*
 * Turns a screen's name into a running game that shows it. Open handles what is seen before there
 * is a player; for other names OpenFromHub first clears the way back to the main scene, prepares
 * the player and then loads the scene or hands over to the class that owns the name. Waiting is
 * done by running frames through Until, never by sleeping, so it is measured in the game's time.
 * One run can be taken from screen to screen, but UtilityPanel has to come last.
 */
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

    /// <summary>
    /// Open refuses a name that isn't here. Names taken from the enums are parsed back into their
    /// values by OpenFromHub, and the values left out are empty states or have an entry or a class
    /// of their own.
    /// </summary>
    public static readonly IReadOnlyList<string> Names =
    [
        Loader, nameof(StartNotice), nameof(Game.SplashScreen),
        .. Of(View.EmptyDelayed), .. Of(Tab.Empty, Tab.EmptyDelayed), .. Of(Panel.Advisor, Panel.Empty), .. AdvisorScreens.Names,
        .. Of(Game.SplashScreen, Game.Main, Game.CombatLoading, Game.MatchThreeCombat),
        CardSheet.SheetName, LetterScreen.ScreenName, .. HeroScreens.Names, .. MinionScreens.Names, .. SummonScreens.Names, .. StoryScreens.Names, .. LoadingScreens.Names, .. CombatScreens.Names, .. CityScreens.Names, .. RegionsScreens.Names,
        UtilityPanel, // the last one, as it stops the game
    ];

    /// <summary>
    /// Leaves out the enum's lowest value, and then the others given.
    /// </summary>
    static IEnumerable<string> Of<T>(params T[] others) where T : struct, Enum =>
        Enum.GetValues<T>().Skip(1).Except(others).Select(value => value.ToString());

    /// <summary>These are seen before there is a player.</summary>
    public static bool IsBeforeHub(string name) => name is Loader or nameof(StartNotice) or nameof(Game.SplashScreen);

    /// <summary>Runs frames until the screen stands, from any other screen, and returns it. The host may be any, a window too.</summary>
    public static Node Open(Host host, GameRun run, string name)
    {
        if (!Names.Contains(name)) throw new ArgumentException($"there is no screen {name}; 'list' names them all");
        host.stage.root.Find<StartNotice>()?.Destroy(); // it would lie over all others
        if (name == Loader)
        {
            // The loader belongs to the very start, so a single frame is run; waiting longer could
            // carry the game past it.
            host.Frame();
            return run.loader!;
        }
        if (!IsBeforeHub(name)) return OpenFromHub(host, run, name);
        if (name == nameof(StartNotice))
        {
            // A fixed sample text, so no damaged file is needed to show the notice.
            const string Damage = "The players' file /home/ada/.local/share/quenmara/server.db was damaged, and is kept as /home/ada/.local/share/quenmara/server.db.unreadable. "
                + "The game goes on from its copy and from what could still be read; the last minutes may be missing.";
            var notice = new StartNotice(Damage, host, () => { });
            host.stage.root.Add(notice);
            host.Run(SettlingSeconds);
            return notice;
        }
        // Stops when the consent is asked for and doesn't accept it, as that would lead on to the
        // next scene.
        Until(host, () => run.gameManager?.gameSceneManager.splashScreen.IsConsentAsked == true);
        host.Run(SettlingSeconds);
        return run.gameManager!.gameSceneManager.splashScreen;
    }

    /// <summary>Starts the game like a new player who agrees to everything that must be.</summary>
    public static void OpenHub(Host host, GameRun run) => Until(host, () =>
    {
        // The manager doesn't exist in the first frames; false just means one more frame.
        if (run.gameManager?.gameSceneManager is not { } scenes) return false;
        if (scenes.splashScreen.IsConsentAsked) scenes.splashScreen.OnPolicyAcceptButton();
        // Any scene after the splash screen will do, as long as it has finished appearing. GoToHub
        // loads the main scene if it is another one.
        return scenes.currentScene is not (null or SplashScreen) && scenes.currentScene.GetSceneStatus() == Scene.SceneStatus.Showing;
    });

    /// <summary>
    /// The first branch that fits wins, so special cases must stand before the enum they belong to:
    /// MinionSummon is also a Panel, and would be loaded without a summon if panels were tried
    /// earlier. The last branch takes what is left for a game scene, and Enum.Parse throws if it
    /// isn't one.
    /// </summary>
    static Node OpenFromHub(Host host, GameRun run, string name)
    {
        var hub = GoToHub(host, run);
        var game = run.gameManager!;
        Node screen;
        // Comes before the scene is loaded, so that the scene finds what there is to claim. Names
        // without a reward pass through unchanged.
        RewardScreens.Prepare(game, name);
        if (name == UtilityPanel)
        {
            game.utilityPanelManager.ShowUtilityPanel(UtilityPanelManager.UtilityPanelType.ConnectionLost);
            screen = game.utilityPanelManager.ultilityPanel;
        }
        else if (Enum.TryParse(name, out View view))
        {
            Show(hub.mainSceneManager, () => hub.ShowView(view));
            screen = hub; // a view never shows without the bar over it
        }
        else if (Enum.TryParse(name, out Tab tab)) screen = Show(hub.tabsSceneManager, () => hub.tabsSceneManager.LoadScene(tab));
        else if (SummonScreens.Names.Contains(name) || name == nameof(Panel.MinionSummon))
        {
            // The summon has to be made before its panel loads, and its appearance is waited for
            // on top of the usual settling.
            SummonScreens.Summon(game.minionSummonManager, name);
            screen = Show(game.panelsSceneManager, () => game.panelsSceneManager.LoadScene(Panel.MinionSummon));
            host.Run(SummonScreens.AppearanceSeconds);
        }
        else if (AdvisorScreens.Names.Contains(name)) screen = AdvisorScreens.Open(host, run, name);
        else if (Enum.TryParse(name, out Panel panel)) screen = Show(game.panelsSceneManager, () => game.panelsSceneManager.LoadScene(panel));
        else if (name == CardSheet.SheetName) screen = CardSheet.Open(run);
        else if (name == LetterScreen.ScreenName) screen = LetterScreen.Open(host, run);
        else if (StoryScreens.Names.Contains(name)) screen = StoryScreens.Open(host, run, name);
        else if (HeroScreens.Names.Contains(name)) screen = HeroScreens.Open(host, run, name);
        else if (MinionScreens.Names.Contains(name)) screen = MinionScreens.Open(host, run, name);
        else if (LoadingScreens.Names.Contains(name)) screen = LoadingScreens.Open(host, run, name);
        else if (CityScreens.Names.Contains(name)) screen = CityScreens.Open(host, run, name);
        else if (RegionsScreens.Names.Contains(name)) screen = RegionsScreens.Open(host, run, name);
        else if (CombatScreens.Names.Contains(name)) screen = CombatScreens.Open(host, run, name);
        else screen = Show(game.gameSceneManager, () => game.gameSceneManager.LoadScene(Enum.Parse<Game>(name)));
        // ChestOpening gets 0.6 + 2.4 = 3 seconds, the others 0.6.
        if (!CombatScreens.Names.Contains(name)) host.Run(SettlingSeconds + RewardScreens.SecondsFor(name)); // those stand at a moment of their own
        return screen;

        Scene Show(SceneManager manager, Action load)
        {
            load();
            // A frame before the first look gives the load time to begin; otherwise the scene that
            // showed before could pass for the new one.
            host.Frame();
            Until(host, () => manager.currentScene?.GetSceneStatus() == Scene.SceneStatus.Showing);
            return manager.currentScene!;
        }
    }

    /// <summary>Whatever else shows is closed.</summary>
    static Main GoToHub(Host host, GameRun run)
    {
        // Must come first: it waits until there is a game manager, which the lines below take for
        // granted.
        OpenHub(host, run);
        var (game, panels) = (run.gameManager!.gameSceneManager, run.gameManager.panelsSceneManager);
        var hub = game.main;
        host.stage.root.Find<CardSheet>()?.Destroy();
        run.gameManager.player.currentAdvice = AdvisorManager.Advice.TutorialCompleted; // else it would go on as soon as its screen closes
        if (panels.IsAnyPanelVisible()) panels.UnloadCurrent();
        if (hub.tabsSceneManager.currentScene is HeroProfileMinions minions) minions.OnDiscardTeamButtton(); // a changed team would hold its tab open
        if (hub.tabsSceneManager.IsAnyTabVisible()) hub.tabsSceneManager.UnloadCurrent(forceDisableDefaultSound: true);
        if (game.currentScene != hub) game.LoadScene(Game.Main);
        // Closing and loading were only asked for above and may take many frames. Opening the next
        // screen before all of it is done, the transition included, could run into the old one.
        Until(host, () => game.IsMainSceneLoaded() && game.currentTransition == null && !panels.IsAnyPanelVisible() && !hub.tabsSceneManager.IsAnyTabVisible());
        return hub;
    }

    /// <summary>Until a scene that was just asked for shows.</summary>
    internal static void Await(Host host, Scene scene)
    {
        // Waits for this very scene, where Show in OpenFromHub takes whichever is current in its
        // manager.
        host.Frame();
        Until(host, () => scene.GetSceneStatus() == Scene.SceneStatus.Showing);
    }

    /// <summary>Something hangs on the pointer, over what might take it.</summary>
    internal static void Carry(Host host, Node thing, Node over)
    {
        // The pointer is never released here, so the thing still hangs on it when the picture is
        // taken. It is held for 0.2 seconds before it moves.
        host.stage.pointer.Press(thing.StageBox.Middle);
        host.Run(0.2f);
        host.stage.pointer.Move(over.StageBox.Middle);
        host.Frame();
    }

    /// <summary>
    /// The condition is tested before each frame, so one that already holds costs no frame. It may
    /// also act, as in OpenHub, where it accepts the policy. Patience counts the seconds of the
    /// frames run, not those of a real clock.
    /// </summary>
    internal static void Until(Host host, Func<bool> condition, float patience = 60)
    {
        for (float waited = 0; !condition(); waited += Host.FrameSeconds)
        {
            if (waited > patience) throw new TimeoutException($"a screen didn't show within {patience} seconds");
            host.Frame();
        }
    }
}
