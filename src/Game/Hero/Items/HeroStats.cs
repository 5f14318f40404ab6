namespace Quenmara;

/// <summary>The hero's values: five elements, health and the two criticals, with what the chosen item changes.</summary>
public sealed class HeroStats : Grid
{
    readonly HeroStat[] stats;

    public HeroStats(LanguageManager texts, TextTooltip tooltip)
    {
        Columns = 4;
        Gap = new(8);
        Children = stats =
        [
            .. ResourceManager.SkinBonusIconName.Take((int)Element.ElementType.Count + 1).Select(icon => new HeroStat($"UI/{icon}")),
            new("UI/CriticalChance", "%"), new("UI/CriticalDamage", "%"),
        ];
        foreach (var (i, stat) in stats.Index())
            stat.Init(sharedExternalTooltip: tooltip, onTooltipActivationFunction: button => tooltip.Explain(
                button, texts.heroProfileInventoryTooltipTitles[i], texts.heroProfileInventoryTooltipDescriptions.Skip(i).Take(1)));
    }

    /// <summary>None for players: a press explains the element at once.</summary>
    public Action<int>? ElementPressed
    {
        set
        {
            for (int i = 0; i < (int)Element.ElementType.Count; i++)
            {
                int element = i;
                stats[i].Pressed = value == null ? null : () => value(element);
            }
        }
    }

    /// <summary>In the order in which they stand. Critical damage counts from a plain hit.</summary>
    static uint[] List(uint[] stats, uint healthPoints, uint criticalChance, uint criticalDamage) =>
        [.. stats, healthPoints, criticalChance, criticalDamage];

    static uint[] ValuesOf(Player player) =>
        List(player.stats, player.maxHealthPoints, player.criticalChance, player.criticalDamage - Hero.InitCriticalDamage);

    public void Show(Player player)
    {
        uint[] values = ValuesOf(player);
        foreach (var (i, stat) in stats.Index())
        {
            stat.IsKeyElement = i < player.keyElements.Length && player.keyElements[i];
            stat.Show(values[i]);
        }
    }

    /// <summary>What each would be with the item on. Only what is drawn on the hero has criticals of its own.</summary>
    public void Compare(Player player, Item item, Fitting fitting)
    {
        uint[] before = ValuesOf(player);
        uint[] after = List(fitting.stats, fitting.maxHealthPoints, fitting.criticalChance, fitting.criticalDamage - Hero.InitCriticalDamage);
        for (int i = 0; i < stats.Length; i++)
        {
            int change = (int)after[i] - (int)before[i];
            if (IsOwnOf(item, i) || change != 0) stats[i].Compare(after[i], change);
        }
    }

    /// <summary>What a worn item gives.</summary>
    public void ShowShares(Item item)
    {
        uint[] elements = [.. item.stats.Select((_, element) => item.GetStat((Element.ElementType)element))];
        uint[] shares = List(elements, item.healthPoints, item.criticalChance, item.criticalDamage);
        for (int i = 0; i < stats.Length; i++)
            if (IsOwnOf(item, i)) stats[i].ShowShare(shares[i]);
    }

    static bool IsOwnOf(Item item, int stat) => stat <= (int)Element.ElementType.Count || item.IsVisible();
}
