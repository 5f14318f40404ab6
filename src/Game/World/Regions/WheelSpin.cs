namespace Quenmara;

/// <summary>
/// How the wheel's arrow turns: at full speed to the top, from there ever slower. Where it rests follows from its first
/// speed alone. Angles are in degrees, against the clock.
/// </summary>
public sealed class WheelSpin(float startingSpeed, float angle)
{
    public const float StepSeconds = 0.015f;

    /// <summary>Speeds that come to rest on a multiplier, by its place among <see cref="VpGenerator.BonusMultiplierValues"/>.</summary>
    static readonly (uint Begin, uint End)[][] speeds =
    [
        [(448, 468), (505, 525), (562, 582), (619, 639)],
        [(420, 440), (534, 554), (590, 610)],
        [(477, 497)],
    ];

    float brakingProgress;
    bool startingPointReached;

    public float Angle { get; private set; } = angle;

    public bool IsOver => brakingProgress > 1;

    public int Section => PlayerWorld.GetVpWheelSection(Angle);

    public static WheelSpin To(uint multiplier, float angle, RandomUtil random)
    {
        var ranges = speeds[VpGenerator.BonusMultiplierValues.IndexOf(multiplier)];
        var (begin, end) = ranges[(int)(random.GetNormalizedRandomValue() * ranges.Length)];
        return new(begin + random.GetNormalizedRandomValue() * (end - begin), angle);
    }

    public void Step()
    {
        const float Turn = 360, Window = 10;
        Angle = (Angle - StepSeconds * startingSpeed * (1 - Math.Clamp(brakingProgress, 0, 1)) + Turn) % Turn;
        if (!startingPointReached)
        {
            if (Angle >= Window) return;
            Angle = 0;
            startingPointReached = true;
        }
        brakingProgress += StepSeconds * (brakingProgress < 0.7 ? 0.4f : 0.1f);
    }
}
