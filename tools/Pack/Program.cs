// Records the game's drawings into one pack: Pack ART-FOLDER FIGURES-FOLDER OUT-FILE.
// The pack is a count, then for each picture its name (SET/Name), its box, length and recorded bytes.
using System.Collections.Concurrent;
using Quenmara.Tools;

const string FigureSet = "Figures";

var (art, figures, outFile) = (args[0], args[1], args[2]);
var drawings = new ConcurrentBag<Drawing>();
// A file is in here once for each of its drawings that failed, so its error can be printed several
// times.
var unreadable = new ConcurrentBag<string>();

Parallel.ForEach(Files(art), file => Keep(file, GroupedFile.RecordArt(NameOf(file), file)));
Parallel.ForEach(Files(figures), file => Keep(file, GroupedFile.RecordFigure(FigureSet, file)));

foreach (string file in unreadable) Console.Error.WriteLine($"{file}: error PACK1: this drawing can't be read");
// One unreadable drawing is enough to end here, before the old pack is touched.
if (!unreadable.IsEmpty) return 1;

Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(outFile))!);
// The pack grows under another name and is moved once the writer is closed, so a run that breaks
// off leaves no half pack at outFile.
string unfinished = outFile + ".new";
using (var writer = new BinaryWriter(File.Create(unfinished)))
{
    writer.Write(drawings.Count);
    // The bag's order depends on the threads; sorting makes it the same in every run.
    foreach (var drawing in drawings.OrderBy(drawing => drawing.Name, StringComparer.Ordinal)) drawing.Write(writer);
}
File.Move(unfinished, outFile, overwrite: true);
Console.WriteLine($"{drawings.Count} drawings packed, {new FileInfo(outFile).Length >> 10} KB");
return 0;

static string[] Files(string folder) => Directory.GetFiles(folder, "*.svg", SearchOption.AllDirectories);

// ART/Hall/Wall.svg becomes Hall/Wall, with forward slashes on every system.
string NameOf(string file) => Path.ChangeExtension(Path.GetRelativePath(art, file), null).Replace('\\', '/');

void Keep(string file, IEnumerable<Drawing?> recorded)
{
    foreach (var drawing in recorded)
        if (drawing == null) unreadable.Add(file);
        else drawings.Add(drawing);
}
