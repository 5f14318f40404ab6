// Records every drawing below a folder into one pack: Pack ART-FOLDER OUT-FILE.
// The pack is a count, then for each picture its name (SET/Name), width, height, length and recorded bytes.
using SkiaSharp;
using Svg.Skia;

var (folder, outFile) = (args[0], args[1]);
var files = Directory.GetFiles(folder, "*.svg", SearchOption.AllDirectories).Order(StringComparer.Ordinal).ToArray();
var pictures = new (SKRect Box, byte[] Data)[files.Length];
var unreadable = new System.Collections.Concurrent.ConcurrentBag<string>();

Parallel.For(0, files.Length, i =>
{
    using var svg = new SKSvg();
    if (svg.Load(files[i]) is not { } picture) { unreadable.Add(files[i]); return; }
    using var data = picture.Serialize();
    pictures[i] = (picture.CullRect, data.ToArray());
});
foreach (var file in unreadable) Console.Error.WriteLine($"{file}: error PACK1: this drawing can't be read");
if (!unreadable.IsEmpty) return 1;

Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(outFile))!);
var unfinished = outFile + ".new";
using (var writer = new BinaryWriter(File.Create(unfinished)))
{
    writer.Write(files.Length);
    for (int i = 0; i < files.Length; i++)
    {
        writer.Write(Path.ChangeExtension(Path.GetRelativePath(folder, files[i]), null).Replace('\\', '/'));
        writer.Write(pictures[i].Box.Width);
        writer.Write(pictures[i].Box.Height);
        writer.Write(pictures[i].Data.Length);
        writer.Write(pictures[i].Data);
    }
}
File.Move(unfinished, outFile, overwrite: true);
Console.WriteLine($"{files.Length} drawings packed, {new FileInfo(outFile).Length >> 10} KB");
return 0;
