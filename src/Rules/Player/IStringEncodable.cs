namespace Quenmara;

/// <summary>
/// An object of the player's state that is saved as text. Its fields are joined by the separator of its nesting level,
/// its lists by the list separator of that level, and what it holds is written one level deeper.
/// </summary>
public interface IStringEncodable
{
    string EncodeAsString(uint levelInHierarchy);

    void DecodeFromString(string str, uint levelInHierarchy);
}
