/*
 * Builds the player and cards that the card tests start from, past the tutorial because summoned
 * cards don't join the reserve during it.
 */
namespace Quenmara.Tests;

/// <summary>Players who own cards.</summary>
public static class CardPlayer
{
    public static Player Create(int seed = 1, ISaves? saves = null)
    {
        var player = TestRules.Create(seed: seed, saves: saves).player;
        player.heroLevel = 1;
        player.currentAdvice = AdvisorManager.Advice.TutorialCompleted;
        return player;
    }

    public static PlayerMinionCard CreateCard(this Player player, PlayerMinionCard.Type type, uint ascension = 1, uint xp = 0)
    {
        var card = new PlayerMinionCard(player);
        // Goes through the saved form, so type, ascension and experience are set together; the
        // card belongs to no list yet.
        card.DecodeFromString($"{(uint)type}|{ascension}|{xp}|0|0|0", 0);
        return card;
    }

    public static PlayerMinionCard AddToPool(this Player player, PlayerMinionCard.Type type, uint ascension = 1, uint xp = 0)
    {
        var card = player.CreateCard(type, ascension, xp);
        player.minionInfo.poolCards.Add(card);
        return card;
    }
}
