using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Quenmara.Engine;

sealed partial class TextLayout
{
    /// <summary>Letters of one look that follow one another in a line, or a picture, ready to be drawn.</summary>
    readonly record struct Piece(Look Look, SKTextBlob? Letters, SKShader? Shading, Box Area, float Baseline);

    /// <summary>Where the text lies in its box, and how many of its letters show.</summary>
    public readonly record struct Placing(Vector2 Box, TextAlign Align, VerticalAlign VerticalAlign, int Visible);

    // Shares of the size of the letters.
    const float BarDepth = 0.12f, BarHeight = 0.07f, Overhang = 0.25f;

    readonly List<Piece> pieces = [];
    readonly List<ushort> shapes = [];
    readonly List<SKPoint> places = [];
    Placing placed;
    bool isPlaced;
    bool hasOutline;
    Box inked;

    /// <summary>Drops what was made for drawing; it is made again when it is needed.</summary>
    public void Forget()
    {
        DropImage();
        foreach (var piece in pieces)
        {
            piece.Letters?.Dispose();
            piece.Shading?.Dispose();
        }
        pieces.Clear();
        isPlaced = false;
    }

    /// <summary>Draws the text; false if it has to be drawn once more to be sharp, because it was moving.</summary>
    public bool Draw(Painter painter, Placing placing, SKColor colour)
    {
        Place(placing);
        if (IsMoving(painter))
        {
            DrawImage(painter, colour);
            return false;
        }
        Rest();
        bool fades = hasOutline && painter.Alpha < 1; // else the outlines would show through the letters
        var outer = fades ? painter.BeginGroup(inked) : default;
        DrawPieces(painter, colour);
        if (fades) painter.EndGroup(outer);
        return true;
    }

    void DrawPieces(Painter painter, SKColor colour)
    {
        if (hasOutline) foreach (var piece in pieces) DrawOutline(painter, piece);
        foreach (var piece in pieces) DrawPiece(painter, piece, colour);
    }

    /// <summary>What the link tag at a point says, none beside links.</summary>
    public string? LinkAt(Vector2 point, Placing placing)
    {
        Place(placing);
        foreach (var piece in pieces) if (piece.Look.Link != null && piece.Area.Contains(point)) return piece.Look.Link;
        return null;
    }

    void DrawOutline(Painter painter, Piece piece)
    {
        if (piece.Letters == null || OutlineOf(piece.Look) is not { } colour) return;
        colour = Faded(colour, piece.Look);
        float width = style.OutlineWidth * LetterSize * piece.Look.Size;
        if (piece.Look.Underlined)
        {
            var bar = BarOf(piece);
            painter.Fill(new(bar.X - width / 2, bar.Y - width / 2, bar.Width + width, bar.Height + width), colour, width / 2);
        }
        painter.DrawLetters(piece.Letters, colour, width);
    }

    void DrawPiece(Painter painter, Piece piece, SKColor colour)
    {
        var shading = colour == style.Colour ? piece.Shading : null; // a label that was given another colour shows it
        colour = Faded(piece.Look.Colour ?? piece.Look.Font?.Colour ?? colour, piece.Look);
        if (colour.Alpha == 0) return;
        if (piece.Look.Underlined) painter.Fill(BarOf(piece), colour);
        if (piece.Letters != null && shading != null) painter.DrawLetters(piece.Letters, shading, piece.Look.Alpha);
        else if (piece.Letters != null) painter.DrawLetters(piece.Letters, colour);
        else if (piece.Look.Sprite != null) painter.Draw(piece.Look.Sprite, SpriteBox(piece));
    }

    SKColor? OutlineOf(Look look) => look.Font == null ? style.Outline : look.Font.Outline;

    static SKColor Faded(SKColor colour, Look look) => colour.WithAlpha((byte)(colour.Alpha * look.Alpha));

