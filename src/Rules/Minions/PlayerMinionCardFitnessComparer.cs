namespace Quenmara;

/// <summary>The most tired cards first, and among them the strongest.</summary>
public sealed class PlayerMinionCardFitnessComparer : IComparer<PlayerMinionCard>
{
    public static readonly PlayerMinionCardFitnessComparer Instance = new();

    public int Compare(PlayerMinionCard? me, PlayerMinionCard? other)
    {
        int fitness = me!.GetFitness().CompareTo(other!.GetFitness());
        return fitness != 0 ? fitness : PlayerMinionCardPowerBoostComparer.Instance.Compare(me, other);
    }
}
