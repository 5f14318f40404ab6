/*
 * Enciphers and deciphers bytes with Rijndael, one block at a time or in a chain. The static
 * constructor computes the substitution tables once, and each instance expands its key into 15
 * round keys that don't change afterwards. Encrypt and Decrypt work on a block in place, with the
 * steps of one undoing those of the other in reverse. The chain methods combine each block with
 * the enciphered one before it, and the first with the start, so both directions need the same key
 * and start.
 */
namespace Quenmara;

/// <summary>Rijndael with blocks and keys of 256 bits, which the device's files are written with. (AES is its sibling with blocks of 128.)</summary>
public sealed class Rijndael
{
    public const int BlockLength = 32;
    public const int KeyLength = 32;

    const int Columns = 8;
    const int Rounds = 14;

    static readonly byte[] Box = new byte[256];
    static readonly byte[] InverseBox = new byte[256];

    /// <summary>How far each row of a block turns.</summary>
    static readonly int[] RowShifts = [0, 1, 3, 4];

    /// <summary>
    /// One key before the first round and one after each of the 14: 32 * 15 = 480 bytes.
    /// </summary>
    readonly byte[] roundKeys = new byte[BlockLength * (Rounds + 1)];

    static Rijndael()
    {
        // p runs through the field by its generator 3, q through the inverses.
        byte p = 1, q = 1;
        // Passes through all 255 values except 0, which has no inverse and gets its entry after
        // the loop.
        do
        {
            p = (byte)(p ^ Double(p));
            // These four lines divide q by 3 while p is multiplied by 3, so q stays the inverse of
            // p. After the first pass p is 3 and q is 0xF6, which makes Box[3] 0x7B.
            q ^= (byte)(q << 1);
            q ^= (byte)(q << 2);
            q ^= (byte)(q << 4);
            if ((q & 0x80) != 0) q ^= 0x09;
            Box[p] = (byte)(q ^ Turn(q, 1) ^ Turn(q, 2) ^ Turn(q, 3) ^ Turn(q, 4) ^ 0x63);
        }
        while (p != 1);
        Box[0] = 0x63;
        // Needs the finished Box, in which each value occurs once.
        for (int i = 0; i < Box.Length; i++) InverseBox[Box[i]] = (byte)i;
    }

    public Rijndael(ReadOnlySpan<byte> key)
    {
        if (key.Length != KeyLength) throw new ArgumentException($"a key has {KeyLength} bytes, not {key.Length}", nameof(key));
        key.CopyTo(roundKeys);
        Span<byte> word = stackalloc byte[4];
        byte constant = 1;
        // The key itself is the first round key. Every later word is the word 32 bytes before it,
        // combined with the word just before, which is altered at certain places.
        for (int i = KeyLength; i < roundKeys.Length; i += 4)
        {
            roundKeys.AsSpan(i - 4, 4).CopyTo(word);
            // The first word of each round key is turned by one byte, substituted and mixed with a
            // constant that doubles each time. The word at the middle, where the remainder is 16,
            // is only substituted.
            if (i % KeyLength == 0)
            {
                (word[0], word[1], word[2], word[3]) = ((byte)(Box[word[1]] ^ constant), Box[word[2]], Box[word[3]], Box[word[0]]);
                constant = Double(constant);
            }
            else if (i % KeyLength == KeyLength / 2) Substitute(word, Box);
            for (int k = 0; k < 4; k++) roundKeys[i + k] = (byte)(roundKeys[i + k - KeyLength] ^ word[k]);
        }
    }

    /// <summary>Enciphers one block in place.</summary>
    public void Encrypt(Span<byte> block)
    {
        AddKey(block, 0);
        for (int round = 1; round <= Rounds; round++)
        {
            Substitute(block, Box);
            ShiftRows(block, 1);
            // The last round leaves out the mixing, and Decrypt leaves it out in the same round.
            if (round < Rounds) MixColumns(block, 2, 3, 1, 1);
            AddKey(block, round);
        }
    }

    /// <summary>Deciphers one block in place.</summary>
    public void Decrypt(Span<byte> block)
    {
        for (int round = Rounds; round > 0; round--)
        {
            AddKey(block, round);
            // These factors undo the 2, 3, 1, 1 of Encrypt.
            if (round < Rounds) MixColumns(block, 14, 11, 13, 9);
            ShiftRows(block, -1);
            Substitute(block, InverseBox);
        }
        AddKey(block, 0);
    }

