namespace Quenmara;

/// <summary>The quests of the day.</summary>
public sealed class QuestsDaily() : PlainScreen("UI/HubQuests")
{
    protected override string Title => texts.questTitles[0];
}
