using System;
using System.Buffers.Binary;
using System.Globalization;
using System.IO;

namespace Zorvex.Network.ArenaClient.Corran.Transport;

/// <summary>Cuts a stream of bytes into frames: a length of four bytes, the lowest first, then the payload.</summary>
public sealed class PacketProtocol(int maxMessageSize)
{
    private readonly byte[] lengthBuffer = new byte[sizeof(int)];
    private byte[]? dataBuffer;
    private int bytesReceived;

    /// <summary>Gets each complete payload; it may keep the array.</summary>
    public Action<byte[]>? MessageArrived { get; set; }

    public static byte[] WrapMessage(ReadOnlySpan<byte> payload)
    {
        var frame = new byte[sizeof(int) + payload.Length];
        BinaryPrimitives.WriteInt32LittleEndian(frame, payload.Length);
        payload.CopyTo(frame.AsSpan(sizeof(int)));
        return frame;
    }

    /// <exception cref="InvalidDataException">The next length makes no sense: the place in the stream is lost.</exception>
    public void DataReceived(ReadOnlySpan<byte> data)
    {
        while (!data.IsEmpty)
        {
            var target = dataBuffer ?? lengthBuffer;
            var taken = Math.Min(target.Length - bytesReceived, data.Length);
            data[..taken].CopyTo(target.AsSpan(bytesReceived));
            data = data[taken..];
            bytesReceived += taken;
            if (bytesReceived == target.Length) Complete();
        }
    }

    private void Complete()
    {
        bytesReceived = 0;
        if (dataBuffer is null)
        {
            var length = BinaryPrimitives.ReadInt32LittleEndian(lengthBuffer);
            CheckLength(length);
            dataBuffer = new byte[length];
            if (length > 0) return;
        }
        var payload = dataBuffer;
        dataBuffer = null;
        MessageArrived?.Invoke(payload);
    }

    private void CheckLength(int length)
    {
        if (length < 0) throw new InvalidDataException("Message length is less than zero");
        if (maxMessageSize > 0 && length > maxMessageSize)
        {
            throw new InvalidDataException(string.Create(CultureInfo.InvariantCulture,
                $"Message length {length} is larger than maximum message size {maxMessageSize}"));
        }
    }
}
