using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>The font files, which lie in a folder beside the program; each is read when it is first needed.</summary>
public static class Fonts
{
    // Skia's own 2 MB are too few for a screen whose texts grow: each size has letters of its own.
    const int LetterCacheBytes = 16 << 20;

    static readonly Lazy<FontFile>[] Files = [.. Enum.GetValues<Font>().Select(font => new Lazy<FontFile>(() => Open(font)))];

    static Fonts() => SKGraphics.SetFontCacheLimit(LetterCacheBytes);

    /// <summary>
    /// Opens the fonts in the background. Before its first one, Skia looks through all that the system has, which can take
    /// longer than everything else at the start of a program.
    /// </summary>
    public static void Prepare() => Task.Run(() => Array.ForEach(Files, file => _ = file.Value));

    /// <summary>Whether every font can show the letter; one that is missing would be a hollow box.</summary>
    public static bool Has(char letter) => Array.TrueForAll(Files, file => file.Value.Has(letter));

    internal static FontFile File(Font font) => Files[(int)font].Value;

    static FontFile Open(Font font) => new(Path.Combine(AppContext.BaseDirectory, "fonts", $"Roboto-{font}.ttf"));
}
