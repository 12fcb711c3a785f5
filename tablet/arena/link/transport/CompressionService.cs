/*
 * Packs and unpacks a range of a byte array with ZLibStream; a null or empty array gives an empty
 * one both ways. Unpacking goes in chunks of up to 4096 bytes, so that the size limit applies
 * while the text grows, and then compares the checksum at the end of the stream with one computed
 * from the result. No state is kept between calls.
 */
using System;
using System.Buffers.Binary;
using System.IO;
using System.IO.Compression;

namespace Zorvex.Network.ArenaClient.Corran.Transport;

/// <summary>Packs and unpacks payloads as complete zlib streams.</summary>
public static class CompressionService
{
    /// <summary>More than any message needs, so that a damaged frame can't take all memory.</summary>
    public const int MaxSize = 64 * 1024 * 1024;

    /// <summary>
    /// A zlib stream ends with the Adler-32 of its unpacked content, highest byte first.
    /// </summary>
    private const int ChecksumSize = 4;

    public static byte[] CompressToBytes(byte[]? bytes) => CompressToBytes(bytes, 0, bytes?.Length ?? 0);

    public static byte[] CompressToBytes(byte[]? bytes, int offset, int length)
    {
        if (bytes is null or []) return [];
        CheckRange(bytes, offset, length);
        using var packed = new MemoryStream();
        // The deflater writes its last block and the checksum when it is disposed, so this must
        // happen before ToArray.
        using (var deflater = new ZLibStream(packed, CompressionLevel.Optimal)) deflater.Write(bytes, offset, length);
        return packed.ToArray();
    }

    public static byte[] DecompressFromBytes(byte[]? bytes) => DecompressFromBytes(bytes, 0, bytes?.Length ?? 0);

    /// <exception cref="InvalidDataException">The stream is damaged, cut off or too long.</exception>
    public static byte[] DecompressFromBytes(byte[]? bytes, int offset, int length)
    {
        if (bytes is null or []) return [];
        CheckRange(bytes, offset, length);
        using var inflater = new ZLibStream(new MemoryStream(bytes, offset, length), CompressionMode.Decompress);
        using var text = new MemoryStream(Math.Min(length * 4, MaxSize));
        var buffer = new byte[4096];
        for (int read; (read = inflater.Read(buffer)) > 0;)
        {
            // Tested before the write, so the text never exceeds the limit; exactly 67,108,864
            // bytes still pass.
            if (text.Length + read > MaxSize) throw new InvalidDataException("Message is too long when decompressed");
            text.Write(buffer, 0, read);
        }
        var result = text.ToArray();
        // the inflater takes a stream without its end for a complete one
        var end = bytes.AsSpan(offset, length)[^Math.Min(length, ChecksumSize)..];
        // Fewer than four bytes count as checksum 0. Nothing can be unpacked from so short a
        // stream, and the Adler-32 of nothing is 1, so it is rejected.
        var checksum = end.Length < ChecksumSize ? 0 : BinaryPrimitives.ReadUInt32BigEndian(end);
        return checksum == Adler32(result) ? result : throw new InvalidDataException("Compressed message is cut off");
    }

    private static void CheckRange(byte[] bytes, int offset, int length)
    {
        if (offset < 0) throw new ArgumentOutOfRangeException(nameof(offset), "offset cannot be less than zero");
        if (length > bytes.Length)
            throw new ArgumentOutOfRangeException(nameof(length), "length cannot be greater than bytes.length");
        if (offset + length > bytes.Length)
            throw new ArgumentOutOfRangeException(nameof(length), "length + offset cannot be greater than bytes.length");
    }

    /// <summary>
    /// Low starts at 1 and adds each byte, high adds each new low. For the bytes 1 and 2, low goes
    /// 1, 2, 4 and high 0, 2, 6, which gives 0x00060004.
    /// </summary>
    private static uint Adler32(ReadOnlySpan<byte> data)
    {
        const uint Modulus = 65521;
        const int LongestRunWithoutOverflow = 5552;
        uint low = 1, high = 0;
        while (!data.IsEmpty)
        {
            // The remainder is taken once per run, not per byte; in 5552 bytes high still fits 32
            // bits, even if each is 255.
            var run = data[..Math.Min(data.Length, LongestRunWithoutOverflow)];
            foreach (var value in run)
            {
                low += value;
                high += low;
            }
            low %= Modulus;
            high %= Modulus;
            data = data[run.Length..];
        }
        return (high << 16) | low;
    }
}
