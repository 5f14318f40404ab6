using System.Collections.Concurrent;
using Quenmara.Engine.Synthesis;

namespace Quenmara.Engine;

/// <summary>All sounds of a folder by name.</summary>
public sealed class SoundBook
{
    readonly List<Sound> sounds;
    readonly Dictionary<string, Sound> byName;

    public SoundBook(string folder)
    {
        var scores = new DirectoryInfo(folder).GetFiles("*.json").OrderBy(file => file.Length);
        var names = scores.Select(file => Path.GetFileNameWithoutExtension(file.Name)).Where(name => name != ScoreReader.SharedInstruments);
        sounds = [.. names.Select(name => new Sound(folder, name))];
        byName = sounds.ToDictionary(sound => sound.Name);
    }

    public IReadOnlyList<Sound> All => sounds;

    public Sound this[string name] => byName.GetValueOrDefault(name) ?? throw new KeyNotFoundException($"There is no sound {name}");

    /// <summary>The clips of a list, which are numbered from 0: "writing0", "writing1".</summary>
    public Sound[] List(string name)
    {
        var list = new List<Sound> { this[name + 0] };
        while (byName.TryGetValue(name + list.Count, out var next)) list.Add(next);
        return [.. list];
    }

    /// <summary>Renders all effects in the background on a few cores, short ones first: they are the common ones.</summary>
    public Task PrepareEffects()
    {
        var inOrder = Partitioner.Create(sounds, EnumerablePartitionerOptions.NoBuffering);
        var fewCores = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 4) };
        return Task.Run(() => Parallel.ForEach(inOrder, fewCores, sound =>
        {
            if (!sound.IsSong) sound.Take();
        }));
    }
}
