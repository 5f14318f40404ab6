namespace Quenmara.Engine;

/// <summary>The pictures of a slot during an animation; the keys tell the number of the present one.</summary>
readonly record struct Showing(KeyTrack Keys, Picture?[] Pictures)
{
    public Picture? At(float time) => Pictures[(int)Keys.At(time)];
}
