/*
 * Checks the block cipher against one known result for a 32-byte key and block, and then that
 * chained blocks decrypt to what went in.
 */
namespace Quenmara.Tests;

public sealed class RijndaelTests
{
    readonly Rijndael cipher = new(Convert.FromHexString("2b7e151628aed2a6abf7158809cf4f3c762e7160f38b4da56a784d9045190cfe"));

    [Fact]
    public void A_known_block()
    {
        byte[] block = Convert.FromHexString("3243f6a8885a308d313198a2e03707344a4093822299f31d0082efa98ec4e6c8");
        cipher.Encrypt(block);
        Assert.Equal("A49406115DFB30A40418AAFA4869B7C6A886FF31602A7DD19C889DC64F7E4E7A", Convert.ToHexString(block));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(32)]
    [InlineData(1000)] // the last block is partly used
    public void A_chain_comes_back_with_its_filling(int length)
    {
        // The length is the seed, so each case uses the same bytes in every run.
        var random = new Random(length);
        byte[] data = new byte[length], start = new byte[Rijndael.BlockLength];
        random.NextBytes(data);
        random.NextBytes(start);
        byte[] back = cipher.DecryptChain(cipher.EncryptChain(data, start), start);
        Assert.Equal(data, back[..length]);
        // With 32-byte blocks, 1000 bytes fill 31 and put 8 into the last, which leaves 24 bytes
        // that must be zero.
        Assert.All(back[length..], filling => Assert.Equal(0, filling));
    }
}
