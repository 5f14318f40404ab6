/*
 * Puts a story test on the story map and gives it short ways to change the map, settle a fight and
 * go back. The constructor opens the hub, ends the tutorial and then loads the story scene, so a
 * derived test starts with the map visible. The properties read through game at each use and keep
 * no copy.
 */
using Quenmara.Engine;
using Quenmara.Tools;

namespace Quenmara.Tests;

/// <summary>Begins on the story map, with the tutorial over.</summary>
public abstract class StoryTest : GameTest
{
    protected readonly StoryHand hand;

    protected StoryTest()
    {
        OpenHub();
        player.currentAdvice = AdvisorManager.Advice.TutorialCompleted;
        hand = new(host, run);
        OpenStory();
    }

    protected Player player => game.player;
    protected StoryInfo storyInfo => player.storyInfo;
    protected StoryManager story => game.storyManager;
    protected DateTime now => game.rules.clock.CurrentDateTime;

    protected bool IsMapShown => game.gameSceneManager.IsStoryVisible();

    protected void OpenStory()
    {
        hub.mainSceneManager.LoadScene(MainSceneManager.SceneType.Story);
        host.RunUntil(() => IsMapShown, "the story map");
    }

    protected StoryTile Tile(int x, int y) => story.map!.GetTile((x, y))!;

    /// <summary>The hero has dealt with all of these, and stands on the last one.</summary>
    protected void Clear(params ReadOnlySpan<(int x, int y)> cells)
    {
        foreach (var cell in cells)
        {
            story.map!.GetTile(cell)!.CompleteAction();
            story.MoveTo(story.map.GetTile(cell)!);
        }
        // The tiles were changed directly, so the scene is loaded again to show them. The frames
        // before the wait give the load time to begin, as the old map may still count as shown.
        hub.mainSceneManager.LoadScene(MainSceneManager.SceneType.Story);
        Frames(5);
        host.RunUntil(() => IsMapShown, "the story map");
    }

    /// <summary>The fight is won as soon as it begins.</summary>
    protected void Win(bool isWon = true)
    {
        Press("Fight");
        host.RunUntil(() => game.gameSceneManager.currentScene is CombatLoading { } loading && loading.GetSceneStatus() == Scene.SceneStatus.Showing, "both teams");
        // The result is written straight into the manager before the rewards are paid and the
        // scene is left; false makes it a defeat.
        game.combatManager.combatResult = isWon ? CombatManager.CombatResult.Win : CombatManager.CombatResult.Lost;
        CombatRewards.Pay(game.rules);
        game.gameSceneManager.LeaveCurrent();
        Frames(2);
        host.RunUntil(() => IsMapShown && hub.GetSceneStatus() == Scene.SceneStatus.Showing, "the story map");
        Frames(3);
    }

    protected void Escape()
    {
        host.Press(Key.Escape);
        Frames(3);
    }
}
