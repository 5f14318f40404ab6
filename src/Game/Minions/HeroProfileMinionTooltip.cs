namespace Quenmara;

/// <summary>Shows the details of the card that is held.</summary>
public sealed class HeroProfileMinionTooltip : Tooltip
{
    const float Inset = 21;

    readonly HeroProfileMinionDetails minionDetails = new();
    readonly Column detailsTraitsPanel = new() { Gap = 8, Across = Across.Stretch };
    readonly Column content;

    public HeroProfileMinionTooltip()
    {
        Width = HeroProfileMinionDetails.DetailsSize.X + 2 * Inset;
        Children =
        [
            new Image("Kit/PanelPlain") { Slice = Slice.All(32), Fills = true },
            content = new Column { Position = new(Inset), Width = HeroProfileMinionDetails.DetailsSize.X, Gap = 12, Across = Across.Stretch, Children = [minionDetails, detailsTraitsPanel] },
        ];
    }

    public void Show(LanguageManager texts, PlayerMinionCard card, bool isRiftCombat)
    {
        minionDetails.Show(texts, card, isRiftCombat);
        detailsTraitsPanel.Children = [.. PlayerMinionTrait.GetDescriptions(card.GetDesc().traits, texts).Select(text => new HeroProfileMinionDetailsTrait(text))];
        Arrange();
        Height = content.Height + 2 * Inset;
    }
}
