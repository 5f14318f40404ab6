using static Quenmara.TextTags;

namespace Quenmara;

static partial class English
{
    static void FillTutorial(LanguageManager texts)
    {
        texts.tutorialTapToContinue = "Tap anywhere\nto continue";
        texts.tutorialProgress = "Tutorial progress: {0}%";
        texts.tutorialIntro =
        [
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            $"Great, you are ready now, {White("{0}")}.\nThere is no time to waste, let the adventure begin!",
            "",
        ];
        texts.tutorialFirstCombat =
        [
            "",
            "",
            "",
            "",
            $"Let's start with {White("matching")} 3 flasks of {Fire("Fire")}.",
            "",
            $"Let's spawn {White("{0}")}.\n" +
                $"He has the smallest {White("armor")} but is quite powerful while {White("attacking")}.",
            "",
            "",
            "",
            "",
            "",
            "",
            $"Let's finish your opponents with {White("{0}")}.",
            "",
            "Perfect, you have won this combat!\n" +
                $"Look, along with experience, you have received some {Stone("Stone")} as a reward.",
            "",
        ];
        texts.tutorialCitySawmill =
        [
            "",
            $"There are three main {White("resources")} used to build or upgrade buildings:\n" +
                $"{Wood("Wood")}, {Stone("Stone")} and {Gold("Gold")}.",
            $"You have enough {Stone("Stone")} to build a {White("Sawmill")}.\n" +
                "Click on the construction site to see details.",
            "",
            $"Great, the {White("Sawmill")} is ready and your workers have been assigned to it.\n" +
                $"{Wood("Wood")} will be needed to build a {White("Quarry")} later on.",
        ];
        texts.tutorialSecondCombat =
        [
            "",
            "",
            "",
            "",
            "",
            "",
            "",
            $"Well done! You have just received a {White("color bomb")}.\n" +
                $"{White("Swap")} it with a {Water("Water")} flask to destroy all {Water("Water")} ones.",
            $"Because you destroyed a lot of {Water("Water")} flasks your {White("{0}")} minion is now {White("boosted")}.\n" +
                "Let's spawn it.",
            "",
            $"Look, you can spawn a minion who {White("pierces")} through the opponent's {White("armor")}.\n" +
                $"However, {White("{0}")} will stand by your side for {White("4 rounds")} only.",
            "",
            "",
            $"Let's spawn {White("{0}")} in the middle lane.",
            "",
            $"Let's spawn him in the middle to {White("boost {0}")} and defeat all opponents at once.",
            "",
        ];
        texts.tutorialAfterSecondCombat =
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
        ];
        texts.tutorialCityQuarry =
        [
            $"Look, there is some {Wood("Wood")} to collect in your {White("Sawmill")}.",
            $"Great, note that {Wood("Wood")} will be produced for the next {White("2 hours")} only.\n" +
                "Don't forget to collect it again in the future!",
            $"Now you have enough {Wood("Wood")} to build a {White("Quarry")}.\n" +
                "Click on the construction site to see details.",
            "",
            $"Awesome, your workers started working in the {White("Quarry")}.\n" +
                $"With {Wood("Wood")} and {Stone("Stone")} you will be able to build a {White("Gold Mine")} soon.",
            $"To generate {Wood("Wood")} and {Stone("Stone")} quicker you need more workers.\n" +
                $"You can conquer {White("island regions")} so that their {White("residents")} work for you.",
        ];
        texts.tutorialRegions =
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
            $"Nice, this will {White("boost")} your minion's attack by {White("{0}%")}.",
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
        texts.tutorialSpecialStoryCombat =
        [
            "",
            "",
            "",
            "",
            $"Notice that you need {White("stamina")} to fight.\n" +
                $"You get {White("{0}")} units every hour and you can always get more by playing PvPs.",
            "",
            "",
            "",
        ];
        texts.tutorialStoryGrandFinale =
        [
            "",
            $"Oh no, it's {White("locked")}. " +
                $"We need to start looking for a {Fire("Red")} {White("key")}, which opens this {White("gate")}.",
            "",
        ];
    }
}
