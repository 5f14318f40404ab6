using System.Collections.Immutable;

namespace Quenmara;

// City, regions, recruiting, inbox, store and quests.
public sealed partial class LanguageManager
{
    /// <summary>By PlayerWorld.ResourceType.</summary>
    public ImmutableArray<string> resourceNames = [];
    public string maxCapacityPrefix = "";
    /// <summary>{0}: name from storageNames.</summary>
    public string messageBoxFullStorage = "";
    public string nextLevelTitle = "";
    public string requirementsTitle = "";
    public string upgradeButton = "";
    public string buildButton = "";
    /// <summary>{0}: work time limit; {1}: units an hour.</summary>
    public string sawmillDescription = "";
    /// <summary>Ends in an invisible line, to be as high as the text of the finished building.</summary>
    public string sawmillNotBuiltDescription = "";
    /// <summary>{0}: work time limit; {1}: units an hour.</summary>
    public string quarryDescription = "";
    public string quarryNotBuiltDescription = "";
    /// <summary>{0}: work time limit; {1}: units an hour.</summary>
    public string goldMineDescription = "";
    public string goldMineNotBuiltDescription = "";
    /// <summary>{0}: units a flask; {1}: units an hour; {2}: time a flask; {3}: time until the next one.</summary>
    public string laboratoryDescription = "";
    public string laboratoryNotBuiltDescription = "";
    /// <summary>{0}: units a gem; {1}: units an hour; {2}: time a gem; {3}: time until the next one.</summary>
    public string gemMineDescription = "";
    public string gemMineNotBuiltDescription = "";
    /// <summary>{0}: capacity; {1}: filled, in percent.</summary>
    public string timberYardDescription = "";
    /// <summary>{0}: capacity; {1}: filled, in percent.</summary>
    public string stoneStorageDescription = "";
    /// <summary>{0}: capacity; {1}: filled, in percent.</summary>
    public string bankDescription = "";
    /// <summary>{0}: bonus in percent; {1}: time limit of the generation.</summary>
    public string warRoomDescription = "";
    /// <summary>{0}: bonus in percent; {1}: time limit of the generation.</summary>
    public string warRoomNotBuiltDescription = "";
    /// <summary>{0}: workers for each building.</summary>
    public string cityHallDescription = "";
    public string generationBonusPrefix = "";
    public string gemBonusPrefix = "";
    public string capacityBonusPrefix = "";
    public string workTimeBonusPrefix = "";
    public string vpBonusPrefix = "";
    public string hero = "";
    public string warRoom = "";
    public string cityHall = "";
    public string laboratory = "";
    public string sawmill = "";
    public string timberYard = "";
    public string gemMine = "";
    public string goldMine = "";
    public string bank = "";
    public string stoneStorage = "";
    public string quarry = "";
    /// <summary>The names of timberYard, stoneStorage and bank, by the resource that they store.</summary>
    public ImmutableArray<string> storageNames = [];
    public string marketTitle = "";
    public string marketNewOffer = "";
    public string marketRefresh = "";
    public string marketOr = "";
    /// <summary>{0}: hours until the offers reset.</summary>
    public string marketDescription = "";
    public string marketTradeTitle = "";
    public string marketTradePrice = "";
    public string marketTradeButton = "";

