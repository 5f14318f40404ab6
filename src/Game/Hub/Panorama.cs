namespace Quenmara;

/// <summary>A view of the hub that is one wide picture; it counts as loaded as soon as the picture is ready.</summary>
public abstract class Panorama(string pictureName) : HubView
{
    readonly Image picture = new(pictureName) { Patient = true, Size = Stage.Size };

    protected override bool IsReady => picture.IsReady;

    protected override void Build() => Add(picture);
}
