/*
 * Watches each deed of a player and notes which changes were neither saved nor shown. Growing a
 * player sends its deeds through Watch, and the test then adds those that such a life leaves out.
 * Watch compares the player before and after a deed, writes complaints into forgotten and counts
 * good runs in savedCounts. GetShown and SetFlags serve it by reading and lowering the flags that
 * tell screens to rebuild. The test passes if forgotten stays empty.
 */
namespace Quenmara.Tests;

/// <summary>Whatever changes a player asks for a save by itself, or the next crash takes it back.</summary>
public sealed class SavesTests
{
    static readonly DateTime Now = GameDay.At(2002, 3);

    readonly RecordedSaves saves = new();
    readonly SortedSet<string> forgotten = [];
    readonly Dictionary<string, int> savedCounts = [];

    [Fact]
    public void Nothing_that_a_player_does_in_weeks_is_forgotten()
    {
        // Watch has to run each deed it is given, watched or not, or the player would not grow.
        var player = GrownPlayer.Create(Now, saves: saves, carryOut: Watch);
        Assert.Empty(forgotten);

        var (badges, minions, world) = (player.newElement, player.minionInfo, player.playerWorld);
        // From here to the list of deeds the player is changed directly, outside Watch. This only
        // prepares the ground: money for the purchases, and a mark on each badge so that looking
        // at it changes something.
        player.AddDiamond(10_000);
        minions.recruitToken += 10_000;
        world.storages[(int)PlayerWorld.ResourceType.Wood].AddToCapacity(10_000_000);
        badges.gemLevels.Add(1);
        badges.equipmentSlots.Add(0);
        (badges.dailyQuests, badges.weeklyQuests, badges.monthlyQuests, badges.generalQuests, badges.levelUnlocks, badges.skins) = (1, 1, 1, 1, 1, 1);
        badges.SetNotifications();
        player.inventoryItems[0].isNew = 1;
        // Needs a gem in its first socket, because one deed takes out gem 0 before another takes
        // the item off.
        var worn = player.equippedItems.Values.First(item => item.gems[0].level > 0);
        (string, Action)[] rest =
        [
            ("sees the news", badges.OnNewsLoaded),
            ("sees the day's quests", badges.OnQuestsDailyLoaded),
            ("sees the week's quests", badges.OnQuestsWeeklyLoaded),
            ("sees the month's quests", badges.OnQuestsMonthlyLoaded),
            ("sees the quests", badges.OnQuestsGeneralLoaded),
            ("sees what a level opens", badges.OnLevelUnlocksLoaded),
            ("sees the skins", badges.OnSkinsLoaded),
            ("sees the items", badges.OnHeroProfileInventoryExit),
            ("sees the minions", badges.OnHeroProfileMinionsExit),
            ("sees the gems", badges.OnHeroProfileGemsExit),
            ("hears of new quests", () => badges.OnQuestsCheck(Now.AddMonths(2))),
            ("takes a gem out", () => GemWorkshop.RemoveGem(player, worn, 0)),
            ("takes an item off", () => Inventory.Unequip(player, worn)),
            ("calls a recruit", () => minions.StartRecruit(Now, 1)),
            ("sends him home", () => minions.CancelRecruit(Now, 1)),
            ("calls another one", () => minions.StartRecruit(Now, 1)),
            ("hurries him", () => minions.SkipRecruit(Now, 1)),
            ("buys offers", () => player.rules.marketManager.BuyNextMarketOffer(Now)),
            ("buys a spin", () => world.BuyVpWheelSpin(Now)),
            ("loses a bonus", () => player.RemoveOldXpBonuses(Now.AddMonths(2))),
            ("becomes someone else", () => player.CreateHero("Somebody", new(Hero.Sex.Man, Hero.Race.Untamed, 1, 1))),
        ];
        // The deeds run in the order of the list, and some need what an earlier one left: a
        // recruit must be called before he is sent home, and called again before he can be
        // hurried.
        foreach (var (name, deed) in rest)
        {
            var before = PlayerSaveData.Prepare(player).Fields.ToList();
            Watch(player, deed, name);
            // A deed that changes nothing would pass Watch without proving anything, so it counts
            // as a failure too.
            if (before.SequenceEqual(PlayerSaveData.Prepare(player).Fields)) forgotten.Add($"{name}: nothing has happened");
        }
        Assert.Empty(forgotten);
    }

