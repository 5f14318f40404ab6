namespace Quenmara;

public sealed partial class RiftInfo
{
    public bool CanApplyFountain(StoryTileFountain.Type fountainType) => GetCardsToHeal(fountainType).Any();

    /// <summary>Tells whether the fountain found someone to heal: everybody a little, or the most tired one altogether.</summary>
    public bool ApplyFountain(StoryTileFountain.Type fountainType)
    {
        var cards = GetCardsToHeal(fountainType).Order(PlayerMinionCardFitnessComparer.Instance).ToList();
        if (fountainType == StoryTileFountain.Type.IncrementFitness) cards.ForEach(card => card.IncrementFitness());
        else cards.FirstOrDefault()?.RestoreMaxFitness();
        return cards.Count > 0;
    }

    /// <summary>A little water doesn't help who is exhausted.</summary>
    IEnumerable<PlayerMinionCard> GetCardsToHeal(StoryTileFountain.Type fountainType)
    {
        int minFitness = fountainType == StoryTileFountain.Type.IncrementFitness ? 1 : 0;
        return player.minionInfo.GetAllCards()
            .Where(card => card.GetFitness() >= minFitness && card.GetFitness() < PlayerMinionCard.MaxFitness);
    }
}
