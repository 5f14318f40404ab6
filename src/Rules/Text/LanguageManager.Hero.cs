using System.Collections.Immutable;

namespace Quenmara;

// Hero creation, lobbies, rankings, story, skins, minions, rewards and help.
public sealed partial class LanguageManager
{
    /// <summary>By Hero.Race.</summary>
    public ImmutableArray<string> raceNames = [];
    /// <summary>By Hero.Race; also the names of PvP opponents.</summary>
    public ImmutableArray<string> raceNamesSingular = [];
    /// <summary>By Hero.Race.</summary>
    public ImmutableArray<string> raceDescriptions = [];
    public string heroCreationTitle = "";
    public string heroCreationChooseRace = "";
    public string heroCreationKeyElements = "";
    public string heroCreationNameInputField = "";
    public string heroCreationCreateButton = "";
    public string heroCreationNameRules = "";
    public string heroCreatioKeyElementsTooltipTitle = "";
    public string heroCreatioKeyElementsTooltipDescription = "";
    public string heroProfileInventory = "";
    public string heroProfileGems = "";
    public string heroProfileTeam = "";
    public string heroProfileRewardBonuses = "";
    public string combatLobbyTitle = "";
    public string combatLobbyPlayedTitle = "";
    public string combatLobbyWinsTitle = "";
    public string combatLobbyFightButton = "";
    public string combatLobbyTipPrefix = "";
    public ImmutableArray<string> combatLobbyTips = [];
    /// <summary>{0}: hero level.</summary>
    public string combatLobbyLevelReq = "";
    /// <summary>By BotPvp.Difficulty.</summary>
    public ImmutableArray<string> combatLobbyDifficultyNames = [];
    public string combatLobbyDifficultyTooltipHeader = "";

    /// <summary>The same in all languages, like the next two.</summary>
    public string levelUnlockTitle = "";
    /// <summary>{0}: hero level.</summary>
    public string levelUnlockLevelText = "";
    /// <summary>By LevelUnlockManager.LevelUnlockConfig.Type; {0}: value.</summary>
    public ImmutableArray<string> levelUnlockDescriptions = [];
    /// <summary>By NotificationManager.NotificationChannel.</summary>
    public ImmutableArray<string> notificationChannelNames = [];
    /// <summary>By NotificationManager.NotificationChannel.</summary>
    public ImmutableArray<string> notificationChannelDescriptions = [];
    /// <summary>By NotificationManager.NotificationType.</summary>
    public ImmutableArray<string> notificationTitles = [];
    /// <summary>By NotificationManager.NotificationType.</summary>
    public ImmutableArray<string> notificationTexts = [];

    /// <summary>0 region, 1 war, 2 overall.</summary>
    public ImmutableArray<string> rankingMainTitles = [];
    /// <summary>0 region ({0}: region; {1}: countdown), 1 war ({0}: countdown), 2 overall ({0}: ranks; {1}: countdown; {2}: loss in percent).</summary>
    public ImmutableArray<string> rankingDescriptions = [];
    public string rankingTop50Title = "";
    public string rankingMyRankingTitle = "";
    public string rankingPositionFlag = "";
    /// <summary>0 region, 1 war, 2 overall.</summary>
    public ImmutableArray<string> rankingRankFlags = [];
    public string rankingVictoryPointsFlag = "";
    public string rankingRewardInitial = "";
    /// <summary>0 region, 1 war ({0}: roman numeral), 2 overall ({0}: name of the rank).</summary>
    public ImmutableArray<string> rankingRewards = [];
    /// <summary>By Overall Rank - 1.</summary>
    public ImmutableArray<string> rankingOverallRankNames = [];
    public string nextOverallRank = "";
    /// <summary>{0}: day of the war.</summary>
    public string battleDay = "";
    /// <summary>By Message.MessageType.</summary>
    public ImmutableArray<string> messageSubjects = [];
    /// <summary>By Message.MessageType, for GetMessageContent; {0}: place; {1} of item 2: rank; last in Polish: ending by the hero's sex.</summary>
    public ImmutableArray<string> messageContents = [];
    /// <summary>For who is not in the overall ranking; {0}: rank.</summary>
    public string messageContentWithoutPosition = "";

