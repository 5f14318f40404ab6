namespace Quenmara;

/// <summary>One of the two rewards that an amulet raises, and what the chosen one would make of it.</summary>
public sealed class RewardBonusButton : Button
{
    readonly Image bonusIcon = new() { Size = new(92) };
    readonly Label value = new() { Style = Theme.Outlined(32), Lines = 1, Size = new(88, 40) };
    readonly AnimatedNumbers number;
    readonly Label difference = new() { Style = Theme.Outlined(28), Lines = 1, Size = new(88, 36) };

    public RewardBonusButton(Action pressed)
    {
        Size = new(184, 92);
        Gap = 4;
        Pressed = pressed;
        number = new(value) { Size = value.Size };
        Children = [bonusIcon, new Column { Children = [number, difference] }];
    }

    public void Show(Item.RewardBonus bonus)
    {
        bonusIcon.PictureName = Item.GetSmallPicture(bonus.type);
        number.Active = bonus.type != Item.RewardBonusType.None;
        number.Init(bonus.value, "%");
        difference.Active = false;
    }

    /// <summary>What the worn amulet gives.</summary>
    public void ShowShare(Item.RewardBonus bonus)
    {
        difference.Active = true;
        NumberUtil.NumberWithSeparatorWithEqualColorCoding((int)bonus.value, difference);
        difference.Text += "%";
    }

    /// <summary>A type that the hero has no bonus of yet is gained as a whole.</summary>
    public void Compare(Item.RewardBonus bonus, int change)
    {
        bonusIcon.PictureName = Item.GetSmallPicture(bonus.type);
        number.Active = difference.Active = true;
        number.SetValue(bonus.value);
        number.Join();
        NumberUtil.NumberWithSeparatorWithColorCoding(change, difference);
        difference.Text += "%";
    }
}
