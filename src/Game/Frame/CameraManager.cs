using System.Numerics;

namespace Quenmara;

/// <summary>Sizes the cameras, and tells the current game scene when a frame has been rendered.</summary>
public sealed class CameraManager
{
    public const float DefaultCameraSize = 5.4f;

    /// <summary>Half the stage's width in world units.</summary>
    const float HalfWorldWidth = 9.6f;

    GameManager gameManager = null!;

    public Camera localCamera = Camera.Full;
    public Camera advisorCamera = Camera.Full;
    public Camera particlesPreviewCamera = Camera.Full;

    public float scale;

    public void OnStart(GameManager gameManager)
    {
        this.gameManager = gameManager;
        ScaleCameraSize();
    }

    /// <summary>Screens are laid out on the stage, which has one size whatever the window's.</summary>
    public void ScaleCameraSize()
    {
        scale = SizeFor(Stage.Size);
        localCamera = localCamera with { Size = scale };
        advisorCamera = advisorCamera with { Size = scale };
        particlesPreviewCamera = particlesPreviewCamera with { Size = scale };
    }

    /// <summary>The world keeps its width on a screen of any shape.</summary>
    public static float SizeFor(Vector2 screen) => (float)Math.Round(screen.Y * HalfWorldWidth / screen.X, 2);

    public void ResetCameraSize() => localCamera = localCamera with { Size = DefaultCameraSize };

    public float GetProportions() => localCamera.Size / DefaultCameraSize;

    public void AfterRender()
    {
        if (gameManager.active) gameManager.gameSceneManager.currentScene?.AfterRender();
    }

    /// <summary>From the area in which a player draws a symbol to the one in which it is scored.</summary>
    public static Vector3 ConvertSymbolOnScreenToOffScreenPosition(
        Vector3 onScreenWorldPoint, Vector3 onScreenPosition, float onScreenXSize, float onScreenYSize,
        Vector3 offScreenPosition, float offScreenXSize, float offScreenYSize) => new(
            (onScreenWorldPoint.X - onScreenPosition.X) * offScreenXSize / onScreenXSize + offScreenPosition.X,
            (onScreenWorldPoint.Y - onScreenPosition.Y) * offScreenYSize / onScreenYSize + offScreenPosition.Y,
            0);
}
