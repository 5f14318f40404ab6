namespace Quenmara;

/// <summary>The general quest that is nearest to its end. A press leads to it.</summary>
public sealed class SuggestedQuest : Button
{
    static readonly ButtonLook boxLook = new("Kit/Tooltip", "Kit/Tooltip", Slice: Slice.All(32, 0.7f), Sink: 3);

    readonly QuestIcon icon = new(new(16, 14, 78, 78));
    readonly Label description = new() { Style = Theme.Outlined(28) with { Font = Font.Bold, OutlineWidth = 0.12f }, Lines = 2 };
    readonly FillBar progress = new(
        new Image("Kit/BarGreen") { Slice = Slice.Sideways(16), Place = new(118.5f, 64.5f, 371, 23) },
        new Label { Style = Theme.Outlined(24), Align = TextAlign.Middle, Lines = 1, Place = new(118, 59, 372, 34) });
    readonly Node progressBar;

    public SuggestedQuest()
    {
        Look = boxLook;
        Place = new(218, 956, 520, 108);
        progressBar = new() { Children = [new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(112, 58, 384, 36) }, progress] };
        Children = [new Node { Fills = true, Touchable = false, Children = [new Image("Kit/IconPlate") { Place = new(12, 10, 86, 86) }, icon, description, progressBar] }];
    }

    public Quest? Quest { get; private set; }

    public void Show(Quest? quest, QuestManager quests)
    {
        Quest = quest;
        Active = quest != null;
        if (quest == null) return;
        description.Text = quests.GetQuestDescription(quest, suggested: true)[..^1].Replace("\n ", "\n"); // the full stop has no place here
        icon.SetupIcon(quest);
        progressBar.Active = quest.targetValue > 1;
        description.Place = progressBar.Active ? new(112, 8, 384, 48) : new(112, 12, 384, 84);
        uint reached = Math.Min(quest.currentValue, quest.targetValue);
        progress.Init(reached, quest.targetValue, new() { CurrentValueOverride = $"{NumberUtil.NumberWithSeparator(reached)} / {NumberUtil.NumberWithSeparator(quest.targetValue)}" });
    }
}
