/*
 * Stores six short English hub captions, plain words without placeholders, on the LanguageManager
 * passed in.
 */
namespace Quenmara;

public static partial class English
{
    static void FillHub(LanguageManager texts)
    {
        texts.hubFreeChest = "Free Chest";
        texts.hubQuests = "Quests";
        texts.hubRanking = "Ranking";
        texts.hubCity = "City";
        texts.hubRegions = "Regions";
        texts.hubCombat = "Combat";
    }
}
