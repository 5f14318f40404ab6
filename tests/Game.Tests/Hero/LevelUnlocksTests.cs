/*
 * Checks that a level gained after the tutorial puts a badge on the hub's level button, whose
 * click names what was opened, and that the badge is gone after Escape.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class LevelUnlocksTests : GameTest
{
    [Fact]
    public void The_hubs_level_tells_what_it_opens_and_loses_its_badge()
    {
        OpenHub();
        game.player.currentAdvice = AdvisorManager.Advice.TutorialCompleted;
        game.player.LevelUp();
        Frames(2);
        Assert.True(hub.view.level.badge.ActiveInTree);

        host.Click(hub.view.level);
        host.Run(0.5);
        Assert.Contains("City Hall 2", ShownTexts());
        host.Press(Key.Escape);
        Frames(5);
        Assert.False(hub.view.level.badge.ActiveInTree);
    }
}
