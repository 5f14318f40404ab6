using SkiaSharp;
using Svg.Skia;

namespace Quenmara.Tools;

/// <summary>A recorded drawing, and where it lies in the figure that it is a part of.</summary>
sealed record Drawing(string Name, SKRect Box, byte[] Data)
{
    /// <summary>Records a drawing as it is; none if it can't be read.</summary>
    public static Drawing? Whole(string name, string text)
    {
        using var svg = new SKSvg();
        return svg.FromSvg(text) is { } picture ? new(name, picture.CullRect, Bytes(picture)) : null;
    }

    /// <summary>Records only the part of the drawing that it covers; its upper left corner is at the point given.</summary>
    public static Drawing? Cropped(string name, string text, SKPoint corner)
    {
        using var svg = new SKSvg();
        if (svg.FromSvg(text) is not { } picture) return null;
        var covered = Coverage.Of(picture);
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(covered.Size));
        canvas.Translate(-covered.Left, -covered.Top);
        canvas.DrawPicture(picture);
        using var cropped = recorder.EndRecording();
        covered.Offset(corner);
        return new(name, covered, Bytes(cropped));
    }

    static byte[] Bytes(SKPicture picture)
    {
        using var data = picture.Serialize();
        return data.ToArray();
    }

    public void Write(BinaryWriter writer)
    {
        writer.Write(Name);
        writer.Write(Box.Left);
        writer.Write(Box.Top);
        writer.Write(Box.Width);
        writer.Write(Box.Height);
        writer.Write(Data.Length);
        writer.Write(Data);
    }
}
