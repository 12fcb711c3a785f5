using System;
using System.Collections.Generic;
using System.IO;
using System.Net.Sockets;
using System.Text;
using System.Threading;
using System.Threading.Tasks;
using Engine;
using Trevano;
using Zorvex.Network.ArenaClient.Corran.Messages;
using static Zorvex.Network.ArenaClient.Corran.CorranClientLogChannel;

namespace Zorvex.Network.ArenaClient.Corran.Transport;

/// <summary>Reads the frames of one connection on pool threads until the connection is lost.</summary>
internal sealed class FrameReader(
    Socket socket, string address, bool isCompressed, Func<string, IReadOnlyList<IMessage>> readMessages, FrameQueue frames)
{
    private const int BUFFER_SIZE = 8192;

    /// <summary>Bytes without a whole frame show for so long that the server is alive; a wrong length may never be filled.</summary>
    private const double LongestFrameTime = 30;

    private PacketProtocol _packet = null!;
    private double _lastReceivedTime = Clock.RealTime;
    private double _lastFrameTime = Clock.RealTime;
    private volatile bool _isConnectionLost;

    /// <summary>A length made no sense, and nothing since then shows that frames are read from their beginning.</summary>
    private bool _isPlaceLost;

    /// <summary>When the server last sent something that made sense, on the clock that doesn't jump.</summary>
    public double LastReceivedTime => Volatile.Read(ref _lastReceivedTime);

    /// <summary>No frame comes after this was true.</summary>
    public bool IsConnectionLost => _isConnectionLost;

    public async Task ReadAsync()
    {
        StartNewFrame();
        try
        {
            var buffer = new byte[BUFFER_SIZE];
            for (int count; (count = await socket.ReceiveAsync(buffer).ConfigureAwait(false)) > 0;)
                if (!TryProcess(buffer.AsSpan(0, count))) return;
            Logger.LogWarning(CorranClient_IN, $"Empty received data: connection lost to '{address}'.");
        }
        catch (Exception exception)
        {
            // closing the socket on this side ends a pending receive too
            if (socket.SafeHandle.IsClosed) return;
            Logger.Log(CorranClient_IN, $"Unable to receive message from '{address}'", exception);
        }
        finally
        {
            _isConnectionLost = true;
            Stage.Wake();
        }
    }

    private void StartNewFrame() =>
        _packet = new PacketProtocol(CompressionService.MaxSize) { MessageArrived = OnFullMessageArrived };

    /// <summary>False when the stream can't be understood any more.</summary>
    private bool TryProcess(ReadOnlySpan<byte> data)
    {
        var now = Clock.RealTime;
        if (!_isPlaceLost && now < _lastFrameTime + LongestFrameTime) Volatile.Write(ref _lastReceivedTime, now);
        try
        {
            _packet.DataReceived(data);
            return true;
        }
        catch (InvalidDataException exception)
        {
            LogFailure(exception);
            if (_isPlaceLost) return false;
            _isPlaceLost = true;
            StartNewFrame();
            return true;
        }
    }

    private void OnFullMessageArrived(byte[] payload)
    {
        // before the work on it, which may take a while
        var (receivedAt, receivedTime) = (Clock.RealTime, Clock.Now);
        string text;
        try
        {
            text = Encoding.ASCII.GetString(isCompressed ? Decompress(payload) : payload);
        }
        catch (InvalidDataException exception) when (!_isPlaceLost)
        {
            // the length was right, so only this frame is lost
            LogFailure(exception);
            return;
        }
        _isPlaceLost = false;
        _lastFrameTime = receivedAt;
        Volatile.Write(ref _lastReceivedTime, receivedAt);
        Log(payload.Length, text);
        frames.Add(new ReceivedTransportMessageInfo(text, receivedTime, readMessages(text)), receivedAt);
    }

    private static byte[] Decompress(byte[] payload)
    {
        var bytes = CompressionService.DecompressFromBytes(payload);
        Logger.Log(CorranClient_IN_Compression,
            $"Message (with size '{payload.Length}' bytes) has been decompressed (size = '{bytes.Length}' bytes).");
        return bytes;
    }

    private void Log(int size, string text)
    {
        if (size >= BUFFER_SIZE) Logger.Log(CorranClient_IN, $"{address} : Message with size {size} bytes");
        else Logger.Log(TransportLog.ChannelOfReceived(text), $"{address} : {text}");
    }

    private void LogFailure(Exception exception) =>
        Logger.Log(CorranClient_IN, $"Unable to process received message from '{address}'", exception);
}
