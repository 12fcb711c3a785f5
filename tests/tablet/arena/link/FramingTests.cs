/*
 * Checks the layers between socket and message separately, without a client or a server.
 * PacketProtocol cuts a byte stream into frames by their length prefix, CompressionService unpacks
 * a frame's payload, and MessageParser splits text at line ends. Damaged input must raise
 * InvalidDataException and not pass as a shorter or different result.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using Xunit;
using Zorvex.Network.ArenaClient.Corran.Presentation;
using Zorvex.Network.ArenaClient.Corran.Transport;

namespace Tablet.Tests.Arena.Link;

public class FramingTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(7)]
    [InlineData(1000)]
    public void Frames_arrive_whole_and_in_order_however_the_stream_is_cut(int pieceSize)
    {
        // The empty text makes a frame of length zero, which must arrive as well.
        string[] texts = ["first", "", "a third one, somewhat longer"];
        var stream = texts.SelectMany(text => PacketProtocol.WrapMessage(Encoding.ASCII.GetBytes(text)));
        var arrived = new List<string>();
        // A maximum of 0 sets no limit, as the longer texts show.
        var reader = new PacketProtocol(0) { MessageArrived = payload => arrived.Add(Encoding.ASCII.GetString(payload)) };

        // Pieces of 1 or 3 bytes cut through the four length bytes; the first piece of 7 holds
        // them and "fir"; 1000 brings all three frames at once.
        foreach (var piece in stream.Chunk(pieceSize)) reader.DataReceived(piece);

        Assert.Equal(texts, arrived);
    }

    [Theory]
    [InlineData(-1, "Message length is less than zero")]
    [InlineData(1001, "Message length 1001 is larger than maximum message size 1000")]
    public void A_length_that_makes_no_sense_is_refused(int length, string message)
    {
        var reader = new PacketProtocol(1000);

        // Only the length is handed in, so it must be refused before any payload arrives.
        var error = Assert.Throws<InvalidDataException>(() => reader.DataReceived(BitConverter.GetBytes(length)));

        Assert.Equal(message, error.Message);
    }

    [Fact]
    public void Reads_what_the_server_compressed()
    {
        // Fixed bytes are used because a round trip through CompressToBytes would not show that
        // foreign data can be read.
        var frame = Convert.FromHexString(
            "53000000789cab56f24c51b252324b334c364a3436d1b548364cd135493635d5b54c3148d5354e324f334c3348b24c343054d2510aa92c"
            + "4805aa0ef0f47307f2dc8bf24b0ba04241a985a5a9c5254ab5bc5c00ac61175a");
        var text = "";
        var reader = new PacketProtocol(0)
        {
            MessageArrived = payload => text = Encoding.ASCII.GetString(CompressionService.DecompressFromBytes(payload)),
        };

        reader.DataReceived(frame);

        Assert.Equal("{\"Id\":\"6f1c2a34-8c1d-4c55-9d0e-3b7f1f0b9a01\",\"Type\":\"PING\",\"GroupType\":\"Request\"}\r\n", text);
    }

    [Fact]
    public void A_damaged_stream_is_refused_and_a_whole_one_comes_back()
    {
        var text = Encoding.ASCII.GetBytes(string.Concat(Enumerable.Range(0, 20_000)));
        var packed = CompressionService.CompressToBytes(text);
        var bent = packed.ToArray();
        // Flips a single bit at the very end, so data that is otherwise whole must still be
        // refused.
        bent[^1] ^= 1;

        Assert.Equal(text, CompressionService.DecompressFromBytes(packed));
        Assert.Throws<InvalidDataException>(() => CompressionService.DecompressFromBytes(packed[..(packed.Length / 2)]));
        Assert.Throws<InvalidDataException>(() => CompressionService.DecompressFromBytes(bent));
        Assert.Throws<InvalidDataException>(() => CompressionService.DecompressFromBytes(text));
        // Zeros pack into far fewer bytes, so the limit has to apply to what comes out and not to
        // what goes in.
        Assert.Throws<InvalidDataException>(() => CompressionService.DecompressFromBytes(
            CompressionService.CompressToBytes(new byte[CompressionService.MaxSize + 1])));
    }

    [Theory]
    [InlineData("A\r\nB\r\n", "A B", "")]
    [InlineData("A\r\nB", "A", "B")]
    [InlineData("A\r", "", "A\r")]
    [InlineData("\r\n\r\n", "", "")]
    [InlineData("\r\nA\r\n\r\nB\r\nC", "A B", "C")]
    public void Texts_end_at_line_ends(string data, string messages, string tail)
    {
        // What follows the last complete line end is returned as the tail, to be continued by
        // later data. A lone \r stays there too, since its \n may still come, and empty lines
        // yield no message.
        var result = new MessageParser().Parse(data);

        Assert.Equal(messages, string.Join(' ', result.Messages));
        Assert.Equal(tail, result.Tail);
    }
}
