namespace Quenmara;

/// <summary>Something that happened to the player while the game was away; applied in the order of the ids.</summary>
public sealed class QueueMessage : IComparable<QueueMessage>
{
    /// <summary>Stands first in the content; its values follow.</summary>
    public enum Type : uint { RankingSummary = 1, NewReferredFriend = 2, VpOfReferredFriends = 3 }

    public uint id;
    public string content = "";

    public int CompareTo(QueueMessage? other) => id.CompareTo(other?.id ?? 0);
}
