/*
 * Dresses the figure as a hero or a story enemy by building the names of skin parts, effects and
 * animations from numbers. SetupSlots and SetupEnemy are the two ways in: each picks the skeleton
 * and stops the running effect before it sets the clothes and effect of the new look. The skeleton
 * must come first, because SelectSex runs Init when it changes, and that stops the tracks and
 * clears isEnemy.
 */
using System.Collections.Immutable;

namespace Quenmara;

public sealed partial class SpineHero
{
    /// <summary>By <see cref="Hero.Sex"/>.</summary>
    public static readonly ImmutableArray<string> SexPostfix = ["", "w"];

    /// <summary>By <see cref="StoryTileEnemy.Type"/>.</summary>
    public static readonly ImmutableArray<string> EnemyEffectsAnimationName =
        ["Greenman_level", "Stone_golem_level", "Fire_golem_level", "Wind_golem_level", "Water_golem_level"];

    /// <summary>By <see cref="StoryTileEnemy.Type"/>.</summary>
    public static readonly ImmutableArray<string> EnemyPostfixAnimationName =
        ["_greenman_level", "_stone_golem_level", "_fire_golem_level", "_wind_golem_level", "_water_golem_level"];

    /// <summary>
    /// PlayEffect takes these in turn, so a new effect starts on another track than the last: first
    /// 3, then 2, then 3 again. Blinking has track 1 for itself.
    /// </summary>
    public static readonly ImmutableArray<int> TracksForEffects = [2, 3];

    const string HeadSlots = "head";

    /// <summary>How the names of the slots begin that an item dresses, by <see cref="Item.Slot"/>.</summary>
    static readonly ImmutableArray<string> itemSlots = ["torso", "hands", "belt", "legs"];

    /// <summary>
    /// Set by SetupEnemy and cleared by Init; enemyType and enemyRank count only while it is true.
    /// </summary>
    bool isEnemy;
    StoryTileEnemy.Type enemyType;
    OpponentMinionCard.RankType enemyRank;
    int currentEffectTrackIndex;

    /// <summary>Without a forced skin the hero shows the one it wears.</summary>
    public void SetupSlotsForHero(Hero hero, uint forceSkinId = uint.MaxValue, Skin.Type forceSkinType = Skin.Type.Normal) =>
        SetupSlots(hero.heroSex, hero.heroRace, hero.heroHead, forceSkinId == uint.MaxValue ? hero.currentSkin : new Skin { id = forceSkinId, type = forceSkinType });

    public void SetupSlotsForOpponentMinion(OpponentMinion minion)
    {
        // The card must carry a pvpEnemyType: the ! only quiets the compiler and checks nothing.
        var (sex, race, head, skin) = minion.card.pvpEnemyType!;
        SetupSlots(sex, race, head, skin);
    }

    /// <summary>A rival shows as the hero he is, an enemy of the story as the leader of its minions.</summary>
    public void SetupOpponent(Bot opponent)
    {
        if (opponent is BotPvp) SetupSlotsForHero(opponent);
        else SetupEnemy(opponent.leader.storyEnemyType, opponent.leader.rankType);
    }

    public void SetupSlots(Hero.Sex sex, Hero.Race race, uint head, Skin skin)
    {
        SelectSex(sex);
        ClearEffect();
        // Skin 7 with sex 1 gives set7_premium1w, without padding, whereas its premium clothes are
        // named _set007pw. Has is asked on the skeleton that SelectSex chose, so a premium skin
        // without an effect there shows none.
        string effect = $"set{skin.id}_premium1{SexPostfix[(int)sex]}";
        if (skin.type == Skin.Type.Premium && Skeleton.Has(effect)) PlayEffect(effect);
        // itemSlots needs an entry for each slot value up to LastVisible, else its index runs out
        // of range.
        for (var slot = Item.Slot.Torso; slot <= Item.LastVisible; slot++) SetupSpineSlotsForSkeleton(this, slot, skin.id, skin.type, sex);
        SetupHead(sex, race, head);
    }

    public void SetupHead(Hero.Sex sex, Hero.Race race, uint head) => SetupHeadForSkeleton(this, sex, race, head);

    /// <summary>
    /// Race 2, head 5 and sex 0 give _race02_var05.
    /// </summary>
    public static void SetupHeadForSkeleton(Figure figure, Hero.Sex sex, Hero.Race race, uint head) =>
        figure.Dress(HeadSlots, $"_race{(int)race:00}_var{head:00}{SexPostfix[(int)sex]}");

    public static void SetupSpineSlotsForSkeleton(Figure figure, Item.Slot itemSlot, uint skinId, Skin.Type skinType, Hero.Sex sex) =>
        figure.Dress(itemSlots[(int)itemSlot], $"_set{skinId:000}{(skinType == Skin.Type.Premium ? "p" : "")}{SexPostfix[(int)sex]}");

    public void SetupEnemy(StoryTileEnemy.Type type, OpponentMinionCard.RankType rankType)
    {
        SelectSex(Hero.Sex.Man);
        (isEnemy, enemyType, enemyRank) = (true, type, rankType);
        ClearEffect();
        // Names count from 1, the enums from 0: type 1 with rank 2 wears _enemy002_level03, idles
        // with Idle_stone_golem_level3 and gets the effect Stone_golem_level3.
        foreach (string slots in itemSlots.Add(HeadSlots)) Dress(slots, $"_enemy{(int)type + 1:000}_level{(int)rankType + 1:00}");
        SetAnimation(Body, GetAnimationName(HeroIdleAnimationName), true, 1);
        PlayEffect($"{EnemyEffectsAnimationName[(int)type]}{(int)rankType + 1}");
    }

    /// <summary>Enemies have body animations of their own.</summary>
    public string GetAnimationName(string animationName) =>
        isEnemy && animationName is HeroIdleAnimationName or HeroVictoryAnimationName or HeroDefeatAnimationName or HeroTransformationAnimationName
            ? $"{animationName}{EnemyPostfixAnimationName[(int)enemyType]}{(int)enemyRank + 1}"
            : animationName;

    void ClearEffect() => Stop(TracksForEffects[currentEffectTrackIndex]);

    void PlayEffect(string animationName)
    {
        currentEffectTrackIndex = (currentEffectTrackIndex + 1) % TracksForEffects.Length;
        SetAnimation(TracksForEffects[currentEffectTrackIndex], animationName, true, 1);
    }
}
