namespace Quenmara;

/// <summary>How far the story has come.</summary>
public sealed class StoryProgress() : PlainScreen("UI/HubHelp")
{
    protected override string Title => texts.storyProgressTitle;
}
