using System.Numerics;

namespace Quenmara.Engine;

/// <summary>What one window shows: the tree, its time, its input, and the pictures and fonts that it draws with.</summary>
public sealed class Stage : IDisposable
{
    /// <summary>Every screen is laid out on this size and scaled to the window.</summary>
    public static readonly Vector2 Size = new(1920, 1080);

    public readonly Node root = new() { Name = "root", Size = Size };
    public readonly FrameTime time = new();
    public readonly Tasks tasks = new();
    public readonly Pointer pointer;
    public readonly Keyboard keyboard = new();
    public readonly PictureBook pictures;

    /// <summary>What texts may name in their font tags.</summary>
    public readonly Dictionary<string, NamedFont> fonts = [];

    readonly List<Node> steppers = [];
    int stepping = -1;
    readonly Action dispatch, step;

    /// <summary>Told of an error in a handler, the main loop or a step, which then ends there; without it the error goes on.</summary>
    public Action<Exception>? Caught { get; set; }

    /// <summary>Finds the picture that a text names in a sprite tag.</summary>
    public Func<string, Picture?> SpriteLookup { get; set; }

    public Stage(PictureBook pictures)
    {
        this.pictures = pictures;
        SpriteLookup = pictures.FindInAnySet;
        pointer = new(this);
        (dispatch, step) = (Dispatch, Step);
        root.Show(this);
    }

    /// <summary>Something has changed since the last frame was drawn.</summary>
    public bool NeedsDrawing { get; private set; } = true;

    public void Redraw() => NeedsDrawing = true;

    /// <summary>Pixels a unit when it was last drawn.</summary>
    internal float DrawnScale { get; private set; } = 1;

    /// <summary>One whole frame but for the drawing: input, then the game's main loop, then all that moves by itself.</summary>
    public void Advance(float seconds, Action mainLoop)
    {
        time.Advance(seconds);
        Guard(dispatch);
        Guard(mainLoop);
        Guard(step);
        Arrange();
        keyboard.EndFrame();
        pointer.EndFrame();
    }

    void Guard(Action work)
    {
        try { work(); }
        catch (Exception e) when (Caught != null) { Caught(e); }
    }

    void Dispatch()
    {
        keyboard.Dispatch();
        pointer.Dispatch();
    }

    void Step()
    {
        for (stepping = 0; stepping < steppers.Count; stepping++)
            if (steppers[stepping].ActiveInTree) ((IStep)steppers[stepping]).Step(time);
        stepping = -1;
        tasks.Step(time);
    }

    /// <summary>A layout that sets its gaps by its own size changes what it asks for: it settles in a second pass.</summary>
    internal void Arrange()
    {
        const int Passes = 3;
        for (int i = 0; i < Passes; i++) root.Arrange();
    }

    /// <summary>Draws the tree; the painter knows where the stage lies in its picture.</summary>
    public void Draw(Painter painter)
    {
        Arrange();
        NeedsDrawing = false;
        DrawnScale = painter.Scale;
        root.Paint(painter);
    }

    internal void Entered(Node node) { if (node is IStep) steppers.Add(node); }

    internal void Left(Node node)
    {
        if (node is IStep) Forget(node);
        tasks.End(node);
        pointer.Forget(node);
        keyboard.Forget(node);
    }

    void Forget(Node stepper)
    {
        int index = steppers.IndexOf(stepper);
        steppers.RemoveAt(index);
        if (index <= stepping) stepping--; // one that ends in its own step doesn't cost the next one its turn
    }

    public void Dispose() => root.Destroy();
}
