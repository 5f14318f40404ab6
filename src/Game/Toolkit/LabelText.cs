using System.Collections.Immutable;
using SkiaSharp;

namespace Quenmara;

/// <summary>What the number and string helpers do to a label.</summary>
public static class LabelText
{
    public static readonly SKColor NegativeColor = new(242, 64, 64);
    public static readonly SKColor PositiveColor = new(120, 237, 89);
    public static readonly SKColor EqualColor = new(89, 199, 242);

    const float RoomBetweenLines = 7 / 6f;

    /// <summary>By <see cref="Element.ElementType"/>.</summary>
    static readonly ImmutableArray<string> elementsOnParchment = ["#C41200", "#9A1FAE", "#8C6900", "#2C7D00", "#00739A"];

    /// <summary>The colours of the elements were chosen for dark panels: on parchment their names are darker.</summary>
    public static string OnParchment(string text) =>
        LanguageManager.ElementColors.Zip(elementsOnParchment).Aggregate(text, (changed, colours) => changed.Replace(colours.First, colours.Second));

    extension(NumberUtil)
    {
        /// <summary>A difference: green with a plus, red with a minus.</summary>
        public static void NumberWithSeparatorWithColorCoding(int number, Label label)
        {
            label.Colour = number < 0 ? NegativeColor : PositiveColor;
            label.Text = (number < 0 ? "" : "+") + NumberUtil.NumberWithSeparator(number);
        }

        /// <summary>A value that stays as it is.</summary>
        public static void NumberWithSeparatorWithEqualColorCoding(int number, Label label)
        {
            label.Colour = EqualColor;
            label.Text = NumberUtil.NumberWithSeparator(number);
        }
    }

    extension(StringUtil)
    {
        /// <summary>Pads the text to a width in half characters, so that labels of different lengths line up.</summary>
        public static void AlignAndPad(Label label, StringUtil.AlignMode alignMode, uint targetLength, uint minimumLength)
        {
            uint width = StringUtil.StringLengthInWhiteSpaces(label.Text);
            if (alignMode == StringUtil.AlignMode.Right)
            {
                label.Text = Narrow(targetLength - width) + label.Text;
                return;
            }
            uint filled = Math.Max(width, minimumLength);
            if (alignMode == StringUtil.AlignMode.Middle) filled += (targetLength - filled + 1) / 2; // the odd one goes to the left
            label.Text = $"{Narrow(filled - width)}{label.Text}<alpha=#00>{new string(StringUtil.SpecialWhiteSpace, (int)(targetLength - filled))}";
        }

        /// <summary>Fixes the letters at the largest size at which so many lines fit the label.</summary>
        public static float SetFontSize(Label label, uint lineCount)
        {
            label.Stage?.root.Arrange(); // its size may come from a layout
            var probe = new Label
            {
                Text = lineCount == 1 ? "dummy " : string.Concat(Enumerable.Repeat("\n!", (int)lineCount - 1)),
                Style = label.Style with { LineSpacing = label.Style.LineSpacing * RoomBetweenLines },
                Size = label.Size,
                Lines = (int)lineCount,
            };
            label.Lines = 0;
            label.Style = label.Style with { Size = probe.LetterSize };
            return probe.LetterSize;
        }
    }

    static string Narrow(uint count) => new('\u00A0', (int)count);
}
