/*
 * Fills one card of a progress row with its picture, title, rewards and standing. BuildRewards
 * makes the reward slots and the padlock, and Init, which needs them, picks the tutorial's or the
 * story's data and hands picture, standing and claim handler to the inherited Init. The row's
 * index and the player's current index alone decide the standing.
 */
using System.Numerics;
using SkiaSharp;

namespace Quenmara;

/// <summary>One milestone of the tutorial, or one gate of the story.</summary>
public sealed class ProgressPanel() : RewardStep(new()
{
    Size = PanelSize, Masks = "TutorialProgress", Picture = new(25, 88, 286, 314.6f), Title = new(26, 28, 284, 54), TitleLetters = 35,
    Middle = new(20, 416, 296, 40), Bottom = new(20, 650, 296, 70), Button = new(40, 632, 256, 88), TickSide = 120,
})
{
    public enum Type : byte { Tutorial, Story }

    const int RewardCount = 2;

    static readonly SKColor done = new(0x1F, 0x8A, 0x3C);

    public static readonly Vector2 PanelSize = new(336, 742);

    QuestReward[] slots = null!;
    Image padlock = null!;

    // The list is built at once, not lazily, so slots and padlock are set when this returns. The
    // slots span 41 to 163 and 173 to 295, which leaves 41 free on either side of the card.
    protected override IEnumerable<Node> BuildRewards() =>
    [
        .. slots = [.. Enumerable.Range(0, RewardCount).Select(i => new QuestReward(122, 124) { Position = new(41 + 132 * i, 457) })],
        padlock = new("UI/Padlock") { Place = new(136, 640, 64, 64) },
    ];

    public void Init(GameManager gameManager, uint index, uint currentIndex, Action<RewardStep> onClaimButtonFunction, Type type)
    {
        var texts = gameManager.languageManager;
        bool isTutorial = type == Type.Tutorial;
        // Each tutorial step has its own list, while the story's gates share one.
        rewards = isTutorial ? AdvisorManager.TutorialProgressRewards[(int)index] : StoryInfo.StoryProgressRewards;
        foreach (var (i, slot) in slots.Index())
        {
            // With a single reward the second slot is hidden.
            slot.Active = i < rewards.Count;
            if (slot.Active) slot.Show(rewards[i], rewards[i].GetRewardValueString(gameManager.rules));
        }
        // With a current index of 2, card 1 is claimed, card 2 current and card 3 still to come.
        var standing = index < currentIndex ? Standing.Claimed : index == currentIndex ? Standing.Current : Standing.Coming;
        // The tutorial's picture path contains the enum member's name, so renaming a member
        // changes which picture is sought; the story's contains the number.
        Init(gameManager, standing, isTutorial ? $"Dynamic/TutorialProgress{(AdvisorManager.TutorialProgressState)index}" : $"Dynamic/StoryProgressGate{index}", onClaimButtonFunction);
        titleText.Text = isTutorial ? texts.tutorialProgressBarTitles[(int)index] : texts.storyProgressBarTitles[(int)index];
        middleText.Text = isTutorial && AdvisorManager.MinionsAsRewardFromTutorialProgress(index) ? texts.startingMinionsText : texts.progressRewards;
        bottomText.Active = standing == Standing.Claimed;
        bottomText.Text = texts.progressBottomText;
        bottomText.Colour = done;
        // It overlaps the place of the bottom text, but that belongs to claimed cards only.
        padlock.Active = standing == Standing.Coming;
    }
}
