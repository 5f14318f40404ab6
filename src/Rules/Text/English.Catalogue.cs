/*
 * Fills the LanguageManager with the English names, labels, messages and descriptions for start,
 * combat, inventory, gems and minions. Many arrays run side by side, such as names and their
 * descriptions, and share one index, so an entry added to one or moved in it needs the same change
 * in its partners. Empty entries keep the place of an index that has no text. The values for {0},
 * {1} and {2} aren't known here, so these stay in the texts as placeholders.
 */
using static Quenmara.TextTags;

namespace Quenmara;

static partial class English
{
    /// <summary>
    /// Texts with placeholders are plain strings here. Putting a $ before one, say to colour a
    /// word, would turn {0} into 0 unless the braces are doubled.
    /// </summary>
    static void FillCatalogue(LanguageManager texts)
    {
        // The same order of elements is used by the first five heroProfileInventoryTooltipTitles,
        // their descriptions and the element entries of inGameAdvicesGem.
        texts.elementName = ["Fire", "Wind", "Lightning", "Earth", "Water"];
        // English has one form for these names, so the Gen and Acc arrays repeat elementName; a
        // renamed element has to change in all three.
        texts.elementNameGen = ["Fire", "Wind", "Lightning", "Earth", "Water"];
        texts.elementNameAcc = ["Fire", "Wind", "Lightning", "Earth", "Water"];
        // Lower case, so that they can stand inside a sentence, as in "Increases attack by 10%".
        texts.traitStatNames = ["attack", "armor"];
        texts.traitStatNamesGen = ["attack", "armor"];
        texts.traitStatNamesPlu = ["attack", "armor"];

        texts.acceptPolicy = "Accept";
        texts.loading = "Loading";
        texts.version = "ver.";
        texts.policyTitle = "Policies";
        // Links the same three pages as approvals below, so a renamed page has to change in both.
        texts.disclaimer =
            "Ostrevo will process your personal data. " +
            $"To learn more about the purposes and basics of processing, as well as your rights, read the {Page("gdprinfoclause.php", "GDPR Information Clause")}.\n\n" +
            $"Before you continue please also read carefully our {Page("privacypolicy.php", "Privacy Policy")} and {Page("termsofservice.php", "Terms of Service")}.";
        // Each index is a separate statement: 0 privacy, 1 terms, 2 age, 3 marketing. Swapping
        // entries would put a player's consent under a different text.
        texts.approvals =
        [
            $"I have read, understood and agreed to the {Page("privacypolicy.php", "Privacy Policy")} with the {Page("gdprinfoclause.php", "GDPR Information Clause")}.",
            $"I have read, understood and agreed to the {Page("termsofservice.php", "Terms of Service")}.",
            "I declare that I am over 13 years old.",
            "I would like my marketing to be personalized.",
        ];
        texts.splashScreenLanguageTitle = "Language";
        texts.playerKeyLost = "The key of this computer's player can't be read. You begin anew.";
        texts.createPlayerError = "Error while creating a player.";
        texts.createPlayerInvalidName = "Player name is invalid.";

        texts.combatLoadingFullTeamError = Red("Full team required!");
        texts.combatLoadingPrepareToCast = "Prepare to cast spells!";
        // Brings its own "Tip:", unlike the entries of combatLoadingTips, so
        // combatLoadingTipPrefix before it would double the word.
        texts.combatLoadingLowLevelTip =
            Red("Tip: This enemy has a higher level than you. Try to find an easier one.");
        texts.combatLoadingTipPrefix = "Tip:";
        texts.combatLoadingTips =
        [
            "Match more than 3 energy flasks to spawn special flasks.",
            "Match special flasks to activate powerful effects.",
            "Opponent's minions become more powerful with every energy flask swap.",
            "Energy flasks are more efficient when you have more minions of their element.",
            "Energy flasks have no impact on progress when you have no minions of their element.",
            "Spawn a minion of your key element to cast a spell for an extra boost.",
            "Minions are boosted when you matched enough flasks of their element.",
            "Opponent's minions with special traits have a different health bar.",
            "Attack and armor combat fields increase stats of all spawned minions.",
            "Health combat fields increase your HP for each spawned minion.",
            "Play a single-use ultimate before spawning a minion.",
        ];
        texts.combatLoadingEditMinions = "Select a minion to edit your team!";
        texts.combatLoadingEditTeamDescription = "Please Apply or Discard changes. Hold icons for details.";
        texts.round = "Round";
        // The grades rise with the index, and the bonus shown is twice the index in percent: 3
        // gives +6%, 5 gives +10%. Entry 0 shows none. The numbers are only text, so they have to
        // be kept equal to the bonus that counts in combat.
        texts.symbolEvaluation =
        [
            "Weak", $"Ok\n{Small("+2%")}", $"Good\n{Small("+4%")}", $"Great\n{Small("+6%")}",
            $"Superb!\n{Small("+8%")}", $"Full Power!\n{Small("+10%")}",
        ];
        texts.symbolTimesUp = "Time's up";
        texts.symbolPoints = "+{0}";
        texts.fullPower = "Full\nPower!";
        // Defeat is 0 and victory 1, so a result kept as a truth value has to be turned into 1 for
        // a win.
        texts.combatResult = ["Defeat!", "Victory!"];
        texts.winsChest = "Wins";
        texts.playedChest = "Played";
        texts.levelUpChest = "Level Up";
        texts.tapToContinue = "Touch anywhere to continue";
        texts.exitCombat = "Continue";
        texts.skipRiftButton = "Skip Rift";
        texts.pickMinion = "Minions";
        texts.combatUltimates = "Ultimates";
        texts.spawnProgress = "Spawn progress";
        texts.combatNoUltimatesTitle = "Ultimate";
        texts.combatBlockedUltimatesDescription = "Ultimate unlocked at level {0}.";
        texts.combatMissingUltimatesDescription = "No equipped item with an ultimate.";
        texts.minionSelectionTips =
        [
            "Select a minion.",
            "Select a minion or an ultimate.",
            "Select a field.",
            "Select a field with a minion.",
            "Select a target field.",
        ];
        // Only 1 to 3 have a name. The empty ends keep the indices equal to those of
        // combatFieldDescriptions, where 2 is the armor boost as well.
        texts.combatFieldNames = ["", "Attack Boost", "Armor Boost", "HP Boost", ""];
        texts.combatFieldDescriptions =
        [
            "",
            "Increases attack of all spawned minions by {0}%.",
            "Increases armor of all spawned minions by {0}%.",
            "Increases your HP by {0}% for each spawned minion.",
            "",
        ];
        texts.opponentName = "Opponent";
        texts.combatGiveUp = "Press again to give up.";
        // What {0} stands for depends on the trait: a stat in 0 to 3, an element in 4 and 5, a
        // number of rounds from 8 on; 6 and 7 take nothing. In entry 1 the HP threshold is {1} and
        // the increase {2}, so "attack", 50 and 20 give "Increases attack by 20% when HP reaches
        // 50%."
        texts.opponentTraits =
        [
            ["Increases {0} by {1}% when attacked."],
            ["Increases {0} by {2}% when HP reaches {1}%."],
            ["Decreases {0} by {1}% for each destroyed tile."],
            ["Increases {0} by {1}% for each minion spawned in front."],
            ["Makes armor less effective by {1}% when attacked by {0} minions."],
            ["Makes armor more effective by {1}% when attacked by {0} minions."],
            ["Does not take any damage from cross attacks."],
            ["Taunts all enemies."],
            ["Recovers {1}% HP every {0} round(s)."],
            ["Does not take any damage every {0} round(s)."],
            ["Kills all minions in the lane every {0} round(s)."],
            ["Decreases random minion's HP by {1} every {0} round(s)."],
        ];

        // The order also counts for sellAllConfirmation, which names the slots by the same index.
        texts.itemSlots = ["Breastplate", "Gloves", "Belt", "Boots", "Amulet", "Ring", "Crystal"];
        texts.emptyInventoryItemCompare = "Choose an item to compare.";
        texts.emptyEquipmentItemCompare = "No equipped item for this type.";
        texts.sellItemTitle = "Sell Item";
        texts.sellAllTitle = "Sell Items";
        // Has one entry more than itemSlots: 0 to 6 are the slots, so 4 asks about amulets in
        // both, and 7 asks about all items at once.
        texts.sellAllConfirmation =
        [
            $"Are you sure you want to sell {DarkBlue("all the breastplates")} in your inventory?",
            $"Are you sure you want to sell {DarkBlue("all the gloves")} in your inventory?",
            $"Are you sure you want to sell {DarkBlue("all the belts")} in your inventory?",
            $"Are you sure you want to sell {DarkBlue("all the boots")} in your inventory?",
            $"Are you sure you want to sell {DarkBlue("all the amulets")} in your inventory?",
            $"Are you sure you want to sell {DarkBlue("all the rings")} in your inventory?",
            $"Are you sure you want to sell {DarkBlue("all the crystals")} in your inventory?",
            $"Are you sure you want to sell {DarkBlue("all the items")} in your inventory?",
        ];
        texts.sellItemButtonText = "Sell";
        texts.sellItemValue = "Value";
        texts.setBonusesTooltipTitle = "Set Bonuses";
        // Both entries read alike and differ only in the number of items filled in.
        texts.setBonusesTooltipRequirements = ["{0} Items", "{0} Items"];
        texts.setBonusesTooltipBonusText = ["Elements: +{0}%", "HP: +{0}%", "CC/CD: +{0}%"];
        texts.sellButtonText = "Sell";
        texts.sellAllButtonText = "Sell all";
        texts.equipButtonText = "Equip";
        texts.unequipButtonText = "Unequip";
        texts.heroProfileInventoryTooltipTitles =
        [
            "Fire Base", "Wind Base", "Lightning Base", "Earth Base", "Water Base", "Health Points",
            "Critical Chance", "Critical Damage",
        ];
        // Covers only the five elements, while the titles go on to 7. Health Points, Critical
        // Chance and Critical Damage have no entry here, and reading one at 5 or above would
        // throw.
        texts.heroProfileInventoryTooltipDescriptions =
        [
            $"Base for calculating attack and armor for {Fire("Fire")} minions.",
            $"Base for calculating attack and armor for {Wind("Wind")} minions.",
            $"Base for calculating attack and armor for {Lightning("Lightning")} minions.",
            $"Base for calculating attack and armor for {Earth("Earth")} minions.",
            $"Base for calculating attack and armor for {Water("Water")} minions.",
        ];
        texts.heroProfileLevelRequirement = "Level";
        // Entry 0 is empty, so the first ultimate is 1. Names and descriptions both have eleven
        // entries: 5 is Clash, and its description is the one about attack serving as armor.
        texts.ultimateNames =
        [
            "", "Reflection", "Good Luck", "Teleport", "Clone", "Clash", "Nuke", "Piercing", "Overpower", "Shield",
            "Reshuffle",
        ];
        // Strengths and durations are written out in words, without placeholders, so a change to
        // what an ultimate does has to be made here too.
        texts.ultimateDescriptions =
        [
            "",
            "Returns half of the opponent's attack for 1 round.",
            "Makes the minion's attack be always critical for 1 round.",
            "Moves a minion to another field.",
            "Copies a minion to another field instead of spawning a new one.",
            "Lets the minion's attack serve as its armor, too, for 1 round.",
            "Attacks all opponents at half strength for 1 round.",
            "Pierces through the opponent's armor for 1 round.",
            "Increases the minion's attack and armor by a quarter for 1 round.",
            "Increases the minion's armor value by half for 1 round.",
            "Reshuffles available minions before spawning a new one.",
        ];
        // Shares its index with itemBonusDescriptions, again with 0 left empty: 6 is the gem bonus
        // in both.
        texts.itemBonusNames =
        [
            "", "XP/VP Reward Bonus", "Wood Reward Bonus", "Stone Reward Bonus", "Gold Reward Bonus",
            "Energy Reward Bonus", "Gem Reward Bonus",
        ];
        texts.itemBonusDescriptions =
        [
            "",
            "Powers up the XP and VP reward received after the combat.",
            "Powers up the wood reward received after the combat.",
            "Powers up the stone reward received after the combat.",
            "Powers up the gold reward received after the combat.",
            "Powers up the energy reward received after the combat.",
            "Powers up the gem reward received after the combat.",
        ];

        texts.heroProfileGemsCost = "Cost:";
        texts.heroProfileGemsConfirmationInsertGemTitle = "Insert Gem";
        texts.heroProfileGemsConfirmationRemoveGemTitle = "Remove Gem";
        texts.heroProfileGemsConfirmationUpgradeGemTitle = "Upgrade Gem";
        // Starts in lower case because it continues a phrase, while the two descriptions below
        // stand on their own.
        texts.heroProfileGemsConfirmationInsertGemDescription = "for the chosen element:";
        texts.heroProfileGemsConfirmationRemoveGemDescription = "Choose a gem to be removed:";
        texts.heroProfileGemsConfirmationUpgradeGemDescription = "Create a higher quality gem:";
        texts.heroProfileGemsLevelDescription = "Boosts an element by {0}%";
        texts.heroProfileGemsUpgradeButton = "Upgrade";
        // {0} is a level of the City Hall, whereas the level in combatBlockedUltimatesDescription
        // is given without naming a building.
        texts.gemsPanelBlocked = "Build a Gem Mine\nto unlock this panel.\nCity Hall level {0} required.";
        // Holds the same word as heroProfileGemsUpgradeButton but is a field of its own, so a new
        // caption has to be set in both.
        texts.heroProfileGemsUpgradeButtonText = "Upgrade";
        texts.heroProfileGemsRemoveButtonText = "Remove";
        texts.heroProfileGemsInsertButtonText = "Insert";
        texts.heroProfileGemsCancelButtonText = "Cancel";
        texts.heroProfileGemsPickAGem = "Pick a gem!";
        texts.heroProfileGemsPickAnItem = "Pick an item!";

        // The team size of 5 is part of the text and also appears as "five" in
        // inGameAdvicesReceiveMinion.
        texts.heroProfileMinionsDescription =
        [
            "Meet all your minions. Select one to see details, level up or ascend.",
            "Top 5 minions form your team. Tap on minions to swap them.",
        ];
        texts.heroProfileMinionsEditTeamButtonText = "Edit Team";
        texts.heroProfileMinionsApplyTeamButtonText = "Apply";
        texts.heroProfileMinionsDiscardTeamButtonText = "Discard";
        texts.heroProfileMinionsTeamMember = "Team member";
        texts.heroProfileMinionsExhausted = "Exhausted";
        texts.heroProfileMinionsPower = "POWER";
        texts.heroProfileMinionsRequiredResources = "Required resources";
        texts.heroProfileMinionsLevelUp = "Level Up";
        texts.heroProfileMinionsAscend = "Ascend";
        // The space at the end separates the value that follows: with 20 it reads "Max: 20".
        texts.heroProfileMinionsMaxPrefix = "Max: ";
        texts.heroProfileMinionsMaxLevel = "MAX";
        texts.heroProfileMinionsLevelUpTitle = "Level Up";
        texts.heroProfileMinionsChooseMinions = "Choose Minions";
        texts.heroProfileMinionsAscendTitle = "Ascension";
        texts.heroProfileMinionsMaxLevelRequired = "Max level required";
        texts.heroProfileMinionsConfirmEditTeamTitle = "Team Changes";
        // Names the captions Apply and Discard set above, as combatLoadingEditTeamDescription
        // does; if a caption changes, both sentences have to follow.
        texts.heroProfileMinionsConfirmEditTeamMainText = "Please Apply or Discard changes before closing this panel.";
    }
}
