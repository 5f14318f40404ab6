using System.Numerics;

namespace Quenmara.Engine;

/// <summary>What the pointer did. One object serves all events: take from it what must be kept.</summary>
public sealed class PointerEvent
{
    /// <summary>On the stage, 1920 x 1080.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Where the press began.</summary>
    public Vector2 PressedAt { get; internal set; }

    /// <summary>When it began, on the stage's clock.</summary>
    public double PressedSince { get; internal set; }

    /// <summary>How far the pointer has moved since the last event.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>The wheel's turn, upwards positive.</summary>
    public float Wheel { get; internal set; }

    /// <summary>What is being dragged, none before the pointer has left the threshold.</summary>
    public Node? Dragged { get; internal set; }

    public bool Dragging => Dragged != null;
}