    /// <summary>Enciphers data in a chain of blocks; zeros fill the last one.</summary>
    public byte[] EncryptChain(ReadOnlySpan<byte> data, ReadOnlySpan<byte> start)
    {
        // Rounds up to whole blocks: 33 bytes become 64, 32 stay 32, and 0 stay 0. The length of
        // the data isn't stored, so a reader has to cope with zeros at the end.
        byte[] result = new byte[(data.Length + BlockLength - 1) / BlockLength * BlockLength];
        data.CopyTo(result);
        var before = start;
        for (int i = 0; i < result.Length; i += BlockLength)
        {
            var block = result.AsSpan(i, BlockLength);
            Add(block, before);
            Encrypt(block);
            before = block;
        }
        return result;
    }

    /// <summary>The zeros that filled the last block stay at the end.</summary>
    public byte[] DecryptChain(ReadOnlySpan<byte> data, ReadOnlySpan<byte> start)
    {
        if (data.Length % BlockLength != 0) throw new InvalidDataException($"{data.Length} bytes are no whole blocks");
        byte[] result = data.ToArray();
        for (int i = 0; i < result.Length; i += BlockLength)
        {
            var block = result.AsSpan(i, BlockLength);
            Decrypt(block);
            // Taken from data, because the block before it in result is deciphered by now.
            Add(block, i == 0 ? start : data.Slice(i - BlockLength, BlockLength));
        }
        return result;
    }

    /// <summary>
    /// Doubles in the field of 256 elements: 0x57 gives 0xAE, while 0xAE overflows the byte and is
    /// reduced to 0x47.
    /// </summary>
    static byte Double(byte x) => (byte)((x << 1) ^ ((x & 0x80) != 0 ? 0x1B : 0));

    static byte Turn(byte x, int bits) => (byte)((x << bits) | (x >> (8 - bits)));

    /// <summary>
    /// Adds up the doublings of x that the bits of factor select. For 0x57 times 3 that is 0x57 ^
    /// 0xAE = 0xF9.
    /// </summary>
    static byte Multiply(byte x, int factor)
    {
        byte product = 0;
        for (; factor > 0; factor >>= 1, x = Double(x)) if ((factor & 1) != 0) product ^= x;
        return product;
    }

    void AddKey(Span<byte> block, int round) => Add(block, roundKeys.AsSpan(round * BlockLength, BlockLength));

    static void Add(Span<byte> block, ReadOnlySpan<byte> other)
    {
        for (int i = 0; i < block.Length; i++) block[i] ^= other[i];
    }

    static void Substitute(Span<byte> bytes, byte[] box)
    {
        for (int i = 0; i < bytes.Length; i++) bytes[i] = box[bytes[i]];
    }

    /// <summary>A block is filled column by column, four rows high.</summary>
    static void ShiftRows(Span<byte> block, int direction)
    {
        Span<byte> row = stackalloc byte[Columns];
        for (int r = 1; r < 4; r++)
        {
            // With direction 1, column 0 of row 2 takes the byte of column 3; with -1 it takes
            // that of column 5. Adding Columns keeps the index from going below 0. The row is
            // gathered aside first, since writing in place would overwrite bytes still to be read.
            for (int c = 0; c < Columns; c++) row[c] = block[(c + Columns + direction * RowShifts[r]) % Columns * 4 + r];
            for (int c = 0; c < Columns; c++) block[c * 4 + r] = row[c];
        }
    }

    static void MixColumns(Span<byte> block, int a, int b, int c, int d)
    {
        for (int i = 0; i < block.Length; i += 4)
        {
            // All four are read before the first is written, as each result depends on the whole
            // column.
            var (w, x, y, z) = (block[i], block[i + 1], block[i + 2], block[i + 3]);
            block[i] = (byte)(Multiply(w, a) ^ Multiply(x, b) ^ Multiply(y, c) ^ Multiply(z, d));
            block[i + 1] = (byte)(Multiply(w, d) ^ Multiply(x, a) ^ Multiply(y, b) ^ Multiply(z, c));
            block[i + 2] = (byte)(Multiply(w, c) ^ Multiply(x, d) ^ Multiply(y, a) ^ Multiply(z, b));
            block[i + 3] = (byte)(Multiply(w, b) ^ Multiply(x, c) ^ Multiply(y, d) ^ Multiply(z, a));
        }
    }
}
