using System.Numerics;
using Quenmara.Engine;
using SkiaSharp;

namespace Quenmara.Tools;

/// <summary>
/// Pictures of what a host shows, in equal distances, side by side with their times, so that motion can be judged without
/// a display. It begins shortly before the screen stands, so that what arrives is seen arriving. A ring is the pointer, a
/// dot its press.
/// </summary>
sealed class Film : IDisposable
{
    const double SecondsBefore = 0.8;
    const int Columns = 4, Width = 480, Gap = 4, StampHeight = 24;

    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    readonly HeadlessHost host;
    readonly SKRectI part;
    readonly SKSizeI size;
    readonly double interval;
    readonly int picturesBefore, length;
    readonly List<(SKImage Picture, double Time)> shots = [];
    double due;
    bool isRolling;

    /// <param name="part">What is filmed, in pixels of the screen.</param>
    /// <param name="interval">The seconds between two pictures.</param>
    public Film(HeadlessHost host, SKRectI part, double seconds, double interval)
    {
        (this.host, this.part, this.interval) = (host, part, interval);
        size = new(Width, Width * part.Height / part.Width);
        picturesBefore = (int)Math.Round(SecondsBefore / interval);
        length = picturesBefore + (int)Math.Round(seconds / interval);
        host.AfterRender += Watch;
    }

    public bool IsFull => shots.Count == length;

    /// <summary>The screen stands: from here on every picture is kept.</summary>
    public void Roll() => isRolling = true;

    void Watch()
    {
        double now = host.stage.time.Now;
        if (now < due || IsFull) return;
        due = now + interval - Host.FrameSeconds / 2;
        if (!isRolling && shots.Count == picturesBefore)
        {
            shots[0].Picture.Dispose();
            shots.RemoveAt(0);
        }
        shots.Add((Take(), now));
    }

    SKImage Take()
    {
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        using var screen = host.Take(part);
        surface.Canvas.DrawImage(screen, SKRect.Create(size), smooth);

        var pointer = host.stage.pointer;
        var hand = Vector2.Transform(pointer.Position, Window.StagePlace(host.ScreenSize.Width, host.ScreenSize.Height)) - new Vector2(part.Left, part.Top);
        hand *= (float)size.Width / part.Width;
        using var paint = new SKPaint { Color = SKColors.Magenta, IsAntialias = true, IsStroke = true, StrokeWidth = 2 };
        if (pointer.Position != Vector2.Zero) surface.Canvas.DrawCircle(hand.X, hand.Y, pointer.IsDown ? 2 : 6, paint);
        return surface.Snapshot();
    }

    public void Save(string file)
    {
        const float LetterSize = 20;
        int rows = (shots.Count + Columns - 1) / Columns;
        var step = new SKSizeI(size.Width + Gap, size.Height + StampHeight);
        using var sheet = SKSurface.Create(new SKImageInfo(Columns * step.Width - Gap, rows * step.Height));
        using var letters = new SKFont(SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "fonts", "Roboto-Bold.ttf")), LetterSize);
        using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
        sheet.Canvas.Clear(SKColors.Black);
        foreach (var (place, (picture, time)) in shots.Index())
        {
            float x = place % Columns * step.Width, y = place / Columns * step.Height;
            sheet.Canvas.DrawText($"{time - shots[0].Time:0.00} s", x + Gap, y + LetterSize, SKTextAlign.Left, letters, ink);
            sheet.Canvas.DrawImage(picture, x, y + StampHeight, SKSamplingOptions.Default);
        }
        using var whole = sheet.Snapshot();
        using var data = whole.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    public void Dispose()
    {
        foreach (var (picture, _) in shots) picture.Dispose();
    }
}
