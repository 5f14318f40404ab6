/*
 * Builds the page of the war's rules once, in the constructor, and changes nothing afterwards.
 * Each text becomes a numbered card, and arrows lead from card to card. PlaceOf alone decides
 * where a card stands; Rule and Arrow both ask it, so cards and arrows move together.
 */
namespace Quenmara;

/// <summary>How the war of the regions goes, in seven pictures.</summary>
public sealed class WarRulesPanel : ViewPanel
{
    /// <summary>
    /// Rules 0 to 3 stand above. Rule 4 opens the lower row and gets no arrow, as its predecessor
    /// is at the far end of the upper one.
    /// </summary>
    const int InUpperRow = 4;
    const float RuleHeight = 420, Edge = 11, PictureHeight = 236, TextWidth = 376;

    public WarRulesPanel(LanguageManager texts, Action onExit) => Content =
    [
        Theme.Panel(new(40, 84, 1840, 986)),
        Theme.TitlePlate(new(600, 20, 720, 120)),
        new Label(texts.warRulesTitle) { Style = Theme.Outlined(60), Align = TextAlign.Middle, Lines = 1, Place = new(680, 32, 560, 82) },
        new Button { Look = Theme.CloseButton, Place = new(1796, 50, 104, 104), Pressed = onExit },
        .. texts.warRules.Select((text, rule) => Rule(rule, text)),
        .. Enumerable.Range(1, texts.warRules.Length - 1).Where(rule => rule != InUpperRow).Select(Arrow),
    ];

    /// <summary>
    /// Both rows end near x 1830: rule 3 starts at 1419.2 and is 411 wide, rule 6 starts at 1276
    /// and is 554 wide. An eighth rule would start at 1865 and run out of the panel.
    /// </summary>
    static Box PlaceOf(int rule) => rule < InUpperRow ? new(98 + 440.4f * rule, 166, 411, RuleHeight) : new(98 + 589 * (rule - InUpperRow), 606, 554, RuleHeight);

    static Node Rule(int rule, string text)
    {
        var place = PlaceOf(rule);
        // Pictures and badges count from one, so rule 0 shows WarRule1.
        int number = rule + 1;
        return new()
        {
            Place = place,
            Children =
            [
                new Image("Kit/Row") { Slice = Slice.All(32), Fills = true },
                new Image($"Regions/WarRule{number}") { Place = new(Edge, Edge, place.Width - 2 * Edge, PictureHeight) },
                new Label(text)
                {
                    Style = Theme.Body(30) with { LineSpacing = 1.15f }, Align = TextAlign.Middle, Lines = 4, Place = new((place.Width - TextWidth) / 2, PictureHeight + 22, TextWidth, 150),
                },
                new Image("Kit/ButtonRound") { Place = new(-16, -16, 76, 76) },
                new Label($"{number}") { Style = Theme.Outlined(42), Align = TextAlign.Middle, Lines = 1, Place = new(-16, -10, 76, 58) },
            ],
        };
    }

    /// <summary>Leads to a rule from the one before.</summary>
    static Node Arrow(int rule)
    {
        const float Size = 72;
        var place = PlaceOf(rule);
        // Centres the arrow in the gap before the card, level with the middle of its picture. For
        // rule 1 the gap runs from 509 to 538.4, and the arrow's middle is at 523.4.
        return new Image("Kit/ArrowRight") { Place = new(place.X - 15 - Size / 2, place.Y + 94, Size, Size) };
    }
}
