/*
 * Shows one minion card enlarged beside its name, three stats and its element. The constructor
 * arranges parts that are still empty, and Show fills them all from a card. ShowStronger is for
 * the same card after it has gained strength: it updates face, attack and armor and plays stars,
 * but leaves name, health and element alone, so Show must have run for that card before.
 */
using System.Numerics;

namespace Quenmara;

/// <summary>A card, large, with what its minion can do.</summary>
public sealed class HeroProfileMinionDetails : Node
{
    public static readonly Vector2 DetailsSize = new(560, 380);

    /// <summary>
    /// One emitter, shared by all instances.
    /// </summary>
    static readonly Emitter stars = RewardBurst.Of("UI/StarFull");

    readonly MinionCardFace face = new() { Position = new(54, 74), Scale = 1.2f };
    readonly Label minionName = new() { Style = Theme.Outlined(46), Align = TextAlign.Middle, Lines = 1, Place = new(296, 18, 250, 62) };
    readonly MinionStat attack = new("Combat/StatAttack") { Position = new(298, 88) };
    readonly MinionStat armor = new("Combat/StatArmor") { Position = new(298, 158) };
    readonly MinionStat health = new("Combat/StatHealth") { Position = new(298, 228) };
    readonly Image elementImage = new() { Place = new(304, 302, 58, 58) };
    readonly Label elementText = new() { Style = Theme.Outlined(30), Lines = 1, Place = new(374, 308, 172, 46) };

    /// <summary>The hero is strong in this element.</summary>
    readonly Image keyElement = new("UI/StarFull") { Place = new(338, 333, 34, 34) };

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
        // Outside rifts the factor is 1 and changes nothing.
        decimal limit = isRiftCombat ? card.GetFitnessAttackLimit() : 1;
        face.Show(card);
        minionName.Text = texts.minionNames[(int)card.type];
        // The limit scales both attack numbers, while armor and health stay whole. The cast drops
        // the fraction: a base of 101 with a limit of 0.5 gives 50.5 and shows 50.
        attack.Init((uint)(fights.baseAttack * limit), card.perXpData.relativeAttack * limit, shortendEncoding: true);
        armor.Init(fights.baseArmor, card.perXpData.relativeArmor, shortendEncoding: true);
        health.Init(desc.healthPoints);
        elementImage.PictureName = $"UI/{desc.elementType}";
        elementText.Text = texts.elementName[(int)desc.elementType];
        // Elements index the texts and the player's flags alike, so the enum's order must match
        // both.
        keyElement.Active = card.player.keyElements[(int)desc.elementType];
    }

    /// <summary>The card that shows has become stronger: its numbers count up, and it shines.</summary>
    public void ShowStronger(PlayerMinionCard card)
    {
        var fights = card.GetPerPlayerData();
        face.Show(card);
        face.Arrive();
        // Passes the full attack, without the rift limit that Show can apply.
        attack.SetValues(fights.baseAttack, card.perXpData.relativeAttack);
        armor.SetValues(fights.baseArmor, card.perXpData.relativeArmor);
        RewardBurst.Play(face, stars);
    }
}
