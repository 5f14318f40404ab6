/*
 * Prepares the run and then loads the scenes of GameManager.GameSceneNames in order. The
 * constructor records the screen size, picks the quality and starts scene 0; after that OnUpdate
 * drives everything. It moves the current load along until done, and OnSceneLoaded waits some
 * frames before the next.
 */
namespace Quenmara;

/// <summary>The first thing on the screen: picks a quality tier, then brings in the parts of the game one after the other.</summary>
public sealed class Loader : Node
{
    public const float MaxProgress = 0.9f;
    public const int FramesBetweenScenes = 5;

    readonly GameRun run;
    uint currentSceneToLoad;
    SceneLoad? currentAsyncOperation;
    bool sceneIsActivating;
    int currentFrameDelay;

    public Loader(GameRun run)
    {
        this.run = run;
        Size = Stage.Size;
        (run.restartState.BaseWidth, run.restartState.BaseHeight) = run.device.ScreenSize;
        PickQuality();
        Children = [new LoaderView()];
        LoadCurrentScene();
    }

    void PickQuality()
    {
        // Walks down from the last row while a row asks for more memory than the device has; row 0
        // is taken whatever it asks.
        var configs = GameManager.QualityConfigs;
        int row = configs.Length - 1;
        while (row > 0 && configs[row].minSystemMemorySize > run.device.SystemMemoryMB) row--;
        run.restartState.QualityConfigIndex = (uint)row;
        run.device.MaxRenderHeight = configs[row].maxScreenHeight;
    }

    void LoadCurrentScene()
    {
        currentAsyncOperation = run.LoadScene(GameManager.GameSceneNames[(int)currentSceneToLoad]);
        sceneIsActivating = false;
        currentFrameDelay = FramesBetweenScenes;
    }

    public void OnUpdate()
    {
        if (currentAsyncOperation is not { } load) return;
        load.OnUpdate();
        if (load.IsDone) OnSceneLoaded();
        else if (!sceneIsActivating && load.Progress >= MaxProgress) sceneIsActivating = load.AllowActivation = true;
    }

    void OnSceneLoaded()
    {
        // Runs on each update once the load is done: five calls count down from 5 to 0, the sixth
        // starts the next scene. After the last scene nothing more happens.
        if (currentFrameDelay > 0) currentFrameDelay--;
        else if (currentSceneToLoad < GameManager.GameSceneNames.Length - 1)
        {
            currentSceneToLoad++;
            LoadCurrentScene();
        }
    }
}
