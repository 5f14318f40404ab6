/*
 * Draws a box with a header and three amounts: victory points, stamina and recruit tokens. The
 * constructor builds the layout round labels that are still empty, and Show fills them for one
 * difficulty. The owner moves the pointer with PointsAt and hides or shows it with Points; neither
 * touches the amounts.
 */
namespace Quenmara;

/// <summary>What a won duel brings, told below the difficulties.</summary>
public sealed class WinRewards : Node
{
    /// <summary>Where it lies, counted from the upper edge of the difficulties.</summary>
    public const float Below = 232;

    /// <summary>
    /// PointsAt takes off half of this, because X is the left edge: a middle at 400 puts the
    /// pointer at 376.
    /// </summary>
    const float PointerWidth = 48;

    readonly Label vp = Amount(), stamina = Amount(), recruitTokens = Amount();
    /// <summary>
    /// Starts 23 above the box and is 29 high, so its last 6 units overlap the box and leave no
    /// gap.
    /// </summary>
    readonly Image pointer = new("Kit/TooltipArrow") { Place = new(0, -23, PointerWidth, 29), Rotation = 180 };

    public WinRewards(string header)
    {
        Size = new(836, 84);
        Children =
        [
            new Image("Kit/Tooltip") { Slice = Slice.All(32, 0.7f), Fills = true }, pointer,
            new Label { Text = header, Style = Theme.Outlined(34) with { Colour = Theme.Gold }, Lines = 2, Place = new(28, 8, 260, 66) },
            new Row
            {
                Place = new(306, 0, 500, 84), Along = Along.Apart,
                Children = [Reward("UI/VictoryPointsIcon", vp), Reward("UI/Stamina", stamina), Reward("UI/RecruitToken", recruitTokens)],
            },
        ];
    }

    /// <summary>The middle of the difficulty that they belong to.</summary>
    public float PointsAt { set => pointer.X = value - PointerWidth / 2; }

    public bool Points { set => pointer.Active = value; }

    public void Show(Player player, BotPvp.Difficulty difficulty)
    {
        const CombatManager.CombatResult Win = CombatManager.CombatResult.Win;
        // Victory points depend on the player's world as well as the difficulty; the other two
        // amounts follow from result and difficulty alone.
        vp.Text = NumberUtil.NumberWithSeparator(player.playerWorld.GetActiveVpAfterCombat(Win, difficulty));
        stamina.Text = $"{StaminaGenerator.GetPvpReward(Win, difficulty)}";
        recruitTokens.Text = $"{MinionInfo.GetPvpReward(Win, difficulty)}";
    }

    static Label Amount() => new() { Style = Theme.Outlined(36), Lines = 1 };

    static Row Reward(string pictureName, Label amount) => new() { Gap = 10, Children = [new Image(pictureName) { Size = new(66) }, amount] };
}
