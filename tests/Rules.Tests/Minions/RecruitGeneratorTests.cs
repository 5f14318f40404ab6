/*
 * Checks the queue behind one kind of recruit, which is kept as two counts of seconds: maxCapacity
 * is the time ordered, currentCapacity the part of it that has passed. Callers pass in the time,
 * and the generator adds what has gone by since its last update, up to the maximum.
 */
namespace Quenmara.Tests;

public sealed class RecruitGeneratorTests
{
    static readonly DateTime Now = GameDay.At(2000);

    readonly RecruitGenerator generator = new(3);

    [Fact]
    public void Time_passes_only_for_those_who_are_on_the_way()
    {
        // Sets the clock while the queue is empty. The hour until the first order must not count
        // for it, or the recruit would be there at once.
        generator.UpdateCurrentCapacity(Now);
        generator.AddToMaxCapacity(Now.AddHours(1), 180);
        generator.UpdateCurrentCapacity(Now.AddHours(1).AddSeconds(100));
        Assert.Equal(100u, generator.currentCapacity);

        // Thirty days add just the 80 seconds that were missing.
        generator.UpdateCurrentCapacity(Now.AddDays(30));
        Assert.Equal(180u, generator.currentCapacity);
        generator.AddToMaxCapacity(Now.AddDays(30), 180); // the next one begins now
        Assert.Equal((180u, 360u), (generator.currentCapacity, generator.maxCapacity));

        // 360 - 200 leaves 160 ordered seconds, and the 180 that had passed are cut down to the
        // same 160.
        generator.SubtractFromMaxCapacity(200); // the one on the way, and a part of the other
        Assert.Equal((160u, 160u), (generator.currentCapacity, generator.maxCapacity));
    }

    [Fact]
    public void A_saved_queue_goes_on()
    {
        generator.AddToMaxCapacity(Now, 360);
        generator.UpdateCurrentCapacity(Now.AddSeconds(100));
        string text = generator.EncodeAsString(1);
        // The parts are ordered seconds, passed seconds, time of the last update and rank.
        Assert.Equal($"360/100/{DateUtil.DateTimeToSeconds(Now) + 100}/3", text);

        // Starts with another rank to show that decoding replaces it. The saved time lets the 50
        // seconds since then count: 100 + 50 = 150.
        var loaded = new RecruitGenerator(0);
        loaded.DecodeFromString(text, 1);
        loaded.UpdateCurrentCapacity(Now.AddSeconds(150));
        Assert.Equal((150u, 3u), (loaded.currentCapacity, loaded.currentRecruit));
    }
}
