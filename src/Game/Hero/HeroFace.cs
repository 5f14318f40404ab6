using SkiaSharp;

namespace Quenmara;

/// <summary>A hero's head that looks out of a frame: hair, ears and horns may stand over the upper edge. It doesn't move.</summary>
public sealed class HeroFace : Node
{
    /// <summary>Parts of an outfit that would hide the hair.</summary>
    static readonly string[] behindHead = ["torso-cape", "torso-halo"];

    readonly ResourceManager resources;
    readonly Figure figure;

    /// <summary>Where the head can be seen: in the frame, and over its upper part in a curve that leaves horns and ears whole.</summary>
    readonly SKPath window;
    readonly Box aroundWindow;

    public HeroFace(ResourceManager resources, float size)
    {
        this.resources = resources;
        Size = new(size);
        float edge = size * 0.12f, beside = size * 0.2f; // the frame has room for a face in its middle only
        float narrow = size * 0.42f, wide = size * 0.06f;
        using var outline = new SKPathBuilder();
        outline.AddRoundRect(new(edge, -size, size - edge, size - edge), edge, edge);
        outline.MoveTo(edge, narrow);
        outline.QuadTo(edge, wide, -beside, wide);
        outline.LineTo(-beside, -size);
        outline.LineTo(size + beside, -size);
        outline.LineTo(size + beside, wide);
        outline.QuadTo(size - edge, wide, size - edge, narrow);
        outline.Close();
        window = outline.Detach();
        aroundWindow = new(-beside, -size, size + 2 * beside, 2 * size);
        Add(figure = new(resources.skeletonDataAsset[(int)Hero.Sex.Man]) { Feet = new(size * 0.462f, size * 2.669f), Scale = size / 158 });
    }

    public void Show(HeroLook look, Skin skin)
    {
        var (sex, race, head, _) = look;
        var skeleton = resources.skeletonDataAsset[(int)sex];
        if (figure.Skeleton != skeleton) figure.Skeleton = skeleton;
        SpineHero.SetupSpineSlotsForSkeleton(figure, Item.Slot.Torso, skin.id, skin.type, sex);
        foreach (string behind in behindHead) figure.Dress(behind, ""); // nothing is called so
        SpineHero.SetupHeadForSkeleton(figure, sex, race, head);
    }

    protected override void PaintContent(Painter painter)
    {
        painter.Clip(aroundWindow);
        painter.Canvas.ClipPath(window, antialias: true);
        PaintChildren(painter);
        painter.Unclip();
    }

    protected override void OnDestroy() => window.Dispose();
}
