using System.Collections.Generic;
using Trevano.Data.Serialization;

namespace Zorvex.Network.RestClient;

public enum ErrorFaultType
{
    Standard,
    Validation,
    Conflict,
}

/// <summary>The error body of a refused call.</summary>
public interface IWebCallErrorFault
{
    ErrorFaultType? ErrorType { get; }
}

public sealed class WebCallStandardFault : IWebCallErrorFault
{
    public ErrorFaultType? ErrorType { get; init; }
    public string? Message { get; init; }
}

public sealed class WebCallValidationFault : IWebCallErrorFault
{
    public ErrorFaultType? ErrorType { get; init; }
    public List<ValidationFieldError>? FieldErrors { get; init; }
    public List<ValidationGlobalError>? GlobalErrors { get; init; }
}

public sealed class WebCallConflictFault : IWebCallErrorFault
{
    public ErrorFaultType? ErrorType { get; init; }
    public string? Message { get; init; }

    /// <summary>Names a member of the endpoint's own fault codes, by name or by number.</summary>
    [JsonReadWith(typeof(FaultCodeConverter))] public string? Code { get; init; }
}

/// <summary>An error body that has nothing but a message.</summary>
public sealed class WebCallEmptyFault : IWebCallErrorFault
{
    public ErrorFaultType? ErrorType => null;
    public string? Message { get; init; }
}

public sealed class ValidationFieldError
{
    [JsonReadWith(typeof(FaultCodeConverter))] public string? Code { get; init; }
    public string? Field { get; init; }
    public string? Message { get; init; }
}

public sealed class ValidationGlobalError
{
    [JsonReadWith(typeof(FaultCodeConverter))] public string? Code { get; init; }
    public string? Message { get; init; }
}
