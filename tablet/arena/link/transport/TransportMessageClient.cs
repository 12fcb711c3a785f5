using System;
using System.Collections.Generic;
using System.Net.Sockets;
using System.Threading;
using System.Threading.Tasks;
using Trevano;
using Trevano.Core;
using Trevano.Utils;
using Zorvex.Network.ArenaClient.Corran.Messages;

namespace Zorvex.Network.ArenaClient.Corran.Transport;

/// <summary>
/// Owns the socket of one connection: pool threads read and write its frames, the main thread gets their messages here.
/// </summary>
[ReleaseOnApplicationQuitTrigger]
public sealed class TransportMessageClient : AMessageClient
{
    private readonly Lock _lastReceivedTimeLock = new();
    private Task _lastWrite = Task.CompletedTask;
    private bool _isLossReported;
    private volatile bool _isClosed;

    public delegate void MessageReceivedEventDelegate(ReceivedTransportMessageInfo frame);

    public delegate void ConnectionLostEventDelegate();

    public delegate void LastReceivedTimeChangedEventDelegate(double lastReceivedTime);

    public event MessageReceivedEventDelegate? MessageReceived;

    /// <summary>Raised once, after all frames that came before the end.</summary>
    public event ConnectionLostEventDelegate? ConnectionLost;

    /// <summary>Raised on the receive thread.</summary>
    public event LastReceivedTimeChangedEventDelegate? LastReceivedTimeChanged;

    public Socket Socket { get; private set; } = null!;
    public bool ContentCompressionEnabled { get; private set; }
    public IMainThread MainThread { get; private set; } = null!;

    /// <summary>When the server last sent something that made sense, on the clock that doesn't jump.</summary>
    public double LastReceivedTime { get; private set; }

    internal string Address { get; private set; } = "";

    /// <summary>This side has closed the socket, so a receive or send that fails now is no fault.</summary>
    internal bool IsClosed => _isClosed;

    /// <param name="readMessages">Gets the text of each frame in turn, on pool threads: a long one takes a while to read.</param>
    public void Init(
        Socket socket, bool contentCompressionEnabled, IMainThread mainThread, Func<string, IReadOnlyList<IMessage>> readMessages)
    {
        (Socket, ContentCompressionEnabled, MainThread) = (socket, contentCompressionEnabled, mainThread);
        Address = socket.GetSafeIpAddress();
        var listener = new TransportMessageListener(frame => MessageReceived?.Invoke(frame), ReportLoss, SetLastReceivedTime);
        StateMachine.Execute<DetectNetworkConnectionCommand>(listener, Address);
        StateMachine.Execute<ListeningOnSocketCommand>(socket, listener, readMessages);
    }

    /// <summary>The token tells on the main thread, in a later frame, whether the whole text went out.</summary>
    public AsyncToken<StateCommand> SendoutMessage(string text) =>
        StateMachine.Execute<SendTransportMessageCommand>(Socket, text).AsyncToken;

    /// <summary>Runs a write on a pool thread after all earlier ones: the server acts on requests in the order they arrive.</summary>
    internal void WriteInTurn(Func<Task> write) => _lastWrite = _lastWrite.ContinueWith(_ => write(), TaskScheduler.Default).Unwrap();

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        Logger.Log(CorranClientLogChannel.CorranClient, $"Closing socket {Address}");
        _isClosed = true;
        try
        {
            Socket.Shutdown(SocketShutdown.Both);
        }
        catch (SocketException)
        {
            // the other side was faster
        }
        Socket.Close();
    }

    private void SetLastReceivedTime(double time)
    {
        lock (_lastReceivedTimeLock)
        {
            if (LastReceivedTime == time) return;
            LastReceivedTime = time;
            LastReceivedTimeChanged?.Invoke(time);
        }
    }

    private void ReportLoss()
    {
        if (_isLossReported) return;
        _isLossReported = true;
        ConnectionLost?.Invoke();
    }
}
