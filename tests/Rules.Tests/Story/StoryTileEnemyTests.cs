/*
 * Checks the tables of story enemies and what is built from them: levels and rewards, the opponent
 * of a combat, the starting boards and the descriptions. The tables come in through the static
 * import, with intro rows in one list and rift rows grouped by rift. Enemies for the trait checks
 * are made by CreateEnemy and varied with copies. Templates go straight to the parser, which looks
 * up its texts in the language manager of the player's rules.
 */
using static Quenmara.OpponentMinionTrait.Type;
using static Quenmara.StoryTileEnemy;

namespace Quenmara.Tests;

public sealed class StoryTileEnemyTests
{
    /// <summary>
    /// xUnit creates the class anew for each test case, so a hero level or rift power set in one
    /// test doesn't reach the next.
    /// </summary>
    readonly Player player = StoryPlayer.Create();

    [Fact]
    public void Rifts_know_how_many_combats_they_have() => Assert.Equal([13u, 12u, 12u, 13u], RiftCombatCounts);

    [Fact]
    public void Enemies_come_back_in_rifts_at_the_heros_level_and_without_their_reward()
    {
        // Differs from the 5 of the intro row, so the rift enemy can only get 23 from the player.
        player.heroLevel = 23;
        var (known, again) = (IntroConfigurations[14], RiftConfigurations[0][4]);
        Assert.Equal((5u, 23u), (known.GetEnemyLevel(player), again.GetEnemyLevel(player)));
        Assert.Equal((known.minionCards, known.predefinedTiles), (again.minionCards, again.predefinedTiles));
        Assert.NotNull(known.extraReward);
        Assert.Null(again.extraReward);
        // The first rift has 13 combats, so index 12 is its last one, and that one pays power
        // crystals.
        Assert.NotEmpty(RiftConfigurations[0][12].extraRewardPowerCrystals);
    }

    [Fact]
    public void The_opponent_is_as_strong_as_the_enemys_level_or_as_the_rift()
    {
        // Without a rift the level comes from the enemy's own row, here 6.
        var guardian = new StoryTileEnemy(20).CreateOpponent(player);
        Assert.Equal(("Champion Wood Golem", 6u, 4), (guardian.heroName, guardian.heroLevel, guardian.opponentMinionCards.Length));

        // 1003 can't be divided evenly: the health keeps all of it, while each stat is 200, a
        // fifth with the fraction dropped.
        player.storyInfo.riftInfo.riftPower = 1003;
        var again = new StoryTileEnemy(12) { rift = 1 }.CreateOpponent(player);
        // Single throws unless all stats are equal, so this also proves that no stat differs from
        // the others.
        Assert.Equal((player.heroLevel, 1003u, 200u), (again.heroLevel, again.maxHealthPoints, again.stats.Distinct().Single()));
        Assert.Equal((0u, 100u, 1m), (again.criticalChance, again.criticalDamage, again.playerMinionCardEstimatedPowerBoost));
    }

    /// <summary>Few swaps may lead into a dead end, where the board has to be dealt anew.</summary>
    [Fact]
    public void Every_board_can_be_played()
    {
        foreach (var (row, configuration) in IntroConfigurations.Index())
        {
            if (configuration.predefinedTiles == null) continue;
            // The row is the seed too, so a board that fails deals the same pieces on every run.
            var board = new Board(new RandomUtil(new Random(row)));
            board.Init(configuration.predefinedTiles, forceNoActions: true);
            int deadEnds = 0;
            // A new deal uses up one of the hundred rounds just as a swap does.
            for (int swap = 0; swap < 100; swap++)
            {
                // The pattern doesn't match null, so the else branch runs when the board has no
                // swap to suggest.
                if (board.SuggestSwap() is var (dragged, other))
                {
                    var (x, y) = (dragged.tile!.x, dragged.tile.y);
                    // Swap takes the start and an offset, not a target: from (2, 3) to (3, 3) the
                    // last two numbers are 1 and 0.
                    board.Swap(x, y, other.tile!.x - x, other.tile.y - y, out _);
                }
                else
                {
                    board.ReplaceChangeablePieces();
                    deadEnds++;
                }
                // Needed after a swap and after a new deal alike, so that the next suggestion is
                // made for a settled board.
                board.Settle();
            }
            Assert.True(deadEnds <= 10, $"The board of row {row} had {deadEnds} dead ends");
        }
    }

