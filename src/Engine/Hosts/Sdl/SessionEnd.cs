using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Quenmara.Engine;

/// <summary>
/// Tells when the person's session ends on Windows. Nobody asks a program to quit there: each of its windows gets a message,
/// which SDL passes over, and once these are answered the program is killed.
/// </summary>
sealed unsafe partial class SessionEnd
{
    const int ProcedureIndex = -4;
    const uint EndSession = 0x16;

    delegate nint Procedure(nint window, uint message, nint isEnding, nint reason);

    readonly Procedure procedure; // kept: Windows holds no more than its address
    readonly nint former;
    readonly Action ending;

    public SessionEnd(SDL_Window* window, Action ending)
    {
        this.ending = ending;
        procedure = Handle;
        nint handle = SDL_GetPointerProperty(SDL_GetWindowProperties(window), SDL_PROP_WINDOW_WIN32_HWND_POINTER, 0);
        former = SetWindowLongPtr(handle, ProcedureIndex, Marshal.GetFunctionPointerForDelegate(procedure));
    }

    nint Handle(nint window, uint message, nint isEnding, nint reason)
    {
        if (message == EndSession && isEnding != 0) ending();
        return CallWindowProc(former, window, message, isEnding, reason);
    }

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLongPtr(nint window, int index, nint value);

    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint CallWindowProc(nint procedure, nint window, uint message, nint first, nint second);
}
