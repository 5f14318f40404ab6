/*
 * Splits a fill bar into levels, so that one change of value can run through several fills. Level
 * and value are joined into one position, counted from the start of the first level; the bar moves
 * that position and splits it again. Level lengths come from the thresholds in maxValues or, if
 * there are none, from targetMaxValue. The bar's Init resets all this, so levels are added after
 * it.
 */
namespace Quenmara;

public partial class FillBar
{
    uint currentLevel;
    uint targetLevel;
    uint levelCount = 1;

    /// <summary>Where each level ends, counted from the start of the first; empty when all are equally long.</summary>
    ArraySegment<uint> maxValues = [];

    Action<uint>? onLevelChangeHandler;
    string currentValueForMaxLevel = "";
    string maxValueForMaxLevel = "";
    bool animatableMaxValue;

    bool HasLevels => levelCount > 1;
    bool HasVariableLevels => maxValues.Count > 0;
    bool IsLastLevel => HasLevels && currentLevel == levelCount - 1;

    void ResetLevels()
    {
        levelCount = 1;
        currentLevel = targetLevel = 0;
        maxValues = [];
        onLevelChangeHandler = null;
        currentValueForMaxLevel = maxValueForMaxLevel = "";
        animatableMaxValue = false;
    }

    /// <summary>After Init: levels that are each as long as the maximum given there.</summary>
    public void AddFixedLevels(
        uint currentLevel, uint levelCount, Action<uint>? onLevelChangeHandler = null, string currentValueForMaxLevel = "", string maxValueForMaxLevel = "")
    {
        this.currentLevel = targetLevel = currentLevel;
        this.levelCount = levelCount;
        this.onLevelChangeHandler = onLevelChangeHandler;
        this.currentValueForMaxLevel = currentValueForMaxLevel;
        this.maxValueForMaxLevel = maxValueForMaxLevel;
        // Init has already drawn the bar as one without levels, and only the last level looks
        // different from that.
        if (!IsLastLevel) return;
        ShowFill();
        ShowValue();
    }

    /// <summary>After Init, whose value is the one within the current level: levels that end at ascending thresholds.</summary>
    public void AddVariableLevels(
        uint currentLevel, ArraySegment<uint> maxValues, Action<uint>? onLevelChangeHandler = null,
        string currentValueForMaxLevel = "", string maxValueForMaxLevel = "", bool animatableMaxValue = false)
    {
        this.maxValues = maxValues;
        this.animatableMaxValue = animatableMaxValue;
        // One level more than thresholds: the last begins where the final threshold ends.
        AddFixedLevels(currentLevel, (uint)maxValues.Count + 1, onLevelChangeHandler, currentValueForMaxLevel, maxValueForMaxLevel);
        currentMaxValue = targetMaxValue = LevelSize(currentLevel);
        ShowFill();
        ShowLevelMaxValue();
    }

    uint LevelSize(uint level)
    {
        // With thresholds 100 and 250, level 0 is 100 long and level 1 is 150. Level 2, the last,
        // has no end; its 0 makes ShowFill draw a full bar.
        if (level == maxValues.Count) return 0;
        return level == 0 ? maxValues[0] : maxValues[(int)level] - maxValues[(int)level - 1];
    }

    /// <summary>The distance from the start of the first level.</summary>
    public decimal CalculatePosition(decimal value, uint level)
    {
        // Level 0 has no threshold before it to add. With 100 and 250, a value of 30 in level 1
        // lies at 130.
        if (level == 0) return value;
        return value + (HasVariableLevels ? maxValues[(int)level - 1] : unchecked(level * targetMaxValue));
    }

    public void CalculateLevelAndValue(decimal position, out decimal value, out uint level)
    {
        if (!HasLevels) (level, value) = (0, position);
        else if (HasVariableLevels)
        {
            // A miss gives the complement of the index of the next larger threshold, which is the
            // level itself. With 100 and 250, position 180 gives level 1 and value 80; position
            // 100 is a hit and already starts level 1 at 0.
            int found = maxValues.AsSpan().BinarySearch((uint)position);
            int reached = found >= 0 ? found + 1 : ~found;
            level = (uint)reached;
            value = reached == 0 ? position : position - maxValues[reached - 1];
        }
        else
        {
            level = (uint)(position / targetMaxValue);
            value = position - level * targetMaxValue;
        }
    }

    void OnLevelChanged()
    {
        if (HasVariableLevels && maxValueText != null)
        {
            targetMaxValue = LevelSize(currentLevel);
            // An animated maximum keeps its old current value here, and OnUpdate moves it to the
            // new target.
            if (!animatableMaxValue || IsLastLevel) currentMaxValue = targetMaxValue;
            ShowLevelMaxValue();
        }
        // Called once per step with the level reached, even if the step passed several.
        onLevelChangeHandler?.Invoke(currentLevel);
    }

    void ShowLevelMaxValue()
    {
        if (IsLastLevel && maxValueText != null) maxValueText.Text = maxValueForMaxLevel;
        else ShowMaxValue();
    }
}
