using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>Turns a stage into pixels: it is recorded once, then drawn on all cores.</summary>
sealed class Renderer : IDisposable
{
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    readonly Painter painter;
    readonly Recording frame = new();
    readonly Bands rendered;
    readonly Bands enlarged;
    SKPixmap? smaller;
    SKBitmap? smallerMemory;
    SKImage? smallerImage;
    SKRect whole;

    public Renderer(PictureBook pictures)
    {
        painter = new(pictures) { IsRecording = true };
        rendered = new(frame.Draw);
        enlarged = new(canvas => canvas.DrawImage(smallerImage, whole, smooth));
    }

    /// <summary>Fills the pixels, with bars beside the stage. A stage that is higher than the most that may be rendered is scaled up.</summary>
    public void Draw(Stage stage, SKPixmap target, int maxHeight)
    {
        float scale = maxHeight / Window.StageBox(Window.StagePlace(target.Width, target.Height)).Height;
        if (scale >= 1)
        {
            Render(stage, target);
            return;
        }
        Render(stage, Smaller((int)MathF.Round(target.Width * scale), (int)MathF.Round(target.Height * scale)));
        whole = target.Rect;
        enlarged.Draw(target);
    }

    void Render(Stage stage, SKPixmap target)
    {
        var place = Window.StagePlace(target.Width, target.Height);
        var canvas = frame.Begin(target.Rect);
        canvas.Clear(SKColors.Black);
        canvas.ClipRect(Window.StageBox(place), SKClipOperation.Intersect, antialias: false);
        painter.Begin(canvas, place);
        stage.Draw(painter);
        painter.End();
        if (painter.IsBlurred) stage.Redraw();
        frame.End();
        rendered.Draw(target);
    }

    SKPixmap Smaller(int width, int height)
    {
        if (smaller?.Width == width && smaller.Height == height) return smaller;
        ForgetSmaller();
        smallerMemory = new(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        smaller = smallerMemory.PeekPixels();
        smallerImage = SKImage.FromPixels(smaller); // it shows what the memory holds whenever it is drawn
        return smaller;
    }

    void ForgetSmaller()
    {
        smallerImage?.Dispose();
        smaller?.Dispose();
        smallerMemory?.Dispose();
    }

    public void Dispose()
    {
        painter.Dispose();
        frame.Dispose();
        rendered.Dispose();
        enlarged.Dispose();
        ForgetSmaller();
    }
}
