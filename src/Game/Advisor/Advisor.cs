namespace Quenmara;

using static Advisor.AdvisorSceneState;
using AdviceTrigger = AdvisorManager.AdviceTrigger;

/// <summary>The advisor speaks, and points at what he speaks of: goes through <see cref="AdvisorScript"/>, one state after the other.</summary>
public sealed partial class Advisor : Scene
{
    AdvisorView view = null!;
    AdvisorReach reach = null!;
    AdvisorSceneState advisorSceneState;

    /// <summary>What is being said, none before the state's first frame.</summary>
    AdvisorLine? line;

    /// <summary>What he has opened for.</summary>
    AdvisorManager.InGameAdvice advice;

    /// <summary>The day on which the state began.</summary>
    uint day;

    /// <summary>A click anywhere leads on.</summary>
    public bool IsWaitingForClick => line?.Trigger == AdviceTrigger.ScreenClicked;

    /// <summary>He has begun with what he has to say.</summary>
    public bool IsSpeaking => line != null;

    /// <summary>What he says, or is about to say.</summary>
    public AdvisorSceneState State => advisorSceneState;

    AdvisorManager advisorManager => gameManager.advisorManager;

    public override void OnStart(SceneManager newSceneManager)
    {
        base.OnStart(newSceneManager);
        advisorManager.hasPanel = true;
    }

    protected override void Build()
    {
        Add(view = new(texts, gameManager.audioManager, gameManager.resourceManager)
        {
            ScreenClicked = () => Trigger(AdviceTrigger.ScreenClicked),
            AdChosen = OnGadaboutAdButton,
            SkipChosen = OnGadaboutSkipButton,
            LinkClicked = gameManager.run.device.OpenAddress,
        });
        reach = new(gameManager, view);
    }

    public override void LoadScene()
    {
        base.LoadScene();
        gameManager.LogMessage(player.rndHash, GameManager.StartAdvisorMessage, advisorManager.currentGadaboutState, advisorManager.currentInGameAdvice, player.currentAdvice);
        view.Hush();
        view.IsMaskOn = true;
        line = null;
        advice = advisorManager.currentInGameAdvice;
        advisorSceneState = AdvisorScript.FindFirst(advisorManager, player);
        if (advisorSceneState == Finish || AdvisorScript.Find(advisorSceneState).Guide != null) player.guide.currentGuide = Guide.Type.Count;
    }

    protected override void OnLoaded() => gameManager.LogMessage(player.rndHash, GameManager.LoadAdvisorSceneMessage, "Loading");

    protected override void OnShowing()
    {
        if (advisorSceneState == Finish) OnFinish();
        else if (line == null)
        {
            if (gameManager.gameSceneManager.IsAtRest) Begin(isWhole: false);
        }
        else if (advisorManager.currentTrigger == line.Trigger) End();
        else if (line.FollowsDay && day != reach.Today) Begin(isWhole: true);
    }

    /// <summary>Another panel may have come in his way, as when recruits arrive: then he comes back to his advice later.</summary>
    public override void OnSceneDisable()
    {
        view.SailAway(gameManager.gameSceneManager, keepsMask: !advisorManager.IsTutorialCompleted() && !reach.IsFighting);
        if (advisorManager.currentInGameAdvice == advice) advisorManager.currentInGameAdvice = AdvisorManager.InGameAdvice.None;
    }

    /// <summary>Escape is a click, where a click is enough.</summary>
    public override void HandleEscape() => view.Click();

    // ---- a state

    void Begin(bool isWhole)
    {
        line = AdvisorScript.Find(advisorSceneState);
        day = reach.Today;
        if (line.Step is { } step && (!line.FollowsDay || player.currentAdvice < step)) advisorManager.AdvanceToAdvice(step);
        if (line.Completes) advisorManager.CompleteCurrentInGameAdvice();
        line.First?.Invoke(reach);
        if (line.Text != null && !Speak(line, isWhole)) return;
        DropForeignTrigger(line.Trigger);
        if (advisorManager.currentTrigger == line.Trigger) End();
    }

