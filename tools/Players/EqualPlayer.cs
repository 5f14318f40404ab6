namespace Quenmara.Tools;

/// <summary>Players who are as strong as their level: dressed like those whom they meet in duels, with cards that have grown as fast as expected.</summary>
public static class EqualPlayer
{
    /// <summary>Items of a rarity in all slots that are open.</summary>
    public static Player Create(GameRules rules, uint level, Item.Rarity rarity)
    {
        var player = rules.player;
        player.heroLevel = level;
        player.currentAdvice = AdvisorManager.Advice.TutorialCompleted;
        player.TakeOnRace();
        for (uint slot = 0; slot < ItemManager.GetSlotCountForLevel(level); slot++)
            player.equippedItems.Add((Item.Slot)slot, rules.itemManager.GenerateItem(
                new() { rarity = rarity, level = level, heroRace = player.heroRace, slot = (Item.Slot)slot }));
        player.UpdateFightingValues();
        player.minionInfo.handCards.AddRange(CreateCards(player, PlayerMinionCard.CalculateEstimatedPowerBoost(level)));
        return player;
    }

    /// <summary>The first that are strong enough: one of each element, all with the same stars and experience.</summary>
    static PlayerMinionCard[] CreateCards(Player player, decimal power)
    {
        const int Step = 5;
        const uint MostStars = 3;
        PlayerMinionCard[] best = [];
        for (uint stars = 1; stars <= MostStars; stars++)
        {
            int[] types = Enumerable.Range(0, (int)PlayerMinionCard.Type.Count).Where(type => PlayerMinionPool.CardDescs[type].starCount == stars)
                .DistinctBy(type => PlayerMinionPool.CardDescs[type].elementType).ToArray();
            for (uint ascension = 1; ascension <= new PlayerMinionCard(player, (PlayerMinionCard.Type)types[0], 1, false, 0, false).GetAscensionCount(); ascension++)
                for (int level = 0; level < PlayerMinionCard.LevelRequirements.Length; level += Step)
                {
                    var cards = Array.ConvertAll(types, type => Read(player, type, ascension, PlayerMinionCard.LevelRequirements[level]));
                    if (PlayerMinionCard.CalculatePowerBoost(cards) >= power || power == 1) return cards;
                    best = cards;
                    if (cards[0].perXpData.level == cards[0].perXpData.levelCount) break;
                }
        }
        return best;
    }

    static PlayerMinionCard Read(Player player, int type, uint ascension, uint xp)
    {
        var card = new PlayerMinionCard(player);
        card.DecodeFromString(new SaveWriter(0).Add((uint)type).Add(ascension).Add(xp).Add(0u).Add(false).Add(false).ToString(), 0);
        return card;
    }
}
