/*
 * Turns combat steps into animations and plays them. In a clash RunAnimations is called again and
 * again with the schedule; each level is built by Playables when its entry is taken, started
 * together and waited for. Outside of one, ShowStep plays a step at once and doesn't wait. Steps
 * hung on another are built with it but start at a moment of its clip. Flying and popping nodes
 * live under animations, flashes under clashEffects, and IsQuiet tells when both have come to
 * rest.
 */
using System.Numerics;
using Moment = Quenmara.CombatStep.Moment;
using Schedule = System.Collections.Generic.SortedList<uint, System.Collections.Generic.List<Quenmara.CombatStep>>;
using State = Quenmara.MatchThreeCombat.MatchThreeCombatSceneState;

namespace Quenmara;

/// <summary>
/// Shows what the rules have worked out: level by level in a clash, all else at once. It moves what stands in the lanes, and
/// lets fly and pop up over them what comes and goes.
/// </summary>
public sealed class Clash : Node
{
    /// <summary>Among the sounds of fire the one of an attack, among those of wind the one of an opponent who recovers.</summary>
    const int AttackSound = 2, HealSound = 1;

    readonly ScreenState<State> state;
    readonly AudioManager audio;
    readonly Lanes lanes;
    readonly CombatHero hero;

    readonly ClashEffects clashEffects;

    /// <summary>What flies and pops up.</summary>
    readonly Node animations;

    uint currentAnimationLevel;

    /// <summary>Those of the level that plays.</summary>
    List<IPlayable> playing = [];

    public Clash(AudioManager audio, ScreenState<State> state, Lanes lanes, CombatHero hero)
    {
        PlayerMinionAttackAnimatorController.CheckClips();
        OpponentMinionAttackAnimatorController.CheckClips();
        (this.audio, this.state, this.lanes, this.hero) = (audio, state, lanes, hero);
        Children = [clashEffects = new(), animations = new() { Size = Stage.Size, Touchable = false }];
    }

    /// <summary>Nothing flies or bursts any more.</summary>
    public bool IsQuiet => animations.Children.Count == 0 && !clashEffects.IsBursting;

    /// <summary>A combat ends, whatever still flies.</summary>
    public void Clear()
    {
        animations.Children = [];
        // Without this, a clash cut short would let the next one begin in the middle of its
        // schedule.
        currentAnimationLevel = 0;
    }

    /// <summary>
    /// The template makes the node, and location becomes its middle, so the template must have set
    /// Size; a node of size 0 has its origin there. IsQuiet stays false until DestroyAnimation or
    /// Clear takes the node away.
    /// </summary>
    public T InstantiateAnimation<T>(Func<T> template, Vector2 location) where T : Node
    {
        var copy = template();
        copy.Position = location - copy.Size / 2;
        animations.Add(copy);
        return copy;
    }

    public static void DestroyAnimation(Node copy) => copy.Destroy();

    /// <summary>All of a level start together, and the next level waits for them. After the last one comes the next state.</summary>
    public void RunAnimations(Schedule schedule, State nextState)
    {
        if (state.TakeEntry())
        {
            playing = schedule.TryGetValue(currentAnimationLevel, out var steps) ? [.. steps.SelectMany(Playables)] : [];
            foreach (var animation in playing) animation.Play();
            return;
        }
        if (!playing.TrueForAll(static animation => animation.IsFinished())) return;
        // Levels are counted against schedule.Count, so the keys have to run from 0 without gaps.
        // With three levels the count goes 1, 2, 3, and at 3 the next state comes; before that the
        // current state is entered again, so that TakeEntry starts the next level.
        bool isLast = ++currentAnimationLevel >= schedule.Count;
        if (isLast) currentAnimationLevel = 0;
        state.Enter(isLast ? nextState : state.Current);
    }

    /// <summary>A change outside of a clash.</summary>
    public void ShowStep(CombatStep step)
    {
        // WithoutHung has no case for these two kinds and throws, so they must not stand in a
        // schedule or hang on another step.
        if (step is CombatStep.FieldChange change) ShowFieldChange(lanes.ViewOf(change.field), change.field);
        else if (step is CombatStep.OpponentCurse curse) ShowCurse(lanes.ViewOf(curse.lane), lanes.ViewOf(curse.field));
        else foreach (var animation in Playables(step)) animation.Play();
    }

