using System;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>Whether the arena server can be reached: the one answer for screens and services.</summary>
public static class ArenaLink
{
    public static bool IsUp => AppModel.Instance.CorranConnection.IsOnline;

    /// <summary>Tells each time the link comes or goes; not how it stands now, and not the steps of connecting.</summary>
    public static void ListenToLink(this Lifetime lifetime, Action<bool> onChanged)
    {
        var connection = AppModel.Instance.CorranConnection;
        var wasUp = connection.IsOnline;
        lifetime.Listen(connection, () =>
        {
            if (wasUp == connection.IsOnline) return;
            wasUp = !wasUp;
            onChanged(wasUp);
        });
    }
}
