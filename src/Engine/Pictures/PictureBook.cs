using System.Runtime.InteropServices;
using System.Text;
using Microsoft.Win32.SafeHandles;
using SkiaSharp;

namespace Quenmara.Engine;

/// <summary>All drawings of the game by set and name, read from the pack that the build made.</summary>
public sealed class PictureBook : IDisposable
{
    const long ImageBudget = 140 << 20;

    readonly Dictionary<string, Picture> pictures = [];
    internal readonly ImageStore images = new(ImageBudget);
    readonly SafeFileHandle? pack;

    /// <summary>Names that were asked for and don't exist; they show nothing, and a check reports them.</summary>
    public readonly HashSet<string> missing = [];

    /// <summary>Everything is drawn at once, however long it takes: for pictures of screens, where no frame is late.</summary>
    public bool Waits { get; set; }

    static PictureBook()
    {
        SKGraphics.Init(); // looks what the processor can do; without it, Skia draws with what every one could twenty years ago
        if (OperatingSystem.IsLinux()) ReturnImages();
    }

    /// <summary>
    /// Linux's C library takes large pieces of memory from the system and gives them back, but each one that comes back makes it
    /// keep larger ones for itself: images that are long gone took 200 MB.
    /// </summary>
    static unsafe void ReturnImages()
    {
        const int MmapThreshold = -3, Large = 512 << 10;
        if (NativeLibrary.TryLoad("libc.so.6", out nint library) && NativeLibrary.TryGetExport(library, "mallopt", out nint mallopt))
            ((delegate* unmanaged<int, int, int>)mallopt)(MmapThreshold, Large);
    }

    public PictureBook() { }

    public PictureBook(string packFile)
    {
        pack = File.OpenHandle(packFile);
        using var reader = new BinaryReader(File.OpenRead(packFile), Encoding.UTF8);
        for (int left = reader.ReadInt32(); left > 0; left--)
        {
            string name = reader.ReadString();
            var box = new Box(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());
            int length = reader.ReadInt32();
            long start = reader.BaseStream.Position;
            pictures.Add(name, new(name, box, () => Read(start, length)));
            reader.BaseStream.Position = start + length;
        }
    }

    /// <summary>A drawing leaves the file when it is first needed: most never are on a day.</summary>
    SKPicture Read(long start, int length)
    {
        byte[] recorded = new byte[length];
        if (RandomAccess.Read(pack!, recorded, start) < length) throw new EndOfStreamException("the pack of drawings ends too early");
        return SKPicture.Deserialize(recorded);
    }

    /// <summary>The picture SET/Name, none where no drawing has that name.</summary>
    public Picture? Find(string name)
    {
        if (pictures.TryGetValue(name, out var picture)) return picture;
        if (name.Length > 0) missing.Add(name);
        return null;
    }

    /// <summary>The first picture of that name, whatever its set.</summary>
    public Picture? FindInAnySet(string name)
    {
        foreach (var (path, picture) in pictures)
            if (path.AsSpan(path.IndexOf('/') + 1).SequenceEqual(name)) return picture;
        missing.Add(name);
        return null;
    }

    /// <summary>All pictures of one set by their name within it.</summary>
    public Dictionary<string, Picture> Set(string set) =>
        pictures.Where(p => p.Key.StartsWith(set + "/", StringComparison.Ordinal)).ToDictionary(p => p.Key[(set.Length + 1)..], p => p.Value);

    /// <summary>Adds a picture drawn by code, for tests and for parts that no drawing holds. The code runs in the background too, for each image.</summary>
    public Picture Add(string name, float width, float height, Action<SKCanvas> draw)
    {
        return pictures[name] = new(name, new(0, 0, width, height), Record);

        SKPicture Record()
        {
            using var recorder = new SKPictureRecorder();
            draw(recorder.BeginRecording(new(0, 0, width, height)));
            return recorder.EndRecording();
        }
    }

    public void Dispose()
    {
        images.Dispose();
        pack?.Dispose();
    }
}