    void ShowCurse(CombatOpponentMinionView opponent, CombatFieldView field)
    {
        Heard(opponent.Swing()).Play();
        field.Strike();
        clashEffects.Hit(field.Place.Middle, opponent.element);
    }

    void ShowFieldChange(CombatFieldView view, CombatField field)
    {
        if (field.minion == null)
        {
            view.LoseMinion();
            return;
        }
        var element = field.minion.card.GetDesc().elementType;
        view.TakeMinion(() => clashEffects.Touch(view.Place.Middle, element));
    }

    IEnumerable<IPlayable> Playables(CombatStep step)
    {
        // Calls itself for what is hung, at any depth. Hung parts go to the animation as triggers
        // and aren't returned, so the caller doesn't start them too. A step that isn't waited for
        // asks for no moments, so that it doesn't hold its level up.
        foreach (var animation in WithoutHung(step))
        {
            if (!step.isWaitedFor) animation.SetFinishedTriggerCount(0);
            foreach (var (moment, hung) in step.hung)
                foreach (var part in Playables(hung)) animation.AddTrigger(NumberOf(step, moment), part);
            yield return animation;
        }
    }

    /// <summary>
    /// An opponent's attack has a moment for each row it passes, so Moment must keep the order of
    /// TriggerType from Row0 on: a moment of 2 gives Row0 + 2. What hangs on other steps starts on
    /// Hit, whatever its moment.
    /// </summary>
    static uint NumberOf(CombatStep step, Moment moment) => step is CombatStep.OpponentAttack
        ? (uint)OpponentMinionAttackAnimatorController.TriggerType.Row0 + (uint)moment
        : (uint)PlayerMinionAttackAnimatorController.TriggerType.Hit;

    IPlayable[] WithoutHung(CombatStep step) => step switch
    {
        CombatStep.FieldAttack attack => [Lunge(attack)],
        CombatStep.PlayerAttack attack => [Bolt(attack)],
        CombatStep.OpponentMove move => [Heard(lanes.ViewOf(move.lane).Swing())],
        CombatStep.OpponentAttack attack => [Bolt(attack)],
        CombatStep.Popup popup => [Number(popup)],
        CombatStep.Value value => Change(value),
        CombatStep.Cooldown cooldown => [lanes.ViewOf(cooldown.lane).Countdown(cooldown.icon, cooldown.isOn)],
        CombatStep.FieldDeath death => [new StaticAnimation(lanes.ViewOf(death.field).attackAnimatorCard, CombatFieldView.CombatFieldDeathAnimationName)],
        _ => throw new ArgumentException($"nothing shows {step}", nameof(step)),
    };

    StaticAnimation Heard(StaticAnimation animation)
    {
        animation.SetAudioClip(audio, audio.fireSkill[AttackSound]);
        return animation;
    }

    StaticAnimation Lunge(CombatStep.FieldAttack attack)
    {
        var animation = new StaticAnimation(lanes.ViewOf(attack.field).attackAnimatorCard, CombatFieldView.CombatFieldAttackAnimationName, attack.speed);
        return attack.isHeard ? Heard(animation) : animation;
    }

    DynamicAnimation<PlayerMinionAttackAnimatorController> Bolt(CombatStep.PlayerAttack attack)
    {
        // The field must still hold its minion when this is built; the bolt keeps the element even
        // if the minion is gone when it lands.
        var element = attack.field.minion!.card.GetDesc().elementType;
        var start = PlayerMinionAttackAnimatorController.Start(attack.field.lane, attack.field.row);
        return new(this, () => new(element) { Triggered = Hit }, start, PlayerMinionAttackAnimatorController.GetAnimationName(attack.field, attack.target)) { Speed = attack.speed };

        void Hit(uint trigger)
        {
            if (trigger != (uint)PlayerMinionAttackAnimatorController.TriggerType.Hit) return;
            clashEffects.Hit(Battleground.Chest(attack.target.lane), element);
            lanes.ViewOf(attack.target).Strike();
        }
    }

