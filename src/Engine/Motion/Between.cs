namespace Quenmara.Engine;

/// <summary>A number that chance picks from a range; a plain number is always itself.</summary>
public readonly record struct Between(float Low, float High)
{
    public static implicit operator Between(float value) => new(value, value);

    public float Pick(Random random) => Low + (High - Low) * random.NextSingle();
}
