namespace Quenmara.Engine.Synthesis;

/// <summary>White noise, the same at every start.</summary>
sealed class Noise
{
    uint seed = 1;

    public float Next() => (int)(seed = seed * 1664525 + 1013904223) / 2147483648f;

    public void Fill(Span<float> tone)
    {
        foreach (ref float x in tone) x = Next();
    }
}
