using System.Collections.Immutable;

namespace Quenmara;

// What the advisor says later on.
public sealed partial class LanguageManager
{
    /// <summary>0 to 3 Gold Mine, 4 and 5 Laboratory, 6 and 7 War Room, 8 and 9 Gem Mine, 10 to 13 City Hall, 14 Market.</summary>
    public ImmutableArray<string> inGameAdvicesBuilding = [];
    /// <summary>{0} of item 5: boost in percent; items 8 to 12 are one hint, by Element.ElementType.</summary>
    public ImmutableArray<string> inGameAdvicesGem = [];
    public ImmutableArray<string> inGameAdvicesAmulet = [];
    public ImmutableArray<string> inGameAdvicesVpBonusWheel = [];
    public ImmutableArray<string> inGameAdvicesWarSummary = [];
    public ImmutableArray<string> inGameAdvicesUnlockPvpDifficulty = [];
    public ImmutableArray<string> inGameAdvicesSummonMinion = [];
    public ImmutableArray<string> inGameAdvicesReceiveMinion = [];
    public ImmutableArray<string> inGameAdvicesRecruitMinion = [];
    public string inGameAdvicesEnemyTrait = "";
    public ImmutableArray<string> inGameAdvicesBonusFields = [];
    public string inGameAdvicesEnergy = "";
    public string inGameAdvicesUltimate = "";
    public ImmutableArray<string> inGameAdvicesRifts = [];
    /// <summary>{0} of item 0: Fitness Points at the start of a rift; {0} of item 1: attack lost with each of them, in percent.</summary>
    public ImmutableArray<string> inGameAdvicesFitness = [];
    /// <summary>Shown at the end of the playable story.</summary>
    public string inGameAdvicesBlockGame = "";

    public string gadaboutAdButtonText = "";
    public string gadaboutSkipButtonText = "";
    /// <summary>{0}: Victory Points.</summary>
    public string gadaboutVpOffer = "";
    /// <summary>{0}: Victory Points.</summary>
    public string gadaboutVpSummary = "";
    public string guideLostCombat = "";
    public string guideNoRecruitment = "";
    /// <summary>{0}: region of the day; {1}: countdown.</summary>
    public string guideEndOfBattle = "";
    /// <summary>0 the storage can be upgraded, 1 the City Hall comes first, 2 the hero's level comes first; {0}: name from storageNames.</summary>
    public ImmutableArray<string> guideFullStorage = [];
}
