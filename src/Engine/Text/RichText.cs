/*
 * Turns tagged text into plain letters and runs of one look, which TextLayout then shapes and
 * draws. Read goes from left to right: text between tags goes to Append, what stands in angle
 * brackets to ReadTag, which changes the current look or adds a picture. Tags still open are kept
 * as ranges into the text, so that a closing tag can work out the look anew from those that
 * remain. One object serves for many texts, as Read first clears what the last one left.
 */
using System.Globalization;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>A text whose tags have been read: its letters, in runs of one look. What is no tag stays as it is written.</summary>
sealed class RichText
{
    /// <summary>
    /// End is exclusive, and each run starts where the one before it ends.
    /// </summary>
    public readonly record struct Run(int Start, int End, Look Look);

    /// <summary>Stands in the letters where a picture is shown.</summary>
    public const char SpriteLetter = '\uFFFC';

    readonly List<char> letters = [];
    readonly List<Run> runs = [];
    readonly List<Range> open = [];
    Look look = Look.Plain;

    /// <summary>
    /// A view into the list itself, not a copy, so it must not be kept across another Read.
    /// </summary>
    public ReadOnlySpan<char> Letters => CollectionsMarshal.AsSpan(letters);
    public ReadOnlySpan<Run> Runs => CollectionsMarshal.AsSpan(runs);

    /// <summary>The text names fonts or pictures, which only a stage knows.</summary>
    public bool NeedsStage { get; private set; }

    public void Read(string text, float size, Stage? stage, bool tagged = true)
    {
        letters.Clear();
        runs.Clear();
        open.Clear();
        look = Look.Plain;
        NeedsStage = false;
        int at = 0;
        while (at < text.Length)
        {
            int tag = tagged ? text.IndexOf('<', at) : -1;
            int end = tag < 0 ? -1 : text.IndexOf('>', tag);
            // Without a closing bracket nothing further can be a tag, and the rest is taken as it
            // is.
            if (end < 0) break;
            Append(text.AsSpan(at, tag - at));
            at = ReadTag(text, (tag + 1)..end, size, stage) ? end + 1 : tag;
            // Only the bracket becomes text and the search goes on right behind it: "a<b<b>c"
            // gives "a<b" and then a bold "c".
            if (at == tag) Append(text.AsSpan(at++, 1));
        }
        Append(text.AsSpan(at));
    }

    void Append(ReadOnlySpan<char> part)
    {
        if (part.IsEmpty) return;
        int start = letters.Count;
        letters.AddRange(part);
        // Looks compare by value, so a tag that changes nothing doesn't split a run.
        if (runs.Count > 0 && runs[^1].Look == look) runs[^1] = runs[^1] with { End = letters.Count };
        else runs.Add(new(start, letters.Count, look));
    }

    bool ReadTag(string text, Range place, float size, Stage? stage)
    {
        var tag = text.AsSpan()[place];
        if (tag.StartsWith("/")) return Close(text, tag[1..], size, stage);
        var name = NameOf(tag, out var value);
        if (name is "sprite")
        {
            AppendSprite(value, stage);
            return true;
        }
        if (!IsKnown(name)) return false;
        open.Add(place);
        look = Wear(look, tag, size, stage);
        return true;
    }

    static bool IsKnown(ReadOnlySpan<char> name) => name is "color" or "alpha" or "size" or "font" or "link" or "b" or "u";

    /// <summary>Ends the latest tag of that name, and lets go on what the others say.</summary>
    bool Close(string text, ReadOnlySpan<char> name, float size, Stage? stage)
    {
        int last = open.Count - 1;
        while (last >= 0 && !NameOf(text.AsSpan()[open[last]], out _).SequenceEqual(name)) last--;
        // A known tag that isn't open vanishes when closed; others, "</sprite>" too, stay as text.
        if (last < 0) return IsKnown(name);
        open.RemoveAt(last);
        look = Look.Plain;
        // Replayed in the order they were opened, since a later tag overrides an earlier one of
        // its kind.
        foreach (var tag in open) look = Wear(look, text.AsSpan()[tag], size, stage);
        return true;
    }

    void AppendSprite(ReadOnlySpan<char> name, Stage? stage)
    {
        NeedsStage = true;
        string spriteName = name.ToString();
        // Added without Append, as each picture needs a run of its own: TextLayout makes one glyph
        // for a whole sprite run.
        runs.Add(new(letters.Count, letters.Count + 1, look with { SpriteName = spriteName, Sprite = stage?.SpriteLookup(spriteName) }));
        letters.Add(SpriteLetter);
    }

    Look Wear(Look look, ReadOnlySpan<char> tag, float size, Stage? stage)
    {
        var name = NameOf(tag, out var value);
        switch (name)
        {
            case "color": return look with { Colour = ColourNamed(value) ?? look.Colour };
            case "alpha": return look with { Alpha = uint.TryParse(value.TrimStart('#'), NumberStyles.HexNumber, null, out uint alpha) ? alpha / 255f : 1 };
            case "size": return look with { Size = SizeNamed(value, size) };
            case "link": return look with { Link = value.ToString() };
            case "b": return look with { Bold = true };
            case "u": return look with { Underlined = true };
            default:
                // Only font tags get here; without a stage, or with an unknown name, the font
                // stays as it was.
                NeedsStage = true;
                return look with { Font = stage?.fonts.GetValueOrDefault(value.ToString()) ?? look.Font };
        }
    }

    /// <summary>The name of a tag, and what it is set to: name=value, name="value", or sprite name="value".</summary>
    static ReadOnlySpan<char> NameOf(ReadOnlySpan<char> tag, out ReadOnlySpan<char> value)
    {
        // The first sign splits, so a link may hold further ones.
        int set = tag.IndexOf('=');
        value = set < 0 ? default : tag[(set + 1)..].Trim('"');
        var name = set < 0 ? tag : tag[..set];
        return name is "sprite name" ? "sprite" : name;
    }

    static float SizeNamed(ReadOnlySpan<char> value, float size)
    {
        bool share = value.EndsWith("%");
        if (!float.TryParse(value.TrimEnd('%'), out float number) || number <= 0) return 1;
        // In a text of size 28, "50%" and "14" both give 0.5.
        return share ? number / 100 : number / size;
    }

    static SKColor? ColourNamed(ReadOnlySpan<char> value)
    {
        switch (value)
        {
            case "white": return SKColors.White;
            case "black": return SKColors.Black;
        }
        if (!value.StartsWith("#") || !uint.TryParse(value[1..], NumberStyles.HexNumber, null, out uint number)) return null;
        // Skia wants alpha in front: "#11223344" becomes 0x44112233, and six digits are made
        // opaque.
        return value.Length switch
        {
            7 => new SKColor(0xFF000000 | number),
            9 => new SKColor(number >> 8 | number << 24),
            _ => null,
        };
    }
}
