using System.Collections.Concurrent;
using System.Globalization;
using System.Security.Cryptography;

namespace Quenmara.Server;

/// <summary>Who may speak for whom: each player has one session, and each of its tokens opens one request.</summary>
public sealed class Sessions(ProtocolSettings protocol, bool servesDevelopers)
{
    sealed class Session(ulong id, string userId, string baseToken)
    {
        public readonly ulong id = id;
        public readonly string userId = userId;
        public readonly string baseToken = baseToken;

        /// <summary>Requests overtake one another, so the last numbers are remembered, not only the highest.</summary>
        readonly HashSet<uint> used = [];
        uint highest;

        /// <summary>The number that a token names by its last three digits, nearest to those that came before.</summary>
        public uint Nearest(uint lastDigits)
        {
            uint number = highest / 1000 * 1000 + lastDigits;
            if (number + 500 < highest) return number + 1000;
            return number > highest + 500 && number >= 1000 ? number - 1000 : number;
        }

        public bool Use(uint number)
        {
            if (number + Remembered < highest || !used.Add(number)) return false;
            highest = Math.Max(highest, number);
            if (used.Count > 2 * Remembered) used.RemoveWhere(old => old + Remembered < highest);
            return true;
        }
    }

    const int Remembered = 400;
    const int DerivedLength = 32;
    const int DigitCount = 3;

    readonly SecurityManager security = new(protocol, () => "");
    readonly ConcurrentDictionary<ulong, Session> sessions = new();
    readonly ConcurrentDictionary<string, ulong> sessionOfUser = new();

    /// <summary>Codes that were used. The game makes a new one each time, so they need not be kept for long.</summary>
    readonly ConcurrentDictionary<string, byte> usedCodes = new();

    /// <summary>The player who sent the form, none if that isn't proved. A code of the sign-in opens a session.</summary>
    public string? Authenticate(Form form, out (ulong Id, string Token) opened)
    {
        opened = default;
        string authCode = form["authCode"];
        if (authCode == "") return CheckToken(form);
        string userId = form["userId"];
        bool isProved = IsHash(form, "", authCode) && (authCode == protocol.ApplicationId ? IsSecretId(userId) : MaySpeakFor(SignInCode.Verify(authCode), userId) && UseCode(authCode));
        if (!isProved) return null;
        opened = Open(userId);
        return userId;
    }

    bool MaySpeakFor(string? signedIn, string userId) => signedIn == userId || servesDevelopers && signedIn != null && Player.IsFakeUserId(userId);

    /// <summary>A player whom the sign-in service refused has made up an id that only that device knows.</summary>
    static bool IsSecretId(string userId) => Player.IsFakeUserId(userId);

    bool UseCode(string code)
    {
        const int Most = 100_000;
        if (usedCodes.Count > Most) usedCodes.Clear();
        return usedCodes.TryAdd(code, 0);
    }

    (ulong, string) Open(string userId)
    {
        var session = new Session(BitConverter.ToUInt64(RandomNumberGenerator.GetBytes(sizeof(ulong))) | 1, userId, RandomNumberGenerator.GetString(protocol.CharSet, DerivedLength));
        sessions[session.id] = session;
        sessionOfUser.AddOrUpdate(userId, session.id, (_, before) =>
        {
            sessions.TryRemove(before, out var _);
            return session.id;
        });
        return (session.id, session.baseToken);
    }

    string? CheckToken(Form form)
    {
        string token = form["token"];
        if (!ulong.TryParse(form["sessionId"], NumberStyles.None, CultureInfo.InvariantCulture, out ulong id) || !sessions.TryGetValue(id, out var session)) return null;
        if (token.Length <= DigitCount + DerivedLength || !uint.TryParse(token.AsSpan(0, DigitCount), NumberStyles.None, CultureInfo.InvariantCulture, out uint digits)) return null;
        if (!uint.TryParse(token.AsSpan(DigitCount, token.Length - DigitCount - DerivedLength), NumberStyles.None, CultureInfo.InvariantCulture, out uint channel)) return null;
        if (!IsHash(form, form["sessionId"], token) ) return null;
        string userId = form.Has("userId") ? form["userId"] : session.userId;
        if (!MaySpeakFor(session.userId, userId)) return null;
        lock (session)
        {
            uint number = session.Nearest(digits);
            return security.GetToken(session.baseToken, number, channel) == token && session.Use(number) ? userId : null;
        }
    }

    bool IsHash(Form form, string sessionId, string credential) => security.GetHash(form.HashText, sessionId, credential) == form["hash"];
}
