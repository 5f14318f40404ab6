namespace Quenmara.Engine;

/// <summary>What a kind of figure is made of: bones, slots that carry drawings, and animations. Any number of figures share it.</summary>
public sealed class Skeleton
{
    /// <summary>The room that the figure takes, where (0, 0) is the ground between its feet.</summary>
    public readonly Box box;

    internal readonly Bone[] bones;

    /// <summary>From the back to the front.</summary>
    internal readonly Slot[] slots;

    /// <summary>The values of a <see cref="FigurePose"/> in which nothing has moved.</summary>
    internal readonly float[] rest;

    readonly IReadOnlyDictionary<string, Picture> pictures;
    readonly Dictionary<string, Animation> animations;

    internal Skeleton(
        Box box, Bone[] bones, Slot[] slots, float[] rest, IReadOnlyDictionary<string, Picture> pictures, Dictionary<string, Animation> animations)
    {
        (this.box, this.bones, this.slots, this.rest) = (box, bones, slots, rest);
        (this.pictures, this.animations) = (pictures, animations);
    }

    /// <summary>Reads what a skeleton's file holds. The drawings that its slots may show are given by their names.</summary>
    public static Skeleton Read(ReadOnlyMemory<byte> json, IReadOnlyDictionary<string, Picture> pictures) => new SkeletonReader(json, pictures).Read();

    public IEnumerable<string> Animations => animations.Keys;

    public bool Has(string animation) => animations.ContainsKey(animation);

    internal Animation Animation(string name) =>
        animations.TryGetValue(name, out var animation) ? animation : throw new ArgumentException($"the skeleton has no animation {name}", nameof(name));

    internal Picture? Picture(string name) => pictures.GetValueOrDefault(name);
}
