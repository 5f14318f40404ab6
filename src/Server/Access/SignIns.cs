using System.Net;

namespace Quenmara.Server;

/// <summary>Accepts the codes of the sign-in service: only those made for this server, in these minutes, and each once.</summary>
public sealed class SignIns(ServerSettings settings, Database database, ILogger log)
{
    /// <summary>In seconds, also for clocks that differ.</summary>
    public const uint Lifetime = 300;

    /// <summary>Real ones have half of it.</summary>
    const int LongestCode = 500;

    readonly string? publicServer = settings.PublicAddress == null ? null : SignInCode.GetServer(settings.PublicAddress);
    bool hasWarned;

    /// <summary>The player who made the code, none if it isn't accepted.</summary>
    public async Task<string?> Accept(string text, ConnectionInfo connection)
    {
        if (text.Length > LongestCode || SignInCode.Read(text) is not { } code) return null;
        uint now = DateUtil.DateTimeToSeconds(settings.Now);
        if (code.Time + Lifetime < now || code.Time > now + Lifetime || !IsThisServer(code.Server, connection)) return null;
        return await database.Write(players => players.UseSignIn($"{code.UserId}.{code.Random}", now)) ? code.UserId : null;
    }

    /// <summary>What a player sends to another server must not open the door here.</summary>
    bool IsThisServer(string server, ConnectionInfo connection)
    {
        var address = connection.LocalIpAddress!;
        if (address.IsIPv4MappedToIPv6) address = address.MapToIPv4();
        if (server == publicServer || server == new IPEndPoint(address, connection.LocalPort).ToString()) return true;
        if (IPAddress.IsLoopback(address) && server == $"localhost:{connection.LocalPort}") return true;
        Warn(server);
        return false;
    }

    /// <summary>Once: whoever runs the server may not have thought of it.</summary>
    void Warn(string server)
    {
        if (hasWarned || Uri.CheckHostName(server.Split(':')[0]) == UriHostNameType.Unknown) return;
        hasWarned = true;
        log.LogWarning("Somebody calls this server {Server} and can't sign in. If that is its name, start it with --public http://{Name}", server, server);
    }
}
