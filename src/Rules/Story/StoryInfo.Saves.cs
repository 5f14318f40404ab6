/*
 * Turns the story's progress into one text and back. The values are written without names, so the
 * decoders have to read them in the order in which EncodeAsString adds them. The current layout
 * and the older one share their beginning and end, which DecodeBelongings and DecodePlace take
 * from the same reader, one after the other; the chapter and the rift stand between them in the
 * current one.
 */
namespace Quenmara;

public sealed partial class StoryInfo
{
    public string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy)
        .Add(staminaGenerator)
        .Add(powerCrystalCount)
        .Add(keyCount)
        .Add((uint)currentChapter)
        .Add(riftInfo)
        .Add(currentStoryQuest)
        .Add(EncodeTile(currentStoryTile))
        .Add(string.Join(StringUtil.ListLevelSeparator[levelInHierarchy], completedStoryTiles.Select(EncodeTile)))
        .ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        if (Patch.Execute(this, str, levelInHierarchy)) return;
        var reader = new SaveReader(str, levelInHierarchy);
        DecodeBelongings(reader);
        // Saved as a number, so the order of the enum's members is part of the format.
        currentChapter = (Chapter)reader.ReadNumber();
        reader.ReadInto(riftInfo);
        DecodePlace(reader);
    }

    /// <summary>Reads the layout from before version 0.12.0, which knew no rifts.</summary>
    public void DecodeFromString_0(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        DecodeBelongings(reader);
        currentChapter = Chapter.Introduction;
        DecodePlace(reader);
    }

    void DecodeBelongings(SaveReader reader)
    {
        reader.ReadInto(staminaGenerator);
        reader.ReadInto(powerCrystalCount);
        reader.ReadInto(keyCount);
    }

    void DecodePlace(SaveReader reader)
    {
        reader.ReadInto(currentStoryQuest);
        currentStoryTile = DecodeTile(reader.ReadText());
        // The set stays the same object, so tiles from before the decoding have to go first.
        completedStoryTiles.Clear();
        completedStoryTiles.UnionWith(reader.ReadTexts().Select(DecodeTile));
    }

    public static string EncodeTile((int x, int y) tile) => $"{tile.x}{StringUtil.TupleSeparator}{tile.y}";

    /// <summary>
    /// Anything but two whole numbers throws, an empty text included.
    /// </summary>
    public static (int x, int y) DecodeTile(string text) =>
        text.Split(StringUtil.TupleSeparator) is [var x, var y]
        && int.TryParse(x, out int column) && int.TryParse(y, out int row)
            ? (column, row)
            : throw new FormatException($"This should be a story tile: \"{text}\"");
}
