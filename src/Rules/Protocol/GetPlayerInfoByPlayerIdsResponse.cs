/*
 * Lists players with id, name, level and rank.
 */
namespace Quenmara;

public sealed class GetPlayerInfoByPlayerIdsResponse : ServerResponse
{
    /// <summary>
    /// Inside the response this name hides Quenmara.PlayerInfo.
    /// </summary>
    public sealed class PlayerInfo
    {
        public uint playerId;
        public string name = "";
        public uint lvl;
        public string rank = "";
    }

    public List<PlayerInfo> playerInfo = [];
}