    /// <summary>After some times a deed is trusted, which makes the weeks pass faster.</summary>
    void Watch(Player player, Action deed, string name)
    {
        const int Enough = 10;
        // The count of requests is taken before the deed, so that a request made by the deed
        // itself can be told from earlier ones.
        var (savedCount, asked) = (savedCounts.GetValueOrDefault(name), saves.delayedCount);
        if (savedCount == Enough)
        {
            deed();
            return;
        }
        // The texts are built right here, before the deed, so they keep the old state. The flags
        // read along with them are not used.
        var shown = GetShown(player);
        // With all flags lowered first, one that is up afterwards was raised by this deed and not
        // by an earlier one.
        SetFlags(player.rules, false);
        // FindForgotten also carries out the deed, which is why it isn't called here. A run counts
        // towards the ten only if nothing was forgotten and a save was asked for, so runs that
        // change nothing don't earn trust.
        if (saves.FindForgotten(player, deed) is { Count: > 0 } fields) forgotten.Add($"{name}: {string.Join(", ", fields)}");
        else if (saves.delayedCount > asked) savedCounts[name] = savedCount + 1;
        // Both arrays come from GetShown, so the pairs match by position. The old text comes from
        // the first, the new text and the flags from the second.
        foreach (var ((what, before, _), (_, after, isAnnounced)) in shown.Zip(GetShown(player)))
            if (before != after && !isAnnounced && !name.Contains("dailyReward")) // its screen tells once the rewards have arrived
                forgotten.Add($"{name}: nobody shows the new {what}");
    }

    /// <summary>What screens show, and whether they have been told to show it anew.</summary>
    static (string what, string text, bool isAnnounced)[] GetShown(Player player)
    {
        // A kind of thing counts as announced only if every flag listed for it is up: new cards
        // must reach both the minion profile and the combat loading screen.
        var (rules, items, saved) = (player.rules, player.rules.itemManager, PlayerSaveData.Prepare(player));
        return
        [
            ("items", saved.eqItems + saved.invItems + saved.gems,
                items.heroProfileInventoryEquipmentRebuiltRequired && items.heroProfileGemsEquipmentRebuiltRequired
                && items.heroProfileInventoryInventoryRebuiltRequired && items.heroProfileGemsInventoryRebuiltRequired),
            ("cards", string.Join(',', player.minionInfo.GetAllCards().Select(card => card.EncodeAsString(0))),
                rules.heroProfileMinionsRebuiltRequired && rules.combatLoadingRebuiltRequired),
            ("resources", saved.storages, rules.cityStorageFillbarRebuiltRequired && rules.cityUpgradeSignRebuiltRequired),
            ("look", $"{saved.currentSkin} {saved.race}", rules.storyManager.storyPlayerHeroRebuiltRequired),
            ("messages", string.Join(',', player.messages.Keys), rules.inboxRebuiltRequired),
        ];
    }

    /// <summary>
    /// Has to cover each flag that GetShown reads. One left out would stay up from an earlier deed
    /// and hide that a later one tells nobody.
    /// </summary>
    static void SetFlags(GameRules rules, bool value)
    {
        var items = rules.itemManager;
        items.heroProfileInventoryEquipmentRebuiltRequired = items.heroProfileGemsEquipmentRebuiltRequired = value;
        items.heroProfileInventoryInventoryRebuiltRequired = items.heroProfileGemsInventoryRebuiltRequired = value;
        rules.heroProfileMinionsRebuiltRequired = rules.combatLoadingRebuiltRequired = value;
        rules.cityStorageFillbarRebuiltRequired = rules.cityUpgradeSignRebuiltRequired = value;
        rules.storyManager.storyPlayerHeroRebuiltRequired = rules.inboxRebuiltRequired = value;
    }
}
