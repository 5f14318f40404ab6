namespace Quenmara;

/// <summary>Something that happened to the player while the game was away; applied in the order of the ids.</summary>
public sealed class QueueMessage : IComparable<QueueMessage>
{
    public uint id;
    public string content = "";

    public int CompareTo(QueueMessage? other) => id.CompareTo(other?.id ?? 0);
}
