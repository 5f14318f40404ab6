/*
 * Gives QuestsBase the monthly kind, and clears the badge through OnQuestsMonthlyLoaded.
 */
namespace Quenmara;

public sealed class QuestsMonthly() : QuestsBase(Quest.Type.Monthly)
{
    protected override void ClearBadge(NewElement newElement) => newElement.OnQuestsMonthlyLoaded();
}
