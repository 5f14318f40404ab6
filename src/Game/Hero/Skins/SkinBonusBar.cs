/*
 * One row with an icon, an amount and perhaps a star, fixed once it is constructed; SkinBonusPanel
 * makes new ones for each skin it shows.
 */
namespace Quenmara;

/// <summary>One thing that a skin adds to the hero.</summary>
public sealed class SkinBonusBar : Node
{
    public SkinBonusBar(Player player, Skin.SkinBonus bonus)
    {
        var (type, value) = bonus;
        Size = new(260, 72);
        string percent = type is Skin.SkinBonus.BonusType.CriticalChance or Skin.SkinBonus.BonusType.CriticalDamage ? "%" : "";
        Children =
        [
            new Image("Kit/Inset") { Slice = Slice.All(32, 0.7f), Fills = true },
            new Image($"UI/{ResourceManager.SkinBonusIconName[(int)type]}") { Place = new(6, 4, 64, 64) },
            new Label(NumberUtil.NumberWithSeparator(value) + percent) { Style = Theme.Outlined(33), Lines = 1, Place = new(82, 0, 170, 72) },
        ];
        // IsElement has to come first: only for an element does the type serve as an index into
        // keyElements.
        if (bonus.IsElement() && player.keyElements[(int)type]) Add(new Image("UI/StarFull") { Place = new(44, 40, 30, 30) });
    }
}
