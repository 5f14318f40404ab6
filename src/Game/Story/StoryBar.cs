namespace Quenmara;

/// <summary>What the story map adds to the hub's bar: stamina, the story's quest, and the buttons at its right edge.</summary>
public sealed class StoryBar : Node
{
    const float ButtonSize = 136;

    public readonly StoryQuestPlate storyQuestPanel = new() { Position = new(1044, 12) };
    public readonly RoundButton backpackButton, skipRiftButton;
    public readonly Counter stamina;

    readonly AnimatedNumbers currentStaminaText;

    public StoryBar(LanguageManager texts, Action onBackpack, Action onSkipRift)
    {
        Size = Stage.Size;
        stamina = new("UI/Stamina") { Position = new(788, 30) };
        stamina.Add(currentStaminaText = new(stamina.value));
        Children =
        [
            stamina, storyQuestPanel,
            backpackButton = new(1760, 186, ButtonSize, "Story/Backpack", texts.storyBackpackTitle) { Pressed = onBackpack },
            skipRiftButton = new(1760, 366, ButtonSize, "Story/SkipRift", texts.skipRiftButtonText) { Pressed = onSkipRift },
        ];
    }

    /// <summary>Shows it at once.</summary>
    public void InitStamina(uint value, uint maxCapacity) => currentStaminaText.Init(value, $"/{maxCapacity}");

    /// <summary>Counts to it, and tells whether that is something new.</summary>
    public bool SetStamina(uint value)
    {
        if (value == currentStaminaText.targetValue) return false;
        currentStaminaText.SetValue(value);
        currentStaminaText.Join();
        return true;
    }
}
