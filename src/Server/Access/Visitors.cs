using System.Net;
using System.Net.Sockets;

namespace Quenmara.Server;

/// <summary>Finds out who asks, and sends away those who ask too often.</summary>
public sealed class Visitors(ServerSettings settings, Database database, ILogger log)
{
    const int LongestUserId = 64;

    readonly Sessions sessions = new(settings.Protocol, settings.Time);
    readonly SignIns signIns = new(settings, database, log);
    readonly Throttle requests = new(settings.Time, settings.Requests);
    readonly Throttle signInsOfAddress = new(settings.Time, settings.SignIns);
    readonly Throttle strangersOfAddress = new(settings.Time, settings.UnprovedRequests);
    readonly Throttle newPlayersOfAddress = new(settings.Time, settings.NewPlayers);

    /// <summary>Some questions need no proof. Whoever asks could claim to be anybody, so only his address counts.</summary>
    public void AdmitStranger(ConnectionInfo connection) => Allow(strangersOfAddress, GetAddress(connection));

    public void AdmitNewPlayer(ConnectionInfo connection) => Allow(newPlayersOfAddress, GetAddress(connection));

    /// <summary>The player who has proved to be the sender. Only his own requests count against him.</summary>
    /// <exception cref="RefusedException">It isn't proved, or he asks too often.</exception>
    public async Task<string> Admit(Form form, ConnectionInfo connection)
    {
        string userId = form["userId"];
        if (form["authCode"] != "") Allow(signInsOfAddress, GetAddress(connection));
        if (userId.Length > LongestUserId || !await IsProved(form, userId, connection)) throw new RefusedException(HttpStatusCode.Unauthorized);
        Allow(requests, userId);
        return userId;
    }

    async Task<bool> IsProved(Form form, string userId, ConnectionInfo connection)
    {
        string authCode = form["authCode"];
        if (authCode == "") return sessions.FindOwner(form) is { } owner && MaySpeakFor(owner, userId);
        if (!sessions.IsHash(form, "", authCode)) return false;
        return authCode == settings.Protocol.ApplicationId
            ? Player.IsFakeUserId(userId) // whom the sign-in service refused has made up an id, which only that device knows
            : await signIns.Accept(authCode, connection) is { } signedIn && MaySpeakFor(signedIn, userId);
    }

    bool MaySpeakFor(string signedIn, string userId) => signedIn == userId || settings.ServesDevelopers && Player.IsFakeUserId(userId);

    public (ulong Id, string Token) OpenSession(string userId) => sessions.Open(userId);

    static void Allow(Throttle throttle, string who)
    {
        if (!throttle.Allows(who)) throw new RefusedException(HttpStatusCode.TooManyRequests);
    }

    /// <summary>Whoever has an IPv6 address has a whole network of them.</summary>
    static string GetAddress(ConnectionInfo connection)
    {
        const int NetworkLength = 8;
        var address = connection.RemoteIpAddress!;
        return address.AddressFamily == AddressFamily.InterNetworkV6 && !address.IsIPv4MappedToIPv6
            ? Convert.ToHexString(address.GetAddressBytes()[..NetworkLength])
            : address.MapToIPv4().ToString();
    }

    public void ForgetIdle()
    {
        sessions.ForgetIdle();
        foreach (var throttle in new[] { requests, signInsOfAddress, strangersOfAddress, newPlayersOfAddress }) throttle.ForgetIdle();
    }
}
