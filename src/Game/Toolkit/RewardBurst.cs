using System.Numerics;
using SkiaSharp;

namespace Quenmara;

/// <summary>What was claimed bursts from the pressed button, over everything on the screen, and is gone.</summary>
public sealed class RewardBurst : Node
{
    int playing;

    RewardBurst(IEnumerable<Emitter> materials)
    {
        Size = Stage.Size;
        Touchable = false;
        foreach (var material in materials) Add(new Particles(material, new Random(playing++)) { Stopped = OnStopped });
    }

    /// <summary>From the middle of a node. Nothing stands for workers: they go where they are needed.</summary>
    public static void Play(Node from, IEnumerable<CommonReward> rewards) => Play(from, [.. rewards.Select(reward => reward.GetMaterial()).OfType<Emitter>()]);

    public static void Play(Node from, params Emitter[] materials)
    {
        var burst = new RewardBurst(materials);
        Scene.Around(from)!.Add(burst);
        var point = burst.FromStage(from.StageBox.Middle);
        foreach (var particles in burst.FindAll<Particles>())
        {
            particles.Position = point;
            particles.Play();
        }
    }

    void OnStopped()
    {
        if (--playing == 0) Destroy();
    }

    /// <summary>Small pictures of a reward, thrown up and falling.</summary>
    public static Emitter Of(string pictureName) => new(pictureName)
    {
        Burst = 14, Life = new(0.7f, 1.15f), Size = new(46, 84), Speed = new(260, 820), Direction = new(205, 335), Gravity = new Vector2(0, 1500),
        Turn = new(-160, 160), Growth = new([new(0, 0.3f, Ease.Out), new(0.18f, 1), new(0.8f, 0.9f), new(1, 0.5f)]),
        Colours = [SKColors.White, SKColors.White, SKColors.White, new(255, 255, 255, 0)],
    };
}
