/*
 * Builds the name and description of a quest in the player's language. GetQuestDescription fills
 * the text for the id with the result of GetGoal, which leaves the wording of some counts to
 * GetCountForm.
 */
using System.Collections.Immutable;

namespace Quenmara;

public sealed partial class QuestManager
{
    LanguageManager Texts => rules.languageManager;

    /// <summary>With the number of the step, if there is more than one.</summary>
    public string GetQuestName(Quest quest)
    {
        string name = Texts.questNames[(int)quest.id];
        bool hasSteps = quest.type == Quest.Type.General && QuestsConfig[quest.id].generalQuest.Length > 1;
        // Levels start at 0 and shown steps at 1, so level 0 takes entry 1.
        return hasSteps ? $"{name} {StringUtil.RomanNumbers[(int)quest.level + 1]}" : name;
    }

    /// <summary>As a suggestion it has a narrower place, and some need another line.</summary>
    public string GetQuestDescription(Quest quest, bool suggested) => string.Format(
        Texts.questDescriptions[(int)quest.id], GetGoal(quest), suggested ? "\n" : "");

    /// <summary>
    /// One has a form without a number put in. The last form serves all counts that are neither one
    /// nor few, whether there are two forms or three.
    /// </summary>
    static string GetCountForm(ImmutableArray<string> forms, uint count) => count switch
    {
        1 => forms[0],
        _ when LanguageManager.IsFew(count) => string.Format(forms[1], NumberUtil.NumberWithSeparator(count)),
        _ => string.Format(forms[^1], NumberUtil.NumberWithSeparator(count)),
    };

    /// <summary>
    /// Gives a text or a number, as string.Format takes both. Where each step has a target of 1,
    /// the goal comes from the level instead: Mayor at level 0 shows 2.
    /// </summary>
    object GetGoal(Quest quest)
    {
        int level = (int)quest.level;
        return quest.id switch
        {
            Quest.Id.Trendy => Texts.questItemType[level],
            Quest.Id.JewelFreak => level + 1,
            Quest.Id.Careerist => Texts.rankingOverallRankNames[level + 1],
            Quest.Id.Sprinter or Quest.Id.Veteran => StringUtil.RomanNumbers[level + 1 + (int)LastRankWithoutQuest],
            Quest.Id.Mayor => level + 2,
            Quest.Id.Completionist => Texts.questType[(int)quest.type],
            Quest.Id.Buffed or Quest.Id.Alchemist => GetCountForm(Texts.questEnergyFlask, quest.targetValue),
            Quest.Id.Jeweler => GetCountForm(Texts.questGem, quest.targetValue),
            Quest.Id.Trickster or Quest.Id.Decorator or Quest.Id.Barterer or Quest.Id.General or Quest.Id.Gambler
                or Quest.Id.Opportunist or Quest.Id.Shopaholic or Quest.Id.Fashionable
                => GetCountForm(Texts.questOneOrMoreTime, quest.targetValue),
            _ => NumberUtil.NumberWithSeparator(quest.targetValue),
        };
    }
}
