using System.Numerics;

namespace Quenmara;

/// <summary>Stands with its tip over what has something ready, and collects it.</summary>
public sealed class CollectBubble : Button
{
    public CollectBubble(float width, float height)
    {
        Size = new(width, height);
        Pivot = new(0.5f, 1);
        Floats = Breathes = true;
        Active = false;
    }

    public string PictureName { set => Look = new(value, value); }

    /// <summary>It jumps up once, and then waits.</summary>
    public void Show()
    {
        if (!Active) this.Arrive();
    }

    /// <summary>Where what it held comes out.</summary>
    public Vector2 Heart => ToStage(new(Width / 2, Height * 0.4f));
}
