namespace Quenmara;

/// <summary>The order in which cards are offered as food: the weakest last, which is shown first.</summary>
public sealed class PlayerMinionCardLevelUpComparer : IComparer<PlayerMinionCard>
{
    public static readonly PlayerMinionCardLevelUpComparer Instance = new();

    public int Compare(PlayerMinionCard? me, PlayerMinionCard? other) => GetRank(other!).CompareTo(GetRank(me!));

    static (uint, Element.ElementType, uint, PlayerMinionCard.Type) GetRank(PlayerMinionCard card) =>
        (card.perXpData.power, card.GetDesc().elementType, card.GetDesc().starCount, card.type);
}
