/*
 * Turns the CombatStep objects of a combat into animations, sounds and effects on the views.
 * RunAnimations serves a scene state: it plays one level of a schedule, waits until its animations
 * have finished, and enters the same state again for the next level or goes on to the given one.
 * ShowStep plays a single step at once. Both build their animations with Playables, which attaches
 * the steps hung on another step to that step's triggers, so that a number or a bar changes when
 * the blow lands. The level reached is kept in currentAnimationLevel between runs.
 */
using System.Numerics;
using Moment = Quenmara.CombatStep.Moment;
using Schedule = System.Collections.Generic.SortedList<uint, System.Collections.Generic.List<Quenmara.CombatStep>>;

namespace Quenmara;

/// <summary>Shows what the rules have worked out: level by level in a clash, all else at once.</summary>
public sealed partial class MatchThreeCombat
{
    /// <summary>Among the sounds of fire the one of an attack, among those of wind the one of an opponent who recovers.</summary>
    const int AttackSound = 2, HealSound = 1;

    /// <summary>What flies and pops up.</summary>
    readonly Node animations = new() { Size = Stage.Size, Touchable = false };

    readonly ClashEffects clashEffects = new();

    /// <summary>Those of the level that plays.</summary>
    List<IPlayable> playing = [];

    /// <summary>
    /// The location is the middle of the copy, so the template must give it its size already: 100
    /// by 60 at (500, 300) is placed at (450, 270).
    /// </summary>
    public T InstantiateAnimation<T>(Func<T> template, Vector2 location) where T : Node
    {
        var copy = template();
        copy.Position = location - copy.Size / 2;
        animations.Add(copy);
        return copy;
    }

    public static void DestroyAnimation(Node copy) => copy.Destroy();

    /// <summary>
    /// The level is read here, not reset, so a new schedule plays from its start only if
    /// currentAnimationLevel is 0 on entering.
    /// </summary>
    void RunAnimations(Schedule schedule, MatchThreeCombatSceneState nextState)
    {
        if (state.TakeEntry())
        {
            // The indexer looks up a key, not a position, so the levels must be numbered 0, 1, 2
            // without a gap. An empty schedule gives an empty list, which counts as finished on
            // the next run and leads to nextState.
            playing = currentAnimationLevel < schedule.Count ? [.. schedule[(uint)currentAnimationLevel].SelectMany(Playables)] : [];
            foreach (var animation in playing) animation.Play();
            return;
        }
        if (!playing.TrueForAll(animation => animation.IsFinished())) return;
        currentAnimationLevel++;
        // Entering the current state anew makes TakeEntry true again, which loads the next level.
        // With two levels, the count goes to 1 and repeats, then to 2 and leaves.
        state.Enter(currentAnimationLevel < schedule.Count ? state.Current : nextState);
    }

    /// <summary>A change outside of a clash.</summary>
    void ShowStep(CombatStep step)
    {
        // These two kinds are handled here because WithoutHung has no case for them and would
        // throw; they cannot be part of a schedule.
        if (step is CombatStep.FieldChange change) ShowFieldChange(ViewOf(change.field), change.field);
        else if (step is CombatStep.OpponentCurse curse) ShowCurse(ViewOf(curse.lane), ViewOf(curse.field));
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
        // Also needed for a field that has lost its minion, so that the view follows; only the
        // arrival is left out then.
        view.ShowMinion();
        if (field.minion == null) return;
        view.Arrive();
        clashEffects.Touch(view.Place.Middle, field.minion.card.GetDesc().elementType);
    }

    /// <summary>
    /// The views lie row by row, an order the opponent's Bolt relies on too: with, say, 3 lanes,
    /// row 1 and lane 2 give 5.
    /// </summary>
    CombatFieldView ViewOf(CombatField field) => combatFields[field.row * CombatManager.LaneCount + field.lane];

    CombatOpponentMinionView ViewOf(CombatOpponentMinion lane) => combatOpponentMinions[lane.lane];

    /// <summary>
    /// Lazy: each enumeration makes new animations. RunAnimations therefore copies them into a
    /// list, so that it later asks the same objects it has played.
    /// </summary>
    IEnumerable<IPlayable> Playables(CombatStep step)
    {
        foreach (var animation in WithoutHung(step))
        {
            // With no trigger to wait for, the animation does not hold up its level.
            if (!step.isWaitedFor) animation.SetFinishedTriggerCount(0);
            // Hung steps may carry others in turn, hence the recursion.
            foreach (var (moment, hung) in step.hung)
                foreach (var part in Playables(hung)) animation.AddTrigger(NumberOf(step, moment), part);
            yield return animation;
        }
    }

    /// <summary>
    /// For an opponent's attack the moment is added to Row0, so the values of Moment must follow
    /// the order of the triggers from there on. Other steps know just one moment, the hit.
    /// </summary>
    static uint NumberOf(CombatStep step, Moment moment) => step is CombatStep.OpponentAttack
        ? (uint)OpponentMinionAttackAnimatorController.TriggerType.Row0 + (uint)moment
        : (uint)PlayerMinionAttackAnimatorController.TriggerType.Hit;

