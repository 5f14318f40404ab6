namespace Quenmara;

/// <summary>The maps of the story: one for the introduction and one for each rift. They lie in this assembly as texts.</summary>
public static class StoryMaps
{
    /// <summary>The map of the player's chapter or rift, covered by fog.</summary>
    public static StoryMap Create(StoryInfo storyInfo)
    {
        uint? rift = storyInfo.IsRiftChapter() ? storyInfo.riftInfo.currentRift : (uint?)null;
        return new StoryMap(storyInfo, rift, Read(rift == null ? "Introduction" : $"Rift{rift}"));
    }

    static string Read(string name)
    {
        using var stream = typeof(StoryMaps).Assembly.GetManifestResourceStream($"{name}.map")
            ?? throw new FileNotFoundException($"There is no map {name}");
        return new StreamReader(stream).ReadToEnd();
    }
}