    public string storyTileBlocked = "";
    /// <summary>By colour, in the order of Element.ElementType.</summary>
    public ImmutableArray<string> storyKeyNeeded = [];
    /// <summary>By StoryTileEnemy.Type.</summary>
    public ImmutableArray<string> storyCombatEnemyNames = [];
    /// <summary>By OpponentMinionCard.RankType; {0}: name from storyCombatEnemyNames.</summary>
    public ImmutableArray<string> storyCombatEnemyFullNames = [];
    public string storyCombatDefaultDescription = "";
    /// <summary>By CombatTrait.Type; {0}, {1}: values or an element.</summary>
    public ImmutableArray<string> storyCombatTraitDescriptions = [];
    public string storyOpponentTraitHeaderDescription = "";
    /// <summary>By OpponentMinionTrait.Type; {0}: element.</summary>
    public ImmutableArray<string> storyOpponentTraitDescriptions = [];
    /// <summary>Chosen by number in the table of story enemies.</summary>
    public ImmutableArray<string> storyCombatEnemyCustomDescriptions = [];
    /// <summary>{0}: level; {1}: colour.</summary>
    public string storyCombatLevelInfo = "";
    /// <summary>{0}: count.</summary>
    public string storyCombatWavesInfo = "";
    /// <summary>{0}: experience.</summary>
    public string storyCombatRewardInfo = "";
    public string storyCombatExtraRewardTitle = "";
    public string storyCombatNoExtraReward = "";
    public string storyCombatFightButton = "";
    public string storyCombatBonusesTitle = "";
    public string storyCombatBonusesText = "";
    /// <summary>0 choose a panel, 1 crystals are used only on a win, 2 crystals are missing.</summary>
    public ImmutableArray<string> storyCombatExtraRewardTips = [];
    public string lobbyStoryMainTitle = "";
    public string lobbyStoryChapterIntro = "";
    public string lobbyStoryChapterRift = "";
    public string storyChestTitle = "";
    public string storyChestChooseReward = "";
    public string storyChestOr = "";
    public string storyBackpackTitle = "";
    /// <summary>{0}: amount.</summary>
    public string storyBackpackGenerationSpeed = "";
    public ImmutableArray<string> storyNoteTitle = [];
    public ImmutableArray<string> storyNoteDescription = [];
    public string skipRiftTitle = "";
    public string skipRiftDescription = "";
    public string skipRiftButtonText = "";
    public string storyPortalTitle = "";
    /// <summary>0 at the end of the first chapter, 1 at the end of a rift.</summary>
    public ImmutableArray<string> storyPortalDescription = [];
    /// <summary>By StoryQuest.Id.</summary>
    public ImmutableArray<string> storyQuestNames = [];
    /// <summary>By StoryQuest.Id; shown without the last character.</summary>
    public ImmutableArray<string> storyQuestDescriptions = [];
    /// <summary>0 a Fitness Point for all, 1 the best minion revived.</summary>
    public ImmutableArray<string> fountainActivationTexts = [];

    public string skinsTitle = "";
    public string skinsBonus = "";
    /// <summary>{0}: hero level.</summary>
    public string skinsLevelRequirement = "";
    public string skinsEquipSkin = "";
    public string skinsEquippedSkin = "";
    public string skinsNormal = "";
    public string skinsPremium = "";
    /// <summary>By PlayerMinionCard.Type.</summary>
    public ImmutableArray<string> minionNames = [];
    /// <summary>By PlayerMinionTrait.Type; {0}: stat in the case that the sentence needs, or a value; {1}, {2}: values or a coloured element.</summary>
    public ImmutableArray<ImmutableArray<string>> minionTraits = [];
    public string noTraitsText = "";
    /// <summary>Title and subtitle: 0 and 1 in the first seven days, 2 and 3 later.</summary>
    public ImmutableArray<string> dailyRewardsTitles = [];
    public string dailyRewardsExitButton = "";
    /// <summary>{0}: day.</summary>
    public string dailyRewardsDay = "";
    public string dailyRewardsExtraRewards = "";
    public string dailyRewardsRewards = "";
    /// <summary>0 before the next day ({0}: countdown), 1 claimed already.</summary>
    public ImmutableArray<string> dailyRewardsBottomTexts = [];
    public string dailyRewardsClaimButton = "";
    public string tutorialProgressTitle = "";
    /// <summary>0 for other rewards, 1 for minions.</summary>
    public ImmutableArray<string> tutorialProgressSubtitles = [];
    /// <summary>By stage of the tutorial.</summary>
    public ImmutableArray<string> tutorialProgressBarTitles = [];
    public string storyProgressTitle = "";
    /// <summary>By gate, in the order of Element.ElementType.</summary>
    public ImmutableArray<string> storyProgressBarTitles = [];
    public string progressRewards = "";
    public string progressBottomText = "";
    public string languageControlTitle = "";
    public string languageControlSwitchNote = "";
    public string helpTitle = "";
    public string helpMainText = "";
    public string helpLanguageTitle = "";
    /// <summary>0 privacy policy, 1 terms of service.</summary>
    public ImmutableArray<string> helpBottomLinks = [];
}
