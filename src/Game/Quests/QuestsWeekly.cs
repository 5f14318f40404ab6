namespace Quenmara;

/// <summary>The quests of the week.</summary>
public sealed class QuestsWeekly() : PlainScreen("UI/HubQuests")
{
    protected override string Title => texts.questTitles[1];
}
