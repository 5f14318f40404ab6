namespace Quenmara;

/// <summary>What stands under the hub's buttons, where no screen's title can.</summary>
public sealed partial class LanguageManager
{
    public string hubFreeChest = "";
    public string hubQuests = "";
    public string hubRanking = "";
    public string hubCity = "";
    public string hubRegions = "";
    public string hubCombat = "";
}
