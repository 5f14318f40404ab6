using System.Numerics;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>A drawing of the game, known by its set and name, sharp at every size.</summary>
public sealed class Picture
{
    public readonly string name;
    public readonly float width;
    public readonly float height;

    /// <summary>Where the upper left corner lies in the figure that this is a part of.</summary>
    readonly Vector2 corner;

    readonly ReadOnlyMemory<byte> recorded;
    SKPicture? drawing;

    internal Picture(string name, Box box, ReadOnlyMemory<byte> recorded)
    {
        this.name = name;
        (width, height) = (box.Width, box.Height);
        corner = box.Position;
        this.recorded = recorded;
    }

    internal Box Box => new(corner.X, corner.Y, width, height);

    /// <summary>The vectors themselves; whoever draws each frame takes a kept image instead.</summary>
    internal SKPicture Drawing
    {
        get
        {
            lock (this) return drawing ??= SKPicture.Deserialize(recorded.Span);
        }
    }
}
