using System.Runtime.Intrinsics;

namespace Quenmara.Engine.Synthesis;

/// <summary>The room: a few first reflections run into eight delays that feed each other, each turn duller and softer.</summary>
static class Reverb
{
    const int Memory = 4096;

    static readonly int[] Delays = [1117, 1327, 1559, 1811, 2069, 2371, 2683, 2971];
    static readonly Vector256<float> ToLeft = Vector256.Create(1f, 0, -1, 0, 1, 0, -1, 0);
    static readonly Vector256<float> ToRight = Vector256.Create(0f, 1, 0, -1, 0, 1, 0, -1);

    /// <summary>The room rings for so many seconds.</summary>
    public static void AddTo(Mix mix, float seconds)
    {
        float[] ahead = new float[8 * Memory];
        Span<float> left = mix.Left, right = mix.Right, room = mix.Room, fed = stackalloc float[8];
        var keep = Vector256.Create([.. Delays.Select(delay => MathF.Pow(10, -3 * delay / (seconds * Synth.Rate)))]);
        var dull = Vector256<float>.Zero;
        float rumble = 0;
        for (int i = 0; i < room.Length; i++)
        {
            dull += 0.6f * (Vector256.Create(ahead, 8 * (i & (Memory - 1))) * keep - dull);
            float sound = Sent(room, i - 310) - 0.8f * Sent(room, i - 533) + 0.7f * Sent(room, i - 797) - 0.6f * Sent(room, i - 1100);
            rumble += 0.025f * (sound - rumble) + Synth.Trace;
            (dull + Vector256.Create(0.5f * (sound - rumble) - Vector256.Sum(dull) / 4)).CopyTo(fed);
            for (int n = 0; n < 8; n++) ahead[8 * ((i + Delays[n]) & (Memory - 1)) + n] = fed[(n + 1) & 7]; // each feeds its neighbour
            left[i] += Vector256.Dot(dull, ToLeft);
            right[i] += Vector256.Dot(dull, ToRight);
        }
    }

    static float Sent(ReadOnlySpan<float> room, int i) => i < 0 ? 0 : room[i];
}