    DynamicAnimation<OpponentMinionAttackAnimatorController> Bolt(CombatStep.OpponentAttack attack)
    {
        var element = lanes.ViewOf(attack.lane).element;
        uint lane = attack.lane.lane;
        return new(
            this, () => new(element, lane) { Triggered = Pass }, Battleground.Chest(lane),
            OpponentMinionAttackAnimatorController.OpponentMinionAttackAnimationName);

        void Pass(uint trigger)
        {
            const uint FirstRow = (uint)OpponentMinionAttackAnimatorController.TriggerType.Row0;
            // Hit is asked first, so that it is never taken for a row. combatFields lies row by
            // row: with three lanes, row 2 in lane 1 is field 2 * 3 + 1 = 7. Triggers below Row0
            // do nothing.
            if (trigger == (uint)OpponentMinionAttackAnimatorController.TriggerType.Hit) StrikeHero(element);
            else if (trigger >= FirstRow) StrikeField(lanes.combatFields[(trigger - FirstRow) * CombatManager.LaneCount + lane], element);
        }
    }

    void StrikeField(CombatFieldView field, Element.ElementType element)
    {
        // A bolt passes an empty field without a trace.
        if (!field.IsTaken) return;
        field.Strike();
        clashEffects.Touch(field.Place.Middle, element);
    }

    void StrikeHero(Element.ElementType element)
    {
        clashEffects.Hit(Battleground.Hero, element);
        hero.Strike();
    }

    DynamicAnimation<CombatTextPopup> Number(CombatStep.Popup popup)
    {
        const float RiseBelowHero = 0.3f;
        // A value of 0 is shown as blocked, whatever the popup's type. The cast and AnimationNames
        // need the same order as the enums. Over the hero the number is given the time from Row0
        // to Hit as its delay, so one begun at Row0 appears as the bolt strikes.
        var type = popup.value == 0 ? CombatTextPopup.AnimationType.Blocked : (CombatTextPopup.AnimationType)popup.type;
        var (place, delay, rise) = popup.isOverHero
            ? (Battleground.BelowHero(popup.lane.lane), OpponentMinionAttackAnimatorController.SecondsFromRow0ToHit, RiseBelowHero)
            : (Battleground.Head(popup.lane.lane), 0, 1);
        return new(this, () => new(type, delay, rise), place, CombatTextPopup.AnimationNames[(int)type]) { Text = NumberUtil.NumberWithShortendEncoding(popup.value, false) };
    }

    /// <summary>Bars drain or fill; numbers count, and jump.</summary>
    IPlayable[] Change(CombatStep.Value change) => change switch
    {
        { place: CombatField field } => Jump(change.value, lanes.ViewOf(field).StatOf(change.stat)),
        { place: CombatOpponentMinion lane, stat: CombatStep.Stat.Health } => [ChangeHealth(change.value, lanes.ViewOf(lane).healthBar)],
        { place: CombatOpponentMinion lane } => Jump(change.value, lanes.ViewOf(lane).StatOf(change.stat)),
        _ => [MoveTo(change.value, hero.playerHealthBar)],
    };

    UintValueAnimation ChangeHealth(uint value, FillBar opponentHealth)
    {
        var animation = MoveTo(value, opponentHealth);
        // Compared with the value the bar is already heading for when the animation is built: from
        // 40, a change to 55 is heard and one to 30 is not.
        if (value > opponentHealth.targetValue) animation.SetAudioClip(audio, audio.windSkill[HealSound]);
        return animation;
    }

    UintValueAnimation MoveTo(uint value, ValueAnimatable<uint> animatable) => new(animatable, value);

    /// <summary>
    /// Two playables, so that a level waits both for the counting number and for the jump.
    /// </summary>
    IPlayable[] Jump(uint value, CombatStat stat) => [MoveTo(value, stat.number), new StaticAnimation(stat.animator, CombatStat.ValueUpdateAnimationName)];
}
