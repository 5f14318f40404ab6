namespace Quenmara;

/// <summary>
/// The root of everything that doesn't draw, play a sound, send a request or touch a file. Each running game has one,
/// and a test may hold two. The rules reach outward through the three interfaces only.
/// </summary>
public sealed partial class GameRules(Clock clock, RandomUtil random, ISaves saves, IReports reports, IScreens screens)
{
    public readonly Clock clock = clock;
    public readonly RandomUtil random = random;
    public readonly ISaves saves = saves;
    public readonly IReports reports = reports;
    public readonly IScreens screens = screens;

    public readonly LanguageManager languageManager = new();
    public readonly ItemManager itemManager = new();
    public readonly ChestManager chestManager = new();
    public readonly PlayerManager playerManager = new();
    public readonly CombatManager combatManager = new();
    public readonly QuestManager questManager = new();
    public readonly MinionSummonManager minionSummonManager = new();
    public readonly AdvisorManager advisorManager = new();
    public readonly MarketManager marketManager = new();
    public readonly StoryManager storyManager = new();

    public ApplicationMode appMode;

    public Player player => playerManager.player;

    /// <summary>Starts the managers in the order in which they need one another.</summary>
    public void OnStart(LanguageManager.Language language)
    {
        languageManager.OnStart(language);
        itemManager.OnStart(this);
        chestManager.OnStart(this);
        playerManager.OnStart(this);
        combatManager.OnStart(this);
        questManager.OnStart(this);
        minionSummonManager.OnStart(this);
        advisorManager.OnStart(this);
        marketManager.OnStart(this);
    }
}
