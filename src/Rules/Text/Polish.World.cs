using static Quenmara.TextTags;

namespace Quenmara;

static partial class Polish
{
    static void FillWorld(LanguageManager texts)
    {
        texts.resourceNames =
        [
            "",
            "",
            "",
            "",
            "",
        ];
        texts.maxCapacityPrefix = "";
        texts.messageBoxFullStorage = "";
        texts.nextLevelTitle = "";
        texts.requirementsTitle = "";
        texts.upgradeButton = "";
        texts.buildButton = "";
        texts.sawmillDescription = "";
        texts.sawmillNotBuiltDescription = "";
        texts.quarryDescription = "";
        texts.quarryNotBuiltDescription = "";
        texts.goldMineDescription = "";
        texts.goldMineNotBuiltDescription = "";
        texts.laboratoryDescription = "";
        texts.laboratoryNotBuiltDescription = "";
        texts.gemMineDescription = "";
        texts.gemMineNotBuiltDescription = "";
        texts.timberYardDescription = "";
        texts.stoneStorageDescription = "";
        texts.bankDescription = "";
        texts.warRoomDescription = "";
        texts.warRoomNotBuiltDescription = "";
        texts.cityHallDescription = "";
        texts.generationBonusPrefix = "";
        texts.gemBonusPrefix = "";
        texts.capacityBonusPrefix = "";
        texts.workTimeBonusPrefix = "";
        texts.vpBonusPrefix = "";
        texts.hero = "";
        texts.warRoom = "";
        texts.cityHall = "";
        texts.laboratory = "";
        texts.sawmill = "";
        texts.timberYard = "";
        texts.gemMine = "";
        texts.goldMine = "";
        texts.bank = "";
        texts.stoneStorage = "";
        texts.quarry = "";
        texts.marketTitle = "";
        texts.marketNewOffer = "";
        texts.marketRefresh = "";
        texts.marketOr = "";
        texts.marketDescription = "";
        texts.marketTradeTitle = "";
        texts.marketTradePrice = "";
        texts.marketTradeButton = "";

        texts.nextRegionRank = "";
        texts.battleTimerText = "";
        texts.warTimerText = "";
        texts.recruitInfoText = "";
        texts.messageBoxFullRecruits = "";
        texts.regionNames =
        [
            "",
            "",
            "",
            "",
            "",
        ];
        texts.battleSummaryTitle = "";
        texts.warSummaryTitle = "";
        texts.warSummaryRegionScoreTitle = "";
        texts.warSummaryRewardsTitle = "";
        texts.warSummaryRewardDescriptions =
        [
            "",
            "",
            "",
            "",
        ];
        texts.warSummaryInWarAdvice = "";
        texts.warSummaryEndOfWarAdvice = "";
        texts.warSummaryCalculatingText = "";
        texts.warRulesTitle = "";
        texts.warRules =
        [
            "",
            "",
            "",
            "",
            "",
            "",
            "",
        ];
        texts.vpGenerationBonusTitleText = "";
        texts.vpGenerationBonusDescription = "";
        texts.vpGenerationBonusTimerText = "";
        texts.vpGenerationNoBonusTimerText = "";
        texts.vpGenerationBonusSpinText = "";
        texts.vpGenerationBonusRespinText =
        [
            "",
            "",
            "",
        ];
        texts.recruitTitle = "";
        texts.recruitNames =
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
        texts.recruitDescriptions =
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
        texts.recruitButtons =
        [
            "",
            "",
            "",
        ];
        texts.recruitLockedOption = "";
        texts.recruitClaimMinionButton = "{0} sługus";
        texts.recruitClaimMinionsButtons = ["{0} sługusy", "{0} sługusów"];

        texts.newsTitle = "";
        texts.inboxTitle = "";
        texts.inboxCollectAll = "";
        texts.inboxCollect = "";
        texts.inboxDeleteAll = "";
        texts.inboxDelete = "";
        texts.inboxNoMessages = "";
        texts.storeTitle = "";
        texts.storeSummonDescriptions =
        [
            "",
            "",
        ];
        texts.startingMinionsText = "";
        texts.utilityPanelTitle = "";
        texts.restartButtonText = "";
        texts.updateButtonText = "";
        texts.noAuthenticationText = "";
        texts.connectionLostText = "";
        texts.exceptionIssueText = "";
        texts.invalidVersionText = "";
        texts.restartRequiredText = "";
        texts.maintenanceText = "";

        texts.questTitles =
        [
            "",
            "",
            "",
            "",
        ];
        texts.questTypes =
        [
            "",
            "",
            "",
            "",
        ];
        texts.questResetText = "";
        texts.questCompletedText = "";
        texts.completedQuest = "";
        texts.claimButton = "";
        texts.questNames =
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
        texts.questDescriptions =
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
        texts.questOneOrMoreTime = ["raz", "{0} razy"];
        texts.questEnergyFlask = ["flaszkę energii", "{0} flaszki energii", "{0} flaszek energii"];
        texts.questGem = ["klejnot", "{0} klejnoty", "{0} klejnotów"];
        texts.questItemType =
        [
            "",
            "",
        ];
        texts.questType =
        [
            "",
            "",
            "",
            "",
        ];
        texts.questRewardGem = "";
    }
}
