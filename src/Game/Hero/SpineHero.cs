using SkiaSharp;

namespace Quenmara;

/// <summary>The hero, the hero of a bot or a story enemy, as a figure.</summary>
public sealed partial class SpineHero : Figure
{
    public const float MinimumBlinkInterval = 1;
    public const float MaximumBlinkInterval = 7;

    public const string HeroIdleAnimationName = "Idle";
    public const string HeroBlinkAnimationName = "Blink";
    public const string HeroTransformationAnimationName = "Transformation";
    public const string HeroVictoryAnimationName = "Victory";
    public const string HeroDefeatAnimationName = "Defeat";

    public const int BlinkTrack = 1;

    /// <summary>Every update gives it to the whole figure, as long as that is enabled.</summary>
    public SKColor customColor = SKColors.White;

    public bool isCustomColorEnabled;

    readonly ResourceManager resourceManager;
    readonly RandomUtil random;
    double nextBlinkMarker;

    public SpineHero(ResourceManager resourceManager, RandomUtil random) : base(resourceManager.skeletonDataAsset[(int)Hero.Sex.Man])
    {
        (this.resourceManager, this.random) = (resourceManager, random);
        Init(false);
    }

    /// <summary>Makes the figure an idle hero, whatever it was before. It keeps its clothes.</summary>
    public void Init(bool isCustomColorEnabled)
    {
        isEnemy = false;
        ClearTracksAndNotifications();
        SetAnimation(Body, HeroIdleAnimationName, true, 1);
        Colour = customColor = SKColors.White;
        this.isCustomColorEnabled = isCustomColorEnabled;
    }

    public void ClearTracksAndNotifications() => Stop();

    public void SelectSex(Hero.Sex sex)
    {
        var wanted = resourceManager.skeletonDataAsset[(int)sex];
        if (Skeleton == wanted) return;
        Skeleton = wanted;
        Init(false);
        OnUpdate(true);
    }

    public override void Step(FrameTime time)
    {
        if (!IsStill) OnUpdate(false);
        base.Step(time);
    }

    /// <summary>Heroes blink now and then; enemies never do.</summary>
    public void OnUpdate(bool forceBlink)
    {
        if (!ActiveInTree) return;
        if (isCustomColorEnabled) Colour = customColor;
        double now = Stage!.time.Now;
        if (isEnemy || now < nextBlinkMarker && !forceBlink) return;
        SetAnimation(BlinkTrack, HeroBlinkAnimationName, false, 1);
        nextBlinkMarker = now + random.GetRandomValueFromRange(MinimumBlinkInterval, MaximumBlinkInterval);
    }

    public void SetAnimation(int trackIndex, string animationName, bool loop, float timescale) => Play(trackIndex, animationName, loop, timescale);

    public void EnableGrayscale() => IsGrey = true;

    public void DisableGrayscale() => IsGrey = false;
}
