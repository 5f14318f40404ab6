namespace Quenmara;

/// <summary>A place in a grid of cards that no card takes.</summary>
public sealed class HeroProfileMinionEmptySlot : Image
{
    public HeroProfileMinionEmptySlot() : base("Cards/Empty") => Size = MinionCardFace.CardSize;
}
