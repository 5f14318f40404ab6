namespace Quenmara;

/// <summary>A hero's head that looks out of a frame: its hair may stand over the upper edge. It doesn't move.</summary>
public sealed class HeroFace : Node
{
    /// <summary>Parts of an outfit that would hide the hair.</summary>
    static readonly string[] behindHead = ["torso-cape", "torso-halo"];

    readonly ResourceManager resources;
    readonly Figure figure;

    public HeroFace(ResourceManager resources, float size)
    {
        this.resources = resources;
        Size = new(size);
        float edge = size * 0.12f; // the frame has room for a face in its middle only
        Add(new Clipped
        {
            Place = new(edge, -size, size - 2 * edge, 2 * size - edge), Corner = edge,
            Children = [figure = new(resources.skeletonDataAsset[(int)Hero.Sex.Man]) { Feet = new(size * 0.462f - edge, size * 3.669f), Scale = size / 158 }],
        });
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
}
