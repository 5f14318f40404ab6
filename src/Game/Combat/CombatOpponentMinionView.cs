/*
 * Shows one lane's opponent minion and carries it from arrival to death. The constructor builds
 * the nodes once, and Init fills them again for the minion that each wave puts in the lane. In
 * between, Swing and Countdown hand out motions for others to play, and Strike plays the recoil at
 * once. OnUpdate watches the health bar and starts Die once it has run down to zero. From then on
 * IsDeathAnimationActive tells callers to wait, until the smoke's callback receiver reports the
 * end or the next Init clears the state.
 */
using System.Collections.Immutable;

namespace Quenmara;

using static Element.ElementType;

/// <summary>The opponent's minion at the head of a lane, with all that is known of it.</summary>
public sealed class CombatOpponentMinionView : Node
{
    /// <summary>In seconds.</summary>
    public const float TimeToFillHealthBar = 1.5f;

    public const string CombatOpponentMinionAttackAnimationName = "MatchThreeCombatOpponentMinionAttack";
    public const string CombatOpponentMinionDeathAnimationName = "MatchThreeCombatOpponentMinionDeath";

    /// <summary>
    /// The figure's X scale takes this with a minus sign, which mirrors it so that it faces the
    /// other way.
    /// </summary>
    const float FigureScale = 0.56f;
    const float RowEdge = 3;

    /// <summary>Of the numbers, when two and when three share the row: then four digits must fit.</summary>
    const float LargeLetters = 30, SmallLetters = 24;

    /// <summary>
    /// A longer countdown still shows only this many marks.
    /// </summary>
    const int CountdownMarkCount = 3;

    /// <summary>What the minions throw, by <see cref="StoryTileEnemy.Type"/>; the last are those of another hero.</summary>
    static readonly ImmutableArray<Element.ElementType> elements =
    [
        Earth, Lightning, Fire, Wind, Water,
        Fire,
    ];

    /// <summary>
    /// It draws back 22 to the right by 0.12 s, lunges to 54 left of its place at 0.2 s, and is
    /// back at 0 when the clip ends.
    /// </summary>
    static readonly Clip attack = new(CombatOpponentMinionAttackAnimationName, 0.46f, ClipEnd.Rest)
    {
        Tracks =
        [
            new(Channel.X, [new(0, 0, Ease.Out), new(0.12f, 22, Ease.In), new(0.2f, -54), new(0.46f, 0)]),
            new(Channel.Rotation, [new(0, 0), new(0.12f, 5), new(0.2f, -9), new(0.46f, 0)]),
        ],
    };

    /// <summary>
    /// With 0.6 s of emission and up to 0.7 s of life, the last puffs go at about 1.3 s, after the
    /// death clip's 1.1 s. The negative gravity makes them rise.
    /// </summary>
    static readonly Emitter lastSmoke = new("Combat/ParticleSoft")
    {
        Burst = 6, Rate = 24, Seconds = 0.6f, Life = new(0.4f, 0.7f), Size = new(60, 130), Speed = new(20, 110), Gravity = new(0, -90),
        Colours = [new(0xC9, 0xC2, 0xF2, 0xA0), new(0x8A, 0x80, 0xC8, 0)],
    };

    /// <summary>The figure has fallen by its own motion; then it goes up in smoke.</summary>
    static readonly Clip death = new(CombatOpponentMinionDeathAnimationName, 1.1f)
    {
        Tracks = [new(Channel.Alpha, [new(0.6f, 1), new(1.1f, 0)]), new(Channel.Y, [new(0.6f, 0, Ease.In), new(1.1f, 26)])],
    };

    /// <summary>
    /// A push of 24 to the right and a short dip to 0.45 alpha; both are back at their resting
    /// values by the end.
    /// </summary>
    static readonly Clip struck = new("Struck", 0.34f, ClipEnd.Rest)
    {
        Tracks =
        [
            new(Channel.X, [new(0, 0, Ease.Out), new(0.05f, 24), new(0.34f, 0)]),
            new(Channel.Alpha, [new(0, 1), new(0.04f, 0.45f), new(0.12f, 1)]),
        ],
    };

    /// <summary>By lane: they rise from their plates one after the other.</summary>
    static readonly ImmutableArray<Clip> arrivals = [.. from lane in Enumerable.Range(0, CombatManager.LaneCount) select Arrival(0.12f * lane)];

    readonly GameManager gameManager;
    readonly TextTooltip tooltip;
    readonly CombatOpponentMinion lane;

    readonly SpineHero spineHero;
    /// <summary>
    /// Two players, because they move two nested nodes: a recoil on the outer one adds to a swing
    /// or a death on the inner one and doesn't cut it short.
    /// </summary>
    readonly ClipPlayer minionSpineAnimator = new(attack, death), blow = new(struck);

    /// <summary>Numbers, bar and marks; they go when the minion dies.</summary>
    readonly Node card = new() { Place = new(228, 44, 218, 184) };

