namespace Quenmara.Server;

/// <summary>A player's first record, taken from freshly made models.</summary>
public static class NewPlayer
{
    /// <summary>Who is taught has the tutorial and all advice behind him.</summary>
    public static PlayerSaveData Make(string userId, bool marketing, TimeProvider time, Random random, bool isTaught = false)
    {
        var rules = CreateRules(time, random);
        var player = rules.player;
        player.userId = userId;
        player.marketing = marketing ? 1u : 0;
        player.heroLevel = 1;
        if (isTaught) (player.currentAdvice, player.inGameAdvices) = (AdvisorManager.Advice.TutorialCompleted, uint.MaxValue);
        // The first five types are of five elements.
        for (var type = (PlayerMinionCard.Type)0; player.minionInfo.handCards.Count < MinionInfo.HandMinionCount; type++)
            player.minionInfo.handCards.Add(new(player, type, ascension: 1, isNew: false, fitness: 0, isOnRiftHand: false));
        Dress(rules);
        return PlayerSaveData.Prepare(player);
    }

    /// <summary>The game's rules, with nothing around them.</summary>
    public static GameRules CreateRules(TimeProvider time, Random random)
    {
        var quiet = new Quiet();
        var rules = new GameRules(new Clock(time), new RandomUtil(random), quiet, quiet, quiet);
        rules.OnStart(LanguageManager.Language.English);
        return rules;
    }

    /// <summary>A hero without items can't hurt anybody.</summary>
    static void Dress(GameRules rules)
    {
        var player = rules.player;
        foreach (var (i, slot) in ItemManager.FirstItemSlots.Index())
            player.EquipItem(rules.itemManager.GenerateItem(new()
            {
                rarity = Item.Rarity.Uncommon,
                level = player.heroLevel,
                heroRace = player.heroRace,
                slot = slot,
                setId = ItemManager.FirstItemSetIds[i],
                socketCount = 0,
                property = ItemManager.ItemProperty.FixedStats,
            }));
    }
}