    /// <summary>Tells whether what he speaks of is there.</summary>
    bool Speak(AdvisorLine line, bool isWhole)
    {
        var control = line.Tile is { } tile ? reach.PointAtTile(tile, line.Trigger) : line.Control?.Invoke(reach);
        if (!CanBeUsed(control) && (line.Control != null || line.Tile != null))
        {
            GiveUp(line);
            return false;
        }
        view.IsMaskOn = !line.IsInCombat;
        view.Say(new(line.Text!(reach), reach.IsFighting ? AdvisorLocation.TopRight : line.Corner)
        {
            IsDark = line.IsDark, IsSmall = line.IsSmall || reach.IsFighting, Face = line.Face, Progress = line.Progress, IsOffer = line.Offer == AdvisorManager.GadaboutState.OfferPresented,
            WaitsForClick = line.Trigger == AdviceTrigger.ScreenClicked, IsWhole = isWhole,
        });
        var shown = line.Shown?.Invoke(reach) ?? [];
        bool isOnMap = line.Tile != null;
        view.Lift(control == null || line.IsInCombat ? shown : [control, .. shown], isOnMap ? null : control, isOnMap ? reach.story.storyPlayerFigure : null);
        return true;
    }

    /// <summary>In the tutorial, what is disabled will be enabled in a moment.</summary>
    bool CanBeUsed(Node? control) => control is { ActiveInTree: true } && (advice == AdvisorManager.InGameAdvice.None || control is not Button { Enabled: false });

    /// <summary>What isn't there can't be pressed. The tutorial goes on without it; advice has to wait for another day.</summary>
    void GiveUp(AdvisorLine line)
    {
        gameManager.log.Log($"The advisor finds nothing to point at: {line.State}");
        bool isAdvice = advisorManager.currentInGameAdvice != AdvisorManager.InGameAdvice.None;
        if (isAdvice) advisorManager.DropCurrentInGameAdvice();
        Enter(isAdvice ? Finish : line.GetNext(reach));
    }

    /// <summary>Something that the player did before he was asked for something else.</summary>
    void DropForeignTrigger(AdviceTrigger expected)
    {
        var trigger = advisorManager.currentTrigger;
        if (trigger == AdviceTrigger.None || trigger == expected) return;
        gameManager.log.Log($"The advisor waits for {expected}, and takes no notice of {trigger}");
        advisorManager.currentTrigger = AdviceTrigger.None;
    }

    void End()
    {
        var ended = line!;
        advisorManager.currentTrigger = advisorManager.expectedTriggerForStoryMap = AdviceTrigger.None;
        Enter(ended.GetNext(reach));
        ended.Leave?.Invoke(reach);
    }

    void Enter(AdvisorSceneState next)
    {
        advisorSceneState = next;
        line = null;
        view.Hush();
    }

    void OnFinish() => gameManager.panelsSceneManager.UnloadCurrent();

    // ---- the offer for coming back

    void OnGadaboutAdButton()
    {
        if (advisorManager.currentTrigger == AdviceTrigger.Gadabout_ButtonClick) return; // pressed twice
        Trigger(AdviceTrigger.Gadabout_ButtonClick);
        if (gameManager.adMobManager.IsAdLoaded(AdMobManager.AdUnitType.VpGadabout)) gameManager.adMobManager.ShowAd(AdMobManager.AdUnitType.VpGadabout);
        else advisorManager.ApplyVpGadaboutBonus();
    }

    void OnGadaboutSkipButton()
    {
        if (advisorManager.currentTrigger == AdviceTrigger.Gadabout_ButtonClick) return;
        advisorManager.CompleteGadabout();
        Trigger(AdviceTrigger.Gadabout_ButtonClick);
    }
}
