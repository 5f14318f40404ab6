using System.Collections.Immutable;

namespace Quenmara;

// What the advisor says in the tutorial.
public sealed partial class LanguageManager
{
    public string tutorialTapToContinue = "";
    /// <summary>{0}: percent.</summary>
    public string tutorialProgress = "";
    /// <summary>{0} of item 7: the hero's name.</summary>
    public ImmutableArray<string> tutorialIntro = [];
    /// <summary>{0} of items 6 and 13: a minion's name.</summary>
    public ImmutableArray<string> tutorialFirstCombat = [];
    public ImmutableArray<string> tutorialCitySawmill = [];
    /// <summary>{0} of items 8, 10, 13 and 15: a minion's name.</summary>
    public ImmutableArray<string> tutorialSecondCombat = [];
    public ImmutableArray<string> tutorialAfterSecondCombat = [];
    public ImmutableArray<string> tutorialCityQuarry = [];
    /// <summary>{0} of item 21: boost of the drawn spell in percent.</summary>
    public ImmutableArray<string> tutorialRegions = [];
    /// <summary>{0} of item 4: stamina gained an hour.</summary>
    public ImmutableArray<string> tutorialSpecialStoryCombat = [];
    public ImmutableArray<string> tutorialStoryGrandFinale = [];
}
