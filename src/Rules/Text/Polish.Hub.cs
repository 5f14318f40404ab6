/*
 * Fills in the six plain hub labels; its public modifier makes the partial class Polish public.
 */
namespace Quenmara;

public static partial class Polish
{
    static void FillHub(LanguageManager texts)
    {
        texts.hubFreeChest = "Skrzynia";
        texts.hubQuests = "Zadania";
        texts.hubRanking = "Ranking";
        texts.hubCity = "Osada";
        texts.hubRegions = "Regiony";
        texts.hubCombat = "Walka";
    }
}
