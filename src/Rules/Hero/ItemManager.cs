/*
 * Turns an ItemOrder into an Item, drawing from rules.random what the order leaves open.
 * GenerateItem settles slot and set first, then takes the average stats and health, spreads them
 * by chance, and adds what the slot calls for: critical values, reward bonuses or an ultimate.
 * Sockets come last. The methods that draw need the rules that OnStart stores, while the static
 * counts need only the tables.
 */
namespace Quenmara;

/// <summary>Makes items.</summary>
public sealed partial class ItemManager
{
    public const uint SetCount = 5;

    /// <summary>The column of <see cref="CriticalValue"/> that stands for an average item.</summary>
    const uint MiddleValue = 1;

    // GameRules says what raises them.
    public bool heroProfileInventoryEquipmentRebuiltRequired;
    public bool heroProfileGemsEquipmentRebuiltRequired;
    public bool heroProfileInventoryInventoryRebuiltRequired;
    public bool heroProfileGemsInventoryRebuiltRequired;

    /// <summary>
    /// Null until OnStart has run, so no item can be drawn before that.
    /// </summary>
    GameRules rules = null!;

    public void OnStart(GameRules rules) => this.rules = rules;

    /// <summary>How many slots are open, always the first ones: those of the body, then one after the other.</summary>
    public static uint GetSlotCountForLevel(uint level) =>
        (uint)Item.LastVisible + 1 + (uint)ItemSlotReq.Skip((int)Item.LastVisible + 1).Count(req => level >= req);

    /// <summary>How many bonuses so many worn items of a set give.</summary>
    public static uint GetSetBonusForSlotCount(uint slotCount) => (uint)SetBonusSlotCountReq.Count(req => slotCount >= req);

    public Item GenerateItem(ItemOrder order)
    {
        var item = new Item
        {
            rarity = order.rarity,
            level = order.level,
            isNew = order.isNew ? (byte)1 : (byte)0,
            slot = order.slot is { } slot && order.level >= ItemSlotReq[(int)slot] ? slot : ChooseSlot(order.level, order.bestItems),
            setId = order.setId ?? rules.random.GetRandomValueFromRange(0, SetCount),
        };
        (item.stats, item.healthPoints) = GetAverageItemConfig(order);
        // FixedStats keeps the average numbers, though which elements stand out may still have
        // been drawn.
        if (!order.property.HasFlag(ItemProperty.FixedStats)) Spread(item);
        AddSlotBonus(item, order.property);
        item.socketCount = order.socketCount ?? ChooseSocketCount(order.rarity, order.level);
        return item;
    }

    /// <summary>The slot with the weakest item is three times as likely as the one with the strongest.</summary>
    Item.Slot ChooseSlot(uint level, uint[] bestItems)
    {
        // The list needs an entry for each open slot, or the range throws.
        uint[] open = bestItems[..(int)GetSlotCountForLevel(level)];
        var (weakest, strongest) = (open.Min(), open.Max());
        // Equal items would make all weights 0 and the sum below a zero divisor.
        if (weakest == strongest) return (Item.Slot)rules.random.GetRandomValueFromRange(0, open.Length);

        // Bests of 100, 80 and 60 give the weights 40, 80 and 120, which become the running shares
        // 0.17, 0.5 and 1 below.
        uint[] weights = Array.ConvertAll(open, best => strongest - weakest + 2 * (strongest - best));
        float sum = weights.Aggregate((total, weight) => total + weight);
        float total = 0f;
        return (Item.Slot)rules.random.GetRandomValueFromCdf(Array.ConvertAll(weights, weight => (total += weight) / sum));
    }

    /// <summary>
    /// Each stat and the health get a factor of their own, so equal stats can drift apart.
    /// Fractions are dropped: 250 ends between 247 and 252.
    /// </summary>
    void Spread(Item item)
    {
        for (int element = 0; element < item.stats.Length; element++)
            item.stats[element] = (uint)(item.stats[element] * GetRandomElementStatMultiplier());
        item.healthPoints = (uint)(item.healthPoints * GetRandomElementStatMultiplier());
    }

    /// <summary>Mostly near 1.</summary>
    float GetRandomElementStatMultiplier()
    {
        // The sum of two draws gathers around 1, where a single draw would spread evenly. Draws of
        // 0.2 and 0.5 give 0.7, and so a factor of 0.997.
        float sum = rules.random.GetNormalizedRandomValue() + rules.random.GetNormalizedRandomValue();
        return (sum - 1) * ElementStatRange / 100 + 1;
    }

    void AddSlotBonus(Item item, ItemProperty property)
    {
        // The amulet is asked for first, so it gets reward bonuses and never an ultimate. Body
        // items below CriticalReq get nothing here.
        if (item.slot == Item.Slot.Amulet) AddRewardBonuses(item);
        else if (item.slot > Item.LastVisible) item.ultimate = ChooseUltimate(item.level);
        else if (item.level >= CriticalReq)
        {
            bool isFixed = property.HasFlag(ItemProperty.FixedCriticalValue);
            item.criticalChance = ChooseCriticalValue(item.rarity, isFixed);
            item.criticalDamage = ChooseCriticalValue(item.rarity, isFixed);
        }
    }

    /// <summary>
    /// The rarity picks the row. For rarity 1 a fixed value is 2, a drawn one is 1, 2 or 3.
    /// </summary>
    uint ChooseCriticalValue(Item.Rarity rarity, bool isFixed) =>
        CriticalValue[(int)rarity][isFixed ? MiddleValue : rules.random.GetRandomValueFromCdf(ValueCdf)];

    /// <summary>Two kinds. The one for experience and victory points stands first, where combats look for it.</summary>
    void AddRewardBonuses(Item item)
    {
        // Types count from 1, the table from 0. Level 5 opens types 1 to 3, level 11 all six. At
        // least MaxRewardBonus types must be open, or the sort below fails.
        int[] types = Enumerable.Range(1, RewardBonusReq.Length).Where(type => item.level >= RewardBonusReq[type - 1]).ToArray();
        rules.random.ShuffleArray<int>(types, types.Length);
        // Sorts only the types that the shuffle put in front. Sorting all of them would undo the
        // draw and always give the lowest.
        Array.Sort(types, 0, Item.MaxRewardBonus);
        for (int i = 0; i < Item.MaxRewardBonus; i++)
        {
            var type = (Item.RewardBonusType)types[i];
            uint[][] values = type == Item.RewardBonusType.XpVp ? XpVpRewardBonusValue : ResourceRewardBonusValue;
            item.rewardBonus[i].type = type;
            item.rewardBonus[i].value = values[(int)item.rarity][rules.random.GetRandomValueFromCdf(ValueCdf)];
        }
    }

    /// <summary>
    /// The upper bound itself isn't drawn, hence the + 1. Level 10 meets two entries and gives
    /// ultimate 1 or 2.
    /// </summary>
    Item.Ultimate ChooseUltimate(uint level) =>
        (Item.Ultimate)rules.random.GetRandomValueFromRange(1, UltimateReq.Count(req => level >= req) + 1);

    /// <summary>
    /// The drawn column is how many sockets are missing from the maximum. Rarity 0 has no chance of
    /// two, 30 percent for one and 70 for none.
    /// </summary>
    uint ChooseSocketCount(Item.Rarity rarity, uint level) =>
        level < SocketReq ? 0 : Item.MaxSocketCount - rules.random.GetRandomValueFromCdf(SocketCdf[(int)rarity]);
}
