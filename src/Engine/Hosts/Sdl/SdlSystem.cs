/*
 * Wraps SDL's global calls in plain .NET values and keeps no state of its own.
 */
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Quenmara.Engine;

/// <summary>What the system does for a program apart from its window.</summary>
static unsafe class SdlSystem
{
    public static int MemoryMB => SDL_GetSystemRAM();

    public static string Language
    {
        get
        {
            using var locales = SDL_GetPreferredLocales();
            // The name is copied into a managed string before the list is freed; a null or empty
            // list gives "en".
            return locales is { Count: > 0 } ? Marshal.PtrToStringUTF8((nint)locales[0].language)! : "en";
        }
    }

    public static string GetClipboard() => SDL_GetClipboardText() ?? "";
    public static void SetClipboard(string text) => SDL_SetClipboardText(text);
    public static void Open(string address) => SDL_OpenURL(address);

    /// <summary>
    /// A tick is 100 ns, so 1 ms is 10,000 ticks or 1,000,000 ns.
    /// </summary>
    public static void Sleep(TimeSpan time) => SDL_DelayNS((ulong)time.Ticks * TimeSpan.NanosecondsPerTick);
    /// <summary>
    /// Null leaves the event queued for SdlInput.Take.
    /// </summary>
    public static void WaitForEvent() => SDL_WaitEvent(null);

    /// <summary>The same as closing the window; from any thread.</summary>
    public static void AskToQuit()
    {
        SDL_Event quit = default;
        quit.type = (uint)SDL_EventType.SDL_EVENT_QUIT;
        // SDL copies the event, so a local will do; it also wakes WaitForEvent.
        SDL_PushEvent(&quit);
    }
}
