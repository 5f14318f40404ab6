using System.Numerics;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>What a node looks like at this moment, so that it can still be seen to leave when it has gone. Hangs where the node hangs.</summary>
sealed class Afterimage : Node
{
    readonly SKImage image;

    public Afterimage(Node original)
    {
        Size = Stage.Size;
        Pivot = original.ToParent(original.Size / 2) / Size; // it shrinks where it stood
        float scale = original.Stage!.DrawnScale;
        using var recorder = new SKPictureRecorder();
        using var painter = new Painter(original.Stage.pictures);
        var size = Stage.Size * scale;
        painter.Begin(recorder.BeginRecording(new(0, 0, size.X, size.Y)), Matrix3x2.CreateScale(scale));
        original.Paint(painter);
        using var look = recorder.EndRecording();
        image = Baking.Bake((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y), canvas => canvas.DrawPicture(look));
    }

    protected override void Draw(Painter painter) => painter.DrawImage(image, new(0, 0, Width, Height));

    protected override void OnDestroy() => image.Dispose();
}
