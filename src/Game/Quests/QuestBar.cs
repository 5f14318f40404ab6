/*
 * Shows a quest as a row and lets the player claim it. The constructor lays out all parts once;
 * Init then ties the row to a quest, and InitPerLevel fills the parts from that quest's present
 * state. A press on the button runs OnClaimButton, which has the quest manager pay, plays the
 * effects, fills the row again and last calls back the owner. Init must come before a claim,
 * because the quest and the managers are reached through the fields it sets.
 */
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Quenmara;

/// <summary>One quest: what it asks for, what it pays, how far it is, and the button that claims it.</summary>
public sealed partial class QuestBar : Node
{
    public const float RowHeight = 166;
    public const float RowWidth = 1690;

    /// <summary>
    /// The row shows the first three rewards of a quest and no more. The slots start at 730, 894
    /// and 1058, so the last ends at 1210, left of the progress bar at 1266.
    /// </summary>
    const int MaxRewards = 3;
    const int QuestDescriptionLineCount = 2;

    static readonly SKColor stampInk = new(0x2E, 0x9E, 0x48);

    readonly Image background, progressBarCurrent;
    readonly QuestIcon icon;
    readonly Label title, description, progressValue;
    /// <summary>
    /// The progress bar, the button and the stamp stand outside the face, so dimming the face of a
    /// claimed quest leaves the stamp at full strength.
    /// </summary>
    readonly Node face, progressBar, completedOverlay;
    readonly QuestReward[] rewards;
    public readonly Button claimButton;

    /// <summary>A number stays beside what it counts.</summary>
    [GeneratedRegex(@"(?<=\d) ")]
    private static partial Regex NumberGap { get; }

    GameManager gameManager = null!;
    Quest quest = null!;
    bool expired;
    /// <summary>
    /// Null when the owner needn't hear of the claim.
    /// </summary>
    Action<QuestBar>? claimed;

    public QuestBar(LanguageManager texts)
    {
        Size = new(RowWidth, RowHeight);
        Children =
        [
            background = new("Kit/Row") { Slice = Slice.All(32), Fills = true },
            face = new()
            {
                Size = Size,
                Children =
                [
                    new Image("Kit/IconPlate") { Place = new(14, 12, 142, 142) },
                    icon = new(new(33, 31, 104, 104)),
                    title = new() { Style = Theme.Body(42) with { Font = Font.Black }, Lines = 1, Place = new(176, 18, 536, 54) },
                    description = new() { Style = Theme.Body(30), Lines = QuestDescriptionLineCount, VerticalAlign = VerticalAlign.Top, Place = new(176, 74, 536, 82) },
                    .. rewards = [.. Enumerable.Range(0, MaxRewards).Select(i => new QuestReward(152, 138) { Position = new(730 + 164 * i, 13) })],
                ],
            },
            progressBar = new()
            {
                Place = new(1266, 58, 396, 56),
                Children =
                [
                    new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Fills = true },
                    progressBarCurrent = new("Kit/BarGreen") { Slice = Slice.Sideways(16), Place = new(10, 10, 376, 36) },
                    progressValue = new() { Style = Theme.Outlined(34), Align = TextAlign.Middle, Lines = 1, Place = new(10, 4, 376, 48) },
                ],
            },
            claimButton = new()
            {
                Look = Theme.GoldButton, Place = new(1326, 32, 330, 104), Breathes = true, Pressed = OnClaimButton,
                Children = [new Label(texts.claimButton) { Style = Theme.Outlined(46), Lines = 1 }],
            },
            completedOverlay = new()
            {
                Place = new(1296, -16, 330, 198),
                Children =
                [
                    new Image("Kit/Stamp") { Fills = true },
                    new Label(texts.completedQuest)
                    {
                        Style = new() { Font = Font.Black, Size = 44, Colour = stampInk }, Align = TextAlign.Middle, VerticalAlign = VerticalAlign.Middle, Lines = 1,
                        Place = new(40, 64, 250, 70), Rotation = -9,
                    },
                ],
            },
        ];
    }

    /// <summary>The call tells that the quest has been paid, after the row shows it.</summary>
    public void Init(GameManager gameManager, Quest quest, bool expired, Action<QuestBar>? claimed = null)
    {
        (this.gameManager, this.quest, this.expired, this.claimed) = (gameManager, quest, expired, claimed);
        InitPerLevel();
    }

    /// <summary>
    /// Runs from Init and again after a claim, because the same quest object may then hold another
    /// level, target and rewards. So it sets both states of what it switches, on and off.
    /// </summary>
    public void InitPerLevel()
    {
        var quests = gameManager.questManager;
        title.Text = quests.GetQuestName(quest);
        // Line breaks become spaces first, so that a number at the end of a line is also tied to
        // the next word: "Win 5\nduels" ends as one line that can't break between 5 and duels.
        description.Text = NumberGap.Replace(quests.GetQuestDescription(quest, false).Replace('\n', ' '), "\u00A0");
        icon.SetupIcon(quest);
        foreach (var (i, slot) in rewards.Index())
        {
            slot.Active = i < quest.rewards.Length;
            if (slot.Active) slot.Show(quest.rewards[i], quest.rewards[i].GetRewardValueString(gameManager.rules, gameManager.player, quest, expired));
        }
        // An unfinished quest shows its bar, a completed one the button until it is paid, and a
        // claimed one the stamp.
        bool isDue = quest.IsCompleted() && !quest.claimed;
        background.PictureName = isDue ? "Kit/RowDone" : "Kit/Row";
        face.Alpha = quest.claimed ? 0.45f : 1;
        claimButton.Active = isDue;
        progressBar.Active = !quest.IsCompleted();
        progressValue.Text = $"{NumberUtil.NumberWithSeparator(quest.currentValue)} / {NumberUtil.NumberWithSeparator(quest.targetValue)}";
        // 30 of 40 fills 0.75 of the bar, and 50 of 40 is held at 1. A target of zero counts as
        // full, which avoids dividing by zero.
        progressBarCurrent.Fill = quest.targetValue == 0 ? 1 : Math.Clamp((float)quest.currentValue / quest.targetValue, 0, 1);
        completedOverlay.Active = quest.claimed;
    }

    public void OnClaimButton()
    {
        var paid = quest.rewards; // a general quest holds its next ones afterwards
        // When the claim is turned down, the row stays as it is and the owner isn't called.
        if (!gameManager.questManager.ClaimReward(gameManager.rules.clock.CurrentDateTime, quest)) return;
        // Starts before the row is filled again, while the button it is given is still on show.
        RewardBurst.Play(claimButton, paid);
        gameManager.audioManager.PlayCollectRewards();
        InitPerLevel();
        // Still unclaimed after payment means that the quest has moved on to its next rewards, so
        // the row fades in afresh instead of being stamped.
        if (quest.claimed) completedOverlay.Stamp();
        else face.FadeIn(); // it asks for more now
        // Comes last because the owner may take the row out of its list in this call.
        claimed?.Invoke(this);
    }
}
