/*
 * Packs text into length-prefixed zlib frames and reads them back from a stream. Read takes the
 * header, checks the announced length, waits for that many bytes and hands them to Inflate, which
 * unpacks them and compares their Adler-32 checksum. Content that breaks the format ends in a
 * ProtocolBreach, while a stream that ends inside a payload raises EndOfStreamException.
 */
using System;
using System.Buffers.Binary;
using System.IO;
using System.IO.Compression;
using System.Text;
using System.Threading;
using System.Threading.Tasks;

namespace Practice.Arena.Wire;

/// <summary>A frame is the length of its payload in four bytes, lowest first, and one zlib stream of ASCII text.</summary>
public static class Frames
{
    public const int HeaderLength = 4;
    private const int Limit = 64 * 1024 * 1024;
    private const int ChecksumLength = 4;

    public static byte[] Pack(string text)
    {
        using var frame = new MemoryStream();
        // Holds the place of the length, which is unknown until the zlib stream has been closed
        // and has written its checksum.
        frame.Write(new byte[HeaderLength]);
        using (var zlib = new ZLibStream(frame, CompressionLevel.Optimal, leaveOpen: true))
            zlib.Write(Encoding.ASCII.GetBytes(text));

        var bytes = frame.ToArray();
        BinaryPrimitives.WriteInt32LittleEndian(bytes, bytes.Length - HeaderLength);
        return bytes;
    }

    /// <summary>Gives the text of the next frame, or nothing when the other side has closed.</summary>
    public static async Task<string?> Read(Stream stream, CancellationToken cancellation)
    {
        var header = new byte[HeaderLength];
        // An end inside the header counts as closed too, so three stray bytes also give null.
        if (await stream.ReadAtLeastAsync(header, HeaderLength, throwOnEndOfStream: false, cancellation) < HeaderLength)
            return null;

        var length = BinaryPrimitives.ReadInt32LittleEndian(header);
        if (length is < 0 or > Limit)
            throw new ProtocolBreach($"a frame announces {length} bytes");

        var payload = new byte[length];
        await stream.ReadExactlyAsync(payload, cancellation);
        return length == 0 ? "" : Inflate(payload);
    }

    private static string Inflate(byte[] payload)
    {
        using var text = new MemoryStream();
        try
        {
            using var zlib = new ZLibStream(new MemoryStream(payload), CompressionMode.Decompress);
            zlib.CopyTo(text);
        }
        catch (InvalidDataException error)
        {
            throw new ProtocolBreach($"a frame is no zlib stream: {error.Message}");
        }

        // a stream that was cut off inflates without complaint
        var bytes = text.ToArray();
        // A zlib stream ends with the Adler-32 of its unpacked bytes, highest byte first. The
        // length test comes first because slicing four bytes off a shorter payload would throw.
        if (payload.Length < ChecksumLength || BinaryPrimitives.ReadUInt32BigEndian(payload.AsSpan(^ChecksumLength..)) != Adler32(bytes))
            throw new ProtocolBreach("a frame is not one complete zlib stream");
        if (Array.Exists(bytes, value => value > 127))
            throw new ProtocolBreach("a frame holds text that is not ASCII");

        return Encoding.ASCII.GetString(bytes);
    }

    private static uint Adler32(ReadOnlySpan<byte> bytes)
    {
        // Starting at 1 makes the checksum depend on the length as well; the single byte 97 gives
        // low 98 and high 98, so 0x00620062.
        uint low = 1, high = 0;
        foreach (var value in bytes)
        {
            low = (low + value) % 65521;
            high = (high + low) % 65521;
        }

        return high << 16 | low;
    }
}
