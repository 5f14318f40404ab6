using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Quenmara.Engine;

/// <summary>One font: the shapes of its letters, and how they follow one another.</summary>
sealed class FontFile
{
    // One letter, one shape: a text that appears letter by letter, or has a caret in it, can't use joined ones.
    static readonly Feature[] Features = [new(new Tag('l', 'i', 'g', 'a'), 0), new(new Tag('c', 'l', 'i', 'g'), 0)];

    [ThreadStatic] static HarfBuzzSharp.Buffer? buffer;

    readonly SKTypeface typeface;
    readonly HarfBuzzSharp.Font font;
    readonly float unit;

    public FontFile(string file)
    {
        typeface = SKTypeface.FromFile(file) ?? throw new FileNotFoundException("The program lacks a font.", file);
        // By its path HarfBuzz doesn't find it on Windows, if there are other letters than English ones in that.
        using var blob = typeface.OpenStream(out int index).ToHarfBuzzBlob();
        using var face = new Face(blob, index);
        font = new(face);
        font.SetScale(face.UnitsPerEm, face.UnitsPerEm);
        font.SetFunctionsOpenType();
        unit = 1f / face.UnitsPerEm;
    }

    public bool Has(char letter) => font.TryGetNominalGlyph(letter, out _);

    /// <summary>The font for drawing. Letters keep their exact widths, so a text breaks alike at every scale.</summary>
    public SKFont At(float size) => new(typeface, size) { Subpixel = true, Hinting = SKFontHinting.Slight, Edging = SKFontEdging.Antialias };

    /// <summary>Adds the shapes of some letters, measured in sizes of the font.</summary>
    public void Shape(ReadOnlySpan<char> letters, int start, int length, int run, float size, List<Glyph> glyphs)
    {
        buffer ??= new();
        buffer.ClearContents();
        buffer.AddUtf16(letters, start, length);
        buffer.Direction = Direction.LeftToRight;
        buffer.Script = Script.Latin;
        font.Shape(buffer, Features);
        var shapes = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        float scale = unit * size;
        for (int i = 0; i < shapes.Length; i++)
            glyphs.Add(new((ushort)shapes[i].Codepoint, (int)shapes[i].Cluster, run,
                places[i].XOffset * scale, -places[i].YOffset * scale, places[i].XAdvance * scale));
    }
}
