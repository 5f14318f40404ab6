using System.Collections.Concurrent;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Quenmara.Server;

/// <summary>Each player has one session, and each of its tokens opens one request.</summary>
public sealed class Sessions(ProtocolSettings protocol, TimeProvider time)
{
    const int DerivedLength = 32;
    const int DigitCount = 3;
    static readonly TimeSpan Lifetime = TimeSpan.FromHours(1);

    readonly SecurityManager security = new(protocol, () => "");
    readonly ConcurrentDictionary<ulong, Session> sessions = new();
    readonly ConcurrentDictionary<string, ulong> sessionOfUser = new();

    /// <summary>Ends the session that the player had.</summary>
    public (ulong Id, string Token) Open(string userId)
    {
        var session = new Session(BitConverter.ToUInt64(RandomNumberGenerator.GetBytes(sizeof(ulong))) | 1, userId, RandomNumberGenerator.GetString(protocol.CharSet, DerivedLength))
        {
            lastUse = time.GetTimestamp(),
        };
        sessions[session.id] = session;
        sessionOfUser.AddOrUpdate(userId, session.id, (_, before) =>
        {
            sessions.TryRemove(before, out var _);
            return session.id;
        });
        return (session.id, session.baseToken);
    }

    /// <summary>A game that is still there signs in again.</summary>
    public void ForgetIdle()
    {
        foreach (var session in sessions.Values.Where(session => time.GetElapsedTime(session.lastUse) > Lifetime))
        {
            sessions.TryRemove(session.id, out _);
            sessionOfUser.TryRemove(new(session.userId, session.id));
        }
    }

    /// <summary>The player whose session the form's token belongs to, none if it doesn't fit or was used before.</summary>
    public string? FindOwner(Form form)
    {
        string token = form["token"];
        if (!ulong.TryParse(form["sessionId"], NumberStyles.None, CultureInfo.InvariantCulture, out ulong id) || !sessions.TryGetValue(id, out var session)) return null;
        if (token.Length <= DigitCount + DerivedLength || !uint.TryParse(token.AsSpan(0, DigitCount), NumberStyles.None, CultureInfo.InvariantCulture, out uint digits)) return null;
        if (!uint.TryParse(token.AsSpan(DigitCount, token.Length - DigitCount - DerivedLength), NumberStyles.None, CultureInfo.InvariantCulture, out uint channel)) return null;
        if (!IsHash(form, form["sessionId"], token)) return null;
        lock (session)
        {
            uint number = session.Nearest(digits);
            if (!AreSame(security.GetToken(session.baseToken, number, channel), token) || !session.Use(number)) return null;
            session.lastUse = time.GetTimestamp();
            return session.userId;
        }
    }

    public bool IsHash(Form form, string sessionId, string credential) => AreSame(security.GetHash(form.HashText, sessionId, credential), form["hash"]);

    /// <summary>Takes the same time wherever the texts differ, which would help to guess them.</summary>
    static bool AreSame(string a, string b) => CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(a), Encoding.UTF8.GetBytes(b));
}
