namespace Quenmara;

/// <summary>The player's duels: tickets, and what is left until the next chest.</summary>
public sealed class PvpInfo : IStringEncodable
{
    public readonly PvpTicketGenerator pvpTicketGenerator = new();
    public uint combatWithoutChestCount;
    public uint winWithoutChestCount;
    public BotPvp.Difficulty currentDifficulty;
    public uint combatLobbyTip;

    public string EncodeAsString(uint levelInHierarchy) => "";

    public void DecodeFromString(string str, uint levelInHierarchy) { }

    public void Load(DateTime now) { }
}
