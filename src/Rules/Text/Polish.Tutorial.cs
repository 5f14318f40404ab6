using static Quenmara.TextTags;

namespace Quenmara;

static partial class Polish
{
    static void FillTutorial(LanguageManager texts)
    {
        texts.tutorialTapToContinue = "";
        texts.tutorialProgress = "";
        texts.tutorialIntro =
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
        texts.tutorialFirstCombat =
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
        ];
        texts.tutorialCitySawmill =
        [
            "",
            "",
            "",
            "",
            "",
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
            "",
            "",
            "",
            "",
            "",
            "",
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
        texts.tutorialSpecialStoryCombat =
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
        texts.tutorialStoryGrandFinale =
        [
            "",
            "",
            "",
        ];
    }
}
