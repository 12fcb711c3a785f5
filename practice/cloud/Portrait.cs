using System;
using System.Buffers.Binary;
using System.IO;
using System.IO.Compression;
using System.IO.Hashing;
using System.Text;

namespace Practice.Cloud;

/// <summary>Draws a small mirrored pattern, different for every player, as a PNG file.</summary>
public static class Portrait
{
    private const int Cells = 5;
    private const int Border = 20;
    private const int CellSize = 40;
    private const int Side = Cells * CellSize + 2 * Border;

    private static readonly byte[] Background = [236, 238, 242];

    public static byte[] Of(int id)
    {
        var random = new Random(id);
        var pattern = random.Next();
        byte[] colour = [(byte)random.Next(60, 220), (byte)random.Next(60, 220), (byte)random.Next(60, 220)];

        var pixels = new MemoryStream();
        Repeat(pixels, Row(_ => Background), Border);
        for (var row = 0; row < Cells; row++)
            Repeat(pixels,
                Row(column => (pattern >> (Math.Min(column, Cells - 1 - column) * Cells + row) & 1) == 1 ? colour : Background), CellSize);
        Repeat(pixels, Row(_ => Background), Border);
        return Png(pixels.ToArray());
    }

    private static byte[] Row(Func<int, byte[]> colourOf)
    {
        var row = new MemoryStream();
        row.WriteByte(0); // stored as it is
        Repeat(row, Background, Border);
        for (var column = 0; column < Cells; column++)
            Repeat(row, colourOf(column), CellSize);
        Repeat(row, Background, Border);
        return row.ToArray();
    }

    private static void Repeat(MemoryStream target, byte[] bytes, int times)
    {
        for (var i = 0; i < times; i++)
            target.Write(bytes);
    }

    private static byte[] Png(byte[] pixels)
    {
        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, Side);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), Side);
        header[8] = 8; // bits of a channel
        header[9] = 2; // red, green and blue

        var packed = new MemoryStream();
        using (var zlib = new ZLibStream(packed, CompressionLevel.Fastest, leaveOpen: true))
            zlib.Write(pixels);

        var file = new MemoryStream();
        file.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);
        WriteChunk(file, "IHDR", header);
        WriteChunk(file, "IDAT", packed.ToArray());
        WriteChunk(file, "IEND", []);
        return file.ToArray();
    }

    private static void WriteChunk(Stream file, string name, byte[] content)
    {
        byte[] named = [.. Encoding.ASCII.GetBytes(name), .. content];
        var number = new byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, content.Length);
        file.Write(number);
        file.Write(named);
        BinaryPrimitives.WriteUInt32BigEndian(number, Crc32.HashToUInt32(named));
        file.Write(number);
    }
}
