namespace Quenmara;

/// <summary>
/// A progress bar that moves to its new value and maximum. With levels it fills several times in a row; at the last
/// level it is full and shows that level's texts instead of numbers.
/// </summary>
public partial class FillBar : ValueAnimatable<uint>
{
    public readonly Image image;
    public readonly Label? currentValueText;
    public readonly Label? maxValueText;
    public readonly Image? icon;

    public uint targetValue;
    public uint targetMaxValue;
    decimal currentValue;
    decimal currentMaxValue;

    FillBarStyle style = FillBarStyle.Default;
    decimal rangeForTimeToFill;
    decimal minRangeForTimeToFill;

    /// <summary>The parts belong to the screen, which has placed them; the bar only writes to them.</summary>
    public FillBar(Image image, Label? currentValueText = null, Label? maxValueText = null, Image? icon = null)
    {
        this.image = image;
        this.currentValueText = currentValueText;
        this.maxValueText = maxValueText;
        this.icon = icon;
        foreach (var part in new Node?[] { image, icon, currentValueText, maxValueText })
            if (part is { Parent: null }) Add(part);
    }

    public void Init(uint currentValue, uint maxValue, FillBarStyle? style = null)
    {
        Init();
        this.currentValue = targetValue = currentValue;
        currentMaxValue = targetMaxValue = maxValue;
        this.style = style ?? FillBarStyle.Default;
        rangeForTimeToFill = 0;
        ResetLevels();
        ShowFill();
        ShowValue();
        ShowMaxValue();
    }

    public override void SetValue(uint newValue) => SetValue(newValue, 0);

    public void SetValue(uint newValue, uint newLevel)
    {
        if (newValue == targetValue && newLevel == targetLevel) return;
        targetValue = newValue;
        targetLevel = newLevel;
        if (!style.ConstantTimeToFillMaxValue) rangeForTimeToFill = ValueDistance;
        else LimitSpeed();
    }

    public void SetMaxValue(uint newMaxValue)
    {
        if (newMaxValue == targetMaxValue) return;
        targetMaxValue = newMaxValue;
        if (style.ConstantTimeToFillMaxValue) LimitSpeed();
        else if (!ValueMoves) rangeForTimeToFill = MaxValueDistance; // no value has set a pace
    }

    /// <summary>By the longer way of the two, or a small new one would slow down a long one that is under way.</summary>
    void LimitSpeed()
    {
        if (style.MinTimeToFill > 0)
            minRangeForTimeToFill = Math.Max(ValueDistance, MaxValueDistance) * (decimal)style.TimeToFill / (decimal)style.MinTimeToFill;
    }

    decimal ValueDistance => Math.Abs(CalculatePosition(targetValue, targetLevel) - CalculatePosition(currentValue, currentLevel));
    decimal MaxValueDistance => Math.Abs(targetMaxValue - currentMaxValue);

    bool ValueMoves => currentValue != targetValue || currentLevel != targetLevel;
    bool MaxValueMoves => currentMaxValue != targetMaxValue;

    public override bool IsFinished() => !ValueMoves && !MaxValueMoves;

    public override void OnUpdate()
    {
        if (style.ConstantTimeToFillMaxValue) rangeForTimeToFill = WholeTravel();
        decimal step = (decimal)(FrameTime / style.TimeToFill) * rangeForTimeToFill;
        if (ValueMoves) MoveValue(step);
        if (MaxValueMoves)
        {
            currentMaxValue = Approach(currentMaxValue, targetMaxValue, step);
            ShowMaxValue();
        }
        ShowFill();
    }

    decimal WholeTravel()
    {
        // A maximum that starts or ends at 0 would never get there by its own share.
        decimal travel = HasLevels ? CalculatePosition(0, levelCount - 1) : Math.Max(1, Math.Max(currentMaxValue, targetMaxValue));
        return style.MinTimeToFill > 0 ? Math.Min(travel, minRangeForTimeToFill) : travel;
    }

    void MoveValue(decimal step)
    {
        uint shownLevel = currentLevel;
        decimal target = CalculatePosition(targetValue, targetLevel);
        decimal position = Approach(CalculatePosition(currentValue, currentLevel), target, step);
        if (position == target) (currentValue, currentLevel) = (targetValue, targetLevel); // a full level is not yet the next one
        else CalculateLevelAndValue(position, out currentValue, out currentLevel);
        if (currentLevel != shownLevel) OnLevelChanged();
        ShowValue();
    }

    void ShowFill() => image.Fill = IsLastLevel || currentMaxValue == 0 ? 1 : (float)Math.Clamp(currentValue / currentMaxValue, 0, 1);

    void ShowValue()
    {
        if (currentValueText == null) return;
        currentValueText.Text = IsLastLevel
            ? currentValueForMaxLevel
            : (style.CurrentValueOverride ?? NumberUtil.NumberWithSeparator((uint)currentValue)) + style.CurrentValuePostfix;
    }

    void ShowMaxValue()
    {
        if (maxValueText == null) return;
        string number = NumberUtil.NumberWithSeparator((uint)currentMaxValue);
        maxValueText.Text = string.IsNullOrWhiteSpace(style.MaxValuePrefix) ? number : $"{style.MaxValuePrefix} {number}";
    }
}
