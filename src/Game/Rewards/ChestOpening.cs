/*
 * Runs a small state machine over the chests that wait in the chest manager. OnSetupChest takes a
 * chest and fills the picture, the item and the preview; OnShowing then starts the animation and
 * leaves the state at WaitForInput. From there the figure's callbacks bring in the glow, the sound
 * and the preview, and set canExit. A press then leads to the next set-up or to Finished, which
 * unloads the scene.
 */
namespace Quenmara;

using static ChestOpening.ChestOpeningSceneState;

/// <summary>Opens the waiting chests one after the other, and compares what each holds with what the hero wears.</summary>
public sealed class ChestOpening : Scene
{
    /// <summary>
    /// None and WaitForInput have no case in OnShowing, so nothing moves on from them there; only a
    /// press leaves WaitForInput.
    /// </summary>
    public enum ChestOpeningSceneState : byte { None, SetupChest, AnimateChest, WaitForInput, Finished }

    /// <summary>In seconds after a chest's set-up; a press before was meant for the one before.</summary>
    const double TimeToUnblock = 0.1;

    /// <summary>
    /// The clip of 2 seconds would take about 0.67 at this speed.
    /// </summary>
    const float AnimationSpeedUp = 3;

    Image glow = null!;
    ChestFigure figure = null!;
    DisplayableItem newItem = null!;
    ItemPreview itemPreviewPanel = null!;
    Label tapToContinue = null!;
    Particles sparkles = null!;
    ChestOpeningSceneState chestOpeningSceneState;
    /// <summary>
    /// The chest on show; null until the first set-up after loading, and again when none is left.
    /// </summary>
    ChestManager.Chest? currentChest;
    double loadTime;
    /// <summary>
    /// Both are false between the set-up and the start of the animation, when a press does nothing;
    /// isOpening alone lets it hurry the chest, and canExit lets it go on.
    /// </summary>
    bool canExit, isOpening;

    double FrameNow => gameManager.stage.time.Now;

    protected override void Build()
    {
        // The button fills the stage beneath the figure, the sparkles, the preview and the hint,
        // which are not touchable, so that a press on them still counts.
        Children =
        [
            new Kept { Size = Stage.Size, Children = [new Blocker { Colour = Theme.Night }, new Image("Kit/Dusk") { Size = Stage.Size }, new Blocker { Colour = new(0x32, 0x14, 0x6E, 0xB8) }] },
            glow = new() { Size = Stage.Size, Active = false },
            new Button { Size = Stage.Size, Pressed = OnExitButton },
            figure = new(new Node
            {
                Place = new(150, -58, 300, 300),
                Children = [new Image("Chest/ItemGlow") { Place = new(-100, -100, 500, 500) }, newItem = new(300)],
            }) { Position = new(360, 170), Touchable = false, Event = OnEvent, Ended = OnAnimationCompleteHandler },
            sparkles = new(
                new("Chest/Sparkle")
                {
                    Burst = 16, Rate = 7, Life = new(0.7f, 1.5f), Size = new(40, 110), Speed = new(10, 60),
                    Growth = new([new(0, 0, Ease.Out), new(0.35f, 1), new(1, 0)]), Turn = new(-30, 30),
                },
                new Random(3)) { Place = new(240, 60, 840, 640), Touchable = false },
            itemPreviewPanel = new() { Position = new(1210, 128), Touchable = false },
            tapToContinue = new(texts.tapToContinue) { Style = Theme.Outlined(40), Align = TextAlign.Middle, Lines = 1, Place = new(1160, 944, 720, 70), Touchable = false },
        ];
    }

    public override void LoadScene()
    {
        base.LoadScene();
        tapToContinue.Active = true;
        // Forgets the chest of an earlier visit, so that the set-up does not play the departure of
        // something no longer on show.
        currentChest = null;
        OnSetupChest();
    }

    protected override void OnShowing()
    {
        switch (chestOpeningSceneState)
        {
            case SetupChest: OnSetupChest(); break;
            case AnimateChest: OnAnimateChest(); break;
            case Finished: OnFinished(); break;
        }
    }

    void OnSetupChest()
    {
        loadTime = FrameNow;
        canExit = isOpening = false;
        // Has to run before the new chest overwrites the pictures, since it sends off what is
        // still on show.
        if (currentChest != null) ClearAway();
        itemPreviewPanel.Active = false;
        sparkles.Clear();
        currentChest = gameManager.chestManager.OpenChest();
        // Nothing was waiting, or the last one is done: the next OnShowing closes the scene.
        if (currentChest == null)
        {
            chestOpeningSceneState = Finished;
            return;
        }
        newItem.UpdateDisplayableItem(currentChest.item);
        figure.SetSkin(currentChest.chestType);
        glow.PictureName = $"Chest/{currentChest.chestType}Glow";
        glow.Active = false;
        // Filled while hidden; it arrives only when the animation has ended, so the result is not
        // given away early.
        itemPreviewPanel.Show(player, currentChest.item);
        chestOpeningSceneState = AnimateChest;
    }

    /// <summary>The next chest comes in the place of the one before.</summary>
    void ClearAway()
    {
        glow.FadeOutAtOnce();
        itemPreviewPanel.DepartAtOnce();
        figure.DepartAtOnce();
        figure.Active = true;
    }

    void OnAnimateChest()
    {
        isOpening = true;
        figure.Open(currentChest!.chestType);
        chestOpeningSceneState = WaitForInput;
        gameManager.audioManager.PlayChestOpening(0);
    }

    void OnEvent(int number)
    {
        // The glow and the second sound belong to the moment when the lid starts to move, 1.15
        // seconds into the clip at normal speed.
        if (number != ChestFigure.LidOpenEvent) return;
        glow.FadeIn();
        gameManager.audioManager.PlayChestOpening(1);
    }

    void OnAnimationCompleteHandler()
    {
        tapToContinue.Active = canExit = true;
        itemPreviewPanel.Arrive();
        sparkles.Play();
        gameManager.audioManager.PlayChestOpening(2);
    }

    /// <summary>A press hurries the chest; the next one goes on.</summary>
    void OnExitButton()
    {
        if (FrameNow - loadTime < TimeToUnblock) return;
        // The count is of those still waiting: with 2 left the next one is set up, with 0 the
        // scene finishes.
        if (canExit) chestOpeningSceneState = gameManager.chestManager.chestsToOpen.Count > 0 ? SetupChest : Finished;
        else if (isOpening)
        {
            figure.TimeScale = AnimationSpeedUp;
            // The hint goes while the chest hurries and returns with OnAnimationCompleteHandler,
            // when a press leads on.
            tapToContinue.Active = false;
            gameManager.audioManager.ForceSoundStop();
        }
    }

    public override void HandleEscape() => OnExitButton();

    void OnFinished()
    {
        // Cleared before unloading, so that a further OnShowing does not unload a second time.
        chestOpeningSceneState = None;
        gameManager.panelsSceneManager.UnloadCurrent();
    }
}
