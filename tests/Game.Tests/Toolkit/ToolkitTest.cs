using Quenmara.Engine;

namespace Quenmara.Tests;

/// <summary>Shows widgets and steps their animations, as a scene and its manager do.</summary>
public abstract class ToolkitTest : IDisposable
{
    /// <summary>A frame ends up to so many seconds after the moment that it is about.</summary>
    protected const double AFrame = 1.5 * Host.FrameSeconds;

    readonly PictureBook pictures = new();
    readonly HeardOutput output = new();

    protected readonly HeadlessHost host;
    protected readonly AudioManager audio;
    readonly Desk desk;

    protected ToolkitTest()
    {
        host = new(pictures, 192, 108) { MainLoop = OnUpdate };
        audio = new(new(Path.Combine(AppContext.BaseDirectory, "sounds"), output), new(new Random(1)));
        host.stage.root.Add(desk = new(audio));
    }

    protected List<Animatable> animations => desk.activeAnimations;

    protected double Now => host.stage.time.Now;

    protected IEnumerable<string> Heard => output.Heard;

    void OnUpdate() => Animatable.StepAll(animations);

    protected T Shown<T>(T node) where T : Node
    {
        desk.Add(node);
        host.Frame();
        return node;
    }

    /// <summary>Runs an animation to its end and tells how long it took; the last frame only notices that it has finished.</summary>
    protected double Run(Animatable animation)
    {
        double started = Now;
        animations.Add(animation);
        host.RunUntil(() => animation.IsFinished(), "the animation ends");
        double took = Now - started;
        host.Frame();
        Assert.DoesNotContain(animation, animations);
        return took;
    }

    public void Dispose()
    {
        host.Dispose();
        pictures.Dispose();
    }

    /// <summary>A scene on which single widgets lie.</summary>
    sealed class Desk : Scene
    {
        readonly AudioManager audio;

        public Desk(AudioManager audio)
        {
            this.audio = audio;
            Active = true;
        }

        public override void PlayClick() => audio.PlayClick();
    }
}
