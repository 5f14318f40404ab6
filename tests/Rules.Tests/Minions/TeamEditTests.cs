/*
 * Checks the editing of a team, ordinary or for rifts. Swap changes the live hand and pool lists
 * at once, Discard puts back what they held when the edit began, and Apply keeps the result and
 * asks for a save. The constructor deals five cards to the hand and four new ones to the pool.
 */
using static Quenmara.PlayerMinionCard.Type;

namespace Quenmara.Tests;

public sealed class TeamEditTests
{
    readonly RecordedSaves saves = new();
    readonly Player player;
    readonly MinionInfo minionInfo;

    public TeamEditTests()
    {
        player = CardPlayer.Create(saves: saves);
        minionInfo = player.minionInfo;
        for (var type = Skarde; type <= Gorm; type++) minionInfo.handCards.Add(player.CreateCard(type));
        for (var type = Gabor; type <= Kael; type++) player.AddToPool(type).isNew = true;
        // Has the rift lists built again from the cards just added when they are next asked for.
        minionInfo.riftCardsDirty = true;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Swaps_count_at_once_and_can_be_taken_back(bool forRifts)
    {
        var (hand, pool) = (minionInfo.GetHandCards(forRifts), minionInfo.GetPoolCards(forRifts));
        // Copies are needed because hand and pool are the live lists that the swaps change.
        PlayerMinionCard[] initialHand = [.. hand];
        PlayerMinionCard[] initialPool = [.. pool];
        var edit = new TeamEdit(player, forRifts);
        Assert.True(edit.Swap(hand[1], pool[2]));
        Assert.True(edit.Swap(hand[0], pool[0]));
        // A card that leaves closes its gap, and the one that enters goes to the end.
        Assert.Equal([initialHand[2], initialHand[3], initialHand[4], initialPool[2], initialPool[0]], hand);
        Assert.False(edit.Swap(initialHand[0], pool[0])); // not in the team any more
        Assert.False(edit.Swap(hand[0], hand[1]));

        edit.Discard();
        Assert.Equal(initialHand, hand);
        Assert.Equal(initialPool, pool);
        // Discard doesn't make the two swapped cards new again, and it still asks for one save.
        Assert.Equal([false, true, false, true], pool.Select(card => card.isNew));
        Assert.Equal(1, saves.delayedCount);
        minionInfo.riftCardsDirty = true;
        // Rebuilt rift lists may come in another order, so both sides are sorted.
        Assert.Equal(initialHand.Order(), minionInfo.GetHandCards(forRifts).Order());
        edit.Apply(); // nothing is left to apply
        Assert.Equal(1, saves.delayedCount);
    }

    [Fact]
    public void The_team_for_rifts_is_remembered_by_its_cards()
    {
        var (leaving, entering) = (minionInfo.handCards[0], minionInfo.poolCards[0]);
        // The field counts lost points, so the maximum means that none is left. One point back is
        // enough to enter.
        entering.fitness = PlayerMinionCard.MaxFitness;
        var edit = new TeamEdit(player, forRifts: true);
        Assert.False(edit.Swap(leaving, entering)); // exhausted
        entering.fitness--;
        Assert.True(edit.Swap(leaving, entering));
        edit.Apply();
        // Forces a rebuild, so the team has to come from what the cards remember and not from the
        // edited list.
        minionInfo.riftCardsDirty = true;
        Assert.Contains(entering, minionInfo.GetHandCards(forRifts: true));
        Assert.Contains(leaving, minionInfo.handCards);
        Assert.Equal(1, saves.delayedCount);
    }

    [Fact]
    public void Looking_changes_nothing()
    {
        var edit = new TeamEdit(player, forRifts: false);
        edit.Apply();
        edit.Discard();
        // Without a swap neither Apply nor Discard saves or has the combat screen rebuilt.
        Assert.Equal(0, saves.delayedCount);
        Assert.False(player.rules.combatLoadingRebuiltRequired);
    }
}
