using System;
using System.Net.NetworkInformation;

namespace Engine;

/// <summary>
/// Whether the machine is on a network. Asking takes milliseconds, so it is done again only after the system reported a change.
/// </summary>
internal static class NetworkState
{
    private static readonly bool IsReported = TryListen();
    private static volatile Lazy<bool> _answer = Ask();

    public static bool IsAvailable => (IsReported ? _answer : Ask()).Value;

    /// <summary>Threads that want to know while the system is being asked wait for the same answer.</summary>
    private static Lazy<bool> Ask() => new(NetworkInterface.GetIsNetworkAvailable);

    private static bool TryListen()
    {
        try
        {
            NetworkChange.NetworkAvailabilityChanged += static (_, _) => _answer = Ask();
            return true;
        }
        catch (Exception exception) when (exception is NetworkInformationException or PlatformNotSupportedException)
        {
            Log.Warning($"The system does not report changes of the network: {exception.Message}");
            return false;
        }
    }
}
