/*
 * Plays particle emitters on a small headless host and checks what they show, how many live and
 * when they report that the last has gone. The host is a tenth of the stage in size, so stage 960
 * is pixel 96. A fixed random seed makes two runs of an emitter comparable.
 */
using Quenmara.Engine;
using SkiaSharp;

namespace Quenmara.Tests;

public sealed class ParticlesTests : StageTest
{
    public ParticlesTests() : base(192, 108)
    {
        pictures.Add("Test/Dot", 10, 10, canvas => canvas.DrawColor(SKColors.White));
    }

    Particles Play(Emitter emitter)
    {
        var particles = new Particles(emitter, new Random(1)) { Position = new(960, 540) };
        host.stage.root.Add(particles);
        particles.Play();
        return particles;
    }

    string Show()
    {
        host.Draw();
        // One digit for each pixel, its red divided by 32, so 0 to 7; shades that fall into the
        // same step count as equal.
        return string.Join('\n', Enumerable.Range(0, 108).Select(y => string.Concat(Enumerable.Range(0, 192).Select(x => $"{host.Pixel(x, y).Red / 32}"))));
    }

    [Fact]
    public void Looks_the_same_however_long_the_frames_are()
    {
        var fountain = new Emitter("Test/Dot")
        {
            Burst = 5, Rate = 50, Life = new(0.3f, 0.9f), Speed = new(300, 900), Gravity = new(0, 900), Size = new(30, 90), Turn = 90,
        };
        var shown = new List<string>();
        foreach (float frame in new[] { 0.0125f, 0.1f })
        {
            var particles = Play(fountain);
            for (int frames = (int)MathF.Round(0.8f / frame); frames > 0; frames--) host.Frame(frame);
            shown.Add(Show());
            particles.Destroy();
        }
        Assert.Equal(shown[0], shown[1]);
        // Guards against two pictures that are equal because both are empty.
        Assert.Contains('7', shown[0]);
    }

    [Fact]
    public void Reports_once_that_the_last_one_has_gone()
    {
        int stopped = 0;
        var particles = Play(new("Test/Dot") { Rate = 100, Life = 0.3f });
        particles.Stopped = () => stopped++;
        host.Run(1);
        // 100 a second that live for 0.3 seconds make about 30 at a time.
        Assert.InRange(particles.Count, 29, 31);
        particles.Stop();
        host.Run(0.2);
        // Those already flying live on for up to 0.3 seconds, so after 0.2 the effect still plays.
        Assert.Equal((0, true), (stopped, particles.Playing));
        host.Run(0.5);
        Assert.Equal((1, false), (stopped, particles.Playing));

        // Particles emitted after the stop bring a second report once they have gone.
        particles.Emit(30);
        host.Run(0.5);
        Assert.Equal(2, stopped);
    }

    [Fact]
    public void Flies_grows_and_fades_as_it_is_told()
    {
        Play(new("Test/Dot")
        {
            Burst = 1, Life = 1, Speed = 400, Direction = -90, Size = 200, Growth = new([new(0, 0, Ease.Line), new(1, 2)]),
            Colours = [SKColors.Red, SKColors.Red.WithAlpha(0)],
        });
        host.Run(0.5);
        host.Draw();
        // 400 * 0.5 = 200 upwards from 540 is stage 340, pixel 34. The growth is 1 by now, so the
        // dot begins at stage 860, pixel 86, and 84 stays black.
        Assert.Equal(127, host.Pixel(96, 34).Red, 3f); // 200 above the start, half gone
        Assert.Equal((0, 0), (host.Pixel(96, 34).Green, host.Pixel(96, 54).Red));
        Assert.True(host.Pixel(87, 34).Red > 0 && host.Pixel(84, 34).Red == 0); // 200 wide by now
    }

    [Fact]
    public void A_running_effect_allocates_nothing()
    {
        var particles = Play(new("Test/Dot") { Rate = 200, Life = 0.5f });
        // After two seconds the number alive is steady at about 200 * 0.5 = 100.
        host.Run(2);
        var time = new FrameTime();
        time.Advance(0.01f);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) particles.Step(time);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
