namespace Quenmara;

/// <summary>One line of what a combat has paid.</summary>
public sealed class CombatSummaryReward : Node
{
    readonly Image extraRewardImage = new() { Place = new(22, 6, 76, 76) };

    /// <summary>Before an amount that is told by the time of its making.</summary>
    readonly Image clock = new("UI/Clock") { Size = new(52) };

    readonly Label extraRewardText = new() { Style = Theme.Outlined(44), Lines = 1 };

    public CombatSummaryReward()
    {
        Height = 88;
        Children = [new Image("Kit/Row") { Slice = Slice.All(32), Fills = true }, extraRewardImage, new Row { Place = new(128, 10, 380, 68), Gap = 10, Children = [clock, extraRewardText] }];
    }

    /// <summary>Energy and gems are told by the time that their making takes.</summary>
    public void Init(GameManager gameManager, CombatRewards.Line line)
    {
        var reward = line.reward;
        if (line.minutes == 0) Show(reward.GetRawSprite(), reward.GetRewardValueString(gameManager.rules), reward.IsTimed);
        else
        {
            string? picture = reward.rewardType == CommonReward.Type.Energy ? "Combat/EnergyFlask" : reward.GetRawSprite();
            Show(picture, "-" + DateUtil.FormatAsCountdown(0, line.minutes, 0), isTimed: true);
        }
    }

    /// <summary>The lines come one after the other.</summary>
    public void Appear(int place)
    {
        const float Delay = 0.5f, Step = 0.15f, Length = 0.25f;
        float start = Delay + place * Step;
        var motion = new ClipPlayer();
        Add(motion);
        motion.Play(new Clip("Appear", start + Length, ClipEnd.Rest)
        {
            Tracks =
            [
                new(Channel.Alpha, [new(0, 0), new(start, 0, Ease.Out), new(start + Length, 1)]),
                new(Channel.X, [new(0, 60), new(start, 60, Ease.Over), new(start + Length, 0)]),
            ],
        });
    }

    void Show(string? pictureName, string text, bool isTimed)
    {
        clock.Active = isTimed;
        extraRewardImage.PictureName = pictureName;
        extraRewardText.Text = text;
    }
}
