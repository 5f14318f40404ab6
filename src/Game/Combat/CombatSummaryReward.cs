/*
 * Shows a picture and a text for one reward, either as its plain value or as a span of time, and
 * can slide itself in after a delay that grows with its place in the list.
 */
namespace Quenmara;

/// <summary>One line of what a combat has paid.</summary>
public sealed class CombatSummaryReward : Node
{
    readonly Image extraRewardImage = new() { Place = new(22, 6, 76, 76) };
    readonly Label extraRewardText = new() { Style = Theme.Outlined(44), Lines = 1, Place = new(128, 10, 380, 68) };

    public CombatSummaryReward()
    {
        Height = 88;
        Children = [new Image("Kit/Row") { Slice = Slice.All(32), Fills = true }, extraRewardImage, extraRewardText];
    }

    public void Init(GameManager gameManager, CommonReward reward) => Show(reward.GetRawSprite(), reward.GetRewardValueString(gameManager.rules));

    /// <summary>Energy and gems are told by the time that their making takes.</summary>
    public void Init(GameManager gameManager, CombatRewards.Line line)
    {
        // Zero minutes marks a line that has no time to tell, so it shows the reward's own value.
        if (line.minutes == 0) Init(gameManager, line.reward);
        else
        {
            // Energy gets a picture of its own here; other rewards keep theirs, which may be null.
            string? picture = line.reward.rewardType == CommonReward.Type.Energy ? "Combat/EnergyFlask" : line.reward.GetRawSprite();
            Show(picture, "-" + DateUtil.FormatAsCountdown(0, line.minutes, 0));
        }
    }

    /// <summary>The lines come one after the other.</summary>
    public void Appear(int place)
    {
        // Place 0 starts at 0.5 s and place 2 at 0.8 s, ending at 1.05 s.
        const float Delay = 0.5f, Step = 0.15f, Length = 0.25f;
        float start = Delay + place * Step;
        var motion = new ClipPlayer();
        Add(motion);
        // The keys at 0 hold the line unseen and 60 to the right until its start; without them it
        // would have no set state while it waits.
        motion.Play(new Clip("Appear", start + Length, ClipEnd.Rest)
        {
            Tracks =
            [
                new(Channel.Alpha, [new(0, 0), new(start, 0, Ease.Out), new(start + Length, 1)]),
                new(Channel.X, [new(0, 60), new(start, 60, Ease.Over), new(start + Length, 0)]),
            ],
        });
    }

    void Show(string? pictureName, string text)
    {
        extraRewardImage.PictureName = pictureName;
        extraRewardText.Text = text;
    }
}
