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

    /// <summary>Finds the picture that a text names in a sprite tag.</summary>
    public Func<string, Picture?> SpriteLookup { get; set; }

    public Stage(PictureBook pictures)
    {
        this.pictures = pictures;
        SpriteLookup = pictures.FindInAnySet;
        pointer = new(this);
        root.Show(this);
    }

    /// <summary>Something has changed since the last frame was drawn.</summary>
    public bool NeedsDrawing { get; private set; } = true;

    public void Redraw() => NeedsDrawing = true;

    /// <summary>One whole frame but for the drawing: input, then the game's main loop, then all that moves by itself.</summary>
    public void Advance(float seconds, Action mainLoop)
    {
        time.Advance(seconds);
        keyboard.Dispatch();
        pointer.Dispatch();
        mainLoop();
        Step();
        Arrange();
        keyboard.EndFrame();
        pointer.EndFrame();
    }

    void Step()
    {
        for (int i = 0; i < steppers.Count; i++) if (steppers[i].ActiveInTree) ((IStep)steppers[i]).Step(time);
        tasks.Step(time);
    }

    /// <summary>A layout that sets its gaps by its own size changes what it asks for: it settles in a second pass.</summary>
    void Arrange()
    {
        const int Passes = 3;
        for (int i = 0; i < Passes; i++) root.Arrange();
    }

    /// <summary>Draws the tree; the painter knows where the stage lies in its picture.</summary>
    public void Draw(Painter painter)
    {
        Arrange();
        NeedsDrawing = false;
        root.Paint(painter);
    }

    internal void Entered(Node node) { if (node is IStep) steppers.Add(node); }

    internal void Left(Node node)
    {
        if (node is IStep) steppers.Remove(node);
        tasks.End(node);
        pointer.Forget(node);
        keyboard.Forget(node);
    }

    public void Dispose() => root.Destroy();
}
