using System.Collections.Concurrent;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>
/// Drawings as images, one for each size in pixels at which they are shown: drawing vectors in every frame would cost
/// several times as much. Images that haven't been shown for long make room for new ones.
/// </summary>
sealed class ImageStore(long budget) : IDisposable
{
    internal readonly record struct Key(Picture Picture, int Width, int Height, Slice Slice, float Scale);

    sealed class Kept(Lazy<SKImage> image)
    {
        public readonly Lazy<SKImage> image = image;
        public long shown;
    }

    readonly ConcurrentDictionary<Key, Kept> images = new();
    long bytes;
    long clock;

    public SKImage Get(Key key)
    {
        var kept = images.TryGetValue(key, out var found) ? found : Add(key);
        kept.shown = ++clock;
        return kept.image.Value;
    }

    public bool IsReady(Key key) => images.TryGetValue(key, out var kept) && kept.image.IsValueCreated;

    /// <summary>Makes the image in the background, unless it is there or under way.</summary>
    public void Prepare(Key key)
    {
        if (images.ContainsKey(key)) return;
        var kept = Add(key);
        Task.Run(() => _ = kept.image.Value);
    }

    Kept Add(Key key) => images.GetOrAdd(key, static (key, store) => new(new(() => store.Make(key))), this);

    SKImage Make(Key key)
    {
        Interlocked.Add(ref bytes, 4L * key.Width * key.Height);
        return Baking.Bake(key.Width, key.Height, canvas => Baking.Draw(canvas, key));
    }

    /// <summary>Once a frame, after drawing: drops what was shown longest ago while there is too much.</summary>
    public void MakeRoom()
    {
        while (Interlocked.Read(ref bytes) > budget && Oldest() is { } key && images.TryRemove(key, out var kept))
        {
            Interlocked.Add(ref bytes, -4L * key.Width * key.Height);
            kept.image.Value.Dispose();
        }
    }

    Key? Oldest()
    {
        Key? oldest = null;
        long shown = long.MaxValue;
        foreach (var (key, kept) in images)
            if (kept.image.IsValueCreated && kept.shown < shown) (oldest, shown) = (key, kept.shown);
        return oldest;
    }

    public void Dispose()
    {
        foreach (var kept in images.Values) if (kept.image.IsValueCreated) kept.image.Value.Dispose();
        images.Clear();
    }
}
