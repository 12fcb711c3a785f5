/*
 * Runs a host look-up as a task when the base class first polls, and lets that polling end the
 * wait. IsDone covers success, fault and cancellation alike, so the caller learns of a failure
 * only from a null Result. The continuation just logs the outcome and does not feed the result.
 */
using System.Net;
using System.Threading;
using System.Threading.Tasks;
using Engine;
using Trevano;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>Looks up the addresses of a host; without any there is no result.</summary>
public sealed class WaitUntilGetHostEntry(string hostNameOrAddress, float millisecondsTimeout)
    : WaitUntilDone<IPHostEntry>(millisecondsTimeout)
{
    private readonly string _host = NetReachability.HostOf(hostNameOrAddress);
    private Task<IPHostEntry>? _lookUp;

    public override bool IsDone => _lookUp is { IsCompleted: true };
    /// <summary>
    /// Read only after success, since Result of a running task would block and that of a failed one
    /// would throw.
    /// </summary>
    public override IPHostEntry? Result => _lookUp is { IsCompletedSuccessfully: true } ? _lookUp.Result : null;

    protected override void Execute()
    {
        Logger.Log(NetLogChannel.Ping, $"Start to get ip host entry for '{_host}'");
        _lookUp = Device.Network.Find(_host);
        _lookUp.ContinueWith(lookUp =>
        {
            if (lookUp.Exception is { } failure)
                Logger.LogException(NetLogChannel.Exceptions, failure.GetBaseException(), "Unable to get ip host entry for '{0}'", _host);
            else
                Logger.Log(NetLogChannel.Ping, $"Got ip host entry for '{_host}'");
        }, CancellationToken.None, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);
    }

    protected override void OnTimeout() => Logger.LogWarning(NetLogChannel.Ping, $"Timeout in getting ip host entry for '{_host}'");
}
