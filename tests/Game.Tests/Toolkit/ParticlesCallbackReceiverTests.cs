/*
 * Plays a short effect twice on a bare host and checks that its receiver reports the end of each
 * round.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

public sealed class ParticlesCallbackReceiverTests
{
    [Fact]
    public void It_reports_each_end_of_the_effect_once_it_is_listening_anew()
    {
        using var pictures = new PictureBook();
        using var host = new HeadlessHost(pictures, 480, 270);
        var particles = new Particles(new Emitter("Test/Spark") { Burst = 5 }, new Random(1));
        var receiver = new ParticlesCallbackReceiver(particles);
        host.stage.root.Add(particles);

        for (int i = 0; i < 2; i++)
        {
            // Clears the report of the round before; without it the second round would begin with
            // stopActionReceived still true.
            receiver.Init();
            particles.Play();
            host.Frame();
            Assert.False(receiver.stopActionReceived);
            host.RunUntil(() => receiver.stopActionReceived, "the effect to stop");
        }
    }
}
