using static Quenmara.TextTags;

namespace Quenmara;

static partial class Polish
{
    static void FillCatalogue(LanguageManager texts)
    {
        texts.elementName = ["Ogień", "Wiatr", "Błyskawica", "Ziemia", "Woda"];
        texts.elementNameGen = ["Ognia", "Wiatru", "Błyskawicy", "Ziemi", "Wody"];
        texts.elementNameAcc = ["Ogień", "Wiatr", "Błyskawicę", "Ziemię", "Wodę"];
        texts.traitStatNames = ["atak", "obronę"];
        texts.traitStatNamesGen = ["ataku", "obrony"];
        texts.traitStatNamesPlu = ["ataki", "obrony"];

        texts.acceptPolicy = "";
        texts.loading = "";
        texts.version = "";
        texts.policyTitle = "";
        texts.disclaimer = "";
        texts.approvals =
        [
            "",
            "",
            "",
            "",
        ];
        texts.splashScreenLanguageTitle = "";
        texts.createPlayerError = "";
        texts.createPlayerInvalidName = "";

        texts.combatLoadingFullTeamError = "";
        texts.combatLoadingPrepareToCast = "";
        texts.combatLoadingLowLevelTip = "";
        texts.combatLoadingTipPrefix = "";
        texts.combatLoadingTips =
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
        texts.combatLoadingEditMinions = "";
        texts.combatLoadingEditTeamDescription = "";
        texts.round = "";
        texts.symbolEvaluation =
        [
            "",
            "",
            "",
            "",
            "",
            "",
        ];
        texts.symbolTimesUp = "";
        texts.symbolPoints = "";
        texts.fullPower = "";
        texts.combatResult =
        [
            "",
            "",
        ];
        texts.winsChest = "";
        texts.playedChest = "";
        texts.levelUpChest = "";
        texts.tapToContinue = "";
        texts.exitCombat = "";
        texts.skipRiftButton = "";
        texts.pickMinion = "";
        texts.combatUltimates = "";
        texts.spawnProgress = "";
        texts.combatNoUltimatesTitle = "";
        texts.combatBlockedUltimatesDescription = "";
        texts.combatMissingUltimatesDescription = "";
        texts.minionSelectionTips =
        [
            "",
            "",
            "",
            "",
            "",
        ];
        texts.combatFieldNames =
        [
            "",
            "",
            "",
            "",
            "",
        ];
        texts.combatFieldDescriptions =
        [
            "",
            "",
            "",
            "",
            "",
        ];
        texts.opponentName = "";
        texts.opponentTraits = [[""], [""], [""], [""], [""], [""], [""], [""], [""], [""], [""], [""]];

        texts.itemSlots =
        [
            "",
            "",
            "",
            "",
            "",
            "",
            "",
        ];
        texts.emptyInventoryItemCompare = "";
        texts.emptyEquipmentItemCompare = "";
        texts.sellItemTitle = "";
        texts.sellAllTitle = "";
        texts.sellAllConfirmation =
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
        texts.sellItemButtonText = "";
        texts.sellItemValue = "";
        texts.setBonusesTooltipTitle = "";
        texts.setBonusesTooltipRequirements = ["{0} przedmioty", "{0} przedmiotów"];
        texts.setBonusesTooltipBonusText =
        [
            "",
            "",
            "",
        ];
        texts.sellButtonText = "";
        texts.sellAllButtonText = "";
        texts.equipButtonText = "";
        texts.unequipButtonText = "";
        texts.heroProfileInventoryTooltipTitles =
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
        texts.heroProfileInventoryTooltipDescriptions =
        [
            "",
            "",
            "",
            "",
            "",
        ];
        texts.heroProfileLevelRequirement = "";
        texts.ultimateNames =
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
        texts.ultimateDescriptions =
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
        texts.itemBonusNames =
        [
            "",
            "",
            "",
            "",
            "",
            "",
            "",
        ];
        texts.itemBonusDescriptions =
        [
            "",
            "",
            "",
            "",
            "",
            "",
            "",
        ];

        texts.heroProfileGemsCost = "";
        texts.heroProfileGemsConfirmationInsertGemTitle = "";
        texts.heroProfileGemsConfirmationRemoveGemTitle = "";
        texts.heroProfileGemsConfirmationUpgradeGemTitle = "";
        texts.heroProfileGemsConfirmationInsertGemDescription = "";
        texts.heroProfileGemsConfirmationRemoveGemDescription = "";
        texts.heroProfileGemsConfirmationUpgradeGemDescription = "";
        texts.heroProfileGemsLevelDescription = "";
        texts.heroProfileGemsUpgradeButton = "";
        texts.gemsPanelBlocked = "";
        texts.heroProfileGemsUpgradeButtonText = "";
        texts.heroProfileGemsRemoveButtonText = "";
        texts.heroProfileGemsInsertButtonText = "";
        texts.heroProfileGemsCancelButtonText = "";
        texts.heroProfileGemsPickAGem = "";
        texts.heroProfileGemsPickAnItem = "";

        texts.heroProfileMinionsDescription =
        [
            "",
            "",
        ];
        texts.heroProfileMinionsEditTeamButtonText = "";
        texts.heroProfileMinionsApplyTeamButtonText = "";
        texts.heroProfileMinionsDiscardTeamButtonText = "";
        texts.heroProfileMinionsTeamMember = "";
        texts.heroProfileMinionsExhausted = "";
        texts.heroProfileMinionsPower = "";
        texts.heroProfileMinionsRequiredResources = "";
        texts.heroProfileMinionsLevelUp = "";
        texts.heroProfileMinionsAscend = "";
        texts.heroProfileMinionsMaxPrefix = "";
        texts.heroProfileMinionsMaxLevel = "";
        texts.heroProfileMinionsLevelUpTitle = "";
        texts.heroProfileMinionsChooseMinions = "";
        texts.heroProfileMinionsAscendTitle = "";
        texts.heroProfileMinionsMaxLevelRequired = "";
        texts.heroProfileMinionsConfirmEditTeamTitle = "";
        texts.heroProfileMinionsConfirmEditTeamMainText = "";
    }
}
