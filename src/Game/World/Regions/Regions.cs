/*
 * Joins the map, the view over it and the panels, and carries data from the player's world to
 * them. OnShowing calls UpdateRegions, which is throttled by the world's last update, and
 * refreshes the wheel and recruit panels while they are open. Only with no panel open, and with
 * the advisor and the game scene allowing it, does it bring up a due war summary or let the hub
 * load something by itself. Buttons of the map and the view end in the handlers at the bottom,
 * which open panels, and ClosePanel closes them again.
 */
namespace Quenmara;

using static AdvisorManager.AdviceTrigger;
using Advice = AdvisorManager.Advice;
using RegionType = PlayerWorld.RegionType;

/// <summary>The view of the five regions at war.</summary>
public sealed class Regions : HubView
{
    public RegionsMap map { get; private set; } = null!;
    public RegionsView view { get; private set; } = null!;
    public RegionDetailsPanel details { get; private set; } = null!;
    public WarRulesPanel rules { get; private set; } = null!;
    public WarSummaryPanel summary { get; private set; } = null!;
    public VpWheelPanel wheel { get; private set; } = null!;
    public RecruitPanel recruits { get; private set; } = null!;

    /// <summary>
    /// Not among allPanels, so an open message neither counts for IsRegionsVisible nor is closed by
    /// ClosePanel.
    /// </summary>
    readonly MessageBox messageBox = new();

    /// <summary>
    /// The order matters: it is the order of the children too, and ClosePanel closes the last open
    /// one. The rules come last because they can be opened from the details and must close before
    /// them.
    /// </summary>
    ViewPanel[] allPanels = [];

    PlayerWorld playerWorld => player.playerWorld;
    AdvisorManager advisor => gameManager.advisorManager;

    /// <summary>No panel lies over it.</summary>
    public bool IsRegionsVisible() => !Array.Exists(allPanels, panel => panel.IsOpen);

    public bool IsWarSummaryVisible() => summary.IsOpen && summary.IsFirstStep;

    protected override bool IsReady => map.IsReady;

    protected override void Build()
    {
        Add(map = new(OnRegionDetailsButton));
        view = new(this, texts);
        details = new(texts, OnWarRulesButton, ClosePanel);
        rules = new(texts, ClosePanel);
        summary = new(gameManager, OnWarSummaryExitButton);
        wheel = new(gameManager, ClosePanel);
        recruits = new(gameManager, messageBox, ClosePanel);
        allPanels = [details, summary, wheel, recruits, rules];
        panels.Children = [view, .. allPanels, messageBox];
    }

    public override void LoadScene()
    {
        base.LoadScene();
        // Forced, so that the points and the rank are set at once instead of running up from what
        // was shown before.
        UpdateRegions(Now, force: true);
        advisor.OnUpdate(force: true);
        advisor.LoadTutorialRegions();
    }

    protected override void OnShowing()
    {
        var now = Now;
        UpdateRegions(now, force: false);
        // True for an open panel, except when the wheel is open.
        MakeRoom(!IsRegionsVisible() && !wheel.IsOpen, view);
        if (wheel.IsOpen) wheel.Refresh(now);
        if (recruits.IsOpen) recruits.Refresh(now, force: false);
        // Asked after the refreshes above, since those must go on while a panel is open; what
        // follows would bring up something new over it.
        if (!IsRegionsVisible() || !advisor.IsAutoLoadAllowed() || !gameManager.gameSceneManager.IsRegionsVisible()) return;
        if (playerWorld.GetWarSummaryToConsume() is { } due) ShowWarSummary(due);
        else hub.CheckAutoLoad(now);
    }

    /// <summary>The uppermost panel closes.</summary>
    public override void HandleEscape()
    {
        // The summary has its own way out, which also refreshes the workers and opens chests. For
        // the rest, the check that some panel is open keeps ClosePanel from failing, and a
        // spinning wheel ignores the key.
        if (summary.IsOpen) OnWarSummaryExitButton();
        else if (!IsRegionsVisible() && !wheel.IsSpinning) ClosePanel();
    }

    void ClosePanel()
    {
        if (wheel.IsOpen) Trigger(Regions_VpBonusWheelExit);
        // Last throws when no panel is open, so callers must be sure that one is.
        allPanels.Last(panel => panel.IsOpen).Close();
        gameManager.audioManager.PlayTabClose();
    }

    public override void OnSceneDisable()
    {
        // A spin under way is finished before the panels are hidden.
        wheel.FinishSpin();
        foreach (var panel in allPanels) panel.Hide();
        MakeRoom(false, view);
        player.guide.CheckNoRecruitmentGuide();
    }

    // ---- what the map tells

    /// <summary>Once a second is enough.</summary>
    void UpdateRegions(DateTime now, bool force)
    {
        // The time compared belongs to the player's world and is not set in this method. Forcing
        // passes over the interval and also makes ShowPoints set its values at once.
        if (!force && now < playerWorld.regionsLastUpdate.AddSeconds(PlayerWorld.UpdateIntervalInSeconds)) return;
        playerWorld.UpdateVpGeneratorCapacity(now);
        uint day = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        var today = PlayerWorld.GetRegion(day);
        ShowMarks(now, today);
        ShowPoints(day, today, force);
        RefreshWorkers();

        var battleEnd = DateUtil.DaysToDateTimeIncludingMidnightTicks(day + 1);
        // Today's battle ends when the next day begins. The war ends with the battle of Volcanic,
        // and the difference of the two enum values is the number of days until then: 0 on its own
        // day, when both countdowns agree, and 1 on the day before.
        view.ShowTimes(today, battleEnd - now, battleEnd.AddDays(RegionType.Volcanic - today) - now);
        // Left alone during a spin, so the badge and the factor do not change until the wheel has
        // stopped.
        if (!wheel.IsSpinning) view.ShowWheel(playerWorld.IsVpWheelSpinFree(now), playerWorld.IsVpGenerationBonusActive(now) ? playerWorld.vpGenerator.bonusMultiplier : 1);
        view.ShowRecruits(player.minionInfo.GetLatestRecruitTimeInSeconds(now), player.minionInfo.AnyRecruitPossibleToClaim(now), texts.recruitInfoText);
    }

