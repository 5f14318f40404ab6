/*
 * Reads a map in two passes: the ground, drawn as rows of letters, becomes tiles, and then each
 * content line puts one thing on a tile that must already exist. A comma tells the two kinds of
 * line apart, so they may be mixed in the text. Cells are counted from the hero's start, which is
 * (0, 0), with x growing to the right and y upwards.
 */
using static Quenmara.StoryTile.Ground;

namespace Quenmara;

/// <summary>Makes a map's tiles and their contents from its text.</summary>
static class StoryMapReader
{
    const char Comment = '#';
    const char Start = '@';
    const char Gap = ' ';

    public static Dictionary<(int x, int y), StoryTile> Read(StoryMap map, string text)
    {
        // Only the end is trimmed, since leading spaces place a row's letters. Empty lines and
        // those with just a comment go before rows are counted, so they leave no gap in the map.
        var lines = text.Split('\n').Select(line => line.Split(Comment)[0].TrimEnd()).Where(line => line != "")
            .ToLookup(line => line.Contains(','));
        var tiles = ReadGround([.. lines[false]])
            .ToDictionary(cell => cell.tilePosition, cell => new StoryTile(map, cell.tilePosition, cell.ground));
        foreach (string? line in lines[true]) AddContent(map, tiles, line);
        return tiles;
    }

    static IEnumerable<((int x, int y) tilePosition, StoryTile.Ground ground)> ReadGround(string[] lines)
    {
        int startingLine = Array.FindIndex(lines, line => line.Contains(Start));
        if (startingLine < 0) throw new FormatException($"The map has no '{Start}' where the hero begins");
        int startingColumn = lines[startingLine].IndexOf(Start);
        foreach (var (lineIndex, line) in lines.Index())
        {
            var (y, ground) = (startingLine - lineIndex, Meadow);
            foreach (var (column, letter) in line.Index().Where(place => place.Item != Gap))
            {
                int halfCells = column - startingColumn;
                // Neighbours in a row stand two columns apart, and each row is shifted by one
                // column against the next. So the column offset and y must be both even or both
                // odd.
                if (((halfCells ^ y) & 1) != 0) throw new FormatException($"The '{letter}' in row {y} stands between two cells");
                // The start has no letter for its ground and takes that of the last letter to its
                // left, or meadow if it is the first in its row.
                if (letter != Start) ground = GetGround(letter);
                // The shift rounds down below 0 too: in row 1 the offsets -1 and 1 give x = -1 and
                // x = 0. A division would give 0 for both, and ToDictionary throws on a cell that
                // comes twice.
                yield return ((halfCells >> 1, y), ground);
            }
        }
    }

    static StoryTile.Ground GetGround(char letter) => letter switch
    {
        '.' => Meadow,
        'w' => Wood,
        'h' => Hills,
        'r' => Ruins,
        's' => Sand,
        'l' => Lava,
        'i' => Snow,
        '~' => Water,
        'H' => Mountain,
        'W' => Thicket,
        'L' => Volcano,
        'I' => IcePeak,
        'S' => Mesa,
        _ => throw new FormatException($"There is no ground '{letter}'"),
    };

    /// <summary>
    /// A line names a cell, a kind and what the kind needs, as in "3,2 Enemy 7". The cell can't
    /// contain a space, as the words are split there.
    /// </summary>
    static void AddContent(StoryMap map, Dictionary<(int x, int y), StoryTile> tiles, string line)
    {
        string[] words = line.Split(Gap, StringSplitOptions.RemoveEmptyEntries);
        if (!tiles.TryGetValue(ReadCell(words[0]), out var tile)) throw new FormatException($"There is no tile for \"{line}\"");
        if (tile.storyTileExtension != null) throw new FormatException($"The tile holds two things: \"{line}\"");
        tile.storyTileExtension = ReadContent(words[1..]) ?? throw new FormatException($"There is no such content: \"{line}\"");
        tile.storyTileExtension.rift = map.rift;
    }

    /// <summary>
    /// The patterns fix the number of words as well: "Enemy" without its row matches none, and the
    /// null makes AddContent throw with the whole line.
    /// </summary>
    static StoryTileExtension? ReadContent(string[] words) => words switch
    {
        ["Enemy", var row] => new StoryTileEnemy(ReadNumber(row)),
        ["Chest", var row] => new StoryTileChest(ReadNumber(row)),
        ["ItemChest", var row] => new StoryTileItemChest(ReadNumber(row)),
        ["Stamina", var row] => new StoryTileStamina(ReadNumber(row)),
        ["CombatToken", var row] => new StoryTileCombatToken(ReadNumber(row)),
        ["MaxStamina"] => new StoryTileMaxStamina(),
        ["PowerCrystal", var type] => new StoryTilePowerCrystal(Read<StoryTilePowerCrystal.Type>(type)),
        ["Key", var type] => new StoryTileKey(Read<StoryTileGate.Type>(type)),
        ["Gate", var type, var orientation] => new StoryTileGate(Read<StoryTileGate.Type>(type), Read<StoryTileGate.Orientation>(orientation)),
        ["Fountain", var type] => new StoryTileFountain(Read<StoryTileFountain.Type>(type)),
        ["Note", var type, var cell] => new StoryTileNote(Read<StoryTileNote.Type>(type), ReadCell(cell)),
        ["Blocker"] => new StoryTileBlocker(),
        ["Portal", var type] => new StoryTilePortal(Read<StoryTilePortal.Type>(type)),
        _ => null,
    };

    /// <summary>
    /// Also reads the cell that a note points to. That one isn't looked up here;
    /// StoryManager.ReadNote passes over it if the map has no such tile.
    /// </summary>
    static (int x, int y) ReadCell(string word) =>
        word.Split(',') is [var x, var y]
            ? (int.Parse(x), int.Parse(y))
            : throw new FormatException($"This should be a cell: \"{word}\"");

    static uint ReadNumber(string word) => uint.Parse(word);

    /// <summary>
    /// Upper and lower case count, so a name has to be spelled as in the enum.
    /// </summary>
    static T Read<T>(string word) where T : struct, Enum =>
        Enum.TryParse<T>(word, out var value) ? value : throw new FormatException($"There is no {typeof(T).FullName} \"{word}\"");
}
