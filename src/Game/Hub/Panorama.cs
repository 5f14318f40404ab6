namespace Quenmara;

/// <summary>A view of the hub that is one wide picture; it counts as loaded as soon as the picture is ready.</summary>
public abstract class Panorama(string pictureName) : Scene
{
    readonly Image picture = new(pictureName) { Patient = true, Size = Stage.Size };

    protected override void Build() => Add(picture);

    public override void LoadScene() => SetSceneStatus(SceneStatus.Loading);

    public override void OnUpdate()
    {
        if (GetSceneStatus() == SceneStatus.Loading && picture.IsReady) SetSceneStatus(SceneStatus.Loaded);
    }

    public override void HandleEscape() { }
}
