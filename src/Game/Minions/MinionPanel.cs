/*
 * Shows the chosen card with its details, level, traits and the two buttons that lead to making it
 * stronger. Show fills all of it for a card that may be new here. ShowStronger expects the card
 * that already shows and leaves the trait rows alone. Both end in ShowRise, which starts the level
 * bar afresh and sets the buttons.
 */
using System.Numerics;

namespace Quenmara;

/// <summary>The chosen card with all that it can do, and the ways to make it stronger.</summary>
public sealed class MinionPanel : Node
{
    const float Inner = 602;

    /// <summary>More of them must move together.</summary>
    const int UsualTraits = 2;

    readonly LanguageManager texts;
    /// <summary>
    /// The scale brings the details to the width Inner, whatever DetailsSize is, so they line up
    /// with the level bar and the traits below.
    /// </summary>
    readonly HeroProfileMinionDetails details = new() { Position = new(24, 18), Pivot = Vector2.Zero, Scale = Inner / HeroProfileMinionDetails.DetailsSize.X };
    readonly HeroProfileMinionLevel level = new(Inner) { Position = new(24, 432) };
    readonly Column detailsTraitsPanel = new() { Place = new(24, 492, Inner, 226), Gap = 6, Across = Across.Stretch };
    readonly Label levelUpText, ascendText;

    public readonly Button levelUp, ascend;

    public MinionPanel(LanguageManager texts, Action onLevelUp, Action onAscend)
    {
        this.texts = texts;
        Place = new(1190, 222, 650, 816);
        levelUpText = Caption(texts.heroProfileMinionsLevelUp);
        ascendText = Caption(texts.heroProfileMinionsAscend);
        Children =
        [
            Theme.Stretched("Kit/PanelPlain", new(0, 0, 650, 816)), details, level, detailsTraitsPanel,
            levelUp = new() { Look = Theme.GoldButton, Place = new(24, 720, 296, 78), Pressed = onLevelUp, Padding = new(14, 0), Children = [levelUpText] },
            ascend = new() { Look = Theme.BlueButton, Place = new(330, 720, 296, 78), Pressed = onAscend, Padding = new(14, 0), Children = [ascendText] },
        ];
    }

    static Label Caption(string text) => new(text) { Style = Theme.Outlined(42), Lines = 1 };

    /// <summary>While the team is changed, nothing else about the cards can.</summary>
    public void Show(PlayerMinionCard card, bool mayRise)
    {
        var traits = card.GetDesc().traits;
        details.Show(texts, card, isRiftCombat: false);
        // With more than two traits the rows get smaller letters, 22, and keep the padding of 10
        // above and below. With one or two the letters stay at 26 and the padding grows to 19,
        // which the initializer sets after the constructor has run.
        detailsTraitsPanel.Children = [.. PlayerMinionTrait.GetDescriptions(traits, texts).Select(text => traits.Length > UsualTraits
            ? new HeroProfileMinionDetailsTrait(text, letterSize: 22)
            : new HeroProfileMinionDetailsTrait(text) { Padding = new(12, 19) })];
        ShowRise(card, mayRise);
    }

    /// <summary>The card that shows has become stronger.</summary>
    public void ShowStronger(PlayerMinionCard card)
    {
        details.ShowStronger(card);
        ShowRise(card, mayRise: true);
    }

    void ShowRise(PlayerMinionCard card, bool mayRise)
    {
        level.Init(texts, card);
        // A maxXpPerLevel of 0 means that no level is left to gain. Whether the player can pay is
        // not asked here but in the panel that the button opens.
        GameObjectUtil.SetButtonInteractableWithInnerText(mayRise && card.perXpData.maxXpPerLevel > 0, levelUp, levelUpText, colorReverted: false);
        // At 2 of 4 ascensions the button works, at 4 of 4 it does not. A card below its top level
        // can still open the panel, which then shows what is missing.
        GameObjectUtil.SetButtonInteractableWithInnerText(mayRise && card.ascension < card.GetAscensionCount(), ascend, ascendText, colorReverted: false);
    }
}
