/*
 * Ranks cards by power, then stars, then type, and compares the ranks with the operands swapped,
 * so that the greatest rank sorts to the front.
 */
namespace Quenmara;

/// <summary>The strongest cards first, whatever their element.</summary>
public sealed class PlayerMinionCardPowerBoostComparer : IComparer<PlayerMinionCard>
{
    public static readonly PlayerMinionCardPowerBoostComparer Instance = new();

    public int Compare(PlayerMinionCard? me, PlayerMinionCard? other) => GetRank(other!).CompareTo(GetRank(me!));

    static (uint, uint, PlayerMinionCard.Type) GetRank(PlayerMinionCard card) =>
        (card.perXpData.power, card.GetDesc().starCount, card.type);
}
