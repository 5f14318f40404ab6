using SkiaSharp;

namespace Quenmara;

/// <summary>A reward or a cost: what it is, and a number that counts to its new value.</summary>
public sealed class CommonRewardIcon : Node
{
    /// <summary>In place of an amount: the reward's own.</summary>
    public const uint OwnValue = uint.MaxValue;

    public readonly Image icon;
    public readonly AnimatedNumbers value;

    GameManager gameManager = null!;
    CommonReward commonReward = null!;

    /// <summary>The parts belong to the screen, which has placed them.</summary>
    public CommonRewardIcon(Image icon, Label label)
    {
        this.icon = icon;
        value = new(label);
        Children = [icon, value];
    }

    public void Init(GameManager gameManager, CommonReward commonReward, uint forcedValue = OwnValue, bool changeColorWhenValueChanges = false)
    {
        this.gameManager = gameManager;
        this.commonReward = commonReward;
        icon.PictureName = commonReward.GetIconSprite();
        value.currentValueText.Colour = SKColors.White; // before the number takes note of it as its own
        value.Init(
            forcedValue == OwnValue ? commonReward.GetRewardValue() : forcedValue, shortendEncoding: true,
            formatAsCountdown: commonReward.IsTimed, changeColorWhenValueChanges: changeColorWhenValueChanges);
    }

    /// <summary>Shows a cost in red that the player can't pay.</summary>
    public void SetColor() =>
        value.currentValueText.Colour = commonReward.GetHeldAmount(gameManager.player) >= value.targetValue ? SKColors.White : LabelText.NegativeColor;
}
