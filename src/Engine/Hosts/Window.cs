using System.Numerics;

namespace Quenmara.Engine;

/// <summary>How the stage lies in a window of any shape: as large as fits, in the middle, with bars beside it.</summary>
public static class Window
{
    public static Matrix3x2 StagePlace(int width, int height)
    {
        float scale = MathF.Min(width / Stage.Size.X, height / Stage.Size.Y);
        var free = new Vector2(width, height) - Stage.Size * scale;
        return Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(MathF.Round(free.X / 2), MathF.Round(free.Y / 2));
    }
}
