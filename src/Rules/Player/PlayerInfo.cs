using System.Globalization;

namespace Quenmara;

/// <summary>Another player, as this one knows them.</summary>
public sealed class PlayerInfo : IStringEncodable
{
    public uint id;
    public string name = "";
    public uint level;

    public string EncodeAsString(uint levelInHierarchy) => $"{id}{StringUtil.LevelSeparator[levelInHierarchy]}{level}";

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var fields = str.Split(StringUtil.LevelSeparator[levelInHierarchy]);
        id = uint.Parse(fields[0], CultureInfo.InvariantCulture);
        level = uint.Parse(fields[1], CultureInfo.InvariantCulture);
    }
}
