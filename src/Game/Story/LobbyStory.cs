namespace Quenmara;

/// <summary>Where the story's combats begin.</summary>
public sealed class LobbyStory() : PlainScreen("UI/HubCombat")
{
    protected override string Title => texts.lobbyStoryMainTitle;
}