    void ShowMarks(DateTime now, RegionType today)
    {
        // Regions fight in the order of the enum, one a day. With the third at battle, the first
        // two are ruins, and the second may carry the sandglass as well, since ruin and counting
        // do not exclude each other.
        var yesterday = (RegionType)PlayerWorld.SubRegionIndex((uint)today, 1);
        for (var region = RegionType.Desert; region < RegionType.Count; region++)
            view.marks[(int)region].Show(
                isToday: region == today, isRuined: region < today,
                isCounting: region == yesterday && playerWorld.IsRegionRankExpiring(now, region));

        var bubble = view.marks[(int)today];
        if (playerWorld.IsVpReady(now))
            bubble.OfferVp((now - playerWorld.vpGenerator.lastCollect).TotalHours / VpGenerator.GetMaxCapacityInHours(playerWorld.warRoom.level));
        else bubble.vpCollectButton.Active = false;
    }

    void ShowPoints(uint day, RegionType today, bool force)
    {
        var region = playerWorld.regions[(int)today];
        // The region keeps the points of the day it last counted for. If that is not today, they
        // are old and zeros are shown.
        bool isCurrent = region.currentDayForVp == day;
        uint playerVp = isCurrent ? region.activeVp + region.passiveVp : 0, refFriendVp = isCurrent ? region.refFriendVp : 0;
        uint rank = player.ranking.GetRegionRank(day, out uint progress);
        if (force)
        {
            view.playerVp.Init(playerVp);
            view.refFriendVp.Init(refFriendVp);
            view.InitRank(rank, progress);
        }
        else
        {
            view.playerVp.SetValue(playerVp);
            view.refFriendVp.SetValue(refFriendVp);
            view.SetRank(rank, progress);
        }
    }

    /// <summary>A summary that the player has not seen yet counts on from those before it.</summary>
    void RefreshWorkers() => view.ShowWorkers(playerWorld.GetWarSummaryToConsume()?.prevWorkerCounts ?? playerWorld.GetWorkerCount(Now));

    void ShowWarSummary(WarSummary due)
    {
        summary.Show(due);
        advisor.OnUpdate(force: true);
        gameManager.audioManager.PlayTabOpen();
    }

    // ---- buttons

    /// <summary>A war that is over has brought chests.</summary>
    void OnWarSummaryExitButton()
    {
        ClosePanel();
        RefreshWorkers();
        if (gameManager.chestManager.chestsToOpen.Count > 0) gameManager.panelsSceneManager.LoadScene(PanelsSceneManager.SceneType.ChestOpening);
    }

    public void OnVpCollectButton()
    {
        var now = Now;
        uint day = DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        // Comes before the claim, as does the advice below, so the advisor moves on even when
        // there is nothing to claim.
        Trigger(Regions_CollectVp);
        if (!advisor.IsRegionsCollectVpCompleted()) advisor.AdvanceToAdvice(Advice.RegionsCollectVpCompleted);
        if (!playerWorld.ClaimVp(now, out uint collected)) return; // pressed twice
        var today = PlayerWorld.GetRegion(day);
        var marks = view.marks[(int)today];
        panels.Add(new Shower("UI/VictoryPointsIcon", marks.vpCollectButton.Heart, view.playerVp.valueText.StageBox.Middle));
        // The counters are told to wait for the flying icons before ShowPoints gives them new
        // values, so the numbers rise when the shower arrives.
        foreach (var number in new Animatable[] { view.playerVp, view.refFriendVp, view.estimatedRankProgress }) number.Wait(Shower.SecondsToArrive);
        marks.ShowCollected(collected);
        ShowPoints(day, today, force: false);
        gameManager.audioManager.PlayCollectVp();
    }

    /// <summary>What is ready there is collected first.</summary>
    void OnRegionDetailsButton(RegionType region)
    {
        if (view.marks[(int)region].vpCollectButton.Active)
        {
            OnVpCollectButton();
            return;
        }
        details.Show(playerWorld, region, Now);
        gameManager.audioManager.PlayTabOpen();
    }

    /// <summary>Those who have come are summoned first.</summary>
    public void OnRecruitmentPanelButton()
    {
        Trigger(Regions_RecruitMinionsButton); // also when nobody can be taken in, or the advisor would wait for ever
        var now = Now;
        if (player.minionInfo.AnyRecruitPossibleToClaim(now))
        {
            // A claim that takes in nobody returns 0, and Welcome then shows the message about
            // full room instead of the cards.
            recruits.Welcome(player.minionInfo.ClaimRecruits(now));
            return;
        }
        recruits.Show(now);
        gameManager.audioManager.PlayTabOpen();
    }

    public void OnVictoryPointsButton()
    {
        Trigger(Regions_PlayerVpButton);
        wheel.Show(Now);
        gameManager.audioManager.PlayTabOpen();
    }

    public void OnWarRulesButton()
    {
        rules.Open();
        gameManager.audioManager.PlayTabOpen();
    }
}
