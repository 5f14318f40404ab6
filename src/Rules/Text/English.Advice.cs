using static Quenmara.TextTags;

namespace Quenmara;

static partial class English
{
    static void FillAdvice(LanguageManager texts)
    {
        texts.inGameAdvicesBuilding =
        [
            $"Great, you are ready to start collecting {Gold("Gold")} now.\n" +
                $"Click on the construction site to build a {White("Gold Mine")}.",
            $"Great, you are ready to start collecting {Gold("Gold")} now.\nCheck your settlement for details.",
            "",
            $"{Gold("Gold")} can be used to develop your settlement or acquire powerful items.",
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
            $"This {White("gem")} can power up a single {White("element")} of your item by {White("{0}%")}.\n" +
                $"Click on the {White("gem")} to start using it.",
            "",
            "",
            $"Generally, it's a good idea to {White("power up")} one of your {White("key elements")}.\n" +
                $"Click on {Fire("Fire")} to proceed.",
            $"Generally, it's a good idea to {White("power up")} one of your {White("key elements")}.\n" +
                $"Click on {Wind("Wind")} to proceed.",
            $"Generally, it's a good idea to {White("power up")} one of your {White("key elements")}.\n" +
                $"Click on {Lightning("Lightning")} to proceed.",
            $"Generally, it's a good idea to {White("power up")} one of your {White("key elements")}.\n" +
                $"Click on {Earth("Earth")} to proceed.",
            $"Generally, it's a good idea to {White("power up")} one of your {White("key elements")}.\n" +
                $"Click on {Water("Water")} to proceed.",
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
            $"When entering the rift each minion starts with {White("{0} Fitness Points")} (FP).\n" +
                $"{White("HP")} left at the end of each combat determines {White("how many")} minions lose their {White("FP")}.",
            $"Losing {White("1 FP")} decreases the minion's attack by {White("{0}%")} (this rift only).\n" +
                $"With no {White("FP")} a minion gets {White("exhaused")} and must not be used again in this rift.",
        ];
        texts.inGameAdvicesBlockGame =
            $"That's it for now! Thank you for trying out {White("Quenmara Early Access")}!\n" +
            $"Please share your feedback on our Discord server: {Link(Links.Community, Links.Community, "#599ed6")}";

        texts.gadaboutAdButtonText = "Double";
        texts.gadaboutSkipButtonText = "Skip";
        texts.gadaboutVpOffer =
            $"You have got {White("{0} Victory Points")} generated while you were away.\n" +
            $"Watch a video and {White("double")} them now!";
        texts.gadaboutVpSummary =
            $"Congratulations, you have just received {White("{0} Victory Points")}!\n" +
            $"Collect as many {White("Victory Points")} as possible to get to the top of rankings.";
        texts.guideLostCombat = "";
        texts.guideNoRecruitment = "";
        texts.guideEndOfBattle =
            $"Today's battle for the {White("{0}")} region ends in {White("{1}")}. " +
            $"Keep collecting {White("Victory Points")} and fight in as many {White("PvP")} combats as possible to improve your {White("rank")}.";
        texts.guideFullStorage =
        [
            $"The {White("{0}")} is {White("full")}. You should {White("upgrade")} it to increase its capacity.",
            $"The {White("{0}")} is {White("full")}. " +
                $"You should {White("upgrade")} it to increase its capacity but you must start with upgrading the {White("City Hall")} first.",
            $"The {White("{0}")} is {White("full")}. " +
                $"You should {White("upgrade")} it to increase its capacity but you must start with {White("leveling up")} your hero to be able to upgrade the {White("City Hall")} first.",
        ];
    }
}