    readonly Image rank = new() { Place = new(8, 4, 56, 56) };
    readonly CountdownMark[] traitCooldownIcons = [.. Enumerable.Range(0, CountdownMarkCount).Select(i => new CountdownMark { Position = new(80 + 42 * i, 13) })];
    /// <summary>
    /// Others set its value; OnUpdate only reads from it whether the minion is dead.
    /// </summary>
    public readonly FillBar healthBar = new(
        new Image("Kit/BarRed") { Slice = Slice.Sideways(16), Place = new(15, 71, 188, 26) },
        new Label { Style = Theme.Outlined(28), Align = TextAlign.Middle, Lines = 1, Place = new(20, 64, 178, 40) });

    readonly CombatStat attackStat = Stat("Attack"), armor = Stat("Armor"), shield = Stat("Shield");
    readonly TooltipButton tooltipButton = new() { Place = new(40, 0, 400, 228) };

    readonly Particles smoke;
    /// <summary>
    /// Its stopActionReceived is what ends the wait for a death.
    /// </summary>
    readonly ParticlesCallbackReceiver particlesCallbackReceiver;
    bool deathAninmationsTriggered;

    public CombatOpponentMinionView(GameManager gameManager, TextTooltip tooltip, CombatOpponentMinion lane)
    {
        (this.gameManager, this.tooltip, this.lane) = (gameManager, tooltip, lane);
        Place = new(1466, 266 + Battleground.LaneHeight * lane.lane, 448, 240);
        spineHero = new(gameManager.resourceManager, gameManager.rules.random) { Feet = new(132, 230), Scale2 = new(-FigureScale, FigureScale) };
        // Seeding with the lane's number gives each lane smoke of its own without drawing on the
        // game's random numbers.
        smoke = new(lastSmoke, new Random((int)lane.lane)) { Place = new(80, 90, 110, 130) };
        particlesCallbackReceiver = new(smoke);
        card.Children =
        [
            Theme.Stretched("Kit/Glass", new(0, 0, 218, 184), 0.75f),
            rank, .. traitCooldownIcons,
            new Image("Kit/BarFrame") { Slice = Slice.Sideways(24), Place = new(8, 64, 202, 40) }, healthBar,
            attackStat, armor, shield,
        ];
        // The inner node is moved by minionSpineAnimator, the outer one by blow. The card and the
        // smoke stand outside both, so they stay put while the figure moves.
        Children =
        [
            new Image("Combat/LanePlate") { Place = new(0, 200, 256, 83) },
            new Node { Children = [new Node { Children = [spineHero, minionSpineAnimator] }, blow] },
            card, smoke, tooltipButton,
        ];
    }

    /// <summary>
    /// For lane 2 the delay is 0.24 s: it is fully visible at 0.44 s and in place at 0.64 s.
    /// </summary>
    static Clip Arrival(float delay) => new("Arrival", delay + 0.4f, ClipEnd.Rest)
    {
        Tracks =
        [
            new(Channel.Alpha, [new(delay, 0), new(delay + 0.2f, 1)]),
            new(Channel.Y, [new(delay, 60, Ease.Over), new(delay + 0.4f, 0)]),
        ],
    };

    /// <summary>The number stands at the foot of its sign: it is often a long one.</summary>
    static CombatStat Stat(string name) => new($"Combat/Stat{name}", 52, LargeLetters, numberAt: 1.1f, isFoes: true);

    /// <summary>
    /// The enemy type is used directly as an index, so the order of the table has to follow the
    /// enum. Needs a minion in the lane.
    /// </summary>
    public Element.ElementType element => elements[(int)lane.minion!.card.storyEnemyType];

    /// <summary>Somebody stands here who can do something that others can't.</summary>
    public bool HasTrait => lane.minion?.HasTraits() == true;

    /// <summary>
    /// For use only while the lane holds a minion; HasTrait asks the lane itself, because it must
    /// also work for an empty one.
    /// </summary>
    OpponentMinion minion => lane.minion!;

    /// <summary>The minion of a new wave.</summary>
    public void Init()
    {
        DressFigure();
        // The new health also replaces the zero target of the last minion, which would otherwise
        // set off Die again.
        healthBar.Init(minion.currentHp, minion.maxHp, new() { TimeToFill = TimeToFillHealthBar, ConstantTimeToFillMaxValue = true });
        attackStat.Init(minion.GetAttack(Item.Ultimate.None));
        armor.Init(minion.GetArmor(Item.Ultimate.None));
        // A minion without a maximum shield gets a row of two, and its shield sign is hidden.
        ShareRow(minion.currentMaxShield == 0 ? [attackStat, armor] : [attackStat, armor, shield]);
        shield.Init(minion.currentMaxShield, changesColour: false);
        // Without a per-round trait the count is 0 and no mark shows.
        ShowCountdown(minion.perRoundTrait?.config[0] ?? 0);
        // Picture 0 means no traits. A minion with traits gets at least 1, even if its rank type
        // is 0.
        rank.PictureName = $"Combat/Rank{(minion.HasTraits() ? Math.Max(1, (int)minion.card.rankType) : 0)}";
        tooltipButton.Init(tooltipDisabled: !minion.HasTraits(), sharedExternalTooltip: tooltip, onTooltipActivationFunction: OnTooltipActivation);
        tooltipButton.Active = true;
        // Brings back the card that Die sent away.
        card.Arrive();
        // Flag and receiver are set back together: a stop still noted from the last death would
        // make the next one count as over at once.
        deathAninmationsTriggered = false;
        particlesCallbackReceiver.Init();
        // The arrival goes through the same player as the recoil, so a Strike during it takes its
        // place.
        blow.Play(arrivals[(int)lane.lane]);
    }

