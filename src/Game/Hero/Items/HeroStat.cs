namespace Quenmara;

/// <summary>One of the hero's values, and what the chosen item changes of it.</summary>
public sealed class HeroStat : TooltipButton
{
    const float Left = 78, Right = 244, Tall = 68;

    /// <summary>From here on the value and its change have no room side by side.</summary>
    const uint LongValue = 100_000;

    readonly string postfix;
    readonly Label value = new() { Style = Theme.Outlined(33), Lines = 1, Size = new(Right - Left, Tall) };
    readonly AnimatedNumbers number;
    readonly Label difference = new() { Style = Theme.Outlined(28), Align = TextAlign.Right, Lines = 1, Floats = true };
    readonly Image keyElement = new("UI/StarFull") { Floats = true, Place = new(40, 36, 30, 30) };

    public HeroStat(string iconName, string postfix = "")
    {
        this.postfix = postfix;
        Size = new(256, Tall);
        Children =
        [
            new Image("Kit/Inset") { Slice = Slice.All(32, 0.7f), Fills = true },
            new Image(iconName) { Floats = true, Place = new(6, 4, 60, 60) },
            keyElement,
            number = new(value) { Floats = true, Position = new(Left, 0) },
            difference,
        ];
    }

    public bool IsKeyElement { set => keyElement.Active = value; }

    /// <summary>What the hero has, at once.</summary>
    public void Show(uint current)
    {
        number.Init(current, postfix);
        difference.Active = false;
        value.Size = new(Right - Left, Tall);
    }

    /// <summary>What it would be with another item, and by how much it would change.</summary>
    public void Compare(uint wanted, int change)
    {
        number.SetValue(wanted);
        number.Join();
        ShowDifference();
        NumberUtil.NumberWithSeparatorWithColorCoding(change, difference);
        difference.Text += postfix;
    }

    /// <summary>What a worn item gives of it.</summary>
    public void ShowShare(uint share)
    {
        ShowDifference();
        NumberUtil.NumberWithSeparatorWithEqualColorCoding((int)share, difference);
        difference.Text += postfix;
    }

    void ShowDifference()
    {
        bool isLong = number.targetValue >= LongValue;
        difference.Active = true;
        difference.Place = isLong ? new(Left, 32, Right - Left, 34) : new(Right - 76, 0, 76, Tall);
        value.Size = isLong ? new(Right - Left, 38) : new(difference.X - Left - 4, Tall);
    }
}
