using static Quenmara.TextTags;

namespace Quenmara;

static partial class Polish
{
    static void FillAdvice(LanguageManager texts)
    {
        texts.inGameAdvicesBuilding =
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
        ];
        texts.inGameAdvicesGem =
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
        ];
        texts.inGameAdvicesAmulet =
        [
            "",
            "",
            "",
            "",
            "",
            "",
        ];
        texts.inGameAdvicesVpBonusWheel =
        [
            "",
            "",
        ];
        texts.inGameAdvicesWarSummary =
        [
            "",
            "",
            "",
        ];
        texts.inGameAdvicesUnlockPvpDifficulty =
        [
            "",
            "",
        ];
        texts.inGameAdvicesSummonMinion =
        [
            "",
            "",
        ];
        texts.inGameAdvicesReceiveMinion =
        [
            "",
            "",
            "",
            "",
            "",
            "",
        ];
        texts.inGameAdvicesRecruitMinion =
        [
            "",
            "",
            "",
        ];
        texts.inGameAdvicesEnemyTrait = "";
        texts.inGameAdvicesBonusFields =
        [
            "",
            "",
        ];
        texts.inGameAdvicesEnergy = "";
        texts.inGameAdvicesUltimate = "";
        texts.inGameAdvicesRifts =
        [
            "",
            "",
            "",
            "",
            "",
            "",
        ];
        texts.inGameAdvicesFitness =
        [
            "",
            "",
        ];
        texts.inGameAdvicesBlockGame = "";

        texts.gadaboutAdButtonText = "";
        texts.gadaboutSkipButtonText = "";
        texts.gadaboutVpOffer = "";
        texts.gadaboutVpSummary = "";
        texts.guideLostCombat = "";
        texts.guideNoRecruitment = "";
        texts.guideEndOfBattle = "";
        texts.guideFullStorage =
        [
            "",
            "",
            "",
        ];
    }
}
