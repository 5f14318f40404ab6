/*
 * Checks the value of a key track between, at and outside its keys.
 */
using Quenmara.Engine;

namespace Quenmara.Tests;

public class KeyTrackTests
{
    /// <summary>
    /// The ease is taken from the key where a stretch begins. At 0.25, In gives 0.25 * 0.25 =
    /// 0.0625 and Out gives 1 - 0.75 * 0.75 = 0.4375.
    /// </summary>
    [Theory]
    [InlineData(Ease.Soft, 0.25f, 0.15625f)]
    [InlineData(Ease.Line, 0.25f, 0.25f)]
    [InlineData(Ease.In, 0.25f, 0.0625f)]
    [InlineData(Ease.Out, 0.25f, 0.4375f)]
    [InlineData(Ease.Over, 0.75f, 1.0640625f)] // past the goal, and back
    [InlineData(Ease.Hold, 0.99f, 0)]
    public void Eases_between_two_keys(Ease ease, float time, float value) =>
        Assert.Equal(value, new KeyTrack([new(0, 0, ease), new(1, 1)]).At(time), 5);

    /// <summary>
    /// At 2 the later of the two keys counts, so the value jumps from 20 to 30.
    /// </summary>
    [Theory]
    [InlineData(0, 10)] // before the first key
    [InlineData(1, 10)]
    [InlineData(1.5f, 15)]
    [InlineData(2, 30)] // two keys at one time: a jump
    [InlineData(3, 40)]
    [InlineData(9, 40)]
    public void Holds_outside_of_its_keys(float time, float value) =>
        Assert.Equal(value, new KeyTrack([new(1, 10), new(2, 20), new(2, 30), new(3, 40)]).At(time));
}