    [Fact]
    public void Enemies_describe_themselves()
    {
        var texts = player.rules.languageManager;
        Assert.Equal("Go home, little one. This forest doesn't like footprints.", IntroConfigurations[0].GetDescription(texts));
        // With neither traits nor combat rules the description falls back on the default text.
        Assert.Equal(texts.storyCombatDefaultDescription, CreateEnemy([]).GetDescription(texts));

        string spells = IntroConfigurations[26].GetDescription(texts);
        Assert.Contains("700", spells);
        Assert.Contains("10", spells);

        // Each trait once, but one for each element; the rules of the combat come first.
        var enemy = CreateEnemy(
            new(Taunt), new(Taunt), new(ElementVulnerability, 0, 50), new(ElementVulnerability, 4, 50), new(ElementVulnerability, 0, 90));
        string traits = enemy.GetDescription(texts);
        Assert.StartsWith("Watch out for my traits: taunt, ", traits);
        Assert.EndsWith(" vulnerability.", traits);
        // Five traits leave three: taunt, element 0 and element 4. The second taunt and the 90 for
        // element 0 repeat a kind already named. The three equal cards add nothing either.
        Assert.Equal(3, traits.Split(", ").Length);
        Assert.Contains(texts.singularElementNameAccWithColor[0], traits);
        Assert.Contains(texts.singularElementNameAccWithColor[4], traits);

        // The first number is the element and the second the percentage, as the next two checks
        // show.
        enemy = enemy with { combatTraits = [new(CombatTrait.Type.IncreasesSpecificElementMinionAttack, [3, 30])] };
        string[] lines = enemy.GetDescription(texts).Split('\n');
        Assert.Contains(texts.singularElementNameGenWithColor[3], lines[0]);
        Assert.Contains("30%", lines[0]);
        Assert.Equal(traits, lines[1]);
        // A combat rule alone is enough to keep the default text away. The end is trimmed because
        // only the first line is compared.
        Assert.Equal(lines[0], (CreateEnemy([]) with { combatTraits = enemy.combatTraits }).GetDescription(texts).TrimEnd());
    }

    /// <summary>
    /// Text before the first brace is dropped, while text after it stays, and a br tag becomes a
    /// line break. What follows a comma inside the braces is filled into the named text. It may be
    /// plain, so 007 keeps its zeros, or itself name a text, as in the last row.
    /// </summary>
    [Theory]
    [InlineData("", "")]
    [InlineData("no braces", "")]
    [InlineData("{storyChestTitle}", "Chest")]
    [InlineData("before {storyChestTitle}, {storyNoteTitle[0]}!", "Chest, Ancient Tablet!")]
    [InlineData("{storyCombatWavesInfo, 007}<br>{storyCombatDefaultDescription}", "Waves: 007\nI have no special abilities.")]
    [InlineData("{storyCombatEnemyFullNames[1],storyCombatEnemyNames[2]}", "Veteran Fire Golem")]
    public void Descriptions_are_put_together_from_texts(string template, string description) =>
        Assert.Equal(description, EnemyDescriptionParser.Parse(player.rules.languageManager, template));

    /// <summary>
    /// A name must fit the kind of its field: an index for a list, none for a single text. Anything
    /// else throws instead of leaving a gap in the description.
    /// </summary>
    [Theory]
    [InlineData("{noSuchText}")]
    [InlineData("{storyChestTitle[0]}")] // a single text
    [InlineData("{storyNoteTitle}")] // one of several
    public void A_description_that_names_no_text_fails(string template) =>
        Assert.Throws<ArgumentException>(() => EnemyDescriptionParser.Parse(player.rules.languageManager, template));

    /// <summary>
    /// Puts the same card in one group three times, so each trait given here occurs three times in
    /// the enemy.
    /// </summary>
    static Configuration CreateEnemy(params OpponentMinionTrait[] traits)
    {
        var card = new OpponentMinionCard(OpponentMinionCard.RankType.Easy, 0, 0, 0, 0, 0, 0, traits);
        return new(1, [[card, card, card]]);
    }
}
