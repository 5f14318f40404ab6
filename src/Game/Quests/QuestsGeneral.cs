namespace Quenmara;

/// <summary>The quests that don't expire.</summary>
public sealed class QuestsGeneral() : PlainScreen("UI/HubQuests")
{
    protected override string Title => texts.questTitles[3];
}
