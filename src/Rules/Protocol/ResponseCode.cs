namespace Quenmara;

/// <summary>What a reply's code tells the game. Everything below 0 is a failure.</summary>
public static class ResponseCode
{
    public const int Done = 0;
    public const int BadRequest = -1;
    public const int UnknownPlayer = -2;

    /// <summary>The server's disk is full, or can't be written to.</summary>
    public const int NotKept = -3;

    public const int InvalidVersion = -101;

    /// <summary>Another game has gone on with this player.</summary>
    public const int RestartRequired = -102;
}
