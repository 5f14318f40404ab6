using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>Turns a stage into pixels: it is recorded once, then drawn on all cores.</summary>
sealed class Renderer(PictureBook pictures) : IDisposable
{
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    readonly Painter painter = new(pictures) { IsRecording = true };
    readonly SKPictureRecorder recorder = new();
    readonly Bands rendered = new();
    readonly Bands enlarged = new();
    SKBitmap? smaller;

    /// <summary>Fills the pixels, with bars beside the stage. A stage that is higher than the most that may be rendered is scaled up.</summary>
    public void Draw(Stage stage, SKPixmap target, int maxHeight)
    {
        float scale = maxHeight / Window.StageBox(Window.StagePlace(target.Width, target.Height)).Height;
        if (scale >= 1)
        {
            Render(stage, target);
            return;
        }
        using var pixels = Smaller((int)MathF.Round(target.Width * scale), (int)MathF.Round(target.Height * scale)).PeekPixels();
        Render(stage, pixels);
        using var image = SKImage.FromPixels(pixels);
        enlarged.Draw(target, canvas => canvas.DrawImage(image, target.Rect, Smooth));
    }

    void Render(Stage stage, SKPixmap target)
    {
        var place = Window.StagePlace(target.Width, target.Height);
        var canvas = recorder.BeginRecording(target.Rect);
        canvas.Clear(SKColors.Black);
        canvas.ClipRect(Window.StageBox(place), SKClipOperation.Intersect, antialias: false);
        painter.Begin(canvas, place);
        stage.Draw(painter);
        painter.End();
        using var frame = recorder.EndRecording();
        rendered.Draw(target, canvas => canvas.DrawPicture(frame));
    }

    SKBitmap Smaller(int width, int height)
    {
        if (smaller?.Width == width && smaller.Height == height) return smaller;
        smaller?.Dispose();
        return smaller = new(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque));
    }

    public void Dispose()
    {
        painter.Dispose();
        recorder.Dispose();
        rendered.Dispose();
        enlarged.Dispose();
        smaller?.Dispose();
    }
}
