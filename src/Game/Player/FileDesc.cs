using System.Security.Cryptography;

namespace Quenmara;

/// <summary>One of the device's files: its name, its format's version, and what its key is made of.</summary>
public sealed record FileDesc(string name, uint version, string prefix, byte[] salt)
{
    const int Iterations = 2;

    /// <summary>The cipher and the start of its chain. The files are kept from curious eyes, not from attackers.</summary>
    public (Rijndael Cipher, byte[] Start) GetCipher(string applicationId)
    {
        byte[] key = Rfc2898DeriveBytes.Pbkdf2(
            prefix + name + applicationId, salt, Iterations, HashAlgorithmName.SHA1, Rijndael.KeyLength + Rijndael.BlockLength);
        return (new(key.AsSpan(0, Rijndael.KeyLength)), key[Rijndael.KeyLength..]);
    }
}
