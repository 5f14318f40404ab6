/*
 * A titled panel that is as tall as its list of bonuses needs. The constructor lays out what
 * stays, and Show replaces the bars and resizes the background, so it can be called for one skin
 * after another.
 */
namespace Quenmara;

/// <summary>All that one variant of a skin adds to the hero.</summary>
public sealed class SkinBonusPanel : Node
{
    /// <summary>
    /// RowHeight is a bar's 72 plus the column's gap of 6, and must change with either.
    /// </summary>
    const float Above = 102, Below = 38, RowHeight = 78;

    readonly Column bars;
    readonly Image panel;

    public SkinBonusPanel(LanguageManager texts, string name, float x)
    {
        Position = new(x, 190);
        Children =
        [
            panel = new("Kit/PanelPlain") { Slice = Slice.All(32), Width = 316 },
            Theme.TitlePlate(new(8, -30, 300, 80)),
            new Label(name) { Style = Theme.Outlined(37), Align = TextAlign.Middle, Lines = 1, Place = new(48, -24, 220, 60) },
            new Label(texts.skinsBonus) { Style = Theme.Body(32) with { Font = Font.Black }, Align = TextAlign.Middle, Lines = 1, Place = new(28, 52, 260, 46) },
            bars = new() { Position = new(28, Above), Gap = 6 },
        ];
    }

    public void Show(Player player, List<Skin.SkinBonus> bonuses)
    {
        bars.Children = [.. bonuses.Select(bonus => new SkinBonusBar(player, bonus))];
        // Three bonuses give 102 + 38 + 3 * 78 = 374.
        panel.Height = Above + Below + bonuses.Count * RowHeight;
    }
}