    IPlayable[] WithoutHung(CombatStep step) => step switch
    {
        CombatStep.FieldAttack attack => [Lunge(attack)],
        CombatStep.PlayerAttack attack => [Bolt(attack)],
        CombatStep.OpponentMove move => [Heard(ViewOf(move.lane).Swing())],
        CombatStep.OpponentAttack attack => [Bolt(attack)],
        CombatStep.Popup popup => [Number(popup)],
        CombatStep.Value value => Change(value),
        CombatStep.Cooldown cooldown => [ViewOf(cooldown.lane).Countdown(cooldown.icon, cooldown.isOn)],
        CombatStep.FieldDeath death => [new StaticAnimation(ViewOf(death.field).attackAnimatorCard, CombatFieldView.CombatFieldDeathAnimationName)],
        _ => throw new ArgumentException($"nothing shows {step}", nameof(step)),
    };

    StaticAnimation Heard(StaticAnimation animation)
    {
        animation.SetAudioClip(gameManager.audioManager, gameManager.audioManager.fireSkill[AttackSound]);
        return animation;
    }

    StaticAnimation Lunge(CombatStep.FieldAttack attack)
    {
        var animation = new StaticAnimation(ViewOf(attack.field).attackAnimatorCard, CombatFieldView.CombatFieldAttackAnimationName, attack.speed);
        return attack.isHeard ? Heard(animation) : animation;
    }

    DynamicAnimation<PlayerMinionAttackAnimatorController> Bolt(CombatStep.PlayerAttack attack)
    {
        // Taken while the animation is built, when the field must still have its minion; the hit
        // later uses the remembered element.
        var element = attack.field.minion!.card.GetDesc().elementType;
        return new(
            this, () => new(element) { Triggered = Hit }, (uint)PlayerMinionAttackAnimatorController.TriggerType.Count,
            PlayerMinionAttackAnimatorController.Start(attack.field.lane, attack.field.row), PlayerMinionAttackAnimatorController.GetAnimationName(attack.field, attack.target),
            animationSpeed: attack.speed);

        void Hit(uint trigger)
        {
            if (trigger != (uint)PlayerMinionAttackAnimatorController.TriggerType.Hit) return;
            clashEffects.Hit(Battleground.Chest(attack.target.lane), element);
            ViewOf(attack.target).Strike();
        }
    }

    DynamicAnimation<OpponentMinionAttackAnimatorController> Bolt(CombatStep.OpponentAttack attack)
    {
        var element = ViewOf(attack.lane).element;
        return new(
            this, () => new(element, attack.lane.lane) { Triggered = Pass }, (uint)OpponentMinionAttackAnimatorController.TriggerType.Count,
            Battleground.Chest(attack.lane.lane), OpponentMinionAttackAnimatorController.OpponentMinionAttackAnimationName);

        void Pass(uint trigger)
        {
            // Hit is tested first, so that it cannot be taken for a row. From Row0 on, the
            // distance is the row the bolt passes: Row0 + 1 in lane 2 of, say, 3 lanes strikes
            // field 5.
            if (trigger == (uint)OpponentMinionAttackAnimatorController.TriggerType.Hit) StrikeHero(element);
            else if (trigger >= (uint)OpponentMinionAttackAnimatorController.TriggerType.Row0)
                StrikeField(combatFields[(trigger - (uint)OpponentMinionAttackAnimatorController.TriggerType.Row0) * CombatManager.LaneCount + attack.lane.lane], element);
        }
    }

    void StrikeField(CombatFieldView field, Element.ElementType element)
    {
        // Over an empty field the bolt passes without effect.
        if (!field.IsTaken) return;
        field.Strike();
        clashEffects.Touch(field.Place.Middle, element);
    }

    void StrikeHero(Element.ElementType element)
    {
        clashEffects.Hit(Battleground.Hero, element);
        portrait.Strike();
    }

    DynamicAnimation<CombatTextPopup> Number(CombatStep.Popup popup)
    {
        // The cast needs both enums to agree in their numbers; the same number then picks the
        // animation's name.
        var type = (CombatTextPopup.AnimationType)popup.type;
        return new(
            this, () => new(type, popup.isOverHero ? OpponentMinionAttackAnimatorController.SecondsFromRow0ToHit : 0), 0,
            popup.isOverHero ? Battleground.OverHero(popup.lane.lane) : Battleground.Head(popup.lane.lane),
            CombatTextPopup.AnimationNames[(int)type], NumberUtil.NumberWithShortendEncoding(popup.value, false));
    }

    /// <summary>Bars drain or fill; numbers count, and jump.</summary>
    IPlayable[] Change(CombatStep.Value change) => change switch
    {
        { place: CombatField field } => Jump(change.value, ViewOf(field).StatOf(change.stat)),
        { place: CombatOpponentMinion lane, stat: CombatStep.Stat.Health } => [ChangeHealth(change.value, ViewOf(lane).healthBar)],
        { place: CombatOpponentMinion lane } => Jump(change.value, ViewOf(lane).StatOf(change.stat)),
        _ => [MoveTo(change.value, playerHealthBar)],
    };

    UintValueAnimation ChangeHealth(uint value, FillBar opponentHealth)
    {
        var animation = MoveTo(value, opponentHealth);
        // Compared when the animation is built, with the value the bar is heading for and not the
        // one it shows. Only a rise is heard.
        if (value > opponentHealth.targetValue) animation.SetAudioClip(gameManager.audioManager, gameManager.audioManager.windSkill[HealSound]);
        return animation;
    }

    UintValueAnimation MoveTo(uint value, ValueAnimatable<uint> animatable) => new(animatable, value);

    /// <summary>
    /// Two animations for one change, and a level waits for both.
    /// </summary>
    IPlayable[] Jump(uint value, CombatStat stat) => [MoveTo(value, stat.number), new StaticAnimation(stat.animator, CombatStat.ValueUpdateAnimationName)];
}
