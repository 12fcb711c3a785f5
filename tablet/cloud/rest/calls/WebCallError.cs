using System;

namespace Zorvex.Network.RestClient;

public interface IWebCallError
{
    WebServerErrorStatus Status { get; }
    string? Message { get; }
    Exception? Exception { get; }
}

public interface IWebCallError<out TFault> : IWebCallError
{
    /// <summary>The error body, when there was one that could be read.</summary>
    TFault? Fault { get; }
}

/// <summary>Why a call failed.</summary>
public sealed class WebCallError<TFault>(WebServerErrorStatus status, string? message, Exception? exception, TFault? fault)
    : IWebCallError<TFault>
{
    public WebServerErrorStatus Status { get; } = status;
    public string? Message { get; } = message;
    public Exception? Exception { get; } = exception;
    public TFault? Fault { get; } = fault;
}
