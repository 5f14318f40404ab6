using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;

namespace Quenmara;

/// <summary>
/// A one-time code that proves who plays: a random part, the player's public key, and a signature over the random part.
/// The player's id follows from the key, so nobody can speak for another.
/// </summary>
public static class SignInCode
{
    const int RandomLength = 16;
    const int IdLength = 32;

    public static string Create(ECDsa key)
    {
        var random = RandomNumberGenerator.GetBytes(RandomLength);
        return string.Join('.', new[] { random, key.ExportSubjectPublicKeyInfo(), key.SignData(random, HashAlgorithmName.SHA256) }.Select(part => Base64Url.EncodeToString(part)));
    }

    /// <summary>The id that belongs to a key.</summary>
    public static string GetUserId(ECDsa key) => GetUserId(key.ExportSubjectPublicKeyInfo());

    static string GetUserId(byte[] publicKey) => "q" + Convert.ToHexStringLower(SHA256.HashData(publicKey))[..IdLength];

    /// <summary>The id of the player who made the code, none for anything else.</summary>
    public static string? Verify(string code)
    {
        try
        {
            if (code.Split('.') is not [var random, var publicKey, var signature]) return null;
            var key = Decode(publicKey);
            using var verifier = ECDsa.Create();
            verifier.ImportSubjectPublicKeyInfo(key, out _);
            return verifier.VerifyData(Decode(random), Decode(signature), HashAlgorithmName.SHA256) ? GetUserId(key) : null;
        }
        catch (Exception e) when (e is FormatException or CryptographicException)
        {
            return null;
        }
    }

    static byte[] Decode(string part) => Base64Url.DecodeFromUtf8(Encoding.UTF8.GetBytes(part));
}
