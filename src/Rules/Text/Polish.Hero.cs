using static Quenmara.TextTags;

namespace Quenmara;

static partial class Polish
{
    static void FillHero(LanguageManager texts)
    {
        texts.raceNames =
        [
            "",
            "",
            "",
        ];
        texts.raceNamesSingular =
        [
            "",
            "",
            "",
        ];
        texts.raceDescriptions =
        [
            "",
            "",
            "",
        ];
        texts.heroCreationTitle = "";
        texts.heroCreationChooseRace = "";
        texts.heroCreationKeyElements = "";
        texts.heroCreationNameInputField = "";
        texts.heroCreationCreateButton = "";
        texts.heroCreationNameRules = "";
        texts.heroCreatioKeyElementsTooltipTitle = "";
        texts.heroCreatioKeyElementsTooltipDescription = "";
        texts.combatLobbyTitle = "";
        texts.combatLobbyPlayedTitle = "";
        texts.combatLobbyWinsTitle = "";
        texts.combatLobbyFightButton = "";
        texts.combatLobbyTipPrefix = "";
        texts.combatLobbyTips =
        [
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
        ];
        texts.combatLobbyLevelReq = "";
        texts.combatLobbyDifficultyNames =
        [
            "",
            "",
            "",
        ];
        texts.combatLobbyDifficultyTooltipHeader = "";

        texts.levelUnlockTitle = "Level Unlock Info";
        texts.levelUnlockLevelText = "Level {0}";
        texts.levelUnlockDescriptions =
        [
            "City Hall {0}", "Market", "Laboratory", "War Room", "Gem Mine", "Skin {0}x", "Cooldown {0}",
            "Medium Difficulty", "Hard Difficulty", "Critical Chance", "Critical Damage", "Amulet Slot", "Ring Slot",
            "Crystal Slot", "Bonus Reward", "Ultimate",
        ];
        texts.notificationChannelNames =
        [
            "",
            "",
            "",
            "",
        ];
        texts.notificationChannelDescriptions =
        [
            "",
            "",
            "",
            "",
        ];
        texts.notificationTitles =
        [
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
        ];
        texts.notificationTexts =
        [
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
        ];

        texts.rankingMainTitles =
        [
            "",
            "",
            "",
        ];
        texts.rankingDescriptions =
        [
            "",
            "",
            "",
        ];
        texts.rankingTop50Title = "";
        texts.rankingMyRankingTitle = "";
        texts.rankingPositionFlag = "";
        texts.rankingRankFlags =
        [
            "",
            "",
            "",
        ];
        texts.rankingVictoryPointsFlag = "";
        texts.rankingRewardInitial = "";
        texts.rankingRewards =
        [
            "",
            "",
            "",
        ];
        texts.rankingOverallRankNames =
        [
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
        ];
        texts.nextOverallRank = "";
        texts.battleDay = "";
        texts.messageSubjects =
        [
            "",
            "",
            "",
        ];
        texts.messageContents =
        [
            $"Ukończył{{1}} wczorajszą bitwę na {Green("{0}")} miejscu. Nie zwlekaj z odebraniem Twoich nagród.\n\n" +
                "Z pozdrowieniami,\n" +
                "Dowódca wojenny",
            $"Ukończył{{1}} ostatnią wojnę na {Green("{0}")} miejscu. Nie zwlekaj z odebraniem Twoich nagród.\n\n" +
                "Z pozdrowieniami,\n" +
                "Dowódca wojenny",
            $"Na koniec wojny był{{2}} na {Green("{0}")} miejscu w Rankingu Globalnym z {Green("rangą {1}")}. " +
                "Oto Twoje zasłużone nagrody.\n\n" +
                "Z pozdrowieniami,\n" +
                "Dowódca wojenny",
        ];

        texts.storyTileBlocked = "";
        texts.storyKeyNeeded =
        [
            "",
            "",
            "",
            "",
            "",
        ];
        texts.storyCombatEnemyNames =
        [
            "",
            "",
            "",
            "",
            "",
        ];
        texts.storyCombatEnemyFullNames =
        [
            "",
            "",
            "",
        ];
        texts.storyCombatDefaultDescription = "";
        texts.storyCombatTraitDescriptions =
        [
            "",
            "",
            "",
            "",
            "",
            "",
        ];
        texts.storyOpponentTraitHeaderDescription = "";
        texts.storyOpponentTraitDescriptions =
        [
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
        ];
        texts.storyCombatEnemyCustomDescriptions =
        [
            "",
            "",
            "",
        ];
        texts.storyCombatLevelInfo = "";
        texts.storyCombatWavesInfo = "";
        texts.storyCombatRewardInfo = "";
        texts.storyCombatExtraRewardTitle = "";
        texts.storyCombatNoExtraReward = "";
        texts.storyCombatFightButton = "";
        texts.storyCombatBonusesTitle = "";
        texts.storyCombatBonusesText = "";
        texts.storyCombatExtraRewardTips =
        [
            "",
            "",
            "",
        ];
        texts.lobbyStoryMainTitle = "";
        texts.lobbyStoryChapterIntro = "";
        texts.lobbyStoryChapterRift = "";
        texts.storyChestTitle = "";
        texts.storyChestChooseReward = "";
        texts.storyChestOr = "";
        texts.storyBackpackTitle = "";
        texts.storyBackpackGenerationSpeed = "";
        texts.storyNoteTitle =
        [
            "",
        ];
        texts.storyNoteDescription =
        [
            "",
        ];
        texts.skipRiftTitle = "";
        texts.skipRiftDescription = "";
        texts.skipRiftButtonText = "";
        texts.storyPortalTitle = "";
        texts.storyPortalDescription =
        [
            "",
            "",
        ];
        texts.storyQuestNames =
        [
            "",
            "",
        ];
        texts.storyQuestDescriptions =
        [
            "",
            "",
        ];
        texts.fountainActivationTexts =
        [
            "",
            "",
        ];

        texts.skinsTitle = "";
        texts.skinsBonus = "";
        texts.skinsLevelRequirement = "";
        texts.skinsEquipSkin = "";
        texts.skinsEquippedSkin = "";
        texts.minionNames =
        [
            "Skarde", "Ulf", "Frode", "Arne", "Gorm", "Gabor", "Eluf", "Qadir", "Kael", "Tacitus", "Halvor",
            "Eindride", "Gene", "Harun", "Brant", "Damon", "Stian", "Eamon", "Gael", "Calder", "Asger", "Sten",
            "Jary", "Iver", "Soini", "Harald", "Iona", "Gunne", "Brynjar", "Vern", "Sassa", "Felman", "Troels",
            "Endre", "Inge", "Garth", "Elof", "Tait", "Gunnar", "Kory", "Geir", "Knud", "Haskell", "Carr", "Unn",
            "Jarl", "Holger", "Leif", "Arvid", "Daewon", "Ove", "Keld", "Manning", "Yrsa", "Ingvar", "Herleif",
            "Danh", "Jerrik", "Roscoe", "Torben", "Rene", "Hemming", "Sigurd", "Sture", "Thyra", "Egan", "Runa",
            "Rangvald", "Tue", "Taras",
        ];
        texts.minionTraits =
        [
            [""],
            [""],
            [""],
            [""],
            [""],
            [""],
            [""],
            [""],
            [""],
            [""],
            [""],
            [""],
            [""],
            [""],
            [""],
            [""],
            [""],
        ];
        texts.noTraitsText = "";
        texts.dailyRewardsTitles =
        [
            "",
            "",
            "",
            "",
        ];
        texts.dailyRewardsExitButton = "";
        texts.dailyRewardsDay = "";
        texts.dailyRewardsExtraRewards = "";
        texts.dailyRewardsRewards = "";
        texts.dailyRewardsBottomTexts =
        [
            "",
            "",
        ];
        texts.dailyRewardsClaimButton = "";
        texts.tutorialProgressTitle = "";
        texts.tutorialProgressSubtitles =
        [
            "",
            "",
        ];
        texts.tutorialProgressBarTitles =
        [
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            "",
        ];
        texts.storyProgressTitle = "";
        texts.storyProgressBarTitles =
        [
            "",
            "",
            "",
            "",
            "",
        ];
        texts.progressRewards = "";
        texts.progressBottomText = "";
        texts.languageControlTitle = "";
        texts.languageControlSwitchNote = "";
        texts.helpTitle = "";
        texts.helpMainText = "";
        texts.helpLanguageTitle = "";
        texts.helpBottomLinks =
        [
            "",
            "",
        ];
    }
}
