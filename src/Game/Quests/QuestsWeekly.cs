/*
 * Gives QuestsBase the weekly kind, and clears the badge through OnQuestsWeeklyLoaded.
 */
namespace Quenmara;

public sealed class QuestsWeekly() : QuestsBase(Quest.Type.Weekly)
{
    protected override void ClearBadge(NewElement newElement) => newElement.OnQuestsWeeklyLoaded();
}
