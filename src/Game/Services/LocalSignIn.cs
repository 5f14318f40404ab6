using System.Security.Cryptography;

namespace Quenmara;

/// <summary>The device itself knows who plays: a key in its folder is the same player at every start.</summary>
public sealed class LocalSignIn(DeviceFolder folder, Uri server, Func<DateTime> getServerTime) : ISignIn, IDisposable
{
    public const string FileName = "identity.data";

    /// <summary>Without the key, the player is out of reach for ever.</summary>
    const string CopyName = "identity.copy.data";

    ECDsa? key;

    public string? UserId { get; private set; }
    public string UserName => Environment.UserName;

    public void SignIn(Action<bool> answer)
    {
        key ??= Load(FileName) ?? Load(CopyName) ?? ECDsa.Create(ECCurve.NamedCurves.nistP256);
        Keep(key);
        UserId = SignInCode.GetUserId(key);
        answer(true);
    }

    public void RequestCode(Action<string> answer) => answer(key == null ? "" : SignInCode.Create(key, SignInCode.GetServer(server), getServerTime()));

    ECDsa? Load(string name)
    {
        if (folder.Read(name) is not { } stored) return null;
        var key = ECDsa.Create();
        try
        {
            key.ImportPkcs8PrivateKey(stored, out _);
            return key;
        }
        catch (CryptographicException)
        {
            key.Dispose();
            folder.PutAside(name);
            return null;
        }
    }

    /// <summary>Writes whichever of the two files is missing.</summary>
    void Keep(ECDsa key)
    {
        foreach (string? name in new[] { FileName, CopyName })
            if (folder.Read(name) == null) folder.Write(name, key.ExportPkcs8PrivateKey());
    }

    public void Dispose() => key?.Dispose();
}
