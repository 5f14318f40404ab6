using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>A drawing of the game, known by its set and name, sharp at every size.</summary>
public sealed class Picture
{
    public readonly string name;
    public readonly float width;
    public readonly float height;

    readonly ReadOnlyMemory<byte> recorded;
    SKPicture? drawing;

    internal Picture(string name, float width, float height, ReadOnlyMemory<byte> recorded)
    {
        this.name = name;
        this.width = width;
        this.height = height;
        this.recorded = recorded;
    }

    /// <summary>The vectors themselves; whoever draws each frame takes a kept image instead.</summary>
    internal SKPicture Drawing
    {
        get
        {
            lock (this) return drawing ??= SKPicture.Deserialize(recorded.Span);
        }
    }
}
