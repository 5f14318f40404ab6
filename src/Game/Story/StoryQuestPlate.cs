/*
 * Shows one quest as an icon, a description and, if it takes more than one step, a bar with its
 * count. Show reads everything from the quest and keeps no link to it, so it has to be called
 * again whenever the quest changes.
 */
namespace Quenmara;

/// <summary>What the story asks for next, with a bar where that takes several steps.</summary>
public sealed class StoryQuestPlate : Node
{
    readonly Image storyQuestIcon = new() { Place = new(14, 17, 88, 88) };
    readonly Label storyQuestDescription = new() { Style = Theme.Outlined(30) with { Font = Font.Bold, OutlineWidth = 0.14f }, Lines = 2, Grow = 1 };
    readonly Node progress = new() { Height = 42 };
    readonly Image storyQuestProgressBar = new("Kit/BarGreen") { Slice = Slice.Sideways(16), Place = new(8, 8, 430, 26) };
    readonly Label storyQuestProgress = new() { Style = Theme.Outlined(28), Align = TextAlign.Middle, Lines = 1, Place = new(8, 1, 430, 40) };

    public StoryQuestPlate()
    {
        Size = new(580, 122);
        progress.Children = [new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(0, 0, 446, 42) }, storyQuestProgressBar, storyQuestProgress];
        Children =
        [
            Theme.Stretched("Kit/Glass", new(0, 0, 580, 122)), storyQuestIcon,
            new Column { Place = new(116, 7, 446, 107), Gap = 2, Across = Across.Stretch, Children = [storyQuestDescription, progress] },
        ];
    }

    public void Show(StoryQuest quest, LanguageManager texts)
    {
        string description = texts.storyQuestDescriptions[(int)quest.id];
        // Cuts off the last character whatever it is, so each description needs a closing mark,
        // and an empty one would throw.
        storyQuestDescription.Text = description[..^1]; // without the full stop
        storyQuestIcon.PictureName = $"UI3/{StoryQuest.IconNames[(int)quest.id]}";
        progress.Active = quest.targetValue > 1;
        // Progress beyond the goal is cut to it: 7 of 5 reads "5 / 5" with a full bar.
        uint value = Math.Min(quest.currentValue, quest.targetValue);
        // The cast comes before the division, so 3 of 5 fills 0.6; whole numbers would give 0.
        storyQuestProgressBar.Fill = (float)value / quest.targetValue;
        storyQuestProgress.Text = $"{value} / {quest.targetValue}";
    }
}
