/*
 * Builds one row of a trait list: a background that fills the row, a star and the text, which
 * grows into the width that remains.
 */
namespace Quenmara;

/// <summary>One line among a card's traits.</summary>
public sealed class HeroProfileMinionDetailsTrait : Row
{
    public HeroProfileMinionDetailsTrait(string traitText, float letterSize = 26)
    {
        Padding = new(12, 10);
        Gap = 10;
        Children =
        [
            new Image("Kit/Row") { Slice = Slice.All(32, 0.6f), Fills = true },
            new Image("UI/MinionStar") { Size = new(30) },
            new Label(LabelText.OnParchment(traitText)) { Style = Theme.Body(letterSize), Grow = 1 },
        ];
    }
}
