namespace Quenmara;

/// <summary>An enemy of a rift. Its strength follows the player's.</summary>
public sealed class BotRift(GameRules rules) : Bot(rules)
{
    const int PlayerMinionCardCount = 7;
    const decimal RiftDifficultyFactor = 0.95m;

    public void Load(string name, uint level, uint scaledPlayerHp, StoryTileEnemy.Configuration configuration)
    {
        maxHealthPoints = scaledPlayerHp;
        LoadStoryEnemy(name, level, scaledPlayerHp / (uint)Element.ElementType.Count, configuration);
    }

    /// <summary>How strong the player could be: with the best items and cards there are, worn or not.</summary>
    public static uint GetBotConfiguration(Player player)
    {
        uint health = 1u;
        foreach (var item in FindBestItems(player.equippedItems, player.inventoryItems))
            if (item != null)
                health += (uint)(item.healthPoints
                    / PlayerMinionCard.CalculateEstimatedPowerBoost(Math.Min(item.level + 1, Experience.MaxLevel)));
        return (uint)(RiftDifficultyFactor * health * CalculateMinionCardPowerBoost(player));
    }

    /// <summary>The items with the most health, by slot.</summary>
    public static Item?[] FindBestItems(SortedDictionary<Item.Slot, Item> equippedItems, List<Item> inventoryItems)
    {
        var best = new Item?[(int)Item.Slot.Count];
        foreach (var item in inventoryItems.Concat(equippedItems.Values))
            if (item.healthPoints > (best[(int)item.slot]?.healthPoints ?? 0)) best[(int)item.slot] = item;
        return best;
    }

    static decimal CalculateMinionCardPowerBoost(Player player) => PlayerMinionCard.CalculatePowerBoost(
        [.. player.minionInfo.GetAllCards().Order(PlayerMinionCardPowerBoostComparer.Instance).Take(PlayerMinionCardCount)]);
}
