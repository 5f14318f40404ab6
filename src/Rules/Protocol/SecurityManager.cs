using System.Security.Cryptography;
using System.Text;

namespace Quenmara;

/// <summary>Proves whose a request is: by a code of the sign-in service at first, then by single-use tokens of the server's session.</summary>
public sealed class SecurityManager(ProtocolSettings settings, Func<string> getAuthCode)
{
    /// <summary>What the server opened for this player.</summary>
    public sealed class Session
    {
        /// <summary>0 while there is none.</summary>
        public ulong id;

        public string? baseToken;

        /// <summary>How many single-use tokens were made of the base token.</summary>
        public uint tokenIter;
    }

    const int TokenLength = 32;
    const int HashedCredentialLength = 16;
    const int HashStringLength = 16;

    readonly string hashPrefix = settings.HashPrefix + settings.ApplicationId;
    Session session = new();

    /// <summary>Goes on with the session of the run before, where there was one.</summary>
    public void OnStart(Session? restartSession) => session = restartSession ?? new();

    /// <summary>What the next run in this process goes on with.</summary>
    public Session OnRestart() => session;

    /// <summary>Ends the form with the credential. Tells whether that was a code of the sign-in service.</summary>
    public bool AuthenticateRequest(RequestForm request, uint backendManagerUniqueId)
    {
        if (string.IsNullOrEmpty(session.baseToken))
        {
            string authCode = getAuthCode();
            request.AddCredential(authCode, "", "", GetHash(request.HashText, "", authCode));
            return true;
        }
        string sessionId = session.id.ToString(), token = GenerateSingleUseToken(backendManagerUniqueId);
        request.AddCredential("", sessionId, token, GetHash(request.HashText, sessionId, token));
        return false;
    }

    /// <summary>What "hash" must be for these values and this credential.</summary>
    public string GetHash(string hashText, string sessionId, string credential) =>
        GetSha256(hashPrefix + hashText + sessionId + credential[..Math.Min(credential.Length, HashedCredentialLength)])
            .Substring(settings.HashStringStart, HashStringLength);

    /// <summary>Takes the session that came with a reply; most replies bring none.</summary>
    public void SetSessionToken(ulong newSessionId, string? newBaseToken)
    {
        if (newSessionId != 0) session = new() { id = newSessionId, baseToken = CanMakeTokens(newBaseToken) ? newBaseToken : null };
    }

    /// <summary>With any other text the game stays with codes of the sign-in service.</summary>
    bool CanMakeTokens(string? baseToken) => baseToken?.Length >= TokenLength && baseToken.All(settings.CharSet.Contains);

    /// <summary>The next request uses a code of the sign-in service again.</summary>
    public void ResetToken()
    {
        session.baseToken = null;
        session.tokenIter = 0;
    }

    public string GenerateSingleUseToken(uint backendManagerUniqueId) =>
        GetToken(session.baseToken!, session.tokenIter++, backendManagerUniqueId);

    /// <summary>The token of a number; all sums wrap at 32 bits.</summary>
    public string GetToken(string baseToken, uint number, uint backendManagerUniqueId)
    {
        int entry = (int)(number % settings.IndexMulRemapping.Count);
        uint shift = settings.IndexAddRemapping[entry] + number * settings.IndexMulRemapping[entry];
        var window = (baseToken + baseToken).AsSpan((int)(shift % TokenLength), TokenLength);

        var token = new StringBuilder();
        token.Append($"{number % 1000:000}{backendManagerUniqueId}");
        foreach (char letter in window)
            token.Append(settings.CharSet[(int)(((uint)settings.CharSet.IndexOf(letter) + shift) % settings.CharSet.Length)]);
        return token.ToString();
    }

    public static string GetSha256(string input) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(input)));
}
