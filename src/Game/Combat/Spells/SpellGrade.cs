using SkiaSharp;

namespace Quenmara;

/// <summary>How well a spell was drawn, in large letters: the grade, and below it what it is worth.</summary>
public sealed class SpellGrade : Node
{
    public const string Standard = "SymbolEvalStd", Superb = "SymbolEvalSuperb", Auto = "SymbolEvalAuto";

    /// <summary>How long it shows, in seconds.</summary>
    public const double SymbolEvalAnimationLength = 1.5;

    const float Letters = 150;

    static readonly TextStyle grade = Theme.Outlined(Letters) with { Colour = new(0xFF, 0xF4, 0xB4), Shade = new SKColor(0xF8, 0xAE, 0x2A), Outline = new SKColor(0x5A, 0x10, 0x38) };
    static readonly TextStyle bonus = Theme.Outlined(Letters) with { Colour = new(0xB6, 0xF0, 0x3C), Outline = new SKColor(0x0B, 0x3A, 0x26) };

    readonly Label symbolEvalText, symbolEvalBonus;
    readonly ClipPlayer symbolEvalAnimator = new(Coming(Standard, 0.5f, 1), Coming(Superb, 0.2f, 1.06f), Coming(Auto, 0.2f, 1.06f));

    public SpellGrade()
    {
        Place = new(260, 380, 1400, 320);
        Active = Touchable = false;
        Children =
        [
            symbolEvalText = new() { Style = grade, Align = TextAlign.Middle, Lines = 1, Place = new(345, 26, 710, 190) },
            symbolEvalBonus = new() { Style = bonus, Align = TextAlign.Middle, Place = new(0, 184, 1400, 120) },
            symbolEvalAnimator,
        ];
    }

    /// <summary>It comes with an overshoot, stands to be read, and goes upwards.</summary>
    static Clip Coming(string name, float from, float swell) => new(name, (float)SymbolEvalAnimationLength)
    {
        Tracks =
        [
            new(Channel.Scale, [new(0, from, Ease.Over), new(0.3f, 1), new(0.65f, swell), new(1, 1)]),
            new(Channel.Alpha, [new(0, 0, Ease.Out), new(0.12f, 1), new(1.25f, 1), new(1.5f, 0)]),
            new(Channel.Y, [new(0, 0), new(1.25f, 0, Ease.In), new(1.5f, -60)]),
        ],
    };

    /// <summary>The first line is the grade, the second what it is worth.</summary>
    public void Show(string text, string animationName)
    {
        string[] lines = text.Split('\n', 2);
        symbolEvalText.Text = lines[0];
        symbolEvalBonus.Text = lines.Length > 1 ? lines[1] : "";
        Active = true;
        symbolEvalAnimator.Play(animationName);
    }
}
