/*
 * Counts a label's number up or down to a target in a set time. Init shows a number at once and
 * fixes the format; SetValue only sets target and distance, and OnUpdate then moves the shown
 * number a part of the way each frame until both are equal. It moves only while joined to a
 * scene's list.
 */
using SkiaSharp;

namespace Quenmara;

/// <summary>A label that counts to its new number.</summary>
public sealed class AnimatedNumbers : ValueAnimatable<uint>
{
    public const float DefaultTimeToFill = 0.3f;

    public readonly Label currentValueText;
    public uint targetValue;
    /// <summary>
    /// The label's colour at rest, to which it returns after a count.
    /// </summary>
    SKColor currentValueColor;
    double currentValue; // a float would show large numbers wrong in their last digits
    string currentValuePostfix = "";
    /// <summary>
    /// The whole distance as of the last SetValue. It stays fixed during the count, which keeps the
    /// speed even.
    /// </summary>
    double currentDiff;
    float timeToFill;
    bool shortendEncoding;
    uint decimalPoint;
    bool formatAsCountdown;
    bool changeColorWhenValueChanges;
    bool firstInitCompleted;

    public AnimatedNumbers(Label currentValueText)
    {
        this.currentValueText = currentValueText;
        Add(currentValueText);
    }

    public void Init(
        uint currentValue, string currentValuePostfix = "", float timeToFill = DefaultTimeToFill, bool shortendEncoding = false,
        uint decimalPoint = 0, bool formatAsCountdown = false, bool changeColorWhenValueChanges = false)
    {
        Init();
        // A later Init may interrupt a tinted count, so the colour is read from the label only the
        // first time and put back afterwards; otherwise the tint could become the resting colour.
        if (firstInitCompleted) currentValueText.Colour = currentValueColor;
        else currentValueColor = currentValueText.Colour;
        this.currentValuePostfix = currentValuePostfix;
        this.timeToFill = timeToFill;
        this.shortendEncoding = shortendEncoding;
        this.decimalPoint = decimalPoint;
        this.formatAsCountdown = formatAsCountdown;
        this.changeColorWhenValueChanges = changeColorWhenValueChanges;
        currentDiff = 0;
        targetValue = currentValue;
        this.currentValue = currentValue;
        WriteText();
        firstInitCompleted = true;
    }

    /// <summary>More is worse: the number is an opponent's.</summary>
    public bool IsFoes { get; init; }

    public override void SetValue(uint newValue)
    {
        // A rise is good unless the number is a foe's: from 10 to 15 gives PositiveColor, but
        // NegativeColor with IsFoes.
        if (changeColorWhenValueChanges)
            currentValueText.Colour =
                currentValue == newValue ? currentValueColor
                : currentValue < newValue != IsFoes ? LabelText.PositiveColor
                : LabelText.NegativeColor;
        targetValue = newValue;
        // Measured from the number shown now, so a new target in mid-count takes the full time
        // again.
        currentDiff = Math.Abs(newValue - currentValue);
    }

    /// <summary>
    /// Exact equality is reachable, as Approach stops on the target itself and a double holds every
    /// uint exactly.
    /// </summary>
    public override bool IsFinished() => currentValue == targetValue;

    public override void OnUpdate()
    {
        if (currentValue != targetValue)
        {
            // From 100 to 400 in 0.3 seconds, a frame of 0.03 seconds adds 30.
            currentValue = Approach<double>(currentValue, targetValue, FrameTime / timeToFill * currentDiff);
            WriteText();
        }
        if (changeColorWhenValueChanges && IsFinished()) currentValueText.Colour = currentValueColor;
    }

    public override void ForceFinish()
    {
        currentValue = targetValue;
        if (changeColorWhenValueChanges) currentValueText.Colour = currentValueColor;
    }

    void WriteText()
    {
        // The fraction is cut off, so 7.9 on the way to 8 still reads 7.
        uint value = (uint)currentValue;
        currentValueText.Text = formatAsCountdown ? DateUtil.FormatAsCountdown(0, 0, value) : Number(value) + currentValuePostfix;
    }

    string Number(uint value)
    {
        if (decimalPoint == 0 || shortendEncoding && value == 0) // nothing has no digits that matter
            return shortendEncoding ? NumberUtil.NumberWithShortendEncoding(value, false) : NumberUtil.NumberWithSeparator(value);
        // With decimals asked for, the value counts hundredths: 1234 stands for 12.34.
        decimal number = value / 100m;
        return shortendEncoding
            ? NumberUtil.ToStringWithSignificantDigits(number, decimalPoint + 1)
            : NumberUtil.ToStringWithRoundedDecimals(number, decimalPoint);
    }
}
