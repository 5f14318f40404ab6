using System.Numerics;
using System.Runtime.InteropServices;

namespace Quenmara.Engine;

/// <summary>
/// A text set in lines. Its letters are shaped once, as shares of the size: breaking it anew, or trying smaller letters
/// until it fits, is only adding up widths.
/// </summary>
sealed partial class TextLayout
{
    /// <summary>Some glyphs, the width that they fill, and the height of the largest, as shares of the text's size.</summary>
    readonly record struct Line(int Start, int End, float Width, float Height);

    // Capitals stand in the middle of a line, and there is room for the accents above them.
    const float Ascent = 0.94f, Descent = 0.23f;
    const float SpriteHeight = 1.15f;
    const float SmallestShare = 0.2f;
    const int ShrinkingSteps = 8;
    const float Slack = 0.01f;

    readonly RichText rich = new();
    readonly List<Glyph> glyphs = [];
    readonly List<Line> lines = [];
    TextStyle style = new();
    Vector2 room;
    int mostLines;

    /// <summary>The size of the letters, after shrinking.</summary>
    public float LetterSize { get; private set; }

    /// <summary>The room that the lines take, outlines included.</summary>
    public Vector2 Size { get; private set; }

    public int LineCount => lines.Count;
    public int LetterCount => rich.Letters.Length;

    /// <summary>How many letters stand in the lines above this one.</summary>
    public int LettersAbove(int line) => line < lines.Count ? glyphs[lines[line].Start].Letter : LetterCount;

    public bool NeedsStage => rich.NeedsStage;

    /// <summary>How far the outline stands out at either side.</summary>
    float Margin => style.Outline == null ? 0 : style.OutlineWidth * LetterSize / 2;

    public void Set(string text, TextStyle style, Stage? stage, bool tagged = true)
    {
        this.style = style;
        rich.Read(text, style.Size, stage, tagged);
        glyphs.Clear();
        for (int i = 0; i < rich.Runs.Length; i++) Shape(i);
        room = new(float.NaN);
        Forget();
    }

    void Shape(int index)
    {
        var (start, end, look) = rich.Runs[index];
        if (look.SpriteName != null)
        {
            float shape = look.Sprite is { } picture ? picture.width / picture.height : 1;
            glyphs.Add(new(0, start, index, 0, 0, SpriteHeight * look.Size * shape));
            return;
        }
        var file = Fonts.File(FontOf(look));
        for (int at = start; at < end; at++)
        {
            int stop = rich.Letters[at..end].IndexOf('\n');
            int length = stop < 0 ? end - at : stop;
            if (length > 0) file.Shape(rich.Letters, at, length, index, look.Size, glyphs);
            at += length;
            if (stop >= 0) glyphs.Add(new(0, at, index, 0, 0, 0));
        }
    }

    Font FontOf(Look look)
    {
        var font = look.Font?.Font ?? style.Font;
        return look.Bold && font == Font.Medium ? Font.Bold : font;
    }

    /// <summary>Breaks the text for a box; with a limit to its lines, the letters shrink until it fits.</summary>
    public void Fit(Vector2 box, int mostLines)
    {
        if (mostLines == 0) box.Y = float.PositiveInfinity;
        if (mostLines == this.mostLines && (box == room || IsWithin(box, room) && IsWithin(Size, box))) return;
        (room, this.mostLines) = (box, mostLines);
        SetLines(style.Size);
        if (mostLines > 0 && !Fits(box, mostLines)) Shrink();
        Forget();
    }

    public bool Fits(Vector2 box, int mostLines) => IsWithin(Size, box) && (mostLines == 0 || LineCount <= mostLines);

    static bool IsWithin(Vector2 size, Vector2 box) => size.X <= box.X + Slack && size.Y <= box.Y + Slack;

    void Shrink()
    {
        float small = style.Size * SmallestShare, large = style.Size;
        for (int i = 0; i < ShrinkingSteps; i++)
        {
            float middle = (small + large) / 2;
            SetLines(middle);
            if (Fits(room, mostLines)) small = middle;
            else large = middle;
        }
        SetLines(small);
    }

    void SetLines(float size)
    {
        LetterSize = size;
        lines.Clear();
        Break((room.X - 2 * Margin + Slack) / size);
        float width = 0, height = 0;
        for (int i = 0; i < lines.Count; i++)
        {
            width = MathF.Max(width, lines[i].Width);
            height += HeightOf(i);
        }
        Size = lines.Count == 0 ? Vector2.Zero : new(width * size + 2 * Margin, height * size);
    }

    /// <summary>What a line adds to the text's height; the free room lies above its letters.</summary>
    float HeightOf(int line) => (Ascent + Descent) * lines[line].Height * (line == 0 ? 1 : style.LineSpacing);

    void Break(float width)
    {
        var glyphs = CollectionsMarshal.AsSpan(this.glyphs);
        int start = 0, next = 0; // next: where the following line would start if the present one ended at its last gap
        float pen = 0, inked = 0, atGap = 0;
        for (int i = 0; i < glyphs.Length; i++)
        {
            char letter = rich.Letters[glyphs[i].Letter];
            if (letter != ' ' && pen + glyphs[i].Width > width && next > start)
            {
                AddLine(start, next, atGap);
                (start, i, pen, inked) = (next, next - 1, 0, 0);
                continue;
            }
            pen += glyphs[i].Width;
            if (letter != ' ') inked = pen;
            if (letter == '\n')
            {
                AddLine(start, i + 1, inked);
                (start, next, pen, inked) = (i + 1, i + 1, 0, 0);
            }
            else if (IsGap(letter, glyphs, i)) (next, atGap) = (i + 1, inked);
        }
        if (glyphs.Length > 0) AddLine(start, glyphs.Length, inked);
    }

    /// <summary>
    /// A line may end after this letter. An amount and the picture behind it stay together, and so do a word or number of one
    /// sign and the next.
    /// </summary>
    bool IsGap(char letter, ReadOnlySpan<Glyph> glyphs, int index)
    {
        if (index + 1 == glyphs.Length) return false;
        char following = rich.Letters[glyphs[index + 1].Letter];
        return letter switch
        {
            ' ' => following != RichText.SpriteLetter && !EndsShortWord(glyphs, index),
            '-' => index > 0 && char.IsLetter(rich.Letters[glyphs[index - 1].Letter]) && char.IsLetter(following),
            _ => false,
        };
    }

    /// <summary>The word before the gap has one letter or digit only.</summary>
    bool EndsShortWord(ReadOnlySpan<Glyph> glyphs, int gap) =>
        gap > 0 && char.IsLetterOrDigit(rich.Letters[glyphs[gap - 1].Letter]) && (gap == 1 || rich.Letters[glyphs[gap - 2].Letter] is ' ' or '\n');

    void AddLine(int start, int end, float width)
    {
        float height = 0;
        for (int i = start; i < end; i++) height = MathF.Max(height, rich.Runs[glyphs[i].Run].Look.Size);
        if (start == end) height = rich.Runs[^1].Look.Size;
        lines.Add(new(start, end, width, height));
    }
}
