using System.Text.Json;

namespace Quenmara;

/// <summary>What every answer of the server carries. A negative code is a failure.</summary>
public abstract class ServerResponse
{
    /// <summary>How answers travel.</summary>
    public static readonly JsonSerializerOptions JsonOptions = new() { IncludeFields = true };

    public int code;
    public ulong sessionId;
    public string token = "";
}
