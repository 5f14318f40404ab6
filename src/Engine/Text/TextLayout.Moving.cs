using System.Numerics;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>
/// Letters are drawn from their shapes, which Skia keeps for each size: quick and sharp, but not while a text grows or
/// turns, when no two frames share a shape, and letters that snap to pixels tremble. What moves is an image of the text.
/// </summary>
sealed partial class TextLayout
{
    /// <summary>
    /// So many draws at rest, and the image goes. What breathes rests for a moment at each turn, and what shows twice in a
    /// frame seems to rest the second time: neither needs a new image for that.
    /// </summary>
    const int RestingDraws = 8;

    SKImage? image;
    int rested;
    float imageScale;
    SKColor imageColour;
    Vector4 latest, earlier;

    /// <summary>Whether the text is drawn in a size or turn that is new. Two cameras may show it in two, and it still rests.</summary>
    bool IsMoving(Painter painter)
    {
        var matrix = painter.Matrix;
        var present = new Vector4(matrix.M11, matrix.M12, matrix.M21, matrix.M22);
        bool isFirst = latest == default, isKnown = present == latest || present == earlier;
        if (present != latest) (latest, earlier) = (present, latest);
        return !isFirst && !isKnown;
    }

    void DrawImage(Painter painter, SKColor colour)
    {
        rested = 0;
        if (pieces.Count == 0) return;
        float scale = painter.KeptScale;
        if (image == null || imageScale != scale || imageColour != colour)
        {
            DropImage();
            (image, imageScale, imageColour) = (MakeImage(painter, scale, colour), scale, colour);
        }
        painter.DrawImage(image, new(inked.X, inked.Y, image.Width / scale, image.Height / scale));
    }

    SKImage MakeImage(Painter outer, float scale, SKColor colour)
    {
        var size = inked.Size * scale;
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y)));
        using var painter = outer.Another();
        painter.Begin(surface.Canvas, Matrix3x2.CreateTranslation(-inked.Position) * Matrix3x2.CreateScale(scale));
        DrawPieces(painter, colour);
        return surface.Snapshot();
    }

    void Rest()
    {
        if (image != null && ++rested >= RestingDraws) DropImage();
    }

    void DropImage()
    {
        image?.Dispose();
        image = null;
    }
}
