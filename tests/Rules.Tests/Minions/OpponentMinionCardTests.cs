using static Quenmara.OpponentMinionCard.RankType;

namespace Quenmara.Tests;

public sealed class OpponentMinionCardTests
{
    static readonly OpponentMinionCard.Desc Boss = OpponentMinionPool.CardDescs[(int)OpponentMinionCard.Type.Medium_B_Base];

    [Fact]
    public void Cards_add_to_their_base()
    {
        OpponentMinionTrait taunt = new(OpponentMinionTrait.Type.Taunt);
        var card = new OpponentMinionCard(Boss with { traits = [taunt] }, 0.1m, 0, -0.4m, 1.5m, 0.5m, 12, [taunt]);
        Assert.Equal((Medium, 0.58m, 0.24m, 2m, 4.5m), (card.rankType, card.relativeAttack, card.relativeArmor, card.relativeHp, card.attackBoostPerSwapInPercent));
        Assert.Equal((0.5m, 12u, 2), (card.relativeShield, card.shieldTileCount, card.traits.Length));
        Assert.Equal((StoryTileEnemy.Type.Count, null), (card.storyEnemyType, card.pvpEnemyType));
    }
}
