/*
 * Gives QuestsBase the general kind, and clears the badge through OnQuestsGeneralLoaded.
 */
namespace Quenmara;

public sealed class QuestsGeneral() : QuestsBase(Quest.Type.General)
{
    protected override void ClearBadge(NewElement newElement) => newElement.OnQuestsGeneralLoaded();
}
