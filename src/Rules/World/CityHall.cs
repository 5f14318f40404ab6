namespace Quenmara;

/// <summary>The building whose level limits the others.</summary>
public sealed class CityHall : IStringEncodable
{
    public uint level = 1;

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }
}
