namespace Quenmara;

/// <summary>The gates that the player has opened. They have paid when they did.</summary>
public sealed class StoryProgress() : ProgressBase(ProgressPanel.Type.Story, GateCount)
{
    const int GateCount = 5;

    protected override string Title => texts.storyProgressTitle;

    protected override uint ReachStep()
    {
        var quest = player.storyInfo.currentStoryQuest;
        uint opened = quest.id == StoryQuest.Id.Chapter1_FiveGates ? quest.currentValue : GateCount; // the quest after them is the next one
        return Math.Max(opened, 1) - 1;
    }
}
