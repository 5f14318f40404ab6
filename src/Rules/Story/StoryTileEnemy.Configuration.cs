/*
 * Describes one combat of the story as data and derives from it what the player reads about the
 * enemy. The name comes from a single card, the leader, whose type and rank index the texts. The
 * description takes the first source that applies: a fixed text, the symbol drawing text, the
 * default text, or a list put together from the traits of the combat and of the cards. The two
 * Describe overloads turn one trait each into words.
 */
using System.Text;

namespace Quenmara;

public sealed partial class StoryTileEnemy
{
    /// <summary>One combat of the story. Level 0 stands for the hero's.</summary>
    public sealed record Configuration(uint level, OpponentMinionCard[][] minionCards)
    {
        /// <summary>In a rift: pays more, and losing it makes the next rift easier.</summary>
        public bool mandatory { get; init; }

        /// <summary>In a rift: doesn't count as one of its combats.</summary>
        public bool outlier { get; init; }

        /// <summary>For <see cref="EnemyDescriptionParser"/>. Without one, the traits describe the enemy.</summary>
        public string description { get; init; } = "";

        public SortedList<(uint x, uint y), Tile.Desc>? predefinedTiles { get; init; }

        /// <summary>By lane and row.</summary>
        public SortedList<(uint x, uint y), CombatField.Type>? predefinedCombatFields { get; init; }

        /// <summary>
        /// Null stands for no traits. An empty array isn't the same: with cards that have no traits
        /// either, it would give an empty description in place of the default one.
        /// </summary>
        public CombatTrait[]? combatTraits { get; init; }
        public CommonReward? extraReward { get; init; }

        /// <summary>What the extra reward costs.</summary>
        public StoryTilePowerCrystal.Type[] extraRewardPowerCrystals { get; init; } = [];

        public uint GetEnemyLevel(Player player) => level == 0 ? player.heroLevel : level;

        /// <summary>The leader of the last wave stands for the enemy.</summary>
        public (Type type, OpponentMinionCard.RankType rankType) GetEnemyType()
        {
            // The second card of the last wave, so that wave needs at least two cards. For enemy 2
            // of the introduction it is the WindGolem of rank Medium_Base, between two
            // WaterGolems.
            var leader = minionCards[^1][1];
            return (leader.storyEnemyType, leader.rankType);
        }

        public string GetName(LanguageManager texts)
        {
            var (type, rankType) = GetEnemyType();
            return string.Format(texts.storyCombatEnemyFullNames[(int)rankType], texts.storyCombatEnemyNames[(int)type]);
        }

        public string GetDescription(LanguageManager texts)
        {
            if (description != "") return EnemyDescriptionParser.Parse(texts, description);
            // The first number of the config is shown as it is, and the others are only counted:
            // [200, 5, 3, 4, 2, 0] gives 200 and 5.
            if (CombatTrait.IsSymbolDrawingOnly(combatTraits))
                return string.Format(texts.storyCombatTraitDescriptions[0], combatTraits[0].config[0], combatTraits[0].config.Length - 1);

            var cardTraits = minionCards.SelectMany(wave => wave).SelectMany(card => card.traits).ToList();
            if (combatTraits == null && cardTraits.Count == 0) return texts.storyCombatDefaultDescription;

            // Each combat trait gets its own line, while the card traits share one sentence.
            // Distinct compares the finished texts, so resistances to wind of 100, 200 and 300 are
            // named once.
            var text = new StringBuilder();
            foreach (var trait in combatTraits ?? []) text.Append(Describe(texts, trait)).Append('\n');
            if (cardTraits.Count > 0)
                text.Append(texts.storyOpponentTraitHeaderDescription).Append(' ')
                    .AppendJoin(", ", cardTraits.Select(trait => Describe(texts, trait)).Distinct()).Append('.');
            return text.ToString();
        }

        static string Describe(LanguageManager texts, CombatTrait trait)
        {
            // The number of the enum value is the index, so the texts must keep the order of the
            // enum.
            string text = texts.storyCombatTraitDescriptions[(int)trait.type];
            return trait.type switch
            {
                CombatTrait.Type.IncreasesSpecificElementMinionAttack or CombatTrait.Type.DecreasesSpecificElementMinionAttack =>
                    string.Format(text, texts.singularElementNameGenWithColor[(int)trait.config[0]], trait.config[1]),
                CombatTrait.Type.ForbidsSpecificElementFlasks =>
                    string.Format(text, texts.singularElementNameGenWithColor[(int)trait.config[0]]),
                CombatTrait.Type.DecreasesMinionHp => string.Format(text, trait.config[0]),
                _ => text,
            };
        }

        /// <summary>Only what kind of trait it is: how strong, the combat shows.</summary>
        static string Describe(LanguageManager texts, OpponentMinionTrait trait)
        {
            string text = texts.storyOpponentTraitDescriptions[(int)trait.type];
            return trait.type is OpponentMinionTrait.Type.ElementVulnerability or OpponentMinionTrait.Type.ElementResistance
                ? string.Format(text, texts.singularElementNameAccWithColor[(int)trait.config[0]])
                : text;
        }
    }
}
