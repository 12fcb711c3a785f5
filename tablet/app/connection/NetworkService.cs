using Engine;
using Trevano.UI;
using Zorvex.CorranCustomer.GlobalServer;

namespace Zorvex.CorranCustomer;

/// <summary>Knows whether the cloud can be tried at all.</summary>
public static class NetworkService
{
    private const string NoInternet = "Please turn on internet connection";

    /// <summary>A cloud on this very machine needs no network.</summary>
    private static bool IsReachable => Device.Network.CanReach(NetReachability.HostOf(GlobalServerConfig.Instance.ServicesEndpoint));

    /// <summary>Asks the device now, and remembers its answer.</summary>
    public static bool ForceCheckInternetReachability(bool showWarning)
    {
        var isReachable = AppCache.Instance.IsInternetReachable = IsReachable;
        if (!isReachable && showWarning) ShowWarning();
        return isReachable;
    }

    /// <summary>As <see cref="ForceCheckInternetReachability"/>, with a warning only when the internet was there before.</summary>
    internal static void WarnOfLoss() => ForceCheckInternetReachability(showWarning: AppCache.Instance.IsInternetReachable);

    private static void ShowWarning() => UIManager.ShowWarningDialog(NoInternet);
}
