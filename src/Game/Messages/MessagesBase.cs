/*
 * Builds the frame that inbox and news have in common: a tabbed panel with two tabs, and on it
 * whatever the subclass returns from BuildContent. Title and selected tab follow from the runtime
 * type, and pressing a tab loads the other scene through the scene manager. LoadScene and
 * OnShowing both copy the player's notification flags to the badges of the tabs.
 */
namespace Quenmara;

using Tab = TabsSceneManager.SceneType;

/// <summary>What inbox and news share: the panel, the way from one to the other, and the way out.</summary>
public abstract class MessagesBase : Scene
{
    const float TabWidth = 306;

    /// <summary>
    /// Made in Build, which must run before RefreshNotifications touches their badges.
    /// </summary>
    PanelTab inbox = null!, news = null!;

    protected override string LoadingName => "Messages scene";

    /// <summary>What lies on the panel.</summary>
    protected abstract Node BuildContent();

    /// <summary>
    /// A third subclass would get the news title and neither tab selected, since the type is
    /// compared with these two.
    /// </summary>
    protected override void Build()
    {
        inbox = new(texts.inboxTitle, 96, this is MessagesInbox, () => hub.tabsSceneManager.LoadScene(Tab.MessagesInbox), TabWidth);
        news = new(texts.newsTitle, 414, this is MessagesNews, () => hub.tabsSceneManager.LoadScene(Tab.MessagesNews), TabWidth);
        Children = [new TabbedPanel(this is MessagesInbox ? texts.inboxTitle : texts.newsTitle, [inbox, news], OnExitButton), BuildContent()];
    }

    public override void LoadScene()
    {
        base.LoadScene();
        gameManager.log.Log($"{GetType().Name} subscene is loading.");
        RefreshNotifications();
    }

    protected override void OnShowing() => RefreshNotifications();

    void RefreshNotifications()
    {
        inbox.badge.Active = player.newElement.inboxNotification;
        news.badge.Active = player.newElement.newsNotification;
    }

    void OnExitButton()
    {
        // While the spinner shows, leaving is ignored; the exit button and escape both come
        // through here.
        if (!gameManager.defaultLoadingSpinner.Active) hub.tabsSceneManager.UnloadCurrent();
    }

    public override void HandleEscape() => OnExitButton();
}
