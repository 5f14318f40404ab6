/*
 * Shows a card's power, attack and armor, with ascension marks if asked for, and previews better
 * values in green. Init sets the card's own numbers and records them in valuesBefore. UpdateValues
 * sets new targets and compares each with that record, so Init has to run first, and again when
 * the card's own values have changed.
 */
namespace Quenmara;

/// <summary>A card's numbers, which count to what a new level or ascension makes of them.</summary>
public sealed class HeroProfileMinionStats : Column
{
    const float BlockWidth = 290;

    readonly AnimatedNumbers power = new(new Label { Style = Theme.Outlined(36), Align = TextAlign.Middle, Lines = 1, Place = new(64, 5, 152, 50) });
    readonly MinionStat attack = new("Combat/StatAttack", BlockWidth), armor = new("Combat/StatArmor", BlockWidth);
    readonly AscensionMarks? ascensions;
    readonly AnimatedNumbers[] numbers;
    /// <summary>
    /// Matched with numbers by index, so both must keep the same order and length. It is empty
    /// until Init has run, and UpdateValues would then index past its end.
    /// </summary>
    uint[] valuesBefore = [];

    /// <summary>Ascensions only matter where they can change.</summary>
    public HeroProfileMinionStats(LanguageManager texts, bool showsAscensions)
    {
        Width = BlockWidth;
        Gap = 12;
        Children =
        [
            new Label(texts.heroProfileMinionsPower) { Style = Theme.Outlined(28) with { Colour = Theme.Gold }, Lines = 1 },
            new Node { Size = new(228, 60), Children = [new Image("Cards/Power") { Fills = true }, power] },
            attack, armor,
        ];
        numbers = [power, attack.value, attack.percent, armor.value, armor.percent];
        // Without the marks the field stays null and UpdateAscension does nothing, so the counts
        // passed to it do not matter.
        if (showsAscensions) Add(ascensions = new(40) { Columns = 4, Gap = new(8) });
    }

    public void Init(PlayerMinionCard minionCard)
    {
        var (perXpData, perPlayerData) = (minionCard.perXpData, minionCard.GetPerPlayerData());
        power.Init(perXpData.power);
        attack.Init(perPlayerData.baseAttack, perXpData.relativeAttack);
        armor.Init(perPlayerData.baseArmor, perXpData.relativeArmor);
        // Has to follow the three Init calls above, since it reads the targets they set.
        valuesBefore = [.. numbers.Select(number => number.targetValue)];
        UpdateAscension(minionCard.GetAscensionCount(), minionCard.ascension);
    }

    /// <summary>What is better than the card's own is green.</summary>
    public void UpdateValues(
        PlayerMinionCard.PerXpData perXpData, PlayerMinionCard.PerPlayerData perPlayerData, uint ascensionCount, uint currentAscension)
    {
        power.SetValue(perXpData.power);
        power.Join();
        attack.SetValues(perPlayerData.baseAttack, perXpData.relativeAttack);
        armor.SetValues(perPlayerData.baseArmor, perXpData.relativeArmor);
        foreach (var (i, number) in numbers.Index())
        {
            var label = number.currentValueText;
            // Only a strictly greater value is green. An equal or lower one returns to the style's
            // colour, so green goes away when a gain is taken back: with 120 before, 135 is green
            // and 120 is not.
            label.Colour = number.targetValue > valuesBefore[i] ? LabelText.PositiveColor : label.Style.Colour;
        }
        UpdateAscension(ascensionCount, currentAscension);
    }

    public void UpdateAscension(uint ascensionCount, uint currentAscension) => ascensions?.Show(ascensionCount, currentAscension);
}
