using System.Runtime.InteropServices;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>
/// What a frame draws, written down once and drawn as often as it is needed. Skia's own objects for it would leave garbage
/// behind in every frame.
/// </summary>
sealed partial class Recording : IDisposable
{
    const string Skia = "libSkiaSharp";

    readonly SKPictureRecorder recorder = new();
    nint picture;

    public SKCanvas Begin(SKRect bounds) => recorder.BeginRecording(bounds);

    public void End()
    {
        Forget();
        picture = EndRecording(recorder.Handle);
    }

    public void Draw(SKCanvas canvas) => DrawPicture(canvas.Handle, picture, 0, 0);

    void Forget()
    {
        if (picture != 0) Unref(picture);
    }

    public void Dispose()
    {
        Forget();
        recorder.Dispose();
    }

    [LibraryImport(Skia, EntryPoint = "sk_picture_recorder_end_recording")]
    private static partial nint EndRecording(nint recorder);

    [LibraryImport(Skia, EntryPoint = "sk_canvas_draw_picture")]
    private static partial void DrawPicture(nint canvas, nint picture, nint matrix, nint paint);

    [LibraryImport(Skia, EntryPoint = "sk_picture_unref")]
    private static partial void Unref(nint picture);
}
