namespace Quenmara;

/// <summary>What the hero looks like: the worn skin, or one that the player owns.</summary>
public sealed partial class Skin : IStringEncodable
{
    public uint id;
    public Type type;

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
