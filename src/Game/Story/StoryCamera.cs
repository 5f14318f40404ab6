using System.Numerics;

namespace Quenmara;

/// <summary>Where the player looks at the story map. It can be dragged and thrown, as long as there is something to see.</summary>
public sealed class StoryCamera(WorldView world, Func<Vector2, bool> isWorthSeeing)
{
    /// <summary>The share of a throw's speed that is left after a second, and the speed at which it ends.</summary>
    const float DecelerationRate = 0.05f, Rest = 20;

    /// <summary>How quickly the measured speed of a drag follows the pointer, as a share each second.</summary>
    const float MeasuringHaste = 12;

    Vector2 speed, draggedFrom;

    /// <summary>The point in the middle of the stage, in pixels of the map.</summary>
    public Vector2 Middle { get; private set; }

    public bool IsDragged { get; private set; }

    public Action? Moved { get; set; }

    public void LookAt(Vector2 point)
    {
        speed = Vector2.Zero;
        MoveTo(point);
    }

    /// <summary>On whole pixels: pictures, each rounded for itself, would tremble against each other.</summary>
    void MoveTo(Vector2 point)
    {
        Middle = point;
        var at = WorldLayer.FromPixels(new(MathF.Round(point.X), MathF.Round(point.Y)));
        world.Camera = Camera.Full with { X = at.X, Y = at.Y };
        Moved?.Invoke();
    }

    /// <summary>A press on a map that still glides holds it.</summary>
    public void Hold() => speed = Vector2.Zero;

    public void BeginDrag()
    {
        IsDragged = true;
        draggedFrom = Middle;
    }

    public void EndDrag() => IsDragged = false;

    /// <summary>The map follows the pointer; each direction stops by itself where there would be nothing to see.</summary>
    public void Drag(Vector2 way)
    {
        var wanted = Middle - way;
        if (!isWorthSeeing(new(wanted.X, Middle.Y))) (wanted.X, speed.X) = (Middle.X, 0);
        if (!isWorthSeeing(new(Middle.X, wanted.Y))) (wanted.Y, speed.Y) = (Middle.Y, 0);
        MoveTo(wanted);
    }

    public void Step(float seconds)
    {
        if (IsDragged)
        {
            speed = Vector2.Lerp(speed, (draggedFrom - Middle) / seconds, MathF.Min(1, MeasuringHaste * seconds));
            draggedFrom = Middle;
        }
        else if (speed != Vector2.Zero)
        {
            speed = speed.Length() < Rest ? Vector2.Zero : speed * MathF.Pow(DecelerationRate, seconds);
            Drag(speed * seconds);
        }
    }
}
