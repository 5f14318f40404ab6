/*
 * Stores the English wording for hero creation, duels, rankings, notifications, story, skins,
 * rewards and help on the LanguageManager passed in. FillHero is one straight run of assignments
 * that reads none of them back, so the statements can be reordered freely, while the entries
 * inside an array depend on their position. Markup helpers such as Green and Outlined, called bare
 * thanks to the static import, run while the text is being stored. Numbered placeholders survive
 * that step and wait for a later formatting pass to put the values in.
 */
using static Quenmara.TextTags;

namespace Quenmara;

static partial class English
{
    /// <summary>
    /// Needs an existing object, since the first assignment already dereferences it, and a second
    /// call simply overwrites the same members. Within the arrays a plus sign joins pieces of one
    /// entry and a comma starts the next: swapping a plus for a comma still compiles, but adds an
    /// entry and shifts the ones after it.
    /// </summary>
    static void FillHero(LanguageManager texts)
    {
        // The three race arrays share one order: index 1 gives Seaborn here, Seaborn in the
        // singular and the description with the coral halls. A new race needs an entry at the same
        // position in all three.
        texts.raceNames = ["Lowlanders", "Seaborn", "Untamed"];
        texts.raceNamesSingular = ["Lowlander", "Seaborn", "Untamed"];
        texts.raceDescriptions =
        [
            "The Lowlanders lived on wide plains, " +
                "forged steel by day and caught lightning on their towers by night. " +
                "One summer the rain didn't come, nor did it the next. " +
                "They joined the expedition to find it, and packed sandwiches for everybody.\n\n" +
                "Their key elements are Fire and Lightning.",
            "The Seaborn lived in halls of coral and sang with the tides. " +
                "Then the sea grew quiet, song by song, until only the one about Quenmara was left. " +
                "They joined the expedition to find out how it ends.\n\n" +
                "Their key elements are Wind and Water.",
            "The Untamed lived in the oldest of forests, around a fire that had never gone out. " +
                "One night it did, and the trees stopped whispering. " +
                "They joined the expedition to bring home a new spark. Nobody dared to say no.\n\n" +
                "Their key elements are Earth and Fire.",
        ];
        texts.heroCreationTitle = "Create Hero";
        texts.heroCreationChooseRace = "Choose Race";
        texts.heroCreationKeyElements = "Key Elements";
        texts.heroCreationNameInputField = "Enter your name";
        texts.heroCreationCreateButton = "Create";
        texts.heroCreationNameRules = "Enter your name. Use at least 3 letters or digits.";
        texts.heroCreatioKeyElementsTooltipTitle = "Key Elements";
        texts.heroCreatioKeyElementsTooltipDescription =
            "Your most powerful elements. During combats you can increase their damage by casting spells.";
        texts.heroProfileInventory = "Inventory";
        texts.heroProfileGems = "Gems";
        texts.heroProfileTeam = "Team";
        texts.heroProfileRewardBonuses = "Reward Bonuses";
        texts.combatLobbyTitle = "Duel";
        texts.combatLobbyPlayedTitle = "Played";
        texts.combatLobbyWinsTitle = "Wins";
        texts.combatLobbyFightButton = "Fight";
        texts.combatLobbyTipPrefix = "Tip:";
        texts.combatLobbyTips =
        [
            "Play PvP combats to gain stamina for the story.",
            "Play PvP combats to acquire recruit and skin tokens.",
            "Use recruit tokens to get new minions in the regions.",
            "Use skin tokens to acquire new skins and improve your look.",
            "Play PvP combats to acquire Victory Points.",
            "Victory Points allow you to progress in rankings.",
            "Higher Region Rank boosts your resource generation.",
            "Higher War Rank gives better rewards every 5 days.",
            "Higher Overall Rank unlocks new recruitment options.",
        ];
        texts.combatLobbyLevelReq = "Level {0}";
        texts.combatLobbyDifficultyNames = ["Easy", "Medium", "Hard"];
        texts.combatLobbyDifficultyTooltipHeader = "Win Rewards";

        texts.levelUnlockTitle = "Level Unlock Info";
        texts.levelUnlockLevelText = "Level {0}";
        // Some entries carry a placeholder and others are complete: with 2, the sixth becomes Skin
        // 2x, while Market stays as it is. Easy has no entry, unlike Medium and Hard.
        texts.levelUnlockDescriptions =
        [
            "City Hall {0}", "Market", "Laboratory", "War Room", "Gem Mine", "Skin {0}x", "Cooldown {0}",
            "Medium Difficulty", "Hard Difficulty", "Critical Chance", "Critical Damage", "Amulet Slot", "Ring Slot",
            "Crystal Slot", "Bonus Reward", "Ultimate",
        ];
        texts.notificationChannelNames = ["Resource Generation", "Collectables", "Region Battles", "Activity"];
        texts.notificationChannelDescriptions =
        [
            "Sent when any resource generator is full.",
            "Sent when there is some item ready to collect.",
            "Sent when any important event for region battles occurs.",
            "Sent when there is no player's activity.",
        ];
        texts.notificationTitles =
        [
            "Resource generators are full",
            "Energy flask is ready",
            "New gem is ready",
            "Free chest is ready",
            "Minion recruitment completed",
            "Victory Points generator is full",
            "The battle has just ended",
            "Free spin is ready",
            "Epic adventure awaits",
            "We have not seen you for a while",
            "It has been a week since you left",
        ];
        // Runs parallel to notificationTitles, 11 entries each. The repeated lines have to stay,
        // because dropping one would put later titles next to the wrong text: index 4 pairs the
        // completed recruitment with "Claim them now!".
        texts.notificationTexts =
        [
            "Collect resources now!",
            "Claim it now!",
            "Claim it now!",
            "Claim it now!",
            "Claim them now!",
            "Collect Victory Points now!",
            "Claim your rewards now!",
            "Start boosting your Victory Points now!",
            "Go back and finish your training!",
            "Go back and do not miss your rewards!",
            "Go back and do not miss your rewards!",
        ];

        // Region, war, overall is the order shared by the ranking titles, descriptions, rank flags
        // and reward headings, and by the message subjects and contents further down.
        texts.rankingMainTitles = ["Region Ranking", "War Ranking", "Overall Ranking"];
        // In an interpolated string a bare {0} would be evaluated at once and print the digit 0.
        // Passing it to Green as a quoted string keeps the braces in the result, so it can be
        // filled later. Numbering restarts per entry: {0} is the region in the first, the time
        // left in the second and the count of ranks in the third, where {2} is a percentage.
        texts.rankingDescriptions =
        [
            $"Every day you collect {Green("Victory Points")} in one of 5 regions on the island to acquire a {Green("Region Rank")} (I - X) and workers from this region as a reward. " +
                "Workers speed up resource generation for next 5 days.\n" +
                "To maintain or extend their support you need to compete again for the region during the next war.\n" +
                $"The current battle for {Green("{0}")} ends in {Green("{1}")}.",
            "The war consists of 5 consecutive daily battles. " +
                $"It always begins on {Green("Desert")} and ends on {Green("Volcanic")}.\n" +
                $"When the war ends you receive various rewards based on your {Green("War Rank")} (I - X),\n" +
                $"which is an average of 5 {Green("Region Ranks")} you acquired during this war.\n" +
                $"The current war ends in {Green("{0}")}. At the same time the new war begins.",
            $"Collect {Green("Victory Points")} to unlock new {Green("Overall Ranks")}. " +
                $"There are {Green("{0}")} unique Overall Ranks to achieve.\n" +
                $"You receive rewards after each war based on your current Overall Rank (next in {Green("{1}")}).\n" +
                $"When the new war begins {Green("Victory Points")} are decreased by {Green("{2}%")}.",
        ];
        texts.rankingTop50Title = "Top 50";
        texts.rankingMyRankingTitle = "My Ranking";
        texts.rankingPositionFlag = "Position";
        texts.rankingRankFlags = ["Region Rank", "War Rank", "Overall Rank"];
        texts.rankingVictoryPointsFlag = "Victory Points";
        texts.rankingRewardInitial = "Rewards";
        // The first heading takes no value. With rank IV the second reads War Rank IV Rewards, and
        // the third suits a name from the list below, as in Gold Rewards.
        texts.rankingRewards = ["Region Worker Change", "War Rank {0} Rewards", "{0} Rewards"];
        texts.rankingOverallRankNames =
        [
            "Bronze", "Bronze Master", "Silver", "Silver Master", "Gold", "Gold Master", "Platinum",
            "Platinum Master", "Diamond", "Diamond Master", "Legend", "Immortal",
        ];
        texts.nextOverallRank = "Next Overall Rank";
        texts.battleDay = "Day {0}";
        texts.messageSubjects = ["Region Ranking Rewards", "War Ranking Rewards", "Overall Ranking Rewards"];
        // {0} is the place in all three, and the overall message adds the rank name as {1}. There
        // the word Rank sits inside the Green call, so it is marked together with the name.
        texts.messageContents =
        [
            $"You finished yesterday's battle in {Green("{0}")} place. Don't wait to claim your rewards.\n\n" +
                "Regards,\n" +
                "War Commander",
            $"You finished the last war in {Green("{0}")} place. Please enjoy your well-deserved rewards.\n\n" +
                "Regards,\n" +
                "War Commander",
            $"At the end of the last war you were in {Green("{0}")} place of the Overall Ranking with {Green("{1} Rank")}. " +
                "Please enjoy your well-deserved rewards.\n\n" +
                "Regards,\n" +
                "War Commander",
        ];
        // Variant of the overall message for when no place is given. Its rank name is {0}, not {1}
        // as in the third entry of messageContents, so the two need different argument lists.
        texts.messageContentWithoutPosition =
            $"At the end of the last war you held the {Green("{0} Rank")}. Please enjoy your well-deserved rewards.\n\n" +
            "Regards,\n" +
            "War Commander";

        texts.storyTileBlocked = "You must not travel here.";
        // Red, purple, yellow, green, blue is also the order of storyProgressBarTitles. The colour
        // words go through the element helpers, from Fire for Red to Water for Blue, so a key is
        // marked the same way as its element.
        texts.storyKeyNeeded =
        [
            $"{Fire("Red")} key needed.",
            $"{Wind("Purple")} key needed.",
            $"{Lightning("Yellow")} key needed.",
            $"{Earth("Green")} key needed.",
            $"{Water("Blue")} key needed.",
        ];
        texts.storyCombatEnemyNames = ["Wood Golem", "Stone Golem", "Fire Golem", "Wind Golem", "Water Golem"];
        // Templates around a name from the list above: Stone Golem in the second gives Veteran
        // Stone Golem, and the first leaves the name unchanged.
        texts.storyCombatEnemyFullNames = ["{0}", "Veteran {0}", "Champion {0}"];
        texts.storyCombatDefaultDescription = "I have no special abilities.";
        // Numbers are wrapped in White inside Outlined, whereas {0} in the minion and flask
        // entries gets only the outline and no White. The 2 choices in the fourth entry are
        // literal text, not a placeholder, so they don't follow a change of the rule.
        texts.storyCombatTraitDescriptions =
        [
            $"You only cast spells. Reach {Outlined(White("{0}"))} points in {Outlined(White("{1}"))} rounds.",
            $"Attacks with {Outlined("{0}")} minions are increased by {Outlined(White("{1}%"))}.",
            $"Attacks with {Outlined("{0}")} minions are decreased by {Outlined(White("{1}%"))}.",
            $"When spawning a new minion you have {Outlined(White("2"))} choices only.",
            $"Every round HP of all your minions go down by {Outlined(White("{0}"))}.",
            $"{Outlined("{0}")} flasks do not show up in the combat.",
        ];
        texts.storyOpponentTraitHeaderDescription = "Watch out for my traits:";
        // Lower-case fragments, because they follow the heading that ends in a colon. Only the
        // vulnerability and resistance entries take a value.
        texts.storyOpponentTraitDescriptions =
        [
            "increases stats when attacked",
            "increases stats when enraged",
            "decreases stats for destroyed tiles",
            "increases stats when spawned in front",
            $"{Outlined("{0}")} vulnerability",
            $"{Outlined("{0}")} resistance",
            "straight attack only",
            "taunt",
            "heals per round",
            "blocks damage per round",
            "kills all minions in the lane per round",
            "reduces random minion HP per round",
        ];
        texts.storyCombatEnemyCustomDescriptions =
        [
            "Go home, little one. This forest doesn't like footprints.",
            "Back to your boats! Your next step will be a hot one.",
            "I blew you ashore. I can blow you back out to sea, too!",
        ];
        // The numbering doesn't follow the order in the text: {0} is the level although it comes
        // second, and {1} is the colour. Passing 7 and red shows Level: 7 in red; swapped, the tag
        // would receive a number as its colour.
        texts.storyCombatLevelInfo = "<color={1}>Level: {0}</color>";
        texts.storyCombatWavesInfo = "Waves: {0}";
        texts.storyCombatRewardInfo = "Reward: {0} XP";
        texts.storyCombatExtraRewardTitle = "Extra Reward";
        texts.storyCombatNoExtraReward = "No Extra Reward";
        texts.storyCombatFightButton = "Fight";
        texts.storyCombatBonusesTitle = "Bonuses";
        texts.storyCombatBonusesText = "No Active Bonuses";
        texts.storyCombatExtraRewardTips =
        [
            "Click a panel to activate the reward",
            "Crystals consumed only if you win",
            "Look for missing Power Crystals",
        ];
        texts.lobbyStoryMainTitle = "Story";
        texts.lobbyStoryChapterIntro = "Introduction";
        texts.lobbyStoryChapterRift = "Rifts";
        texts.storyChestTitle = "Chest";
        texts.storyChestChooseReward = "Choose your reward";
        texts.storyChestOr = "or";
        texts.storyBackpackTitle = "Backpack";
        texts.storyBackpackGenerationSpeed = "{0}  per hour";
        // Title and description are both arrays with a single entry, so a second tablet means
        // adding to each at the same index.
        texts.storyNoteTitle = ["Ancient Tablet"];
        texts.storyNoteDescription =
        [
            "Quenmara is no myth. " +
                "You won't find it on any map, though, for it lies in a universe right beside our own.\n\n" +
                "No ship has ever reached it. Only the Portal leads there.\n\n" +
                "P.S. Please close the gates behind you.",
        ];
        texts.skipRiftTitle = "Skip Rift";
        texts.skipRiftDescription =
            "Are your minions worn out? Skip this rift: " +
            "they get back all their Fitness Points, and you move on to the next one.\n" +
            "But remember that the best rewards are for those who defeat all opponents. " +
            "And the Power Crystals you found here stay behind.";
        texts.skipRiftButtonText = "Skip";
        texts.storyPortalTitle = "Portal";
        // Index 0 closes Chapter One, and index 1 is for a finished rift, worded so that it fits
        // one rift after another.
        texts.storyPortalDescription =
        [
            "Congratulations, you have finished Chapter One!\n\n" +
                "Behind this Portal lies the edge of Quenmara, and it's full of rifts. " +
                "Chapter Two will take you from one to the next. Better hold on to your hat!",
            "Congratulations, you have finished this rift!\n\n" +
                "The next one is open already. Come back soon, it doesn't like to be kept waiting.",
        ];
        texts.storyQuestNames = ["Five Gates", "Ancient Tablet"];
        texts.storyQuestDescriptions =
        [
            "Find keys and open all five gates.",
            "Discover the Ancient Tablet\nwith forbidden leads.",
        ];
        texts.fountainActivationTexts = ["+1 Fitness Point for all minions.", "Best minion revived."];

        texts.skinsTitle = "Skins";
        texts.skinsBonus = "Bonus";
        texts.skinsLevelRequirement = "Level {0}";
        texts.skinsEquipSkin = "Equip";
        texts.skinsEquippedSkin = "Equipped";
        texts.skinsNormal = "Normal";
        texts.skinsPremium = "Premium";
        // Seventy names told apart only by position, so inserting one in the middle moves every
        // later name by one index.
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
        // A nested array: each trait holds its own list, here with one sentence. Placeholder
        // meaning varies by trait, so the arguments must follow the sentence: {1} is the
        // percentage in the first, but in the second it is the kind of minion and {2} the
        // percentage. Absorbs prints {1} before {0}, and Returns has its percentage in {0}. The
        // third adds an s to the inserted word, turning armor into armors.
        texts.minionTraits =
        [
            ["Increases {0} by {1}% for other minions in the lane when spawned."],
            ["Increases {0} by {2}% for other {1} minions when spawned."],
            ["Decreases all opponents' {0}s by {1}% when spawned."],
            ["Absorbs {1}% {0} when spawned onto existing minion."],
            ["Pierces through opponent's armors."],
            ["Attacks twice."],
            ["Attacks all opponents."],
            ["Attacks again if an opponent got killed."],
            ["Increases {0} by {1}% after each attack."],
            ["Decreases opponent's {0} by {1}% after each attack."],
            ["Returns {0}% of the opponent's attack."],
            ["Increases {0} by {1}% for other minions when killed."],
            ["Recovers {0} HP for other minions when killed."],
            ["Increases {0} by {1}% when other minion is killed."],
            ["Recovers {0} HP when other minion is killed."],
            ["Increases {0} by {1}% every {2} round(s)."],
            ["Increases {0} by {1}% when solo in the lane."],
        ];
        texts.noTraitsText = "No traits";
        texts.dailyRewardsTitles = ["Daily Rewards", "First 7 days", "Streak Rewards", "Reset every 3 days"];
        texts.dailyRewardsExitButton = "Continue";
        texts.dailyRewardsDay = "Day {0}";
        texts.dailyRewardsExtraRewards = "Extra Rewards";
        texts.dailyRewardsRewards = "Rewards";
        // The first text spans two lines, with the remaining time below the words. The second has
        // one line of words and appends InvisibleLine, which is inserted now and not by the later
        // formatting.
        texts.dailyRewardsBottomTexts = ["Next day in\n{0}", $"Already claimed{InvisibleLine}"];
        texts.dailyRewardsClaimButton = "Claim";
        texts.tutorialProgressTitle = "Tutorial Progress";
        texts.tutorialProgressSubtitles = ["Claim special rewards!", "Assemble your initial team!"];
        texts.tutorialProgressBarTitles =
        [
            "Story Begins", "Ready To Rumble", "First Victory", "Sawmill", "Perfect Look", "Quarry", "In Competition",
            "Fully Prepared",
        ];
        texts.storyProgressTitle = "Story Progress";
        texts.storyProgressBarTitles = ["Red Gate", "Purple Gate", "Yellow Gate", "Green Gate", "Blue Gate"];
        texts.progressRewards = "Rewards";
        texts.progressBottomText = "Already claimed";
        texts.languageControlTitle = "Language";
        texts.languageControlSwitchNote = "Changing a language will cause the restart of the game!";
        texts.helpTitle = "Help";
        // Link takes the target first and the visible text second. The community address serves as
        // both, while the mail link needs the mailto prefix in its target and shows the bare
        // address. Both addresses come from Links, so they are changed there and not in this
        // sentence.
        texts.helpMainText =
            $"If you need technical support or want to join our community please join our Discord server: {Link(Links.Community, Links.Community, LanguageManager.LinkOnDarkColor)}\n\n" +
            $"You can also contact us via email: {Link($"mailto:{Links.Email}", Links.Email, LanguageManager.LinkOnDarkColor)}";
        texts.helpLanguageTitle = "Language";
        texts.helpBottomLinks = [Page("privacypolicy.php", "Privacy Policy"), Page("termsofservice.php", "Terms of Service")];
    }
}
