/*
 * Checks how a pool fills, grows and reuses, with a factory that numbers what it makes.
 */
namespace Quenmara.Tests;

public sealed class ObjectPoolTests
{
    [Fact]
    public void It_grows_when_it_runs_dry_and_gives_back_what_it_got()
    {
        int made = 0;
        var pool = new ObjectPool<object>(() => ++made, 98, 7);
        Assert.Equal(98, made);
        for (int i = 0; i < 98; i++) pool.Acquire();
        Assert.Equal(98, made);

        // The 99th request finds the pool empty; it makes 7 more and hands out the newest, 98 + 7
        // = 105.
        Assert.Equal(105, pool.Acquire());
        for (int i = 0; i < 6; i++) pool.Acquire();
        Assert.Equal(105, made);

        object used = new object();
        pool.Release(used);
        Assert.Same(used, pool.Acquire());
        pool.Acquire();
        Assert.Equal(112, made);
    }
}
