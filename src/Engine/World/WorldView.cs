namespace Quenmara.Engine;

/// <summary>A world that shows on the whole stage. Its camera places it; other cameras can show it in panels.</summary>
public class WorldView : WorldLayer
{
    Camera camera;

    public WorldView()
    {
        Floats = true;
        Camera = Camera.Full;
    }

    public Camera Camera
    {
        get => camera;
        set
        {
            camera = value;
            Scale = camera.Zoom(Stage.Size.Y);
            Position = camera.Middle(Stage.Size);
        }
    }
}
