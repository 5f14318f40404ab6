namespace Quenmara;

/// <summary>A gem in an item's socket; level 0 is an empty one.</summary>
public sealed class Gem : IStringEncodable
{
    public uint level;
    public Element.ElementType type;

    public string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy).Add(level).Add((uint)type).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        level = reader.ReadNumber();
        type = (Element.ElementType)reader.ReadNumber();
    }
}
