namespace Quenmara;

/// <summary>How far the tutorial has come.</summary>
public sealed class TutorialProgress() : PlainScreen("UI/HubHelp")
{
    protected override string Title => texts.tutorialProgressTitle;
}