    public string nextRegionRank = "";
    public string battleTimerText = "";
    public string warTimerText = "";
    public string recruitInfoText = "";
    public string messageBoxFullRecruits = "";
    /// <summary>By PlayerWorld.RegionType.</summary>
    public ImmutableArray<string> regionNames = [];
    public string battleSummaryTitle = "";
    public string warSummaryTitle = "";
    /// <summary>{0}: region.</summary>
    public string warSummaryRegionScoreTitle = "";
    /// <summary>{0}: reward tier.</summary>
    public string warSummaryRewardsTitle = "";
    /// <summary>0 and 1 while the war runs, 2 and 3 after its end.</summary>
    public ImmutableArray<string> warSummaryRewardDescriptions = [];
    /// <summary>{0}: Region Rank to reach; {1}: reward tier that it unlocks.</summary>
    public string warSummaryInWarAdvice = "";
    /// <summary>{0}: War Rank.</summary>
    public string warSummaryEndOfWarAdvice = "";
    public string warSummaryCalculatingText = "";
    public string warRulesTitle = "";
    public ImmutableArray<string> warRules = [];
    public string vpGenerationBonusTitleText = "";
    /// <summary>{0}: duration in hours.</summary>
    public string vpGenerationBonusDescription = "";
    /// <summary>A countdown follows directly.</summary>
    public string vpGenerationBonusTimerText = "";
    public string vpGenerationNoBonusTimerText = "";
    public string vpGenerationBonusSpinText = "";
    /// <summary>0 paid respin, 1 the word between, 2 free spin; a countdown follows directly.</summary>
    public ImmutableArray<string> vpGenerationBonusRespinText = [];
    public string recruitTitle = "";
    /// <summary>By recruit option, which is the Overall Rank - 1; {0}: element from elementName.</summary>
    public ImmutableArray<string> recruitNames = [];
    /// <summary>By recruit option, which is the Overall Rank - 1; {0}: element from elementNameGen.</summary>
    public ImmutableArray<string> recruitDescriptions = [];
    /// <summary>0 recruit, 1 skip, 2 claim.</summary>
    public ImmutableArray<string> recruitButtons = [];
    public string recruitLockedOption = "";
    /// <summary>For exactly one minion; {0}: 1.</summary>
    public string recruitClaimMinionButton = "";
    /// <summary>0 for two to four minions, 1 for more; {0}: their count.</summary>
    public ImmutableArray<string> recruitClaimMinionsButtons = [];

    public string newsTitle = "";
    public string inboxTitle = "";
    public string inboxCollectAll = "";
    public string inboxCollect = "";
    public string inboxDeleteAll = "";
    public string inboxDelete = "";
    public string inboxNoMessages = "";
    public string storeTitle = "";
    /// <summary>0 any minion, 1 at least three stars.</summary>
    public ImmutableArray<string> storeSummonDescriptions = [];
    public string startingMinionsText = "";
    public string utilityPanelTitle = "";
    public string restartButtonText = "";
    public string updateButtonText = "";
    public string noAuthenticationText = "";
    public string connectionLostText = "";
    public string exceptionIssueText = "";
    public string invalidVersionText = "";
    public string restartRequiredText = "";
    public string maintenanceText = "";

    /// <summary>By Quest.Type.</summary>
    public ImmutableArray<string> questTitles = [];
    /// <summary>By Quest.Type.</summary>
    public ImmutableArray<string> questTypes = [];
    /// <summary>{0}: word from questTypes; {1}: countdown.</summary>
    public string questResetText = "";
    /// <summary>{0}: completed general quests; {1}: all of them.</summary>
    public string questCompletedText = "";
    public string completedQuest = "";
    public string claimButton = "";
    /// <summary>By Quest.Id.</summary>
    public ImmutableArray<string> questNames = [];
    /// <summary>By Quest.Id; QuestManager fills the placeholders.</summary>
    public ImmutableArray<string> questDescriptions = [];
    /// <summary>0 for once, 1 for more; {0}: count.</summary>
    public ImmutableArray<string> questOneOrMoreTime = [];
    /// <summary>0 for one, 1 for two to four, 2 for more; {0}: count.</summary>
    public ImmutableArray<string> questEnergyFlask = [];
    /// <summary>0 for one, 1 for two to four, 2 for more; {0}: count.</summary>
    public ImmutableArray<string> questGem = [];
    /// <summary>0 epic or better, 1 legendary.</summary>
    public ImmutableArray<string> questItemType = [];
    /// <summary>By Quest.Type: a word inside a description.</summary>
    public ImmutableArray<string> questType = [];
    /// <summary>{0}: level of the gem.</summary>
    public string questRewardGem = "";
}
