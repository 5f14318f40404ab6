using System.Security.Cryptography;

namespace Quenmara;

/// <summary>The device itself knows who plays: a key in its folder is the same player at every start.</summary>
public sealed class LocalSignIn(DeviceFolder folder) : ISignIn, IDisposable
{
    const string FileName = "identity.data";

    ECDsa? key;

    public string? UserId { get; private set; }
    public string UserName => Environment.UserName;

    public void SignIn(Action<bool> answer)
    {
        key ??= Load() ?? Make();
        UserId = SignInCode.GetUserId(key);
        answer(true);
    }

    public void RequestCode(Action<string> answer) => answer(key == null ? "" : SignInCode.Create(key));

    ECDsa? Load()
    {
        if (folder.Read(FileName) is not { } stored) return null;
        var key = ECDsa.Create();
        try
        {
            key.ImportPkcs8PrivateKey(stored, out _);
            return key;
        }
        catch (CryptographicException)
        {
            key.Dispose();
            folder.PutAside(FileName);
            return null;
        }
    }

    ECDsa Make()
    {
        var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        folder.Write(FileName, key.ExportPkcs8PrivateKey());
        return key;
    }

    public void Dispose() => key?.Dispose();
}
