using SkiaSharp;

namespace Quenmara;

/// <summary>One of many bonuses: in full colour with a ring round it if the hero has it, with its level if that is to come.</summary>
public sealed class BonusIcon : Button
{
    static readonly Tint missing = new(new SKColor(153, 153, 153));

    public BonusIcon(LanguageManager texts, Player player, string pictureName, uint unlockLevel, bool isHeld, Action pressed)
    {
        Size = new(104, 160);
        Pressed = pressed;
        if (isHeld) Add(new Image("Hero/GemFocus") { Floats = true, Place = new(-5, 15, 114, 114) });
        Add(new Image(pictureName) { Floats = true, Place = new(4, 24, 96, 96), Tint = isHeld ? null : missing });
        if (player.heroLevel < unlockLevel)
            Add(new Label($"{texts.heroProfileLevelRequirement} {unlockLevel}")
            {
                Floats = true, Style = Theme.Outlined(24) with { Colour = Theme.Gold }, Align = TextAlign.Middle, Lines = 1, Place = new(-4, 124, 112, 34),
            });
    }
}
