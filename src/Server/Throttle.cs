/*
 * Gives each caller a bucket that starts with burst tokens and refills by perSecond up to burst; a
 * request costs one token. With 20 and 60, sixty requests pass at once, then one every 50
 * milliseconds.
 */
using System.Collections.Concurrent;

namespace Quenmara.Server;

/// <summary>Nobody may ask faster than a game ever needs, so that one client can't slow the others.</summary>
public sealed class Throttle(TimeProvider time, int perSecond, int burst)
{
    sealed class Bucket(double tokens, long since)
    {
        public double tokens = tokens;
        public long since = since;
    }

    const int MostBuckets = 50_000;

    readonly ConcurrentDictionary<string, Bucket> buckets = new();

    public bool Allows(string who)
    {
        // Bounds the memory; everybody starts again with a full bucket.
        if (buckets.Count > MostBuckets) buckets.Clear();
        long now = time.GetTimestamp();
        var bucket = buckets.GetOrAdd(who, _ => new(burst, now));
        // Refilling and taking must be one step, or two requests could spend the same token.
        lock (bucket)
        {
            bucket.tokens = Math.Min(burst, bucket.tokens + time.GetElapsedTime(bucket.since, now).TotalSeconds * perSecond);
            bucket.since = now;
            if (bucket.tokens < 1) return false;
            bucket.tokens--;
            return true;
        }
    }
}
