namespace Zorvex.Network.RestClient;

/// <summary>Why a call to the cloud failed.</summary>
public enum WebServerErrorStatus
{
    Error,
    TimedOut,
    ServerUnreachable,
    NetworkUnreachable,
    Aborted,
    ServiceFault,
    Unauthorized,
}

/// <summary>Tells a missing connection from other failures.</summary>
public static class WebServerErrorStatusExtensions
{
    public static bool IsServerUnreachable(this WebServerErrorStatus status) =>
        status is WebServerErrorStatus.ServerUnreachable or WebServerErrorStatus.TimedOut;

    public static bool IsServerFullUnreachable(this WebServerErrorStatus status) =>
        status.IsServerUnreachable() || status == WebServerErrorStatus.NetworkUnreachable;
}
