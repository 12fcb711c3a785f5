/*
 * Computes a 32-bit CRC a byte at a time from a 256-entry table. The static Compute methods handle
 * a whole buffer at once, while the HashAlgorithm overrides carry the running value in a field
 * from block to block. Both go through CalculateHash and invert the bits only at the end.
 */
using System;
using System.Buffers.Binary;
using System.Security.Cryptography;

namespace Trevano.Utils;

/// <summary>The checksum that zlib and PNG use, as a hash algorithm and as plain functions.</summary>
public sealed class Crc32 : HashAlgorithm
{
    public const uint DefaultPolynomial = 0xEDB88320;
    public const uint DefaultSeed = 0xFFFFFFFF;

    private static uint[]? defaultTable;

    private readonly uint seed;
    private readonly uint[] table;
    /// <summary>
    /// Holds the value before the final inversion, so that the next block can continue from it.
    /// </summary>
    private uint hash;

    public Crc32() : this(DefaultPolynomial, DefaultSeed) { }

    public Crc32(uint polynomial, uint seed)
    {
        HashSizeValue = 32;
        table = InitializeTable(polynomial);
        this.seed = hash = seed;
    }

    public override void Initialize() => hash = seed;

    public static uint Compute(byte[] buffer) => Compute(DefaultSeed, buffer);

    public static uint Compute(uint seed, byte[] buffer) => Compute(DefaultPolynomial, seed, buffer);

    public static uint Compute(uint polynomial, uint seed, byte[] buffer) =>
        ~CalculateHash(InitializeTable(polynomial), seed, buffer, 0, buffer.Length);

    protected override void HashCore(byte[] array, int ibStart, int cbSize) =>
        hash = CalculateHash(table, hash, array, ibStart, cbSize);

    protected override byte[] HashFinal() => HashValue = UInt32ToBigEndianBytes(~hash);

    private static uint[] InitializeTable(uint polynomial)
    {
        // The default table is built once and the same array is handed out each time, so it must
        // only be read.
        if (polynomial == DefaultPolynomial && defaultTable is not null)
            return defaultTable;

        var made = new uint[256];
        for (var i = 0u; i < made.Length; i++)
        {
            var entry = i;
            // Entry 128 shifts right seven times to 1; the eighth step drops that bit and XORs,
            // which leaves the polynomial itself.
            for (var bit = 0; bit < 8; bit++)
                entry = (entry & 1) == 1 ? entry >> 1 ^ polynomial : entry >> 1;
            made[i] = entry;
        }

        return polynomial == DefaultPolynomial ? defaultTable = made : made;
    }

    private static uint CalculateHash(uint[] table, uint seed, byte[] buffer, int start, int size)
    {
        foreach (var value in buffer.AsSpan(start, size))
            seed = seed >> 8 ^ table[(seed ^ value) & 0xFF];
        return seed;
    }

    /// <summary>
    /// The high byte goes first, so the hash printed as hex reads like the number.
    /// </summary>
    private static byte[] UInt32ToBigEndianBytes(uint value)
    {
        var bytes = new byte[sizeof(uint)];
        BinaryPrimitives.WriteUInt32BigEndian(bytes, value);
        return bytes;
    }
}
