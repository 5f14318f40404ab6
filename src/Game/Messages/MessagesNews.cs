/*
 * Shows the advisor beside a scrolling column of news entries. LoadScene scrolls to the top and,
 * if rules.newsRebuiltRequired is set, asks the server for news in the player's language;
 * otherwise the column stays as it is. The answer arrives in OnGetNewsResponse, which replaces the
 * whole column or passes a failure on to the backend's handler.
 */
namespace Quenmara;

using ResponseStatus = BackendManager.ResponseStatus;

/// <summary>What is new in the game, as the server tells it. The advisor brings it.</summary>
public sealed class MessagesNews : MessagesBase
{
    ScrollView list = null!;
    Column newsPanel = null!;

    protected override string LoadedName => "News subscene";

    protected override Node BuildContent() => new()
    {
        Size = Stage.Size,
        Children =
        [
            new GoldFrame
            {
                Place = new(84, 236, 500, 786),
                Children = [new Image("Kit/Dusk") { Place = new(-330, -70, 1555, 875) }, new AdvisorFigure(gameManager.resourceManager) { Place = new(12, 286, 476, 476) }],
            },
            new Image("Kit/Inset") { Slice = Slice.All(32), Place = new(612, 228, 1232, 802) },
            list = new() { Place = new(654, 238, 1108, 782), Content = newsPanel = new() { Across = Across.Stretch } },
            new ScrollBar(list) { Place = new(1796, 250, 28, 756) },
        ],
    };

    public override void LoadScene()
    {
        base.LoadScene();
        list.Offset = 0;
        if (!gameManager.rules.newsRebuiltRequired)
        {
            // News that needs no reload counts as loaded at once; on the other path this waits for
            // a completed answer.
            player.newElement.OnNewsLoaded();
            return;
        }
        sceneManager.backendManager.GetNews(player.userId, texts.GetLanguageShort(), OnGetNewsResponse);
    }

    void OnGetNewsResponse(ResponseStatus status, GetNewsResponse? response)
    {
        if (status != ResponseStatus.Completed)
        {
            BackendManager.HandleNotCompletedResponse(gameManager, Operation.GetNews, status, response);
            return;
        }
        gameManager.log.Log($"[{Operation.GetNews}]");
        // Cleared after the status check, so a failed request leaves the flag set and the next
        // LoadScene asks again.
        gameManager.rules.newsRebuiltRequired = false;
        player.newElement.OnNewsLoaded();
        var news = response!.news;
        // Of three entries the one at index 2 is told that it is last. Pressed links go to the
        // device, which opens the address.
        newsPanel.Children = [.. news.Select((entry, i) => new NewsEntryField(entry, isLast: i == news.Count - 1, gameManager.run.device.OpenAddress))];
    }
}
