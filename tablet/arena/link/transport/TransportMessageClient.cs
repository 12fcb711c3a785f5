using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;
using Engine;
using Trevano;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Messages;

namespace Zorvex.Network.ArenaClient.Corran.Transport;

/// <summary>
/// Owns the socket of one connection: pool threads read and write its frames, the main thread gets their messages here.
/// </summary>
[ReleaseOnApplicationQuitTrigger]
public sealed class TransportMessageClient : ScheduledBehaviour
{
    private const double SecondsBetweenNetworkChecks = 1;

    /// <summary>A burst of news must not stop the picture; what is left waits for the next frame.</summary>
    private static readonly TimeSpan LongestPass = TimeSpan.FromMilliseconds(8);

    private readonly FrameQueue _frames = new();
    private Socket _socket = null!;
    private string _address = "";
    private FrameReader _reader = null!;
    private FrameWriter _writer = null!;
    private bool _isLossReported;

    public event Action<ReceivedTransportMessageInfo>? MessageReceived;

    /// <summary>Raised once, after all frames that came before the end.</summary>
    public event Action? ConnectionLost;

    /// <summary>When the server last sent something, on the clock that doesn't jump.</summary>
    public double LastReceivedTime => _reader.LastReceivedTime;

    /// <param name="readMessages">Gets the text of each frame in turn, on pool threads: a long one takes a while to read.</param>
    public void Init(Socket socket, bool isContentCompressed, Func<string, IReadOnlyList<IMessage>> readMessages)
    {
        _socket = socket;
        _address = GetAddress(socket);
        _reader = new FrameReader(socket, _address, isContentCompressed, readMessages, _frames);
        _writer = new FrameWriter(socket, _address, isContentCompressed);
        Task.Run(_reader.ReadAsync);
        Task.Run(_writer.WriteAsync);
        ScheduleUpdate(SecondsBetweenNetworkChecks, true);
    }

    /// <param name="written">Told on the main thread, in a later frame, whether the whole text went out.</param>
    public void SendoutMessage(string text, Action<bool> written) => _writer.Write(text, written);

    protected override void HandleFrame()
    {
        // what came before the end is in the queue once the end is known
        var isConnectionLost = _reader.IsConnectionLost;
        var start = Stopwatch.GetTimestamp();
        while (_frames.TryTake(out var frame))
        {
            MessageReceived?.Invoke(frame);
            if (Stopwatch.GetElapsedTime(start) < LongestPass) continue;
            Stage.Wake();
            return;
        }
        if (isConnectionLost) ReportLoss();
    }

    protected override void HandleApplicationPause(bool paused)
    {
        base.HandleApplicationPause(paused);
        if (!paused) CheckNetwork();
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        CheckNetwork();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        Logger.Log(CorranClientLogChannel.CorranClient, $"Closing socket {_address}");
        _writer.Complete();
        try
        {
            _socket.Shutdown(SocketShutdown.Both);
        }
        catch (SocketException)
        {
            // the other side was faster
        }
        _socket.Close();
    }

    private void CheckNetwork()
    {
        if (Device.Network.CanReach(_address)) return;
        Logger.LogWarning(CorranClientLogChannel.CorranClient, "Network is unreachable.");
        ReportLoss();
    }

    private void ReportLoss()
    {
        if (_isLossReported) return;
        _isLossReported = true;
        ConnectionLost?.Invoke();
    }

    private static string GetAddress(Socket socket)
    {
        try
        {
            return ((IPEndPoint)socket.RemoteEndPoint!).Address.ToString();
        }
        catch (SocketException)
        {
            return "Unknown"; // lost already, as the reader is about to find out
        }
    }
}
