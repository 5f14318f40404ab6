/*
 * Plays sixty days of forty random deeds each on one player, with a fixed seed so that a failure
 * can be repeated. Each day starts with gifts, each deed is followed by a check of all balances
 * and team sizes, and each day ends by loading the saved collection into a second MinionInfo. The
 * nine deeds share the player's state, so each one meets whatever the earlier ones left. A deed
 * counts once it has succeeded, and the run passes only if all nine did.
 */
namespace Quenmara.Tests;

/// <summary>A player who recruits, summons, levels and ascends cards for two months, and never pays what isn't there.</summary>
public sealed class CardLifeTests
{
    const uint FirstDay = 2000;
    const uint DayCount = 60;
    const int DeedsPerDay = 40;

    readonly Random random = new(5);
    readonly Player player = CardPlayer.Create();

    [Fact]
    public void A_saved_collection_is_the_same_on_any_day()
    {
        player.heroRace = Hero.Race.Seaborn;
        player.ranking.overallVp = Ranking.OverallRankVpReq[^1];
        for (var type = PlayerMinionCard.Type.Skarde; type <= PlayerMinionCard.Type.Gorm; type++)
            player.minionInfo.handCards.Add(player.CreateCard(type));
        // Cards put straight into handCards bypass the rules, so the rift lists have to be marked
        // for rebuilding before GetHandCards reads them.
        player.minionInfo.riftCardsDirty = true;

        var deeds = new HashSet<int>();
        for (var now = GameDay.At(FirstDay); now < GameDay.At(FirstDay + DayCount); now = now.AddDays(1))
        {
            ReceiveDailyGifts();
            for (int i = 0; i < DeedsPerDay; i++)
            {
                int deed = random.Next(9);
                if (Do(deed, now.AddMinutes(i))) deeds.Add(deed);
                AssertNothingWrapped();
            }
            AssertSameWhenLoaded();
        }
        Assert.Equal(9, deeds.Count);
    }

    void ReceiveDailyGifts()
    {
        player.AddDiamond(3);
        player.minionInfo.recruitToken += 100;
        foreach (var storage in player.playerWorld.storages) storage.AddToCapacity(1000);
        // The numbers are running totals over five rarities: half the draws give the first, four
        // tenths the second, a tenth the third, and the last two never come.
        for (int i = 0; i < 40; i++)
            player.minionInfo.materials[player.minionInfo.GetRandomMaterial([0.5f, 0.9f, 1, 1, 1]) - CommonReward.FirstMaterial]++;
    }

    bool Do(int deed, DateTime now)
    {
        var minionInfo = player.minionInfo;
        uint rank = (uint)random.Next(1, 13);
        bool forRifts = random.Next(2) == 0;
        // Rank, list and both cards are drawn whatever the deed, and member is never null because
        // the team stays at five.
        var member = Choose(minionInfo.GetHandCards(forRifts));
        var reserve = Choose(minionInfo.GetPoolCards(forRifts));
        // Refusals are normal here and return false. Feeding offers up to three of the lowest
        // reserve cards to the highest team card, and an empty reserve makes LevelUp refuse.
        return deed switch
        {
            0 => minionInfo.StartRecruit(now, rank),
            1 => random.Next(5) == 0 && minionInfo.CancelRecruit(now, rank),
            2 => minionInfo.SkipRecruit(now, rank),
            3 => minionInfo.ClaimRecruits(now) > 0,
            4 => minionInfo.handCards.Max()!.LevelUp([.. minionInfo.poolCards.Order().Take(3)]),
            5 => minionInfo.handCards.Max()!.Ascend(),
            6 => minionInfo.GetMinionCount() < 40 && Summon(),
            7 => reserve != null && SwapAndBack(new TeamEdit(player, forRifts), member!, reserve),
            _ => Tire(member!),
        };
    }

    /// <summary>
    /// On an empty list Next(0) gives 0 and ElementAtOrDefault gives null.
    /// </summary>
    PlayerMinionCard? Choose(List<PlayerMinionCard> cards) => cards.ElementAtOrDefault(random.Next(cards.Count));

    bool Summon()
    {
        player.rules.minionSummonManager.AddMinionsToSummon(
            MinionSummonManager.SummonType.StoreSpecial, 1, MinionSummonManager.SummonTypeCategory.Single);
        return true;
    }

    bool SwapAndBack(TeamEdit edit, PlayerMinionCard member, PlayerMinionCard reserve)
    {
        // The result is that of the swap itself, so the deed counts even when the edit is then
        // discarded, as happens nine times in ten.
        bool isSwapped = edit.Swap(member, reserve);
        if (random.Next(10) == 0) edit.Apply();
        else edit.Discard();
        return isSwapped;
    }

    static bool Tire(PlayerMinionCard card)
    {
        card.DecrementFitness();
        return true;
    }

    void AssertNothingWrapped()
    {
        // An unsigned balance that is overdrawn wraps to about four billion, so the upper bound is
        // what catches it.
        const uint more = 1_000_000;
        Assert.All(player.playerWorld.storages, storage => Assert.InRange(storage.currentCapacity, 0u, more));
        Assert.All(Enumerable.Range(0, player.minionInfo.materials.Length), i => Assert.InRange(player.minionInfo.materials[i], 0u, more));
        Assert.InRange(player.minionInfo.recruitToken, 0u, more);
        Assert.InRange(player.diamond, 0u, more);
        Assert.Equal(MinionInfo.HandMinionCount, (uint)player.minionInfo.handCards.Count);
        Assert.Equal(MinionInfo.HandMinionCount, (uint)player.minionInfo.GetHandCards(forRifts: true).Count);
    }

    void AssertSameWhenLoaded()
    {
        var loaded = new MinionInfo(GameDay.At(FirstDay), player);
        loaded.DecodeFromString(player.minionInfo.EncodeAsString(0), 0);
        Assert.Equal(player.minionInfo.EncodeAsString(0), loaded.EncodeAsString(0));
        // Level data is compared on its own because the saved text holds only the experience it
        // follows from.
        Assert.Equal(player.minionInfo.handCards.Select(card => card.perXpData), loaded.handCards.Select(card => card.perXpData));
        Assert.Equal(
            player.minionInfo.GetHandCards(true).Select(card => card.EncodeAsString(0)).Order(),
            loaded.GetHandCards(true).Select(card => card.EncodeAsString(0)).Order());
    }
}
