using Engine;

namespace Vorbelkantis.UI;

/// <summary>Marks the gap below a header that opens while a notification shows, so that it covers nothing.</summary>
public sealed class NotificationRoom : Component
{
    public static void Open(SceneObject screen, bool isOpen)
    {
        foreach (var room in screen.GetAllInChildren<NotificationRoom>(includeInactive: true)) room.Host.Active = isOpen;
    }
}
