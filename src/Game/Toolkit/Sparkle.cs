namespace Quenmara;

/// <summary>A spark on something precious, which breathes.</summary>
public sealed class Sparkle : Image
{
    public Sparkle(float x, float y, float size) : base("Combat/Spark")
    {
        Place = new(x, y, size, size);
        Add(new Breathing());
    }
}
