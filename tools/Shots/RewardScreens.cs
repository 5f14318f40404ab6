namespace Quenmara.Tools;

/// <summary>Some screens only open when there is something to claim.</summary>
public static class RewardScreens
{
    /// <summary>Until the lid has opened and the item has risen.</summary>
    const float ChestSeconds = 2.4f;

    public static void Prepare(GameManager game, string name)
    {
        var player = game.player;
        switch (name)
        {
            case nameof(ChestOpening): game.chestManager.AddChest(ChestManager.ChestType.Epic, forceSlot: Item.Slot.Torso, forceSetId: 2); break;
            case nameof(TutorialProgress): player.currentAdvice = AdvisorManager.Advice.TutorialProgressFirstCombatCompleted; break;
            case nameof(StoryProgress): player.storyInfo.currentStoryQuest.currentValue = 3; break;
        }
    }

    public static float SecondsFor(string name) => name == nameof(ChestOpening) ? ChestSeconds : 0;
}
