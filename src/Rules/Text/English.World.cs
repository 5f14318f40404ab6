/*
 * Supplies the English wording for the settlement, the market, regions and wars, recruitment, the
 * inbox, the store, system notices and quests. Init passes in the LanguageManager, and FillWorld
 * only assigns its fields, so no assignment relies on an earlier one. Many values are templates:
 * {0}, {1} and so on stay in the text until it is formatted, which makes their numbering a
 * contract with the code that supplies the values. Related lists line up by position, so their
 * items must keep their order. The TextTags helpers for colour and symbols run while the fields
 * are being filled.
 */
using static Quenmara.TextTags;

namespace Quenmara;

static partial class English
{
    /// <summary>
    /// A field that is left out here raises no error; it simply keeps the value it had before the
    /// call. A null argument fails at the first assignment.
    /// </summary>
    static void FillWorld(LanguageManager texts)
    {
        texts.resourceNames = ["Wood", "Stone", "Gold", "Energy", "Gem"];
        texts.maxCapacityPrefix = "Max:";
        // Without a leading $ the braces reach the field unchanged. With one, {0} would be an
        // interpolation hole holding the number 0, and the text would become "The 0 is full."
        texts.messageBoxFullStorage = "The {0} is full.";
        texts.nextLevelTitle = "Next Level";
        texts.requirementsTitle = "Requirements";
        texts.upgradeButton = "Upgrade";
        texts.buildButton = "Build";
        // Inside a $ string the placeholder must come from a nested literal: Green receives the
        // characters {0}, while a bare {0} would print 0. {0} is the work time and {1} the hourly
        // output, in the same order as for the quarry and the gold mine, so the three texts can
        // take their values alike.
        texts.sawmillDescription =
            "Generates wood that can be used to upgrade various buildings\n" +
            "or recruit new minions.\n" +
            $"Its work time is limited to {Green("{0}")} and resets after collecting resources.\n" +
            $"Current workers deliver {Green("{1}")} units per hour.";
        // Has no placeholders, as there are no workers or work time to report before the sawmill
        // is built. InvisibleLine is joined straight to the last sentence, without "\n", so any
        // line break there has to come from InvisibleLine itself.
        texts.sawmillNotBuiltDescription =
            "Generates wood that can be used to upgrade various buildings\n" +
            $"or recruit new minions.{InvisibleLine}";
        texts.quarryDescription =
            "Generates stone that can be used to upgrade various buildings\n" +
            "or level up your minions.\n" +
            $"Its work time is limited to {Green("{0}")} and resets after collecting resources.\n" +
            $"Current workers deliver {Green("{1}")} units per hour.";
        texts.quarryNotBuiltDescription =
            "Generates stone that can be used to upgrade various buildings\n" +
            $"or level up your minions.{InvisibleLine}";
        texts.goldMineDescription =
            "Generates gold that can be used to upgrade various buildings,\n" +
            "buy chests or ascend your minions.\n" +
            $"Its work time is limited to {Green("{0}")} and resets after collecting resources.\n" +
            $"Current workers deliver {Green("{1}")} units per hour.";
        texts.goldMineNotBuiltDescription =
            "Generates gold that can be used to upgrade various buildings,\n" +
            $"buy chests or ascend your minions.{InvisibleLine}";
        // Takes four values: units per flask, units per hour, time per flask and time left for the
        // current one. They have to agree with each other: with 600 units per flask and 200 per
        // hour, {2} should say three hours.
        texts.laboratoryDescription =
            "Generates energy that can be used to fill flasks which boost minions\n" +
            $"during a combat. The flask requires {Green("{0}")} units and can be collected\n" +
            $"after its generation is finished. Current workers deliver {Green("{1}")} units\n" +
            $"per hour (one flask in {Green("{2}")}). The next flask will be available in {Green("{3}")}.";
        texts.laboratoryNotBuiltDescription =
            "Generates energy that can be used to fill flasks which boost\n" +
            $"minions during a combat.{InvisibleLine}";
        // The four values come in the same order as in laboratoryDescription, with a gem in place
        // of a flask. Renumbering one text alone would put values in the wrong sentences.
        texts.gemMineDescription =
            "Generates gems that can be used to power up items with sockets.\n" +
            "The gem's level is never greater than the building's one. The gem requires\n" +
            $"{Green("{0}")} units and can be collected after its generation is finished.\n" +
            $"Current workers deliver {Green("{1}")} units per hour (one gem in {Green("{2}")}).\n" +
            $"The next gem will be available in {Green("{3}")}.";
        texts.gemMineNotBuiltDescription =
            "Generates gems that can be used to power up items with sockets.\n" +
            $"The gem's level is never greater than the building's one.{InvisibleLine}";
        // The percent sign is plain text inside the coloured part, and {1} has no format of its
        // own. It therefore needs a value on the scale of 0 to 100: 45 gives "45%", while 0.45
        // would give "0.45%".
        texts.timberYardDescription =
            "Stores collected wood. Its capacity is limited to\n" +
            $"{Green("{0}")} units and currently filled in {Green("{1}%")}.\n" +
            "Collecting resources is forbidden when the storage is full.";
        texts.stoneStorageDescription =
            "Stores collected stone. Its capacity is limited to\n" +
            $"{Green("{0}")} units and currently filled in {Green("{1}%")}.\n" +
            "Collecting resources is forbidden when the storage is full.";
        texts.bankDescription =
            "Stores collected gold. Its capacity is limited to\n" +
            $"{Green("{0}")} units and currently filled in {Green("{1}%")}.\n" +
            "Collecting resources is forbidden when the bank is full.";
        texts.warRoomDescription =
            $"Increases number of received Victory Points by {Green("{0}%")}.\n" +
            $"Generating Victory Points is limited to {Green("{1}")}\n" +
            "and resets after they are collected.";
        // Unlike the other texts for buildings not yet built, this one keeps {0} and {1}, so it
        // must be formatted with both values. Its wording equals warRoomDescription, and a change
        // to one has to be repeated in the other.
        texts.warRoomNotBuiltDescription =
            $"Increases number of received Victory Points by {Green("{0}%")}.\n" +
            $"Generating Victory Points is limited to {Green("{1}")}\n" +
            "and resets after they are collected.";
        texts.cityHallDescription =
            "The main building in your settlement.\n" +
            "Allows unlocking and upgrading buildings to higher levels.\n" +
            $"Provides {Green("{0}")} workers for each building which generates resources.";
        texts.generationBonusPrefix = "Generation";
        texts.gemBonusPrefix = "Gem";
        texts.capacityBonusPrefix = "Capacity";
        texts.workTimeBonusPrefix = "Work time";
        texts.vpBonusPrefix = "VP bonus";
        texts.hero = "Hero";
        texts.warRoom = "War Room";
        texts.cityHall = "City Hall";
        texts.laboratory = "Laboratory";
        texts.sawmill = "Sawmill";
        texts.timberYard = "Timber Yard";
        texts.gemMine = "Gem Mine";
        texts.goldMine = "Gold Mine";
        texts.bank = "Bank";
        texts.stoneStorage = "Stone Storage";
        texts.quarry = "Quarry";
        texts.marketTitle = "Market";
        texts.marketNewOffer = "New offers in";
        texts.marketRefresh = "Refresh now";
        texts.marketOr = "or";
        // The unit belongs to the text, so {0} is a bare number: 8 gives "8 hours". In the
        // building descriptions the work time has no unit beside it, so there the value must bring
        // its own.
        texts.marketDescription =
            $"Allows exchanging resources between different types based on given offers which are temporary and reset after {Green("{0} hours")}. " +
            "One offer is special and the most profitable as it allows receiving more units than actually spent.";
        texts.marketTradeTitle = "Trade";
        texts.marketTradePrice = "Cost:";
        texts.marketTradeButton = "Trade";

        texts.nextRegionRank = "Next Region Rank";
        texts.battleTimerText = "Battle";
        texts.warTimerText = "War";
        texts.recruitInfoText = "RECRUIT";
        texts.messageBoxFullRecruits = "No more space for new recruits.";
        // The five names match the number 5 written out in warRules.
        texts.regionNames = ["Desert", "Harbour", "Forest", "Lakes", "Volcanic"];
        texts.battleSummaryTitle = "Last Battle";
        texts.warSummaryTitle = "War Summary";
        texts.warSummaryRegionScoreTitle = "{0} Region Score";
        texts.warSummaryRewardsTitle = "War Rewards Tier {0}";
        texts.warSummaryRewardDescriptions =
        [
            "Keep on battling to improve your rewards!",
            "Rewards get unlocked when the war ends!",
            "Keep up the good job during the next war!",
            "Close this panel to collect rewards!",
        ];
        // The rank comes first and the tier second: "2nd" and "3" give "Battle for 2nd Region Rank
        // to unlock Tier 3 rewards!"
        texts.warSummaryInWarAdvice = "Battle for {0} Region Rank to unlock Tier {1} rewards!";
        texts.warSummaryEndOfWarAdvice = "The war has ended! You have reached {0} War Rank.";
        texts.warSummaryCalculatingText = "Counting the points...";
        texts.warRulesTitle = "War Rules";
        // These sentences have no placeholders. The 5 in the first, sixth and seventh is fixed
        // text, so a change in the number of regions or battles must be made by hand in all three.
        texts.warRules =
        [
            "There are 5 distinct regions to conquer on the island.",
            "Every day there is a battle for one of them.",
            "Collect Victory Points to raise your Region Rank.",
            "A higher rank brings more workers from the region.",
            "They work for you until the region's next battle.",
            "After 5 battles the war ends and a new one begins.",
            "The average of your 5 ranks sets your war rewards.",
        ];
        texts.vpGenerationBonusTitleText = "VP Generation Boost";
        texts.vpGenerationBonusDescription =
            $"Spinning the wheel activates Victory Points generation boost for {Green("{0} hours")}. " +
            "While the bonus is active more Victory Points are generated in the current region.";
        // The trailing space is part of the text: it keeps a countdown joined directly to it apart
        // from "in". The last item of vpGenerationBonusRespinText ends the same way.
        texts.vpGenerationBonusTimerText = "Bonus ends in ";
        texts.vpGenerationNoBonusTimerText = "Spin a wheel to boost!";
        texts.vpGenerationBonusSpinText = "Spin";
        texts.vpGenerationBonusRespinText = ["Respin now", "or", "Free spin in "];
        texts.recruitTitle = "Recruit Minions";
        // Runs parallel to recruitDescriptions, twelve items each. Items 4 to 8 are only a
        // placeholder, so the whole name comes from the value put in.
        texts.recruitNames =
        [
            "1-Star", "2-Star", "Fast", "Low Cost", "{0}", "{0}", "{0}", "{0}", "{0}", "3-Star", "4-Star", "5-Star",
        ];
        // Item 4 belongs to the name at index 4, and so on. The five items with {0} fall into two
        // groups: 4 to 6 offer one or two stars, 7 and 8 up to three. Moving an item would promise
        // the wrong minion.
        texts.recruitDescriptions =
        [
            "Recruit 1-star minion.",
            "Recruit 1-star or 2-star minion.",
            "Recruit 1-star minion quickly.",
            "Recruit 1-star or 2-star minion slowly but cheaply.",
            "Recruit 1-star or 2-star {0} minion.",
            "Recruit 1-star or 2-star {0} minion.",
            "Recruit 1-star or 2-star {0} minion.",
            "Recruit up to 3-star {0} minion.",
            "Recruit up to 3-star {0} minion.",
            "Recruit 3-star minion.",
            "Recruit 4-star minion.",
            "Recruit 5-star minion.",
        ];
        texts.recruitButtons = ["Recruit", "Skip", "Claim"];
        texts.recruitLockedOption = "Locked";
        texts.recruitClaimMinionButton = "{0} minion";
        // Both plural forms are equal in English, but the list keeps two items so that index 1
        // stays valid.
        texts.recruitClaimMinionsButtons = ["{0} minions", "{0} minions"];

        texts.newsTitle = "News";
        texts.inboxTitle = "Inbox";
        texts.inboxCollectAll = "Claim all";
        texts.inboxCollect = "Claim";
        texts.inboxDeleteAll = "Delete all";
        texts.inboxDelete = "Delete";
        texts.inboxNoMessages = "No messages";
        texts.storeTitle = "Store";
        texts.storeSummonDescriptions = ["Random Minion", $"At least {Star}{Star}{Star}"];
        texts.startingMinionsText = "Starting Minions!";
        texts.utilityPanelTitle = "Notice";
        texts.restartButtonText = "Restart";
        texts.updateButtonText = "Update";
        texts.noAuthenticationText = "Google authentication failed!";
        texts.connectionLostText = "Connection lost!";
        texts.exceptionIssueText = "An exception has occurred!";
        texts.invalidVersionText = "Your application needs to be updated!";
        texts.restartRequiredText = "Your application needs to be restarted!";
        texts.maintenanceText = "The game is under maintenance!";

        // Daily, weekly, monthly and general come in this order here and in questTypes and
        // questType, so one index fits all three lists.
        texts.questTitles = ["Daily Quests", "Weekly Quests", "Monthly Quests", "General Quests"];
        texts.questTypes = ["Daily", "Weekly", "Monthly", "General"];
        // Needs the bare adjective, as in questTypes: "Daily" gives "Daily quests reset in ...",
        // whereas an item of questTitles would repeat the word "quests".
        texts.questResetText = "{0} quests reset in {1}";
        texts.questCompletedText = "Completed: {0} / {1}";
        texts.completedQuest = "Completed";
        texts.claimButton = "Claim";
        // Thirty-five names, each paired by index with questDescriptions: "Prodigy" at 0 goes with
        // reaching a level, "Fashionable" at 34 with a new skin. Insert or remove in both lists at
        // the same index.
        texts.questNames =
        [
            "Prodigy", "Trendy", "Jewel Freak", "Careerist", "Courageous", "Victorious", "Buffed", "Specialist",
            "Perfectionist", "Godlike", "Bomber", "Trickster", "Booster", "Sprinter", "Veteran", "Gold Mine Builder",
            "Laboratory Builder", "War Room Builder", "Gem Mine Builder", "Decorator", "Mayor", "Barterer",
            "Adventurer", "General", "Gambler", "Lumberjack", "Stonemason", "Gold Miner", "Alchemist", "Jeweler",
            "Opportunist", "Shopaholic", "Completionist", "Explorer", "Fashionable",
        ];
        // What {0} must hold differs by item. "Collect wood {0} times." needs a number, while
        // "Upgrade buildings in\nthe settlement {0}." needs a whole phrase such as "once" or "3
        // times". Items 13 and 14 set {0} and {1} side by side, so the two values join without a
        // space. The "\n" marks are fixed line breaks and don't move with the length of the
        // values.
        texts.questDescriptions =
        [
            "Reach level {0}.",
            "Equip {0} item.",
            "Acquire a gem of level {0}.",
            "Reach at least {0} Overall Rank.",
            "Play {0} combats.",
            "Win {0} combats.",
            "Use {0} to boost a minion.",
            "Spawn a key-element minion\n{0} times.",
            "Cast a spell with at least\na Great bonus {0} times.",
            "Cast a spell with at least\na Superb bonus {0} times.",
            "Spawn a color bomb\n{0} times.",
            "Play an ultimate skill\n{0}.",
            "Spawn a boosted minion\n{0} times.",
            "Reach at least {0}{1} Region Rank.",
            "Reach at least {0}{1} War Rank.",
            "Build the Gold Mine\nin the settlement.",
            "Build the Laboratory\nin the settlement.",
            "Build the War Room\nin the settlement.",
            "Build the Gem Mine\nin the settlement.",
            "Upgrade buildings in\nthe settlement {0}.",
            "Upgrade the City Hall\nto level {0}.",
            "Use the Market to trade\nresources {0}.",
            "Acquire {0} Victory Points.",
            "Collect Victory Points in\nregions {0}.",
            "Use the Victory Points bonus wheel {0}.",
            "Collect wood {0} times.",
            "Collect stone {0} times.",
            "Collect gold {0} times.",
            "Collect {0}.",
            "Collect {0}.",
            "Collect the bonus chest\n{0}.",
            "Buy a chest in the store\n{0}.",
            "Complete all {0} quests.",
            "Complete the Chapter {0}.",
            "Acquire a new skin\n{0}.",
        ];
        // Item 0 has no placeholder, and formatting it with a count is harmless, since surplus
        // arguments are ignored. Item 1 still has to be formatted before it goes into a quest
        // description, because inserted text isn't formatted again.
        texts.questOneOrMoreTime = ["once", "{0} times"];
        // Item 0 is for one flask; items 1 and 2 are the same plural, kept apart so that index 2
        // exists. The phrase completes a sentence: "Use an energy flask to boost a minion."
        texts.questEnergyFlask = ["an energy flask", "{0} energy flasks", "{0} energy flasks"];
        texts.questGem = ["a gem", "{0} gems", "{0} gems"];
        // Each phrase brings its own article and fits before the word "item": "Equip at least an
        // Epic item."
        texts.questItemType = ["at least an Epic", "a Legendary"];
        texts.questType = ["Daily", "Weekly", "Monthly", "General"];
        texts.questRewardGem = "Lvl {0}";
    }
}
