/*
 * Pushes SDL events through a desktop host and checks which calls arrive at a node. Whenever the
 * host calls MainLoop, one deed goes into SDL's queue, and Field writes what reaches it into a
 * shared list of notes. The order of the deeds matters: the press gives Field the focus that the
 * later keys need, and the quit event comes last to end Run.
 */
using System.Numerics;
using Quenmara.Engine;
using SDL;
using static SDL.SDL3;

namespace Quenmara.Tests;

public class DesktopHostTests
{
    /// <summary>Notes what reaches it.</summary>
    sealed class Field(List<string> notes) : Node, IPointerHandler, IWheelHandler, ITextInput
    {
        public void OnPointerDown(PointerEvent e)
        {
            notes.Add($"down {e.Position.X:0} {e.Position.Y:0}");
            // Keys go to the node with the focus, so without this the key deeds would leave no
            // notes.
            Stage!.keyboard.SetFocus(this);
        }

        public void OnPointerUp(PointerEvent e) => notes.Add("up");
        public void OnPointerClick(PointerEvent e) => notes.Add("click");
        public void OnWheel(PointerEvent e) => notes.Add($"wheel {e.Wheel}");
        public void OnText(string text) => notes.Add(text);
        public void OnKey(Key key, bool shift) => notes.Add(shift ? $"shift {key}" : $"{key}");
        public void OnFocus(bool focused) { }
    }

    [Fact]
    public void What_a_person_does_reaches_the_stage()
    {
        // This driver keeps the window in memory, so that no display is needed.
        SDL_SetHintWithPriority(SDL_HINT_VIDEO_DRIVER, "dummy", SDL_HintPriority.SDL_HINT_OVERRIDE);
        using var pictures = new PictureBook();
        using var host = new DesktopHost(pictures, TimeProvider.System, "Test", new Vector2(960, 640));
        var notes = new List<string>();
        host.stage.root.Add(new Field(notes) { Size = Stage.Size, Solid = true });
        host.Quitting = () => notes.Add("quit");
        // The window of 960 by 640 holds a stage of 960 by 540 between bars of 50, so (480, 320)
        // becomes (480 * 2, (320 - 50) * 2) = (960, 540).
        Action[] deeds =
        [
            () => Button(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, 480, 320), // the middle, with bars above and below
            () => Button(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP, 480, 320),
            () => Push(new() { wheel = new() { type = SDL_EventType.SDL_EVENT_MOUSE_WHEEL, y = -1, mouse_x = 480, mouse_y = 320 } }),
            () => Press(SDL_Keycode.SDLK_LEFT, SDL_Keymod.SDL_KMOD_LSHIFT),
            () => Press(SDL_Keycode.SDLK_V, SDL_Keymod.SDL_KMOD_LCTRL),
            () => Press(SDL_Keycode.SDLK_V, SDL_Keymod.SDL_KMOD_NONE), // comes as text
            () => Press(SDL_Keycode.SDLK_ESCAPE, SDL_Keymod.SDL_KMOD_NONE, repeat: true),
            () => Push(new() { type = (uint)SDL_EventType.SDL_EVENT_QUIT }),
        ];
        int next = 0;
        host.MainLoop = () => deeds[next++]();

        host.Run();

        // Two of the eight deeds leave no note, the plain V key and the repeated Escape, while the
        // release of the button leaves two.
        Assert.Equal(["down 960 540", "up", "click", "wheel -1", "shift Left", "Paste", "quit"], notes);
    }

    static void Button(SDL_EventType type, float x, float y) =>
        Push(new() { button = new() { type = type, button = (byte)SDLButton.SDL_BUTTON_LEFT, x = x, y = y } });

    static void Press(SDL_Keycode key, SDL_Keymod mod, bool repeat = false) =>
        Push(new() { key = new() { type = SDL_EventType.SDL_EVENT_KEY_DOWN, key = key, mod = mod, repeat = repeat } });

    /// <summary>
    /// SDL copies the event into its queue, so the pointer to the parameter need not outlive the
    /// call.
    /// </summary>
    static unsafe void Push(SDL_Event happened) => SDL_PushEvent(&happened);
}
