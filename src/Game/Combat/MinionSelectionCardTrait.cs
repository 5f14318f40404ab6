namespace Quenmara;

/// <summary>One trait on an offered card.</summary>
public sealed class MinionSelectionCardTrait : Label
{
    public MinionSelectionCardTrait(string traitText) : base(traitText)
    {
        Style = Theme.Body(25);
        Align = TextAlign.Middle;
    }
}
