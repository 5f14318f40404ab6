/*
 * Gives QuestsBase the daily kind, and clears the badge through OnQuestsDailyLoaded.
 */
namespace Quenmara;

public sealed class QuestsDaily() : QuestsBase(Quest.Type.Daily)
{
    protected override void ClearBadge(NewElement newElement) => newElement.OnQuestsDailyLoaded();
}
