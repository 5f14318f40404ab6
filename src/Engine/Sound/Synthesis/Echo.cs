namespace Quenmara.Engine.Synthesis;

/// <summary>Echoes wander from side to side, each softer than the one before.</summary>
static class Echo
{
    public static void AddTo(Mix mix, Score score)
    {
        Span<float> left = mix.Left, right = mix.Right, room = mix.Room, echo = mix.Echo;
        float keep = score.Echo[1];
        int gap = (int)(score.Echo[0] * 60 / score.Tempo * Synth.Rate);
        for (int i = gap; i < echo.Length; i++)
        {
            float near = echo[i - gap], far = i < 2 * gap ? 0 : keep * echo[i - 2 * gap];
            echo[i] += keep * far;
            left[i] += near;
            right[i] += far;
            room[i] += 0.2f * (near + far);
        }
    }
}
