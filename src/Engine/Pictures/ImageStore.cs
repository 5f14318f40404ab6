using System.Collections.Concurrent;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>
/// Drawings as images, one for each size in pixels at which they are shown: drawing vectors in every frame would cost
/// several times as much. Images that haven't been shown for long make room for new ones.
/// </summary>
sealed class ImageStore(long budget) : IDisposable
{
    internal readonly record struct Key(Picture Picture, int Width, int Height, Slice Slice, float Scale)
    {
        /// <summary>Whether it shows the same in another size, but for the rounding to whole pixels. What is sliced has many shapes.</summary>
        public bool HasShapeOf(Key other) => Slice == other.Slice
            && Math.Abs(Width * other.Height - other.Width * Height) <= (Width + Height + other.Width + other.Height) / 2 + 1
            && MathF.Abs(Width * other.Scale - other.Width * Scale) <= Scale + other.Scale;
    }

    sealed class Kept
    {
        /// <summary>Without its pixels at first.</summary>
        public readonly Lazy<SKImage> empty;

        public readonly Lazy<SKImage> image;
        public long shown;

        public Kept(Key key)
        {
            var pixels = new Lazy<SKBitmap>(() => Baking.MakeRoom(key.Width, key.Height));
            empty = new(() => SKImage.FromBitmap(pixels.Value));
            image = new(() =>
            {
                var image = empty.Value;
                using var drawing = key.Picture.Read();
                Baking.Draw(pixels.Value, canvas => Baking.Draw(canvas, drawing, key));
                pixels.Value.Dispose(); // the image alone keeps the memory, and gives it back at once
                return image;
            });
        }
    }

    /// <summary>Half of the cores: a screen that opens needs many pictures, and the frames that are drawn meanwhile need the others.</summary>
    readonly TaskScheduler background = new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, Math.Max(1, Environment.ProcessorCount / 2)).ConcurrentScheduler;

    readonly ConcurrentDictionary<Key, Kept> images = new();
    readonly List<Kept> due = [];
    long bytes;
    long clock;

    public SKImage Get(Key key) => Find(key).image.Value;

    /// <summary>An image that may get its pixels only with <see cref="DrawDue"/>: a screen that opens needs many at once.</summary>
    public SKImage GetEarly(Key key)
    {
        var kept = Find(key);
        if (!kept.image.IsValueCreated) due.Add(kept);
        return kept.empty.Value;
    }

    /// <summary>Draws on all cores what was given away early.</summary>
    public void DrawDue()
    {
        if (due.Count == 0) return;
        Parallel.ForEach(due, kept => _ = kept.image.Value);
        due.Clear();
    }

    Kept Find(Key key)
    {
        var kept = images.TryGetValue(key, out var found) ? found : Add(key);
        kept.shown = ++clock;
        return kept;
    }

    /// <summary>What somebody waits for counts as shown, or it would make room for others before its turn.</summary>
    public bool IsReady(Key key)
    {
        if (!images.TryGetValue(key, out var kept)) return false;
        kept.shown = ++clock;
        return kept.image.IsValueCreated;
    }

    /// <summary>Makes the image in the background, unless it is there or under way.</summary>
    public void Prepare(Key key)
    {
        if (images.ContainsKey(key)) return;
        var kept = Find(key);
        Task.Factory.StartNew(() => _ = kept.image.Value, CancellationToken.None, TaskCreationOptions.None, background);
    }

    Kept Add(Key key)
    {
        var made = new Kept(key);
        var kept = images.GetOrAdd(key, made);
        if (kept == made) Interlocked.Add(ref bytes, 4L * key.Width * key.Height);
        return kept;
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