    /// <summary>
    /// Divides the card's width less both edges evenly, and centres each sign in its part. On a
    /// card of 218, two signs get 106 each, with middles at 56 and 162; three get about 70.7 each.
    /// </summary>
    void ShareRow(CombatStat[] stats)
    {
        shield.Active = stats.Contains(shield);
        float room = (card.Width - 2 * RowEdge) / stats.Length;
        foreach (var (i, stat) in stats.Index())
        {
            stat.Position = new(RowEdge + (i + 0.5f) * room - stat.Width / 2, 103);
            // The number may be wider than its sign; the 8 keeps a gap between neighbours.
            stat.Room = room - 8;
            stat.Letters = stats.Length > 2 ? SmallLetters : LargeLetters;
        }
    }

    void DressFigure()
    {
        // The death clip ends at alpha 0 and 26 lower, so without this the next minion would be
        // dressed but not seen.
        minionSpineAnimator.Rest();
        spineHero.Init(false);
        if (gameManager.combatManager.IsStoryCombat()) spineHero.SetupEnemy(minion.card.storyEnemyType, minion.card.rankType);
        else spineHero.SetupSlotsForOpponentMinion(minion);
    }

    /// <summary>
    /// Lights the first marks and hides the rest: with 2 rounds, marks 0 and 1 show and mark 2
    /// doesn't.
    /// </summary>
    void ShowCountdown(uint rounds)
    {
        foreach (var (i, mark) in traitCooldownIcons.Index())
        {
            // Put to rest before the light is set, so that a turn still under way can't switch it
            // afterwards.
            mark.animator.Rest();
            mark.Active = i < rounds;
            mark.SetOn(1);
        }
    }

    /// <summary>
    /// Whatever is neither attack nor armor is taken for the shield.
    /// </summary>
    public CombatStat StatOf(CombatStep.Stat stat) => stat switch
    {
        CombatStep.Stat.Attack => attackStat,
        CombatStep.Stat.Armor => armor,
        _ => shield,
    };

    /// <summary>
    /// Nothing moves yet: the caller gets an animation to play when its turn comes. It uses the
    /// same player as the death.
    /// </summary>
    public StaticAnimation Swing() => new(minionSpineAnimator, CombatOpponentMinionAttackAnimationName);

    /// <summary>
    /// The icon counts from 0 and must be below CountdownMarkCount.
    /// </summary>
    public StaticAnimation Countdown(uint icon, bool isOn) =>
        new(traitCooldownIcons[icon].animator, isOn ? CountdownMark.ActivationAnimationName : CountdownMark.OffAnimationName);

    /// <summary>Something has hit the minion.</summary>
    public void Strike() => blow.Play(struck);

    public void OnUpdate()
    {
        // Waiting for the bar to finish lets the player see it run empty before the figure falls.
        // The flag keeps this from starting again on every later frame.
        if (!deathAninmationsTriggered && healthBar.targetValue == 0 && healthBar.IsFinished()) Die();
    }

    void Die()
    {
        deathAninmationsTriggered = true;
        spineHero.SetAnimation(Figure.Body, spineHero.GetAnimationName(SpineHero.HeroDefeatAnimationName), false, 1);
        // It leaves the figure fully visible for the first 0.6 s, which gives the defeat motion
        // time to be seen.
        minionSpineAnimator.Play(CombatOpponentMinionDeathAnimationName);
        // The end of this smoke, not of the clip, is what IsDeathAnimationActive waits for.
        smoke.Play();
        tooltipButton.Active = false;
        card.Depart();
        gameManager.audioManager.PlayFireSkill(0);
    }

    public bool IsDeathAnimationActive() => deathAninmationsTriggered && !particlesCallbackReceiver.stopActionReceived;

    void OnTooltipActivation(TooltipButton button)
    {
        var texts = gameManager.languageManager;
        gameManager.advisorManager.currentTrigger = AdvisorManager.AdviceTrigger.MatchThreeCombat_EnemyMinionTrait;
        // The descriptions are made at each press, because they depend on the current round.
        tooltip.Explain(card, texts.opponentName, minion.card.traits.Select(trait => trait.GetDescription(texts, gameManager.combatManager.currentRoundForOpponentMinion)));
    }
}
