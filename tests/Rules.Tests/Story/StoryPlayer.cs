/*
 * Builds a player that the story tests can start from, with one card in hand and a power of 1000.
 */
namespace Quenmara.Tests;

/// <summary>Players on their way through the story.</summary>
public static class StoryPlayer
{
    public static Player Create(ISaves? saves = null)
    {
        var player = SavedQuests.CreateRules(GameDay.At(2000), saves).player;
        player.userId = "someone";
        player.minionInfo.handCards.Add(new PlayerMinionCard(player, PlayerMinionCard.Type.Skarde, 1, false, 0, false));
        player.pvpInfo.Load(GameDay.At(2000));
        player.storyInfo.Load(GameDay.At(2000));
        // The card must be in hand by now, since its boost goes into the sum.
        player.SetPower(1000);
        return player;
    }

    /// <summary>Has a rift find the player as strong as that.</summary>
    public static void SetPower(this Player player, uint power)
    {
        decimal cardBoost = PlayerMinionCard.CalculatePowerBoost(player.minionInfo.handCards);
        player.inventoryItems.Clear();
        // Undoes the reckoning of power, rounding included. With a boost of 1, a power of 1000
        // gives 1000 / 0.95 = 1052.63, so 1053 - 1 = 1052 health points. The assertion fails if
        // that reckoning changes.
        player.inventoryItems.Add(new Item { level = 1, healthPoints = (uint)Math.Ceiling(power / (0.95m * cardBoost)) - 1 });
        Assert.Equal(power, BotRift.GetBotConfiguration(player));
    }
}
