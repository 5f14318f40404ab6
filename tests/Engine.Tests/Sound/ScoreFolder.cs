/*
 * Writes named score texts as .json files into a fresh temporary directory and deletes it with its
 * contents on disposal.
 */
namespace Quenmara.Tests;

/// <summary>A folder of scores that a test writes.</summary>
public sealed class ScoreFolder : IDisposable
{
    public readonly string path = Directory.CreateTempSubdirectory("scores").FullName;

    public ScoreFolder(params (string Name, string Text)[] scores)
    {
        // Written first, so a score named instruments in the list replaces it.
        Write("instruments", "{}");
        foreach (var (name, text) in scores) Write(name, text);
    }

    public void Dispose() => Directory.Delete(path, recursive: true);

    void Write(string name, string text) => File.WriteAllText(Path.Combine(path, name + ".json"), text);
}
