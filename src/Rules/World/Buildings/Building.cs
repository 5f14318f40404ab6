namespace Quenmara;

/// <summary>One of the city's ten buildings as the player gets to know it: what it does, and what its next level brings and asks for.</summary>
public abstract class Building(GameRules rules)
{
    /// <summary>A thing to know, and the picture that stands for it.</summary>
    public readonly record struct Detail(string PictureName, string Text, bool IsMissing = false);

    protected const string TownHallIcon = "CityDetailsTownHallIcon";
    protected const string GenerationIcon = "CityDetailsGenerationIcon";
    protected const string WorkTimeIcon = "CityDetailsWorkTimeIcon";

    protected LanguageManager texts => rules.languageManager;
    protected PlayerWorld world => rules.player.playerWorld;
    protected uint heroLevel => rules.player.heroLevel;

    public abstract string Name { get; }

    /// <summary>0 while it isn't built.</summary>
    public abstract uint Level { get; }

    protected abstract uint MaxLevel { get; }

    /// <summary>Only what the city hall allows by now can be built.</summary>
    public virtual bool IsUnlocked() => true;

    public abstract bool IsLevelUpPossible();

    /// <summary>Builds or raises it, and tells whether that was possible.</summary>
    public abstract bool LevelUp(DateTime now);

    /// <summary>With the figures of this moment.</summary>
    public abstract string GetDescription(DateTime now);

    /// <summary>What the next level brings; nothing while the building isn't there to be compared with.</summary>
    public IEnumerable<Detail> GetNextLevel() => Level == 0 || Level == MaxLevel ? [] : GetBonuses();

    /// <summary>What the next level asks for.</summary>
    public IEnumerable<Detail> GetRequirements() => Level == MaxLevel ? [] : GetPrice().Prepend(GetLevelRequirement());

    protected abstract IEnumerable<Detail> GetBonuses();

    /// <summary>Not asked at the highest level.</summary>
    protected abstract Resources GetLevelUpPrice();

    /// <summary>Whose level the next level waits for.</summary>
    protected abstract Detail GetLevelRequirement();

    protected Detail RequireCityHall(uint cityHallLevel) => new(TownHallIcon, $"{texts.cityHall} {cityHallLevel}", world.cityHall.level < cityHallLevel);

    IEnumerable<Detail> GetPrice()
    {
        var price = GetLevelUpPrice();
        (uint amount, string pictureName)[] parts =
            [(price.wood, "CityDetailsWoodIcon"), (price.stone, "CityDetailsStoneIcon"), (price.gold, "CityDetailsGoldIcon")];
        return from part in parts.Zip(world.storages, (part, storage) => (part.amount, part.pictureName, isMissing: part.amount > storage.currentCapacity))
               where part.amount > 0
               select new Detail(part.pictureName, NumberUtil.NumberWithSeparator(part.amount), part.isMissing);
    }
}
