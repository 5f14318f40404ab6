namespace Quenmara;

/// <summary>What a game can ask of the server: the name that each form begins with, and the address that all share.</summary>
public static class Operation
{
    /// <summary>Ends the address of a server, as the game is told it.</summary>
    public const string Root = "/api/";

    /// <summary>Follows the root.</summary>
    public const string Path = "prod/index.php";

    public const string CreatePlayer = nameof(CreatePlayer);
    public const string LoadPlayer = nameof(LoadPlayer);
    public const string SavePlayer = nameof(SavePlayer);
    public const string GetPlayerInfoByPlayerCode = nameof(GetPlayerInfoByPlayerCode);
    public const string GetPlayerInfoByPlayerIds = nameof(GetPlayerInfoByPlayerIds);
    public const string GetQueueAndStatusMessages = nameof(GetQueueAndStatusMessages);
    public const string GetRanking = nameof(GetRanking);
    public const string GetNews = nameof(GetNews);
    public const string SetSource = nameof(SetSource);
    public const string Log = nameof(Log);
    public const string LogCombat = nameof(LogCombat);
}
