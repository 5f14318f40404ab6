/*
 * Builds a tooltip from a card's details and, below them, one row for each trait description, and
 * fits its size to them.
 */
namespace Quenmara;

/// <summary>Shows the details of the card that is held.</summary>
public sealed class HeroProfileMinionTooltip : Tooltip
{
    const float Edge = 21;

    readonly HeroProfileMinionDetails minionDetails = new();
    readonly Column detailsTraitsPanel = new() { Gap = 8, Across = Across.Stretch };
    readonly Column parchment;

    public HeroProfileMinionTooltip() => Children =
    [
        parchment = new Column
        {
            Width = HeroProfileMinionDetails.DetailsSize.X + 2 * Edge, Padding = new(Edge), Gap = 12, Across = Across.Stretch,
            Children = [new Image("Kit/PanelPlain") { Slice = Slice.All(32), Fills = true }, minionDetails, detailsTraitsPanel],
        },
    ];

    public void Show(LanguageManager texts, PlayerMinionCard card, bool isRiftCombat)
    {
        minionDetails.Show(texts, card, isRiftCombat);
        detailsTraitsPanel.Children = [.. PlayerMinionTrait.GetDescriptions(card.GetDesc().traits, texts).Select(text => new HeroProfileMinionDetailsTrait(text))];
        // The new trait rows can change the parchment's height, so the layout has to run before
        // its size is copied. The other way round, the tooltip would take the size from before
        // this card.
        Arrange();
        Size = parchment.Size;
    }
}
