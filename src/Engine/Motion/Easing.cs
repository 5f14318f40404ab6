namespace Quenmara.Engine;

public static class Easing
{
    /// <summary>The share of the way, where u is the share of the time, 0 to 1.</summary>
    public static float At(this Ease ease, float u) => ease switch
    {
        Ease.Soft => u * u * (3 - 2 * u),
        Ease.Line => u,
        Ease.In => u * u,
        Ease.Out => u * (2 - u),
        Ease.Over => 1 + (u - 1) * (u - 1) * (2.7f * (u - 1) + 1.7f),
        _ => 0,
    };
}
