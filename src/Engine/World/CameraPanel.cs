using System.Numerics;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>Shows a world that lives elsewhere through a camera of its own. A world that stands still is drawn only once.</summary>
public sealed class CameraPanel(WorldLayer world) : Node
{
    Camera camera = Camera.Full;
    SKImage? kept;
    bool isOld = true;

    public Camera Camera { get => camera; set { if (camera != value) { camera = value; ShowAnew(); } } }

    protected override void OnEnter() => world.ContentChanged += OnWorldChanged;

    protected override void OnLeave()
    {
        world.ContentChanged -= OnWorldChanged;
        Forget();
    }

    void OnWorldChanged() { if (!isOld) ShowAnew(); }

    void ShowAnew()
    {
        isOld = true;
        Changed();
    }

    protected override void Draw(Painter painter)
    {
        if (Width <= 0 || Height <= 0) return;
        if (painter.IsScout)
        {
            if (isOld || kept == null) PaintWorld(painter);
            return;
        }
        float scale = painter.KeptScale;
        int width = (int)MathF.Round(Width * scale), height = (int)MathF.Round(Height * scale);
        if (isOld || kept != null && (kept.Width != width || kept.Height != height)) Forget();
        // What has just changed may do so again in the next frame: an image of it would be made in vain.
        if (!isOld && kept == null && painter.CanKeep(PaintWorld)) kept = Keep(width, height, scale);
        isOld = false;
        if (kept != null)
        {
            painter.DrawImage(kept, new(0, 0, Width, Height));
            return;
        }
        painter.IsPatient = true;
        PaintWorld(painter);
        painter.IsPatient = false;
    }

    SKImage Keep(int width, int height, float scale)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        using var painter = new Painter(Stage!.pictures);
        painter.Begin(surface.Canvas, Matrix3x2.CreateScale(scale));
        PaintWorld(painter);
        return surface.Snapshot();
    }

    /// <summary>Cut off at the edges: a large world draws only what can be seen.</summary>
    void PaintWorld(Painter painter)
    {
        painter.Clip(new(0, 0, Width, Height));
        world.Paint(painter, camera, Size);
        painter.Unclip();
    }

    void Forget()
    {
        kept?.Dispose();
        kept = null;
    }
}
