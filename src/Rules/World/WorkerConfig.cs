/*
 * Holds two worker counts and turns them into a save string and back, current before previous in
 * both directions.
 */
namespace Quenmara;

/// <summary>The workers that a region's current and previous ranks give one generator.</summary>
public sealed class WorkerConfig : IStringEncodable
{
    public uint current;
    public uint previous;

    public void Set(uint current, uint previous)
    {
        this.current = current;
        this.previous = previous;
    }

    public string EncodeAsString(uint levelInHierarchy) =>
        new SaveWriter(levelInHierarchy).Add(current).Add(previous).ToString();

    public void DecodeFromString(string str, uint levelInHierarchy)
    {
        var reader = new SaveReader(str, levelInHierarchy);
        // Arguments are evaluated from left to right, so the first number read becomes current.
        Set(reader.ReadNumber(), reader.ReadNumber());
    }
}
