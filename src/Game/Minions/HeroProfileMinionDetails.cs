using System.Numerics;

namespace Quenmara;

/// <summary>A card, large, with what its minion can do.</summary>
public sealed class HeroProfileMinionDetails : Node
{
    public static readonly Vector2 DetailsSize = new(560, 380);

    readonly MinionCardFace face = new() { Position = new(54, 74), Scale = 1.2f };
    readonly Label minionName = new() { Style = Theme.Outlined(46), Align = TextAlign.Middle, Lines = 1, Place = new(296, 18, 250, 62) };
    readonly Stat attack = new("Combat/StatAttack", 88), armor = new("Combat/StatArmor", 158), health = new("Combat/StatHealth", 228);
    readonly Image elementImage = new() { Place = new(304, 302, 58, 58) };
    readonly Label elementText = new() { Style = Theme.Outlined(30), Lines = 1, Place = new(370, 308, 120, 46) };

    /// <summary>The hero is strong in this element.</summary>
    readonly Image keyElement = new("UI/StarFull") { Place = new(496, 306, 48, 48) };

    public HeroProfileMinionDetails()
    {
        Size = DetailsSize;
        Children = [new Image("Cards/DetailsBack") { Size = DetailsSize }, face, minionName, attack, armor, health, elementImage, elementText, keyElement];
    }

    /// <summary>In rifts a tired minion attacks with less.</summary>
    public void Show(LanguageManager texts, PlayerMinionCard card, bool isRiftCombat)
    {
        var desc = card.GetDesc();
        var fights = card.GetPerPlayerData();
        decimal limit = isRiftCombat ? card.GetFitnessAttackLimit() : 1;
        face.Show(card);
        minionName.Text = texts.minionNames[(int)card.type];
        attack.Show((uint)(fights.baseAttack * limit), card.perXpData.relativeAttack * limit);
        armor.Show(fights.baseArmor, card.perXpData.relativeArmor);
        health.Show(desc.healthPoints, null);
        elementImage.PictureName = $"UI/{desc.elementType}";
        elementText.Text = texts.elementName[(int)desc.elementType];
        keyElement.Active = card.player.keyElements[(int)desc.elementType];
    }

    /// <summary>A value, and what it is of the hero's own.</summary>
    sealed class Stat : Node
    {
        readonly Label value = new() { Style = Theme.Outlined(34), Lines = 1, Place = new(70, 6, 88, 46) };
        readonly Label percent = new() { Style = Theme.Outlined(24) with { Colour = Theme.Gold }, Align = TextAlign.Right, Lines = 1, Place = new(158, 8, 76, 42) };

        public Stat(string pictureName, float y)
        {
            Place = new(298, y, 246, 58);
            Children = [Theme.Stretched("Kit/Glass", new(14, 2, 230, 54), 0.6f), new Image(pictureName) { Place = new(-2, -4, 66, 66) }, value, percent];
        }

        public void Show(uint amount, decimal? share)
        {
            value.Text = NumberUtil.NumberWithShortendEncoding(amount, false);
            percent.Text = share switch
            {
                null => "",
                0 => "0%",
                { } part => $"{NumberUtil.ToStringWithSignificantDigits(part * 100, 3)}%",
            };
        }
    }
}
