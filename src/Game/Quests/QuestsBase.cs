/*
 * Lists the quests of one type and keeps the list in step with the quest manager. LoadScene and
 * OnShowing first call RefreshPeriod, which may start a new period, and then load or redraw the
 * rows. LoadQuests fills the list, and the view asks ShowRow for each row by its index there. The
 * list and the view's rows must therefore change together.
 */
namespace Quenmara;

using Tab = TabsSceneManager.SceneType;

/// <summary>The quests of one kind. What is claimed stays in its place until the tab is opened again or a new period begins.</summary>
public abstract class QuestsBase(Quest.Type type) : Scene
{
    QuestsView view = null!;

    /// <summary>In the order in which they stand; the expired ones first.</summary>
    readonly List<(Quest Quest, bool Expired)> quests = [];

    /// <summary>The game day on which the shown period ends.</summary>
    uint expiration;

    DateTime lastUpdate;

    QuestManager questManager => gameManager.questManager;

    protected override string LoadingName => "Quests scene";
    protected override string LoadedName => $"{GetType().Name} subscene";

    /// <summary>The player has seen what is new here.</summary>
    protected abstract void ClearBadge(NewElement newElement);

    protected override void Build() => Children = [view = new(texts, type, OnTab, HandleEscape, ShowRow)];

    public override void LoadScene()
    {
        base.LoadScene();
        // Makes the next RefreshPeriod run in full, even within the same second.
        lastUpdate = DateTime.MinValue;
        RefreshPeriod();
        LoadQuests();
        ClearBadge(player.newElement);
        RefreshNotifications();
    }

    protected override void OnShowing()
    {
        RefreshPeriod();
        // A new period needs a new list. A rebuild request within the period only redraws the
        // rows, so their order stays.
        if (IsPeriodOver) LoadQuests();
        else if (questManager.questRebuiltRequired[(int)type]) ShowRows();
        ClearBadge(player.newElement);
        RefreshNotifications();
    }

    /// <summary>
    /// LoadQuests copies the player's expiration, and the two differ once RefreshQuests has moved
    /// it on. General quests have no period.
    /// </summary>
    bool IsPeriodOver => type != Quest.Type.General && player.questInfo.expirations[(int)type] != expiration;

    /// <summary>Once a second.</summary>
    void RefreshPeriod()
    {
        var now = Now;
        if (now == lastUpdate) return;
        lastUpdate = now;
        if (type == Quest.Type.General)
        {
            view.resetTimer.Text = string.Format(texts.questCompletedText, questManager.completedAndClaimedGeneralQuests, player.quests[(int)type].Count);
            return;
        }
        questManager.RefreshQuests(now, DateUtil.DateTimeToDaysExcludingMidnightTicks(now), type, forceRebuildQuests: false);
        var left = DateUtil.DaysToDateTimeIncludingMidnightTicks(player.questInfo.expirations[(int)type]) - now;
        view.resetTimer.Text = string.Format(texts.questResetText, texts.questTypes[(int)type], DateUtil.FormatAsCountdown(left));
    }

    void LoadQuests()
    {
        quests.Clear();
        if (type != Quest.Type.General)
        {
            expiration = player.questInfo.expirations[(int)type];
            // Reversed, so the expired quest added last stands on top.
            quests.AddRange(player.unclaimedExpiredQuests[(int)type].AsEnumerable().Reverse().Select(quest => (quest, true)));
        }
        quests.AddRange(questManager.GetSortedQuests(type).Select(quest => (quest, false)));
        questManager.questClaimedSinceRebuilt[(int)type] = false;
        ShowRows();
        // FindIndex gives -1 when no suggested quest was clicked or it isn't listed, and the list
        // then starts at the top.
        view.ScrollTo(Math.Max(0, quests.FindIndex(row => row.Quest == questManager.clickedSuggestedQuest)));
        questManager.clickedSuggestedQuest = null;
    }

    void ShowRows()
    {
        questManager.questRebuiltRequired[(int)type] = false;
        view.rows.Show(quests.Count);
    }

    /// <summary>
    /// Only expired rows get a callback; a current quest stays in its place after the claim.
    /// </summary>
    void ShowRow(QuestBar row, int index) => row.Init(gameManager, quests[index].Quest, quests[index].Expired, quests[index].Expired ? _ => RemoveClaimed() : null);

    /// <summary>Quests of earlier periods are gone once they are paid.</summary>
    void RemoveClaimed()
    {
        // Each claim removes its row at once, so the first match is the quest just paid. The list
        // shrinks before the view closes the row, so that later indexes fit.
        int index = quests.FindIndex(row => row.Expired && row.Quest.claimed);
        quests.RemoveAt(index);
        view.rows.Close(index);
    }

    void RefreshNotifications()
    {
        var news = player.newElement;
        view.tabs[(int)Quest.Type.Daily].badge.Active = news.questsDailyNotification;
        view.tabs[(int)Quest.Type.Weekly].badge.Active = news.questsWeeklyNotification;
        view.tabs[(int)Quest.Type.Monthly].badge.Active = news.questsMonthlyNotification;
        view.tabs[(int)Quest.Type.General].badge.Active = news.questsGeneralNotification;
    }

    /// <summary>
    /// Relies on the scene types from QuestsDaily on standing in the same order as Quest.Type.
    /// </summary>
    void OnTab(Quest.Type tab) => hub.tabsSceneManager.LoadScene((Tab)((int)Tab.QuestsDaily + (int)tab));
}
