using System;
using System.Buffers.Binary;
using System.IO;
using System.IO.Compression;
using System.IO.Hashing;
using System.Text;

namespace Practice;

/// <summary>Writes square pictures as PNG files.</summary>
public static class Png
{
    /// <param name="side">In pixels.</param>
    /// <param name="colourAt">Red, green and blue of a column and a row.</param>
    public static byte[] Square(int side, Func<int, int, byte[]> colourAt)
    {
        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, side);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), side);
        header[8] = 8; // bits of a channel
        header[9] = 2; // red, green and blue

        var packed = new MemoryStream();
        using (var zlib = new ZLibStream(packed, CompressionLevel.Fastest, leaveOpen: true))
        {
            // the first byte of a row says that it is stored as it is
            var row = new byte[1 + 3 * side];
            for (var y = 0; y < side; y++)
            {
                for (var x = 0; x < side; x++)
                    colourAt(x, y).CopyTo(row, 1 + 3 * x);
                zlib.Write(row);
            }
        }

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
