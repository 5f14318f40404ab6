/*
 * Sets a minion's picture, an amount and a gold percentage side by side on one strip. Init gives
 * both numbers their first value, and SetValues later sends them to new ones together.
 */
namespace Quenmara;

/// <summary>What a minion fights with: a value, and what it is of the hero's own.</summary>
public sealed class MinionStat : Node
{
    public readonly AnimatedNumbers value, percent;

    public MinionStat(string pictureName, float width = 246)
    {
        Size = new(width, 58);
        value = new(new Label { Style = Theme.Outlined(34), Lines = 1, Place = new(70, 6, width - 158, 46) });
        percent = new(new Label { Style = Theme.Outlined(24) with { Colour = Theme.Gold }, Align = TextAlign.Right, Lines = 1, Place = new(width - 88, 8, 76, 42) });
        Children = [Theme.Stretched("Kit/Glass", new(14, 2, width - 16, 54), 0.6f), new Image(pictureName) { Place = new(-2, -4, 66, 66) }, value, percent];
    }

    public void Init(uint amount, decimal? share = null, bool shortendEncoding = false)
    {
        value.Init(amount, shortendEncoding: shortendEncoding);
        // Without a share the percentage is left untouched.
        if (share is { } part) percent.Init(InHundredths(part), "%", shortendEncoding: true, decimalPoint: 2);
    }

    /// <summary>The numbers count there.</summary>
    public void SetValues(uint amount, decimal share)
    {
        value.SetValue(amount);
        percent.SetValue(InHundredths(share));
        value.Join();
        percent.Join();
    }

    /// <summary>
    /// A fraction of one becomes whole hundredths of a percent: 0.1234 gives 1234, shown with two
    /// decimals as 12.34%. The cast drops anything finer.
    /// </summary>
    static uint InHundredths(decimal share) => (uint)(share * 100_00);
}
