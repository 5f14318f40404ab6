using System.Numerics;

namespace Quenmara.Engine;

/// <summary>How a window is sized, and how the stage lies in a window of any shape.</summary>
public static class Window
{
    static readonly Vector2 UsualSize = new(1280, 720);

    /// <summary>As large as fits, in the middle, with bars beside it.</summary>
    public static Matrix3x2 StagePlace(int width, int height)
    {
        float scale = MathF.Min(width / Stage.Size.X, height / Stage.Size.Y);
        var free = new Vector2(width, height) - Stage.Size * scale;
        return Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(MathF.Round(free.X / 2), MathF.Round(free.Y / 2));
    }

    /// <summary>The part of the window that the stage takes.</summary>
    public static Box StageBox(Matrix3x2 place)
    {
        var size = Stage.Size * place.M11;
        return new(place.M31, place.M32, size.X, size.Y);
    }

    /// <summary>A new window takes two thirds of a large monitor; on a small one it leaves room for the system's own bars.</summary>
    public static Vector2 StartSize(Vector2 monitor)
    {
        var room = monitor * 0.9f;
        var wanted = Vector2.Max(UsualSize, Stage.Size * Fit(monitor * 2 / 3));
        return wanted * MathF.Min(1, MathF.Min(room.X / wanted.X, room.Y / wanted.Y));

        static float Fit(Vector2 room) => MathF.Min(room.X / Stage.Size.X, room.Y / Stage.Size.Y);
    }
}
