namespace Quenmara;

/// <summary>An opponent that the computer plays.</summary>
public abstract class Bot(GameRules rules) : Hero(rules)
{
    /// <summary>By wave, then by lane.</summary>
    public OpponentMinionCard[][] opponentMinionCards = [];

    /// <summary>The middle one of the last wave, whose looks and rank stand for them all.</summary>
    public OpponentMinionCard leader => opponentMinionCards[^1][1];

    /// <summary>By column and row; cells that it leaves out are ordinary.</summary>
    public SortedList<(uint x, uint y), Tile.Desc>? predefinedTiles;

    /// <summary>By lane and row.</summary>
    public SortedList<(uint x, uint y), CombatField.Type>? predefinedCombatFields;

    /// <summary>Types that are put on any fields left.</summary>
    public List<CombatField.Type>? randomCombatFields;

    public decimal playerMinionCardEstimatedPowerBoost = 1;

    /// <summary>An enemy of the story map, whom the screens show by its type.</summary>
    protected void LoadStoryEnemy(string name, uint level, uint elementStat, StoryTileEnemy.Configuration configuration)
    {
        heroName = name;
        heroRace = Race.Untamed;
        heroLevel = level;
        Array.Fill(stats, elementStat);
        opponentMinionCards = configuration.minionCards;
        predefinedTiles = configuration.predefinedTiles;
        predefinedCombatFields = configuration.predefinedCombatFields;
        isReady = true;
    }
}
