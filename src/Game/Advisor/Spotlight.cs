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

    readonly Node control;
    readonly Glow light = new("Kit/Halo") { Fills = false };

    public Spotlight(Node control)
    {
        this.control = control;
        Touchable = false;
        Children = [light];
    }

    protected override void OnEnter() => Follow();

    void IStep.Step(FrameTime time) => Follow();

    void Follow()
    {
        bool shines = control.ActiveInTree;
        if (shines && !light.Active || light.Width == 0) Surround();
        light.Active = shines;
        light.Position = control.StageBox.Middle - light.Size / 2;
    }

    /// <summary>Measured at rest: a control that breathes would have its light drawn anew in every frame.</summary>
    void Surround()
    {
        if (control.Parent is not { } parent) return;
        var size = Vector2.Abs(parent.ToStage(control.Position + control.Size) - parent.ToStage(control.Position));
        float side = MathF.Min(size.X, size.Y), reach = Math.Clamp(side * ReachShare, LeastReach, MostReach);
        light.Size = size + new Vector2(2 * reach);
        light.Slice = Slice.All(PictureRadius - 0.5f, MathF.Min(side / 2 + reach, LargestCorner) / PictureRadius);
    }
}
