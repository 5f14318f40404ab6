/*
 * Runs a pet's looping idle animation and, on two random timers, lays blinks over it and slips
 * special animations in between. Init stops everything and sets the special timer anew; SelectPet,
 * called after it, dresses the pet and starts the idle loop. From then on Step drives OnUpdate,
 * which plays what is due and draws the next time for it. Blinks have a track of their own, so
 * they don't interrupt the body.
 */
using System.Collections.Immutable;

namespace Quenmara;

/// <summary>The hero's pet as a figure. It blinks, and does something special now and then.</summary>
public sealed class SpinePet : Figure
{
    public const uint PetCount = 4;
    public const float MinimumBlinkInterval = 1;
    public const float MaximumBlinkInterval = 7;
    public const float MinimumSpecialAnimationInterval = 5;
    public const float MaximumSpecialAnimationInterval = 10;

    public const string PetSkinPrefix = "Pet";
    public const string PetIdleAnimationPrefix = "Idle";
    public const string PetBlinkAnimationName = "Eyes Closed";

    public static readonly ImmutableArray<string> SpecialAnimationPrefixes = ["Sit", "Action1_", "Action2_", "Action3_"];

    const int BlinkTrack = 1;

    readonly RandomUtil random;
    double nextBlinkMarker;
    double nextSpecialAnimationMarker;
    /// <summary>
    /// 0 means that no pet is chosen yet, and OnUpdate then does nothing.
    /// </summary>
    uint currentPetIndex;

    public SpinePet(ResourceManager resourceManager, RandomUtil random) : base(resourceManager.petSkeleton) => this.random = random;

    /// <summary>
    /// Reads 0 while the pet is on no stage, so that Init can be called there too.
    /// </summary>
    double Now => Stage?.time.Now ?? 0;

    string IdleAnimationName => $"{PetIdleAnimationPrefix}{currentPetIndex:00}";

    public void Init()
    {
        Stop();
        // The marker starts at 0, so without this the first update would play a special animation
        // at once.
        DelaySpecialAnimation();
    }

    void DelaySpecialAnimation() =>
        nextSpecialAnimationMarker = Now + random.GetRandomValueFromRange(MinimumSpecialAnimationInterval, MaximumSpecialAnimationInterval);

    /// <summary>Pets are counted from 1.</summary>
    public void SelectPet(uint petIndex)
    {
        currentPetIndex = petIndex;
        // Pet 3 wears _Pet03 and idles with Idle03.
        Dress("", $"_{PetSkinPrefix}{petIndex:00}");
        Play(Body, IdleAnimationName, loop: true);
        OnUpdate(true);
    }

    public override void Step(FrameTime time)
    {
        OnUpdate(false);
        base.Step(time);
    }

    public void OnUpdate(bool forceBlink)
    {
        if (!ActiveInTree || currentPetIndex == 0) return;
        if (Now >= nextBlinkMarker || forceBlink) Blink();
        if (Now >= nextSpecialAnimationMarker) PlaySpecialAnimation();
    }

    void Blink()
    {
        Play(BlinkTrack, PetBlinkAnimationName);
        nextBlinkMarker = Now + random.GetRandomValueFromRange(MinimumBlinkInterval, MaximumBlinkInterval);
    }

    /// <summary>After the present round of the idle animation, which then goes on.</summary>
    void PlaySpecialAnimation()
    {
        string special = SpecialAnimationPrefixes[random.GetRandomValueFromRange(0, SpecialAnimationPrefixes.Length)];
        PlayNext(Body, $"{special}{currentPetIndex:00}");
        PlayNext(Body, IdleAnimationName, loop: true);
        DelaySpecialAnimation();
    }
}
