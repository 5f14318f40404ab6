/*
 * Compares a card's display that counts up to a gain with a second display built for a card that
 * already holds the gained experience. Show puts a tile and its stats into the hub; Read and Fill
 * take labels and bar from them. The gain is shown, the host runs until the hub has no active
 * animation, and both displays must then agree. A gain of zero with the card's own data must bring
 * the first texts back.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class MinionCardTests : GameTest
{
    const uint Xp = 760; // a little into level 8

    public MinionCardTests() => OpenHub();

    PlayerMinionCard MakeCard(uint xp)
    {
        var card = new PlayerMinionCard(game.playerManager.player, PlayerMinionCard.Type.Gael, 1, false, 0, false) { xp = xp };
        // Worked out from the same xp as the card holds, because the test hands this data of the
        // fed card to the other card's tile and stats as the goal to count to.
        card.perXpData = PlayerMinionCard.CalculatePerXpData(card.type, card.ascension, xp);
        return card;
    }

    (HeroProfileMinion Tile, HeroProfileMinionStats Stats) Show(PlayerMinionCard card)
    {
        var (tile, stats) = (new HeroProfileMinion(showsLevel: true), new HeroProfileMinionStats(game.languageManager, showsAscensions: false));
        hub.Add(tile);
        hub.Add(stats);
        tile.Init(game, card, null, HeroProfileMinion.Location.Count);
        stats.Init(card);
        return (tile, stats);
    }

    /// <summary>What is gathered, for a level that takes how much, the level itself, and the gains in levels and experience.</summary>
    static string[] Read(HeroProfileMinion tile) => [.. tile.Find<HeroProfileMinionLevel>()!.FindAll<Label>().Select(label => label.Text)];

    static string[] Read(HeroProfileMinionStats stats) => [.. stats.FindAll<Label>().Select(label => label.Text)];

    static float Fill(HeroProfileMinion tile) => tile.Find<FillBar>()!.image.Fill;

    [Theory]
    [InlineData(40, "", "8")]
    [InlineData(250, "+2", "8 9 10")]
    [InlineData(900, "+7", "8 9 10 11 12 13 14 15")]
    [InlineData(4000, "+12", "8 9 10 11 12 13 14 15 16 17 18 19 20")] // more than the card can take
    public void A_card_that_would_be_fed_counts_up_to_what_it_would_be_and_back(uint gainedXp, string gainedLevels, string levelsOnTheWay)
    {
        var (card, fed) = (MakeCard(Xp), MakeCard(Xp + gainedXp));
        var (tile, stats) = Show(card);
        var (fedTile, fedStats) = Show(fed);
        var (before, statsBefore) = (Read(tile), Read(stats));

        tile.ShowGain(gainedXp, fed.perXpData);
        stats.UpdateValues(fed.perXpData, fed.GetPerPlayerData(), 0, 0);
        var levels = new List<string>();
        host.RunUntil(
            () =>
            {
                // Label 2 is the level. It is sampled after each step and noted once, so a level
                // that was skipped would be missing from the joined text.
                if (!levels.Contains(Read(tile)[2])) levels.Add(Read(tile)[2]);
                return hub.activeAnimations.Count == 0;
            },
            "the numbers stand");
        Assert.Equal(levelsOnTheWay, string.Join(' ', levels));
        // The last two labels hold the gains, which the fed tile does not show, so they are
        // replaced by the expected ones. With 40 gained the level stays 8 and its gain is empty,
        // yet the experience gain is still shown.
        Assert.Equal([.. Read(fedTile)[..^2], gainedLevels, $"+{NumberUtil.NumberWithSeparator(gainedXp)}"], Read(tile));
        Assert.Equal(Fill(fedTile), Fill(tile));
        Assert.Equal(Read(fedStats), Read(stats));

        tile.ShowGain(0, card.perXpData);
        stats.UpdateValues(card.perXpData, card.GetPerPlayerData(), 0, 0);
        host.RunUntil(() => hub.activeAnimations.Count == 0, "the numbers are back");
        Assert.Equal(before, Read(tile));
        Assert.Equal(statsBefore, Read(stats));
    }
}
