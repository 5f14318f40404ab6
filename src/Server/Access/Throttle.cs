using System.Collections.Concurrent;

namespace Quenmara.Server;

/// <summary>Nobody may do something more often than a game ever needs, so that one client can't slow the others.</summary>
public sealed class Throttle(TimeProvider time, Share share)
{
    sealed class Bucket(double tokens, long since)
    {
        public double tokens = tokens;
        public long since = since;
    }

    readonly ConcurrentDictionary<string, Bucket> buckets = new();

    public bool Allows(string who)
    {
        long now = time.GetTimestamp();
        var bucket = buckets.GetOrAdd(who, _ => new(share.Burst, now));
        lock (bucket)
        {
            bucket.tokens = Filled(bucket, now);
            bucket.since = now;
            if (bucket.tokens < 1) return false;
            bucket.tokens--;
            return true;
        }
    }

    double Filled(Bucket bucket, long now) => Math.Min(share.Burst, bucket.tokens + time.GetElapsedTime(bucket.since, now).TotalSeconds * share.PerSecond);

    /// <summary>Those who have all their share again are like new ones.</summary>
    public void ForgetIdle()
    {
        long now = time.GetTimestamp();
        foreach (var pair in buckets.Where(pair => Filled(pair.Value, now) >= share.Burst)) buckets.TryRemove(pair);
    }
}
