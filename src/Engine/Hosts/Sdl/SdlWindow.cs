using System.Numerics;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Quenmara.Engine;

/// <summary>A window whose pixels are drawn in memory.</summary>
sealed unsafe class SdlWindow : IDisposable
{
    const int IconSize = 128;
    const float UsualDensity = 96;
    const float UsualRefreshRate = 60;

    static readonly Vector2 SmallestSize = new(320, 180);

    readonly SDL_Window* window;
    readonly SDL_Cursor*[] cursors = new SDL_Cursor*[Enum.GetValues<Cursor>().Length];
    Cursor shown;
    SKPixmap pixels = new();
    SessionEnd? sessionEnd;

    public SdlWindow(string title, Vector2? size)
    {
        if (OperatingSystem.IsLinux()) PrepareLinux();
        SDL_SetAppMetadata(title, null, title.ToLowerInvariant());
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO)) throw Failure("no display");
        var (width, height) = Rounded(size ?? StartSize());
        window = SDL_CreateWindow(title, width, height, SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (window == null || SDL_GetWindowSurface(window) == null) throw Failure("no window can be opened");
        SDL_SetWindowMinimumSize(window, (int)SmallestSize.X, (int)SmallestSize.Y);
    }

    /// <summary>Calls back when the person's session ends on Windows, where the program is killed right after. Elsewhere a signal comes.</summary>
    public void OnSessionEnd(Action ending)
    {
        if (OperatingSystem.IsWindows()) sessionEnd = new(window, ending);
    }

    static void PrepareLinux()
    {
        // Otherwise the pixels would go through OpenGL, which takes longer than drawing them where that is done in software too.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
        // With this extension a quick click arrives twice under some window managers.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2", "0");
        // Wayland can't be there without this folder, and its library would complain.
        if (Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") == null) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11");
    }

    static HostException Failure(string what) => new($"{what}: {SDL_GetError()}");

    static (int Width, int Height) Rounded(Vector2 size) => ((int)MathF.Round(size.X), (int)MathF.Round(size.Y));

    static Vector2 StartSize()
    {
        SDL_Rect room;
        return SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &room) ? Window.StartSize(new(room.w, room.h)) : Window.StartSize(Stage.Size);
    }

    public (int Width, int Height) PixelSize
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return (width, height);
        }
    }

    /// <summary>Pixels for each of the units in which the system tells where the pointer is.</summary>
    public float PixelDensity => SDL_GetWindowPixelDensity(window);

    /// <summary>Dots an inch, as far as the system tells.</summary>
    public float Density => SDL_GetWindowDisplayScale(window) * UsualDensity;

    public float RefreshRate
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
            return mode == null || mode->refresh_rate <= 0 ? UsualRefreshRate : mode->refresh_rate;
        }
    }

    public bool IsMinimised => Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED);
    public bool HasFocus => Has(SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS);

    bool Has(SDL_WindowFlags flag) => (SDL_GetWindowFlags(window) & flag) != 0;

    public void SetIcon(Picture picture)
    {
        using var drawing = picture.Read();
        using var image = Baking.Bake(IconSize, IconSize, canvas =>
        {
            canvas.Scale(IconSize / picture.width, IconSize / picture.height);
            canvas.DrawPicture(drawing);
        });
        using var pixels = new SKBitmap(new SKImageInfo(IconSize, IconSize, SKColorType.Bgra8888, SKAlphaType.Unpremul));
        image.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        var icon = SDL_CreateSurfaceFrom(IconSize, IconSize, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(window, icon);
        SDL_DestroySurface(icon);
    }

    /// <summary>The window's own memory; it is another after each change of the window's size.</summary>
    public SKPixmap TakePixels()
    {
        var surface = SDL_GetWindowSurface(window);
        if (surface == null) throw Failure("the window can't be drawn");
        if (surface->pixels == pixels.GetPixels() && surface->w == pixels.Width && surface->h == pixels.Height) return pixels;
        pixels.Dispose();
        return pixels = new(new(surface->w, surface->h, ColorType(surface->format), SKAlphaType.Opaque), surface->pixels, surface->pitch);
    }

    static SKColorType ColorType(SDL_PixelFormat format) => format switch
    {
        SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888 => SKColorType.Bgra8888,
        SDL_PixelFormat.SDL_PIXELFORMAT_XBGR8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888 => SKColorType.Rgba8888,
        SDL_PixelFormat.SDL_PIXELFORMAT_RGB565 => SKColorType.Rgb565,
        _ => throw new HostException($"the display wants colours in a form that can't be drawn: {format}"),
    };

    public void ShowPixels() => SDL_UpdateWindowSurface(window);

    /// <summary>Typed text comes only while it is asked for: until then keys that compose letters do nothing.</summary>
    public void TakeText(bool wanted)
    {
        if (wanted == SDL_TextInputActive(window)) return;
        if (wanted) SDL_StartTextInput(window);
        else SDL_StopTextInput(window);
    }

    public void Show(Cursor cursor)
    {
        if (cursor == shown) return;
        shown = cursor;
        ref var made = ref cursors[(int)cursor];
        if (made == null) made = SDL_CreateSystemCursor(SystemName(cursor));
        SDL_SetCursor(made);
    }

    static SDL_SystemCursor SystemName(Cursor cursor) => cursor switch
    {
        Cursor.Hand => SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER,
        Cursor.Text => SDL_SystemCursor.SDL_SYSTEM_CURSOR_TEXT,
        _ => SDL_SystemCursor.SDL_SYSTEM_CURSOR_DEFAULT,
    };

    public void Dispose()
    {
        pixels.Dispose();
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
