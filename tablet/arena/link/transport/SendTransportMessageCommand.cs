/*
 * Turns one text into a frame with its length in front, compressed if the connection uses that,
 * and sends it over the client's socket. OnStart hands SendAsync to the client's WriteInTurn,
 * which starts it after the earlier writes have ended. SendAsync makes the frame, writes it and
 * finishes the command on the main thread with the result.
 */
using System;
using System.Text;
using System.Threading.Tasks;
using Trevano;
using static Zorvex.Network.ArenaClient.Corran.CorranClientLogChannel;

namespace Zorvex.Network.ArenaClient.Corran.Transport;

/// <summary>Writes one text as a frame, on pool threads, and succeeds when all of it went out.</summary>
public sealed class SendTransportMessageCommand : ATransportMessageClientCommand
{
    private string _message = "";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _message = (string)args[1]!;
        // The text must be set before this, because SendAsync may start on a pool thread at once.
        Client.WriteInTurn(SendAsync);
    }

    private async Task SendAsync()
    {
        // A null frame skips the write, so a text that couldn't be transformed finishes the
        // command with false, just as a failed send does.
        var isWritten = TryMakeFrame() is { } frame && await TryWriteAsync(frame).ConfigureAwait(false);
        try
        {
            MainThread.ExecuteInMainThread(() => FinishCommand(isWritten));
        }
        catch (Exception exception)
        {
            // nothing above a pool thread would tell of it
            Logger.Log(CorranClient_OUT, "Unable to send prepared message.", exception);
        }
    }

    private byte[]? TryMakeFrame()
    {
        try
        {
            var bytes = Encoding.ASCII.GetBytes(_message);
            return PacketProtocol.WrapMessage(CompressionEnabled ? Compress(bytes) : bytes);
        }
        catch (Exception exception)
        {
            Logger.Log(CorranClient_OUT, "Unable to transform message.", exception);
            return null;
        }
    }

    private static byte[] Compress(byte[] bytes)
    {
        var payload = CompressionService.CompressToBytes(bytes);
        Logger.Log(CorranClient_OUT_Compression,
            $"Message (with size '{bytes.Length}' bytes) has been compressed (size = '{payload.Length}' bytes).");
        return payload;
    }

    private async Task<bool> TryWriteAsync(ReadOnlyMemory<byte> frame)
    {
        if (!Socket.Connected)
        {
            if (!Client.IsClosed) Logger.LogWarning(CorranClient_OUT, $"Unable to send message to '{Client.Address}': connection lost");
            return false;
        }
        // Each send returns how many bytes it took, which may be fewer than given, so the loop
        // goes on with what is left.
        try
        {
            while (!frame.IsEmpty) frame = frame[await Socket.SendAsync(frame).ConfigureAwait(false)..];
        }
        catch (Exception exception)
        {
            // Closing the socket on this side makes a pending send fail; that is expected and
            // stays out of the log.
            if (!Client.IsClosed)
                Logger.Log(CorranClient_OUT, $"Unable to send message to '{Client.Address}': {TransportLog.Mask(_message)}", exception);
            return false;
        }
        Logger.Log(TransportLog.ChannelOfSent(_message), $"{Client.Address} : {TransportLog.Mask(_message)}");
        return true;
    }
}
