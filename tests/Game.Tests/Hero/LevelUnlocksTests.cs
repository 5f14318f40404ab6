namespace Quenmara.Tests;

public sealed class LevelUnlocksTests : GameTest
{
    [Fact]
    public void The_hubs_level_tells_what_it_opens_and_loses_its_badge()
    {
        OpenHub();
        game.player.currentAdvice = AdvisorManager.Advice.TutorialCompleted;
        game.player.AddXp(Experience.LevelRequirements[5] - game.player.xp);
        Frames(2);
        Assert.True(hub.view.level.badge.ActiveInTree);

        host.Click(hub.view.level);
        host.Run(0.5);
        Assert.Contains("Level 6", ShownTexts());
        Press("Level Unlock Info");
        Frames(5);
        Assert.False(hub.view.level.badge.ActiveInTree);
    }
}
