/*
 * Sends texts over one socket as frames with a length in front. Write only queues a text with its
 * callback; the loop in WriteAsync takes one at a time, has TryWriteAsync build and send the
 * frame, and posts the result to the callback. The loop ends once Complete was called and the
 * queue is empty.
 */
using System;
using System.Net.Sockets;
using System.Text;
using System.Threading.Channels;
using System.Threading.Tasks;
using Engine;
using Trevano;
using static Zorvex.Network.ArenaClient.Corran.CorranClientLogChannel;

namespace Zorvex.Network.ArenaClient.Corran.Transport;

/// <summary>Writes the texts of one connection on pool threads, in the order they were given.</summary>
internal sealed class FrameWriter(Socket socket, string address, bool isCompressed)
{
    /// <summary>
    /// The channel is promised a single reader, so WriteAsync may run only once per instance, while
    /// Write may be called from several threads.
    /// </summary>
    private readonly Channel<(string Text, Action<bool> Written)> _texts =
        Channel.CreateUnbounded<(string, Action<bool>)>(new UnboundedChannelOptions { SingleReader = true });

    /// <param name="written">Told on the main thread whether the whole frame went out.</param>
    public void Write(string text, Action<bool> written) => _texts.Writer.TryWrite((text, written));

    /// <summary>Nothing more will be written; what still waits fails when the socket is closed.</summary>
    public void Complete() => _texts.Writer.Complete();

    public async Task WriteAsync()
    {
        await foreach (var (text, written) in _texts.Reader.ReadAllAsync().ConfigureAwait(false))
        {
            var isWritten = await TryWriteAsync(text).ConfigureAwait(false);
            Stage.Post(() => written(isWritten));
        }
    }

    private async Task<bool> TryWriteAsync(string text)
    {
        if (!socket.Connected)
        {
            Logger.LogWarning(CorranClient_OUT, $"Unable to send message to '{address}': connection lost");
            return false;
        }
        try
        {
            // A send may take only part of the frame: if 600 of 1000 bytes go out, the loop goes
            // on with the last 400. MakeFrame runs inside the try, so a failure to compress also
            // ends as false.
            for (ReadOnlyMemory<byte> rest = MakeFrame(text); !rest.IsEmpty;)
                rest = rest[await socket.SendAsync(rest).ConfigureAwait(false)..];
        }
        catch (Exception exception)
        {
            Logger.Log(CorranClient_OUT, $"Unable to send message to '{address}': {TransportLog.Mask(text)}", exception);
            return false;
        }
        Logger.Log(TransportLog.ChannelOfSent(text), $"{address} : {TransportLog.Mask(text)}");
        return true;
    }

    private byte[] MakeFrame(string text)
    {
        var bytes = Encoding.ASCII.GetBytes(text);
        if (!isCompressed) return PacketProtocol.WrapMessage(bytes);
        var payload = CompressionService.CompressToBytes(bytes);
        Logger.Log(CorranClient_OUT_Compression,
            $"Message (with size '{bytes.Length}' bytes) has been compressed (size = '{payload.Length}' bytes).");
        return PacketProtocol.WrapMessage(payload);
    }
}
