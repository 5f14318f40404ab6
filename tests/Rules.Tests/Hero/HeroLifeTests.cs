/*
 * Plays a hero of each race through all levels with random deeds and checks that saving and
 * loading changes nothing. After each level's deeds the player is saved, rebuilt from the saved
 * texts by SaveAndLoad, and both players are compared through Describe. The random numbers have a
 * fixed seed and xUnit makes a new instance for each race, so a failure can be repeated. Adding,
 * removing or reordering a random call changes all that follows.
 */
namespace Quenmara.Tests;

/// <summary>A hero who does everything with items, gems and skins, from the first level to the last.</summary>
public sealed class HeroLifeTests
{
    const int DeedsPerLevel = 60;

    static readonly DateTime Now = GameDay.At(2000);

    readonly Random random = new(7);

    [Theory]
    [InlineData(Hero.Race.Lowlanders)]
    [InlineData(Hero.Race.Seaborn)]
    [InlineData(Hero.Race.Untamed)]
    public void A_saved_hero_is_the_same_at_any_moment(Hero.Race race)
    {
        var player = HeroPlayer.Create(level: 1, race);
        player.playerWorld.generators[(int)PlayerWorld.ResourceType.Gem].level = 1;
        player.GetGoldStorage().currentCapacity = 0;
        var deeds = new HashSet<int>();
        for (; player.heroLevel <= Experience.MaxLevel; player.heroLevel++)
        {
            for (int i = 0; i < DeedsPerLevel; i++)
            {
                int deed = random.Next(8);
                if (Do(deed, player)) deeds.Add(deed);
                // The counts are unsigned, so taking a gem too many would wrap round to about four
                // billion and break the upper limit.
                Assert.All(Enumerable.Range(0, player.gems.Length), gem => Assert.InRange(player.gems[gem], 0u, 9999u));
            }
            Assert.Equal(Describe(player), Describe(SaveAndLoad(player)));
        }
        // Each kind of deed must have succeeded at least once, or the comparison would have proved
        // less than it seems to.
        Assert.Equal(8, deeds.Count);
        Assert.True(player.GetSkinOwnedCount() > 20);
    }

    bool Do(int deed, Player player)
    {
        player.skinToken += 5;
        player.AddDiamond(5);
        uint row = (uint)random.Next(Skin.SkinDescs.Length);
        var variant = (Skin.Type)random.Next(1, 3);
        uint gemLevel = (uint)random.Next(1, 4);
        // With nothing worn, the index is 0 and a fresh item stands in, so the deeds also meet an
        // item the hero does not wear.
        var worn = player.equippedItems.Values.ElementAtOrDefault(random.Next(player.equippedItems.Count)) ?? new Item();
        // Unequipping is tried in one of four cases, which keeps the hero dressed more often. The
        // last arm uses a single bar so that Wear runs even after a successful Buy.
        return deed switch
        {
            0 => AddChest(player),
            1 => Inventory.Equip(player, player.inventoryItems.LastOrDefault() ?? new Item()),
            2 => random.Next(4) == 0 && Inventory.Unequip(player, worn),
            3 => Inventory.Sell(player, player.inventoryItems.Take(1).ToList()),
            4 => GemWorkshop.InsertGem(player, worn, gemLevel, (Element.ElementType)random.Next(5)),
            5 => GemWorkshop.RemoveGem(player, worn, (uint)random.Next(2)),
            6 => GemWorkshop.UpgradeGem(player, gemLevel),
            _ => SkinShop.Buy(Now, player, row, variant) | SkinShop.Wear(player, row, variant),
        };
    }

    bool AddChest(Player player)
    {
        player.rules.chestManager.AddChest((ChestManager.ChestType)random.Next(5));
        player.AddGem((uint)random.Next(1, 3), false);
        return true;
    }

    static Player SaveAndLoad(Player player)
    {
        var saved = PlayerSaveData.Prepare(player);
        var loaded = HeroPlayer.Create(player.heroLevel, player.heroRace);
        loaded.UnequipAllItemsAndSkinAndResetStats();
        var skin = SavedField.Read(saved.currentSkin, new Skin());
        // A hero without a skin has to be left out here, because FindSkinDescIndex answers 0, a
        // valid row, for an unknown id.
        if (skin.type != Skin.Type.None) loaded.EquipSkin(Skin.FindSkinDescIndex(skin.id), skin.type);
        foreach (var owned in SavedField.ReadList(saved.skins, () => new Skin())) loaded.skins.Add(owned.id, owned);
        foreach (var item in SavedField.ReadList(saved.eqItems, () => new Item())) loaded.EquipItem(item);
        loaded.inventoryItems.AddRange(SavedField.ReadList(saved.invItems, () => new Item()));
        return loaded;
    }

    /// <summary>
    /// Joins the computed values with the saved texts, so a difference in either shows. Gem stock
    /// and gold are neither restored nor compared.
    /// </summary>
    static string Describe(Player player)
    {
        var saved = PlayerSaveData.Prepare(player);
        uint[] values = [.. player.stats, player.maxHealthPoints, player.criticalChance, player.criticalDamage, player.GetSetBonusLevel()];
        return string.Join('\n', string.Join(' ', values), string.Join(' ', player.ultimates),
            saved.currentSkin, saved.skins, saved.eqItems, saved.invItems);
    }
}
