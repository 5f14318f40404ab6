namespace Quenmara;

/// <summary>The quests of the month.</summary>
public sealed class QuestsMonthly() : PlainScreen("UI/HubQuests")
{
    protected override string Title => texts.questTitles[2];
}