    /// <summary>The underline, on whole units so that it is sharp.</summary>
    Box BarOf(Piece piece)
    {
        float size = LetterSize * piece.Look.Size;
        return new(piece.Area.X, MathF.Round(piece.Baseline + BarDepth * size), piece.Area.Width, MathF.Max(1, MathF.Round(BarHeight * size)));
    }

    Box SpriteBox(Piece piece)
    {
        float height = SpriteHeight * LetterSize * piece.Look.Size;
        float middle = piece.Baseline - (Ascent - Descent) / 2 * LetterSize * piece.Look.Size;
        return new(piece.Area.X, middle - height / 2, piece.Area.Width, height);
    }

    void Place(Placing placing)
    {
        if (isPlaced && placed == placing) return;
        Forget();
        (placed, isPlaced, hasOutline) = (placing, true, false);
        float top = Free(placing.Box.Y, Size.Y, (int)placing.VerticalAlign);
        for (int i = 0; i < lines.Count; i++)
        {
            float height = HeightOf(i) * LetterSize;
            PlaceLine(lines[i], new(Margin + Free(placing.Box.X - 2 * Margin, lines[i].Width * LetterSize, (int)placing.Align), top), height);
            top += height;
        }
        inked = InkedBox();
    }

    /// <summary>The box that holds all that is drawn: outlines and some letters stand out of their lines.</summary>
    Box InkedBox()
    {
        if (pieces.Count == 0) return default;
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var piece in pieces)
            (low, high) = (Vector2.Min(low, piece.Area.Position), Vector2.Max(high, piece.Area.Position + piece.Area.Size));
        var margin = new Vector2(LetterSize * Overhang);
        (low, high) = (low - margin, high + margin);
        return new(low.X, low.Y, high.X - low.X, high.Y - low.Y);
    }

    /// <summary>The room before something that lies at the start, in the middle or at the end.</summary>
    static float Free(float room, float taken, int align) => (room - taken) * align / 2;

    void PlaceLine(Line line, Vector2 corner, float height)
    {
        float baseline = corner.Y + height - Descent * line.Height * LetterSize;
        float pen = corner.X;
        for (int i = line.Start; i < line.End;)
        {
            float start = pen, inked = pen;
            int run = glyphs[i].Run;
            for (; i < line.End && glyphs[i].Run == run; i++)
            {
                var glyph = glyphs[i];
                var place = new SKPoint(pen + glyph.X * LetterSize, baseline + glyph.Y * LetterSize);
                pen += glyph.Width * LetterSize;
                if (glyph.Letter >= placed.Visible || rich.Letters[glyph.Letter] is ' ' or '\n') continue;
                shapes.Add(glyph.Id);
                places.Add(place);
                inked = pen;
            }
            if (inked > start)
            {
                var look = rich.Runs[run].Look;
                pieces.Add(new(look, Letters(look), Shading(look, baseline), new(start, corner.Y, inked - start, height), baseline));
            }
            shapes.Clear();
            places.Clear();
        }
    }

    /// <summary>Over the height of a capital. Letters that a tag colours are of one colour.</summary>
    SKShader? Shading(Look look, float baseline)
    {
        const float Capital = 0.71f;
        if (style.Shade is not { } shade || look.Colour != null || look.Font != null) return null;
        return SKShader.CreateLinearGradient(new(0, baseline - Capital * LetterSize * look.Size), new(0, baseline), [style.Colour, shade], SKShaderTileMode.Clamp);
    }

    SKTextBlob? Letters(Look look)
    {
        if (look.SpriteName != null) return null;
        hasOutline |= OutlineOf(look) != null;
        using var font = Fonts.File(FontOf(look)).At(LetterSize * look.Size);
        using var builder = new SKTextBlobBuilder();
        builder.AddPositionedRun(CollectionsMarshal.AsSpan(shapes), font, CollectionsMarshal.AsSpan(places));
        return builder.Build();
    }
}
