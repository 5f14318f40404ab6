namespace Quenmara;

/// <summary>The building that raises the victory points of combats and regions.</summary>
public sealed class WarRoom : IStringEncodable
{
    public uint level;

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
