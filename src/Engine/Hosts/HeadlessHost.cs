using System.Numerics;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>
/// Runs a game without a display, frame by frame on a clock that the caller moves. It clicks, drags and types like a
/// person, and saves what shows as a picture.
/// </summary>
public sealed class HeadlessHost : Host
{
    readonly SKBitmap screen;
    readonly SKPixmap screenPixels;

    public HeadlessHost(PictureBook pictures, int width = 1920, int height = 1080) : base(pictures)
    {
        pictures.Waits = true;
        screen = new(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        screenPixels = screen.PeekPixels();
    }

    // ---- the machine, as the caller describes it

    public int Memory { get; set; } = 8192;
    public string Language { get; set; } = "en";
    public float DotsAnInch { get; set; } = 96;

    public override (int Width, int Height) ScreenSize => (screen.Width, screen.Height);
    public override float Density => DotsAnInch;
    public override int SystemMemoryMB => Memory;
    public override string SystemLanguage => Language;

    /// <summary>The address that the game opened last.</summary>
    public string? OpenedAddress { get; private set; }

    public bool HasQuit { get; private set; }

    protected override void Open(string address) => OpenedAddress = address;

    public override void Quit()
    {
        if (HasQuit) return;
        HasQuit = true;
        Quitting();
    }

    // ---- time

    /// <summary>Frames until something holds; fails with the reason given if it takes longer than a minute.</summary>
    public void RunUntil(Func<bool> condition, string what)
    {
        for (double until = stage.time.Now + 60; !condition(); Frame())
            if (stage.time.Now > until) throw new TimeoutException($"still waiting after a minute: {what}");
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

    /// <summary>Only one of so many frames is drawn, besides those that are looked at: a long play passes several times as fast.</summary>
    public int FramesPerPicture { get; set; } = 1;

    protected override bool IsSeen => stage.time.Frame % FramesPerPicture == 0;

    public override void Draw() => Draw(screenPixels);

    public SKColor Pixel(int x, int y)
    {
        Look();
        return screen.GetPixel(x, y);
    }

    /// <summary>What shows, or a part of it, in pixels, as an image of its own.</summary>
    public SKImage Take(SKRectI part)
    {
        Look();
        using var pixels = new SKBitmap();
        screen.ExtractSubset(pixels, part);
        return SKImage.FromBitmap(pixels); // copied, as the screen will change
    }

    void Look() { if (FramesPerPicture > 1 && stage.NeedsDrawing) Draw(); }

    public void Save(string file)
    {
        Draw();
        using var stream = File.Create(file);
        bool isSmall = Path.GetExtension(file) == ".jpg";
        screen.Encode(stream, isSmall ? SKEncodedImageFormat.Jpeg : SKEncodedImageFormat.Png, isSmall ? 88 : 100);
    }

    public override void Dispose()
    {
        base.Dispose();
        screenPixels.Dispose();
        screen.Dispose();
    }
}
