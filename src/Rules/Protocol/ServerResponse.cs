namespace Quenmara;

/// <summary>What every answer of the server carries. A negative code is a failure.</summary>
public abstract class ServerResponse
{
    public int code;
    public ulong sessionId;
    public string token = "";
}
