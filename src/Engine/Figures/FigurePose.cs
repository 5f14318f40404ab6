using System.Collections.Immutable;
using System.Numerics;

namespace Quenmara.Engine;

/// <summary>How a figure stands at one moment, and what its slots show.</summary>
sealed class FigurePose(Skeleton skeleton)
{
    /// <summary>The channels of a bone, by <see cref="Channel"/>.</summary>
    public static readonly ImmutableArray<float> BoneAtRest = [0, 0, 0, 1, 1];

    public readonly Matrix3x2[] bones = new Matrix3x2[skeleton.bones.Length];
    public readonly Picture?[] pictures = new Picture?[skeleton.slots.Length];

    /// <summary>The channels of all bones, then the opacity of each slot.</summary>
    readonly float[] values = [.. skeleton.rest];

    readonly float[] body = [.. skeleton.rest];
    readonly float[] before = [.. skeleton.rest];

    public static int Place(int bone, Channel channel) => bone * BoneAtRest.Length + (int)channel;

    public float AlphaOf(int slot) => values[Place(bones.Length, 0) + slot];

    /// <summary>Everything where it rests, and the slots with what the figure wears.</summary>
    public void Rest(Picture?[] worn)
    {
        skeleton.rest.CopyTo(values, 0);
        worn.CopyTo(pictures, 0);
    }

    /// <summary>Changes only what the animation moves.</summary>
    public void Add(Animation animation, float time)
    {
        foreach (var (value, keys) in animation.moves) values[value] = keys.At(time);
        foreach (var (slot, showing) in animation.shows) pictures[slot] = showing.At(time);
    }

    /// <summary>Remembers how the body stands as the pose that <see cref="Blend"/> starts from.</summary>
    public void Keep() => body.CopyTo(before, 0);

    /// <summary>Takes the body that share of the way from the kept pose to the present one.</summary>
    public void Blend(float share)
    {
        if (share < 1)
            for (int i = 0; i < values.Length; i++) values[i] = before[i] + (values[i] - before[i]) * share;
        values.CopyTo(body, 0);
    }

    /// <summary>The drawings lie where they belong at rest, so a bone is only the change from there.</summary>
    public void PlaceBones()
    {
        for (int i = 0; i < bones.Length; i++)
        {
            var (parent, pivot) = skeleton.bones[i];
            var bone = values.AsSpan(Place(i, 0), BoneAtRest.Length);
            var change = Matrix3x2.CreateTranslation(-pivot)
                * Matrix3x2.CreateScale(bone[(int)Channel.ScaleX], bone[(int)Channel.ScaleY])
                * Matrix3x2.CreateRotation(bone[(int)Channel.Rotation] * MathF.PI / 180)
                * Matrix3x2.CreateTranslation(pivot.X + bone[(int)Channel.X], pivot.Y + bone[(int)Channel.Y]);
            bones[i] = parent < 0 ? change : change * bones[parent];
        }
    }
}
