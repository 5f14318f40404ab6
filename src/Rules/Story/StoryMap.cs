namespace Quenmara;

/// <summary>The map of a chapter or rift, with what the player has found and used up on it.</summary>
public sealed class StoryMap
{
    const char StartingTile = '@';

    public readonly StoryInfo storyInfo;

    /// <summary>Those whose look has changed; whoever draws the map takes them out.</summary>
    public readonly HashSet<StoryTile> changedTiles = [];

    /// <summary>The chapter or rift has ended, and the next visit leads to a new map.</summary>
    public bool isOver;

    readonly Dictionary<(int x, int y), StoryTile> tiles = [];

    /// <summary>
    /// The drawing has a character for each cell (see <see cref="GetGround"/>) and spaces between them, the odd rows one
    /// character further right. The cell marked @ is (0, 0).
    /// </summary>
    /// <exception cref="FormatException">Names what can't be read.</exception>
    public StoryMap(
        StoryInfo storyInfo, uint? rift, string drawing, params ReadOnlySpan<(int x, int y, StoryTileExtension content)> contents)
    {
        this.storyInfo = storyInfo;
        var lines = drawing.Split('\n');
        var startingLine = Array.FindIndex(lines, line => line.Contains(StartingTile));
        var startingColumn = lines[startingLine].IndexOf(StartingTile);
        foreach (var (lineIndex, line) in lines.Index())
            foreach (var (column, character) in line.TrimEnd().Index())
                if (character != ' ') AddTile(column - startingColumn, startingLine - lineIndex, character);

        foreach (var (x, y, content) in contents)
        {
            content.rift = rift;
            var tile = GetTile((x, y)) ?? throw new FormatException($"There is no tile ({x}, {y}) for a {content.GetType().Name}");
            if (tile.storyTileExtension != null) throw new FormatException($"The tile ({x}, {y}) holds two things");
            tile.storyTileExtension = content;
        }
    }

    public IReadOnlyCollection<StoryTile> Tiles => tiles.Values;

    public StoryTile? GetTile((int x, int y) tilePosition) => tiles.GetValueOrDefault(tilePosition);

    void AddTile(int halfCells, int y, char character)
    {
        var shift = y & 1;
        if ((halfCells & 1) != shift) throw new FormatException($"The '{character}' in row {y} stands between two cells");
        var tilePosition = ((halfCells - shift) / 2, y);
        tiles.Add(tilePosition, new StoryTile(this, tilePosition, GetGround(character)));
    }

    static StoryTile.Ground GetGround(char character) => character switch
    {
        StartingTile or '.' => StoryTile.Ground.Meadow,
        'w' => StoryTile.Ground.Wood,
        'h' => StoryTile.Ground.Hills,
        'r' => StoryTile.Ground.Ruins,
        's' => StoryTile.Ground.Sand,
        'l' => StoryTile.Ground.Lava,
        'i' => StoryTile.Ground.Snow,
        '~' => StoryTile.Ground.Water,
        '#' => StoryTile.Ground.Blocked,
        _ => throw new FormatException($"There is no ground '{character}'"),
    };
}
