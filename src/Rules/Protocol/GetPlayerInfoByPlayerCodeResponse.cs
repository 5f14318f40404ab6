/*
 * Answers with one player's id, name, level and rank.
 */
namespace Quenmara;

public sealed class GetPlayerInfoByPlayerCodeResponse : ServerResponse
{
    public uint playerId;
    public string name = "";
    public uint lvl;
    public string rank = "";
}
