namespace Quenmara;

/// <summary>What is new in the game.</summary>
public sealed class MessagesNews() : PlainScreen("UI/HubInbox")
{
    protected override string Title => texts.newsTitle;
}
