namespace Quenmara;

/// <summary>One trait on an offered card.</summary>
public sealed class MinionSelectionCardTrait : Label
{
    public MinionSelectionCardTrait(string traitText) : base(LabelText.OnParchment(traitText)) => Align = TextAlign.Middle;
}
