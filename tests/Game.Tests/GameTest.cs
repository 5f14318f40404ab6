using Quenmara.Engine;
using Quenmara.Tools;

namespace Quenmara.Tests;

/// <summary>Plays the whole game frame by frame. A test that provokes errors takes them; any other error fails it.</summary>
public abstract class GameTest : IDisposable
{
    readonly List<string> errors = [];

    protected readonly Rehearsal rehearsal;

    protected GameTest(GameSettings? settings = null)
    {
        rehearsal = new(width: 192, height: 108, settings: settings);
        run.log.handler = new Silence();
        run.log.Received += Note;
    }

    protected HeadlessHost host => rehearsal.host;
    protected GameRun run => rehearsal.run;
    protected GameManager game => rehearsal.game;
    protected Main hub => game.gameSceneManager.main;

    protected bool IsSpinnerShown => game.defaultLoadingSpinner.Active;

    protected void OpenHub()
    {
        Screens.OpenHub(host, run);
        host.RunUntil(() => hub.GetSceneStatus() == Scene.SceneStatus.Showing, "the hub shows");
        TakeRewards();
    }

    /// <summary>Starts the game anew when everything has been saved.</summary>
    protected void ComeBack()
    {
        host.Run(60);
        game.Restart();
        host.Frame();
        OpenHub();
    }

    /// <summary>Claims what waits on the open tab, and on those that open by themselves, and goes back to the hub.</summary>
    protected void TakeRewards()
    {
        for (Frames(5); hub.tabsSceneManager.IsAnyTabVisible() || game.panelsSceneManager.IsAnyPanelVisible(); Frames(5))
        {
            if (!game.panelsSceneManager.IsAnyPanelVisible())
                hub.tabsSceneManager.currentScene?.FindAll<RewardStep>().FirstOrDefault(step => step.ActiveInTree && step.IsClaimable)?.OnClaimButton();
            host.Press(Key.Escape);
        }
    }

    protected void Frames(int count)
    {
        for (int i = 0; i < count; i++) host.Frame();
    }

    protected void WaitFor(Scene scene) => host.RunUntil(() => scene.GetSceneStatus() == Scene.SceneStatus.Showing, $"{scene.GetType().Name} shows");

    protected void WaitForHub() => host.RunUntil(game.gameSceneManager.IsMainSceneLoaded, "the hub");

    /// <summary>The button that says so, on the whole screen or in a part of it.</summary>
    protected Button ButtonOf(string text, Node? part = null) =>
        (part ?? host.stage.root).FindAll<Button>().Single(button => button.ActiveInTree && button.FindAll<Label>().Any(label => label.Text == text));

    /// <summary>Like a person who reads.</summary>
    protected void Press(string text) => host.Click(ButtonOf(text));

    protected IEnumerable<string> ShownTexts() => host.stage.root.FindAll<Label>().Where(label => label.ActiveInTree).Select(label => label.Text);

    /// <summary>The messages of the errors so far, which the test has expected.</summary>
    protected string[] TakeErrors()
    {
        string[] taken = [.. errors];
        errors.Clear();
        return taken;
    }

    void Note(string message, string stackTrace, LogType type)
    {
        if (type is LogType.Error or LogType.Exception) lock (errors) errors.Add(message);
    }

    public virtual void Dispose()
    {
        rehearsal.Dispose();
        Assert.Empty(errors);
    }

    sealed class Silence : ILogHandler
    {
        public void Log(LogType type, string message) { }
        public void LogException(Exception exception) { }
    }
}
