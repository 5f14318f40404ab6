/*
 * Keeps an id, a name and a level, of which only the id and the level are saved.
 */
namespace Quenmara;

/// <summary>Another player, as this one knows them.</summary>
public sealed class PlayerInfo : IStringEncodable
{
    public uint id;
    public string name = "";
    public uint level;

    public string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy).Add(id).Add(level).ToString();

    /// <summary>
    /// Reads in the order in which EncodeAsString writes; the name keeps its value.
    /// </summary>
    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        id = reader.ReadNumber();
        level = reader.ReadNumber();
    }
}
