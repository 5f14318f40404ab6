namespace Quenmara;

using Tab = TabsSceneManager.SceneType;

/// <summary>What the three rankings share: the player's standing beside the best fifty, and how long it still counts.</summary>
public abstract class RankingBase : Scene
{
    public enum RankingType : byte { Battle, War, Overall }

    const string RankingPosNone = "-";

    protected readonly RankingType type;

    DateTime lastUpdate;

    /// <summary>The server's day in the answer that shows, 0 until it is there.</summary>
    uint rankingCurrentDay;

    protected RankingBase(RankingType type) => this.type = type;

    protected override string LoadingName => "Ranking scene";
    protected override string LoadedName => $"{GetType().Name} subscene";

    public RankingView view { get; private set; } = null!;
    public PanelTab warTab { get; private set; } = null!;
    public PanelTab overallTab { get; private set; } = null!;
    public Button exitButton { get; private set; } = null!;

    /// <summary>What stands below the player's seal, and what the standing is worth.</summary>
    protected abstract IEnumerable<Node> BuildDetails();

    /// <summary>The last day that counts for the ranking of a day.</summary>
    protected virtual uint GetLastDay(uint day) => PlayerWorld.GetInternalWarId(day);

    protected abstract string Describe(uint day, string countdown);

    /// <summary>The first of the rows is the player's own.</summary>
    protected abstract IReadOnlyList<Ranking.RankingEntry> GetEntries(GetRankingResponse response);

    protected abstract void ShowDetails(GetRankingResponse response);

    protected override void Build()
    {
        PanelTab[] tabs =
        [
            new(texts.rankingRankFlags[0], 92, type == RankingType.Battle, OnRankingBattleButton, 344, "UI/HubRegions"),
            warTab = new(texts.rankingRankFlags[1], 446, type == RankingType.War, OnRankingWarButton, 344, "UI/HubCombat"),
            overallTab = new(texts.rankingRankFlags[2], 800, type == RankingType.Overall, OnRankingOverallButton, 344, "UI/HubRanking"),
        ];
        view = new(texts, type);
        view.position.Text = RankingPosNone;
        var panel = new TabbedPanel(texts.rankingMainTitles[(int)type], tabs, OnExitButton);
        exitButton = panel.exit;
        Children = [panel, view, .. BuildDetails(), view.explanation];
    }

    public override void LoadScene()
    {
        base.LoadScene();
        view.Clear();
        rankingCurrentDay = 0;
        gameManager.rankingManager.GetRanking(backendManager, OnGetRankingResponse);
        OnDefault(Now, DateUtil.DateTimeToDaysExcludingMidnightTicks(Now), force: true);
    }

    protected override void OnShowing()
    {
        if (rankingCurrentDay != 0) OnDefault(Now, rankingCurrentDay, force: false);
    }

    public override void HandleEscape()
    {
        if (!gameManager.defaultLoadingSpinner.Active) base.HandleEscape();
    }

    /// <summary>Once the day is over, nothing is left of it until the tab is opened again.</summary>
    void OnDefault(DateTime now, uint expectedCurrentDay, bool force)
    {
        if (!force && now < lastUpdate.AddSeconds(1)) return;
        lastUpdate = now;
        bool isToday = expectedCurrentDay == DateUtil.DateTimeToDaysExcludingMidnightTicks(now);
        var left = isToday ? DateUtil.DaysToDateTimeIncludingMidnightTicks(GetLastDay(expectedCurrentDay) + 1) - now : TimeSpan.Zero;
        view.countdown.Text = DateUtil.FormatAsCountdown(left);
        view.rankingDescription.Text = Describe(expectedCurrentDay, view.countdown.Text).Replace(",\n", ", "); // such lines were broken for a wider place
    }

    void OnGetRankingResponse(GetRankingResponse response)
    {
        if (GetSceneStatus() is SceneStatus.Off or SceneStatus.Unloaded) return; // the tab was closed meanwhile
        rankingCurrentDay = response.currentDay;
        OnDefault(Now, rankingCurrentDay, force: true);
        var entries = GetEntries(response);
        var own = entries[0];
        view.position.Text = own.pos == 0 ? RankingPosNone : NumberUtil.NumberWithShortendEncoding(own.pos, false);
        view.victoryPoints.Text = NumberUtil.NumberWithShortendEncoding(own.vp, false);
        ShowDetails(response);
        view.ShowEntries(entries, PlayerWorld.GetRegion(response.currentDay));
    }

    void OnRankingBattleButton() => hub.tabsSceneManager.LoadScene(Tab.RankingBattle);

    void OnRankingWarButton()
    {
        Trigger(AdvisorManager.AdviceTrigger.Regions_RankingWar);
        hub.tabsSceneManager.LoadScene(Tab.RankingWar);
    }

    void OnRankingOverallButton()
    {
        Trigger(AdvisorManager.AdviceTrigger.Regions_RankingOverall);
        hub.tabsSceneManager.LoadScene(Tab.RankingOverall);
    }

    void OnExitButton()
    {
        Trigger(AdvisorManager.AdviceTrigger.Regions_RankingExit);
        hub.tabsSceneManager.UnloadCurrent();
    }
}
