namespace Quenmara.Engine;

/// <summary>Places between the letters of a text that has a single line.</summary>
sealed partial class TextLayout
{
    /// <summary>How far the text reaches before a letter.</summary>
    public float WidthBefore(int letter)
    {
        float width = 0;
        foreach (var glyph in glyphs) if (glyph.Letter < letter) width += glyph.Width;
        return Margin + width * LetterSize;
    }

    /// <summary>The letter before which a caret lies closest to a place.</summary>
    public int LetterAt(float place)
    {
        float pen = Margin;
        foreach (var glyph in glyphs)
        {
            float width = glyph.Width * LetterSize;
            if (place < pen + width / 2) return glyph.Letter;
            pen += width;
        }
        return LetterCount;
    }
}
