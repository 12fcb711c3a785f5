using System;
using System.Net.NetworkInformation;

namespace Engine;

/// <summary>Whether the machine is on a network. Asking takes milliseconds, so it is done again only after the system reported a change.</summary>
internal static class NetworkState
{
    private static readonly bool IsReported = TryListen();
    private static volatile bool _isKnown, _isAvailable;

    public static bool IsAvailable
    {
        get
        {
            if (_isKnown) return _isAvailable;
            // first, as a change may come while the answer is under way
            _isKnown = IsReported;
            return _isAvailable = NetworkInterface.GetIsNetworkAvailable();
        }
    }

    private static bool TryListen()
    {
        try
        {
            NetworkChange.NetworkAvailabilityChanged += static (_, _) => _isKnown = false;
            return true;
        }
        catch (Exception exception) when (exception is NetworkInformationException or PlatformNotSupportedException)
        {
            Log.Warning($"The system does not report changes of the network: {exception.Message}");
            return false;
        }
    }
}
