using System.Numerics;

namespace Quenmara;

/// <summary>Golden light behind a control that the advisor speaks of. It follows the control.</summary>
public sealed class Spotlight : Node, IStep
{
    const float LeastReach = 30, MostReach = 110;

    /// <summary>Of the shorter side.</summary>
    const float ReachShare = 0.42f;

    const float LargestCorner = 190;

    /// <summary>The drawing is a circle: cut through its middle, it surrounds any box.</summary>
    const float PictureRadius = 50;

    /// <summary>A control that only breathes keeps its light: it would have to be drawn anew in every frame.</summary>
    const float SmallestChange = 0.05f;

    readonly Node control;
    readonly Glow light = new("Kit/Halo") { Fills = false, Active = false };
    Box solid;
    float surrounded;

    public Spotlight(Node control)
    {
        this.control = control;
        Touchable = false;
        Children = [light];
    }

    /// <summary>Where the control can be touched, on the stage.</summary>
    public Box Lit => Box.Around(
        control.ToStage(solid.Position), control.ToStage(new(solid.Right, solid.Y)), control.ToStage(new(solid.X, solid.Bottom)), control.ToStage(new(solid.Right, solid.Bottom)));

    protected override void OnEnter() => Follow();

    void IStep.Step(FrameTime time) => Follow();

    void Follow()
    {
        bool hasAppeared = control.ActiveInTree && !light.Active;
        light.Active = control.ActiveInTree;
        if (!light.Active) return;
        if (hasAppeared) solid = FindSolid();
        var place = Lit;
        if (MathF.Abs(place.Width - surrounded) > SmallestChange * place.Width) Surround(place.Size);
        light.Position = place.Middle - light.Size / 2;
    }

    /// <summary>A building stands in a square that is mostly empty.</summary>
    Box FindSolid()
    {
        const int Cells = 16;
        var cell = control.Size / Cells;
        Vector2 low = control.Size, high = Vector2.Zero;
        for (int i = 0; i < Cells * Cells; i++)
        {
            var corner = new Vector2(i % Cells, i / Cells) * cell;
            if (!control.Covers(corner + cell / 2)) continue;
            (low, high) = (Vector2.Min(low, corner), Vector2.Max(high, corner + cell));
        }
        return high == Vector2.Zero ? new(0, 0, control.Width, control.Height) : new(low.X, low.Y, high.X - low.X, high.Y - low.Y);
    }

    void Surround(Vector2 size)
    {
        surrounded = size.X;
        float side = MathF.Min(size.X, size.Y), reach = Math.Clamp(side * ReachShare, LeastReach, MostReach);
        light.Size = size + new Vector2(2 * reach);
        light.Slice = Slice.All(PictureRadius - 0.5f, MathF.Min(side / 2 + reach, LargestCorner) / PictureRadius);
    }
}
