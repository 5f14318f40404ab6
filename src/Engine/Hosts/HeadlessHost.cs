using System.Numerics;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>
/// Runs a game without a display, frame by frame on a clock that the caller moves. It clicks, drags and types like a
/// person, and saves what shows as a picture.
/// </summary>
public sealed class HeadlessHost : IDisposable
{
    public const float FrameSeconds = 1 / 60f;

    public readonly Stage stage;
    readonly Painter painter;
    readonly SKSurface surface;
    readonly Matrix3x2 stagePlace;

    /// <summary>The game's main loop, run once a frame.</summary>
    public Action MainLoop { get; set; } = () => { };

    /// <summary>Runs after a frame was drawn.</summary>
    public Action AfterRender { get; set; } = () => { };

    public HeadlessHost(PictureBook pictures, int width = 1920, int height = 1080)
    {
        pictures.Waits = true;
        stage = new(pictures);
        painter = new(pictures);
        surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        stagePlace = Window.StagePlace(width, height);
    }

    public void Frame(float seconds = FrameSeconds)
    {
        stage.Advance(seconds, MainLoop);
        if (stage.NeedsDrawing) Draw();
        AfterRender();
    }

    /// <summary>Frames until so much time has passed.</summary>
    public void Run(double seconds)
    {
        for (double until = stage.time.Now + seconds - FrameSeconds / 2; stage.time.Now < until;) Frame();
    }

    /// <summary>Frames until something holds; fails with the reason given if it takes longer than a minute.</summary>
    public void RunUntil(Func<bool> condition, string what)
    {
        for (double until = stage.time.Now + 60; !condition(); Frame())
            if (stage.time.Now > until) throw new TimeoutException($"still waiting after a minute: {what}");
    }

    public void Draw()
    {
        surface.Canvas.Clear(SKColors.Black);
        painter.Begin(surface.Canvas, stagePlace);
        stage.Draw(painter);
        painter.End();
    }

    // ---- a person's hands

    public void Click(Vector2 point)
    {
        stage.pointer.Move(point);
        stage.pointer.Press(point);
        Frame();
        stage.pointer.Release(point);
        Frame();
    }

    public void Click(Node node) => Click(node.StageBox.Middle);

    public void Drag(Vector2 from, Vector2 to, int frames = 10)
    {
        stage.pointer.Move(from);
        stage.pointer.Press(from);
        Frame();
        for (int i = 1; i <= frames; i++)
        {
            stage.pointer.Move(Vector2.Lerp(from, to, i / (float)frames));
            Frame();
        }
        stage.pointer.Release(to);
        Frame();
    }

    public void Type(string text)
    {
        stage.keyboard.Type(text);
        Frame();
    }

    public void Press(Key key, bool shift = false)
    {
        stage.keyboard.Press(key, shift);
        Frame();
    }

    // ---- pictures

    public SKColor Pixel(int x, int y)
    {
        using var pixels = surface.PeekPixels();
        return pixels.GetPixelColor(x, y);
    }

    public void Save(string file)
    {
        Draw();
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        png.SaveTo(stream);
    }

    public void Dispose()
    {
        stage.Dispose();
        painter.Dispose();
        surface.Dispose();
    }
}
