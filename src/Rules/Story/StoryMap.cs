namespace Quenmara;

/// <summary>The map of a chapter or rift, with what the player has found and used up on it.</summary>
public sealed class StoryMap
{
    public readonly StoryInfo storyInfo;

    /// <summary>None in the introduction.</summary>
    public readonly uint? rift;

    /// <summary>Those whose look has changed; whoever draws the map takes them out.</summary>
    public readonly HashSet<StoryTile> changedTiles = [];

    /// <summary>The chapter or rift has ended, and the next visit leads to a new map.</summary>
    public bool isOver;

    readonly Dictionary<(int x, int y), StoryTile> tiles;

    /// <param name="text">As assets/maps/README.md explains.</param>
    /// <exception cref="FormatException">Names what can't be read.</exception>
    public StoryMap(StoryInfo storyInfo, uint? rift, string text)
    {
        this.storyInfo = storyInfo;
        this.rift = rift;
        tiles = StoryMapReader.Read(this, text);
    }

    public IReadOnlyCollection<StoryTile> Tiles => tiles.Values;

    public StoryTile? GetTile((int x, int y) tilePosition) => tiles.GetValueOrDefault(tilePosition);
}
