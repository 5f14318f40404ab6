/*
 * Tests how an opponent's card is put together from a description and its own additions, and how
 * the hero's stats turn that card into a minion with whole numbers for attack, armor and health.
 */
using static Quenmara.OpponentMinionCard.RankType;

namespace Quenmara.Tests;

public sealed class OpponentMinionCardTests
{
    static readonly OpponentMinionCard.Desc Boss = OpponentMinionPool.CardDescs[(int)OpponentMinionCard.Type.Medium_B_Base];

    [Fact]
    public void Cards_add_to_their_base()
    {
        OpponentMinionTrait taunt = new(OpponentMinionTrait.Type.Taunt);
        // The copy made by with leaves the shared description untouched. Additions may be
        // negative, as for health, and the same trait from both sides is kept twice.
        var card = new OpponentMinionCard(Boss with { traits = [taunt] }, 0.1m, 0, -0.4m, 1.5m, 0.5m, 12, [taunt]);
        Assert.Equal((Medium, 0.58m, 0.24m, 2m, 4.5m), (card.rankType, card.relativeAttack, card.relativeArmor, card.relativeHp, card.attackBoostPerSwapInPercent));
        Assert.Equal((0.5m, 12u, 2), (card.relativeShield, card.shieldTileCount, card.traits.Length));
        Assert.Equal((StoryTileEnemy.Type.Count, null), (card.storyEnemyType, card.pvpEnemyType));
    }

    [Theory]
    [InlineData(14u, 1u, 0u)] // a mean of 12, and fractions are cut
    [InlineData(18u, 1u, 0u)]
    [InlineData(19u, 2u, 1u)]
    public void Minions_are_as_strong_as_their_hero(uint lastStat, uint attack, uint armor)
    {
        var bot = new BotRift(TestRules.Create()) { maxHealthPoints = 200, playerMinionCardEstimatedPowerBoost = 1.04m };
        // The sums are 60, 64 and 65: a mean of 12.8 gives the same minion as 12, and only 13
        // makes it stronger.
        uint[] stats = [10, 11, 12, 13, lastStat];
        stats.CopyTo(bot.stats, 0);
        var desc = OpponentMinionPool.CardDescs[(int)OpponentMinionCard.Type.Easy_0E_Base];
        var minion = OpponentMinionPool.GetMinion(new OpponentMinionCard(StoryTileEnemy.Type.StoneGolem, desc, 0, 0, 0, 0, []), bot);
        Assert.Equal((attack, armor, 166u, 0u), ((uint)minion.baseAttack, (uint)minion.baseArmor, minion.maxHp, minion.maxShield));
    }
}
