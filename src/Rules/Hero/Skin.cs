namespace Quenmara;

/// <summary>What the hero looks like: the worn skin, or one that the player owns.</summary>
public sealed partial class Skin : IStringEncodable
{
    public uint id;
    public Type type;

    /// <summary>The skin's row in <see cref="SkinDescs"/>, the first one if it has none.</summary>
    public static uint FindSkinDescIndex(uint skinId) => (uint)Math.Max(0, Array.FindIndex(SkinDescs, desc => desc.id == skinId));

    public string EncodeAsString(uint levelInHierarchy) => new SaveWriter(levelInHierarchy).Add(id).Add((uint)type).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        id = reader.ReadNumber();
        type = (Type)reader.ReadNumber();
    }
}
