/*
 * Compares the sentences that describe traits with their expected wording in English and Polish.
 * The texts come from a LanguageManager, and each trait fills in its own numbers, stats and
 * elements. Traits of opponents also take the current round, because those that act periodically
 * show a countdown in front.
 */
using Language = Quenmara.LanguageManager.Language;

namespace Quenmara.Tests;

public sealed class MinionTraitTests
{
    static LanguageManager GetTexts(Language language)
    {
        var texts = new LanguageManager();
        // The language is loaded here, so a manager must be started before any trait can be
        // described with it.
        texts.OnStart(language);
        return texts;
    }

    [Theory]
    [InlineData(PlayerMinionCard.Type.Arne, 0, "Increases attack by 10% for other minions in the lane when spawned.")]
    [InlineData(PlayerMinionCard.Type.Kory, 0, "Recovers 1 HP when other minion is killed.")]
    [InlineData(PlayerMinionCard.Type.Frode, 0, "Pierces through opponent's armors.")]
    [InlineData(PlayerMinionCard.Type.Halvor, 0, "Absorbs 50% armor when spawned onto existing minion.")]
    [InlineData(PlayerMinionCard.Type.Iver, 0, "Increases armor by 6% every 1 round(s).")]
    public void Traits_explain_themselves(PlayerMinionCard.Type type, int trait, string description) =>
        Assert.Equal(description, PlayerMinionPool.CardDescs[(int)type].traits[trait].GetDescription(GetTexts(Language.English)));

    [Fact]
    public void Traits_name_elements_in_their_colour()
    {
        var texts = GetTexts(Language.English);
        // Taken from the texts instead of written out, so the test holds whatever colour the
        // element has.
        string earth = texts.singularElementNameGenWithColor[(int)Element.ElementType.Earth];
        Assert.Equal(
            $"Increases attack by 10% for other {earth} minions when spawned.",
            PlayerMinionPool.CardDescs[(int)PlayerMinionCard.Type.Iver].traits[1].GetDescription(texts));
        // The element travels as a plain number among the trait's values, and the description has
        // to turn it back into a name.
        Assert.Equal(
            $"Makes armor less effective by 20% when attacked by {earth} minions.",
            new OpponentMinionTrait(OpponentMinionTrait.Type.ElementVulnerability, (uint)Element.ElementType.Earth, 20).GetDescription(texts, 1));
    }

    [Fact]
    public void Stats_follow_the_grammar_of_the_sentence()
    {
        var texts = GetTexts(Language.Polish);
        Assert.Contains("ataki", Describe(PlayerMinionTrait.Type.DecreasesOpponentStatWhenSpawned));
        Assert.Contains("ataku", Describe(PlayerMinionTrait.Type.AbsorbsStat));
        // The space matters: without it, "ataki" and "ataku" would match as well, and a wrong form
        // would pass.
        Assert.Contains("atak ", Describe(PlayerMinionTrait.Type.Solo));

        string Describe(PlayerMinionTrait.Type type) => new PlayerMinionTrait(type, PlayerMinionPool.Attack, 10).GetDescription(texts);
    }

    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Polish)]
    public void Every_trait_holds_what_its_text_asks_for(Language language)
    {
        var texts = GetTexts(language);
        // Goes through the traits of all player cards, so a new card is covered without a new
        // case. A description that throws fails the test just as an empty one does.
        foreach (var trait in PlayerMinionPool.CardDescs.SelectMany(desc => desc.traits)) Assert.NotEmpty(trait.GetDescription(texts));
    }

    [Theory]
    [InlineData(3u, 1u, "<color=#0FDD0F>[2]</color> ")]
    [InlineData(3u, 2u, "<color=#FF0F0F>[1]</color> ")]
    [InlineData(3u, 3u, "<color=#0FDD0F>[3]</color> ")]
    [InlineData(1u, 7u, "<color=#FF0F0F>[1]</color> ")]
    public void Traits_count_down_to_their_round(uint period, uint round, string counter)
    {
        // The counter is the period less the remainder of round by period: for period 3, round 1
        // gives 2, round 2 gives 1, and round 3 starts again at 3. It turns red at 1 and is green
        // otherwise. With period 1 it is always 1 and red.
        var trait = new OpponentMinionTrait(OpponentMinionTrait.Type.HealsPerRound, period, 25);
        Assert.Equal($"{counter}Recovers 25% HP every {period} round(s).", trait.GetDescription(GetTexts(Language.English), round));
    }

    [Fact]
    public void Other_traits_of_opponents_do_not_count()
    {
        var texts = GetTexts(Language.English);
        // A round is passed here too, but these traits don't depend on it, so the sentence starts
        // without a counter.
        Assert.Equal("Taunts all enemies.", new OpponentMinionTrait(OpponentMinionTrait.Type.Taunt).GetDescription(texts, 1));
        Assert.Equal(
            "Increases armor by 30% when HP reaches 50%.",
            new OpponentMinionTrait(OpponentMinionTrait.Type.IncreasesStatWhenEnraged, PlayerMinionPool.Armor, 50, 30).GetDescription(texts, 1));
    }
}
