namespace Zorvex.Network.RestClient;

/// <summary>Tells why a call failed from nothing but the way its exchange ended.</summary>
public static class ResponseStatusExtensions
{
    public static WebServerErrorStatus GetErrorStatus(this ResponseStatus status) => status switch
    {
        ResponseStatus.TimedOut => WebServerErrorStatus.TimedOut,
        ResponseStatus.Aborted => WebServerErrorStatus.Aborted,
        _ => WebServerErrorStatus.Error,
    };
}
