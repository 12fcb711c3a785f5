namespace Zorvex.Network.ArenaClient.Corran;

/// <summary>The handlers that the owner of a link subscribes.</summary>
public static class EventDelegates
{
    public delegate void StateChangedEventDelegate();

    public delegate void NotificationReceivedEventDelegate(Report report);

    public delegate void RequestReceivedEventDelegate(Report report);
}
