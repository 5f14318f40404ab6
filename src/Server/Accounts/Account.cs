namespace Quenmara.Server;

/// <summary>
/// A player as the server knows him, beside the record that his game saves. The parent brought him into the game; the
/// told day is the last one whose places he knows; friends' points are those that have come since he asked last.
/// </summary>
public sealed record Account(
    uint Id, string UserId, string Code, string Source, string Name, uint Level, uint Guild, uint Parent, uint ToldDay, uint FriendVp);
