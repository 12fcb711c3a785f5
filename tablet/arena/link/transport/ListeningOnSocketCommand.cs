using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Text;
using System.Threading.Tasks;
using Engine;
using Trevano;
using Zorvex.Network.ArenaClient.Corran.Messages;
using static Zorvex.Network.ArenaClient.Corran.CorranClientLogChannel;

namespace Zorvex.Network.ArenaClient.Corran.Transport;

/// <summary>Reads the frames of one connection on pool threads and delivers them on the main thread, until it is lost.</summary>
public sealed class ListeningOnSocketCommand : ATransportMessageClientCommand
{
    private const int BUFFER_SIZE = 8192;

    /// <summary>Bytes without a whole frame show for so long that the server is alive; a wrong length may never be filled.</summary>
    private const double LongestFrameTime = 30;

    /// <summary>A burst of notifications must not stop the picture; what is left waits for the next frame.</summary>
    private static readonly TimeSpan LongestPass = TimeSpan.FromMilliseconds(8);

    private readonly FrameQueue _frames = new();
    private TransportMessageListener _messageListener = null!;
    private Func<string, IReadOnlyList<IMessage>> _readMessages = null!;
    private PacketProtocol _packet = null!;
    private double _lastFrameTime;

    /// <summary>No frame comes after this was true.</summary>
    private volatile bool _connectionLost;

    /// <summary>A length made no sense, and nothing since then shows that frames are read from their beginning.</summary>
    private bool _isPlaceLost;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _messageListener = (TransportMessageListener)args[1]!;
        _readMessages = (Func<string, IReadOnlyList<IMessage>>)args[2]!;
        _lastFrameTime = Clock.RealTime;
        Task.Run(ReadAsync);
    }

    protected override void HandleFrame()
    {
        // what came before the end is in the queue once the end is known
        var isConnectionLost = _connectionLost;
        var start = Stopwatch.GetTimestamp();
        while (_frames.TryTake(out var frame))
        {
            _messageListener.MessageReceived(frame);
            if (Stopwatch.GetElapsedTime(start) < LongestPass) continue;
            Stage.Wake();
            return;
        }
        // a new connection brings what the dropped frames told
        if (isConnectionLost || _frames.HasDropped) _messageListener.ConnectionLost();
    }

    private async Task ReadAsync()
    {
        StartNewFrame();
        try
        {
            var buffer = new byte[BUFFER_SIZE];
            for (int count; (count = await Socket.ReceiveAsync(buffer).ConfigureAwait(false)) > 0;)
                if (!TryProcess(buffer.AsSpan(0, count))) return;
            if (!Client.IsClosed) Logger.LogWarning(CorranClient_IN, $"Empty received data: connection lost to '{Client.Address}'.");
        }
        catch (Exception exception)
        {
            if (!Client.IsClosed) Logger.Log(CorranClient_IN, $"Unable to receive message from '{Client.Address}'", exception);
        }
        finally
        {
            _connectionLost = true;
            Stage.Wake();
        }
    }

    private void StartNewFrame() =>
        _packet = new PacketProtocol(CompressionService.MaxSize) { MessageArrived = OnFullMessageArrived };

    /// <summary>False when the stream can't be understood any more.</summary>
    private bool TryProcess(ReadOnlySpan<byte> data)
    {
        var now = Clock.RealTime;
        if (!_isPlaceLost && now < _lastFrameTime + LongestFrameTime) _messageListener.SetLastReceivedTime(now);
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
        var receivedAt = Clock.RealTime;
        string text;
        try
        {
            text = Encoding.ASCII.GetString(CompressionEnabled ? Decompress(payload) : payload);
        }
        catch (InvalidDataException exception) when (!_isPlaceLost)
        {
            // the length was right, so only this frame is lost
            LogFailure(exception);
            return;
        }
        _isPlaceLost = false;
        _lastFrameTime = receivedAt;
        _messageListener.SetLastReceivedTime(receivedAt);
        Log(payload.Length, text);
        _frames.Add(new ReceivedTransportMessageInfo(text, receivedAt, _readMessages(text)));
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
        if (size >= BUFFER_SIZE) Logger.Log(CorranClient_IN, $"{Client.Address} : Message with size {size} bytes");
        else Logger.Log(TransportLog.ChannelOfReceived(text), $"{Client.Address} : {text}");
    }

    private void LogFailure(Exception exception) =>
        Logger.Log(CorranClient_IN, $"Unable to process received message from '{Client.Address}'", exception);
}
