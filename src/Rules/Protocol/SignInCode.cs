using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;

namespace Quenmara;

/// <summary>
/// Proves to one server, once and for a few minutes, who plays. It is written as a random part, the time, the server as the
/// game reaches it, the player's public key, and a signature over the first three. The player's id follows from the key, so
/// nobody can speak for another.
/// </summary>
public sealed record SignInCode(string UserId, string Random, uint Time, string Server)
{
    const int RandomLength = 16;
    const int IdLength = 32;

    public static string Create(ECDsa key, string server, DateTime now)
    {
        string signed = $"{Encode(RandomNumberGenerator.GetBytes(RandomLength))}.{DateUtil.DateTimeToSeconds(now)}.{Encode(Encoding.UTF8.GetBytes(server))}";
        return $"{signed}.{Encode(key.ExportSubjectPublicKeyInfo())}.{Encode(key.SignData(Encoding.UTF8.GetBytes(signed), HashAlgorithmName.SHA256))}";
    }

    /// <summary>The host and the port of a server's address.</summary>
    public static string GetServer(Uri address) => $"{address.Host}:{address.Port}";

    /// <summary>The id that belongs to a key.</summary>
    public static string GetUserId(ECDsa key) => GetUserId(key.ExportSubjectPublicKeyInfo());

    static string GetUserId(byte[] publicKey) => "q" + Convert.ToHexStringLower(SHA256.HashData(publicKey))[..IdLength];

    /// <summary>None if the signature doesn't fit. Whether the code is for this server, and new, is the caller's to ask.</summary>
    public static SignInCode? Read(string code)
    {
        try
        {
            if (code.Split('.') is not [var random, var time, var server, var publicKey, var signature]) return null;
            byte[] key = Decode(publicKey), signed = Encoding.UTF8.GetBytes($"{random}.{time}.{server}");
            using var verifier = ECDsa.Create();
            verifier.ImportSubjectPublicKeyInfo(key, out _);
            return verifier.VerifyData(signed, Decode(signature), HashAlgorithmName.SHA256)
                ? new(GetUserId(key), random, uint.Parse(time), Encoding.UTF8.GetString(Decode(server)))
                : null;
        }
        catch (Exception e) when (e is FormatException or OverflowException or CryptographicException)
        {
            return null;
        }
    }

    static string Encode(byte[] part) => Base64Url.EncodeToString(part);

    static byte[] Decode(string part) => Base64Url.DecodeFromUtf8(Encoding.UTF8.GetBytes(part));
}
