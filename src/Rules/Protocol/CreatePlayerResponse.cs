namespace Quenmara;

public sealed class CreatePlayerResponse : ServerResponse
{
    /// <summary>The id under which the new player is then loaded.</summary>
    public string userId = "";
}
