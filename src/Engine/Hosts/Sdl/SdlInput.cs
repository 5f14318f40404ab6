using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Quenmara.Engine;

/// <summary>Hands what the person does with mouse, finger and keys on to the stage.</summary>
sealed unsafe class SdlInput(SdlWindow window, Stage stage)
{
    /// <summary>Outside of everything that a stage shows.</summary>
    static readonly Vector2 Nowhere = new(-10_000);

    public bool WantsToQuit { get; private set; }
    public bool MemoryIsLow { get; private set; }

    /// <summary>Takes all that has happened since the last call.</summary>
    public void Take()
    {
        MemoryIsLow = false;
        SDL_Event happened;
        while (SDL_PollEvent(&happened)) Handle(happened);
    }

    /// <summary>Typed text is asked for while a field has the focus.</summary>
    public void FollowFocus() => window.TakeText(stage.keyboard.Focus != null);

    void Handle(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT: WantsToQuit = true; break;
            case SDL_EventType.SDL_EVENT_LOW_MEMORY: MemoryIsLow = true; break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE: stage.pointer.Move(Nowhere); break;
            // SDL reports a finger as a mouse, too, so both come this way.
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION: stage.pointer.Move(OnStage(e.motion.x, e.motion.y)); break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.Button == SDLButton.SDL_BUTTON_LEFT: stage.pointer.Press(OnStage(e.button.x, e.button.y)); break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT: Release(e.button); break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL: stage.pointer.Wheel(OnStage(e.wheel.mouse_x, e.wheel.mouse_y), e.wheel.y); break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN: Press(e.key); break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT: stage.keyboard.Type(e.text.GetText() ?? ""); break;
            // Resized, uncovered, given the focus: the window, or the frame around it, wants a new picture.
            case >= SDL_EventType.SDL_EVENT_WINDOW_FIRST and <= SDL_EventType.SDL_EVENT_WINDOW_LAST: stage.Redraw(); break;
        }
    }

    void Release(in SDL_MouseButtonEvent e)
    {
        stage.pointer.Release(OnStage(e.x, e.y));
        if (e.which == SDL_TOUCH_MOUSEID) stage.pointer.Move(Nowhere); // a finger that is lifted isn't over anything
    }

    Vector2 OnStage(float x, float y)
    {
        var (width, height) = window.PixelSize;
        Matrix3x2.Invert(Window.StagePlace(width, height), out var toStage);
        return Vector2.Transform(new Vector2(x, y) * window.PixelDensity, toStage);
    }

    void Press(in SDL_KeyboardEvent e)
    {
        bool command = (e.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0;
        var key = command ? Command(e.key) : Plain(e.key);
        bool isHeld = e.repeat && key is (Key.Escape or Key.Enter); // a key held down closes one panel, not all of them
        if (key != Key.None && !isHeld) stage.keyboard.Press(key, (e.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0);
    }

    static Key Plain(SDL_Keycode key) => key switch
    {
        SDL_Keycode.SDLK_ESCAPE => Key.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        _ => Key.None,
    };

    static Key Command(SDL_Keycode key) => key switch
    {
        SDL_Keycode.SDLK_A => Key.SelectAll,
        SDL_Keycode.SDLK_C => Key.Copy,
        SDL_Keycode.SDLK_X => Key.Cut,
        SDL_Keycode.SDLK_V => Key.Paste,
        _ => Key.None,
    };
}
