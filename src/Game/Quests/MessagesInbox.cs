namespace Quenmara;

/// <summary>Messages from the game.</summary>
public sealed class MessagesInbox() : PlainScreen("UI/HubInbox")
{
    protected override string Title => texts.inboxTitle;
}
