using System;
using System.Linq;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

/// <summary>Explains a failed call to the user.</summary>
public class ErrorMessageBuilder(string networkUnreachable, string serverUnreachable, string unnownWebCallFault)
{
    public const string kNetworkUnreachable = "Network is unreachable";
    public const string kServerUnreachable = "Server is unreachable";
    public const string kUnnownWebCallFault = "Unknown fault";

    /// <summary>The explanation, below the screen's own headline when there is one.</summary>
    public string BuildErrorMessage(
        IWebCallError<IWebCallErrorFault> webCallError, string? defaultMessage,
        Func<IWebCallError<IWebCallErrorFault>, string?>? messageGenerator = null)
    {
        var text = BuildGeneralErrorMessage(webCallError) ?? messageGenerator?.Invoke(webCallError) ?? unnownWebCallFault;
        return defaultMessage is null ? text : $"{defaultMessage}\n{text}";
    }

    /// <summary>Null when neither the cause nor the error body explains the failure.</summary>
    public string? BuildGeneralErrorMessage(IWebCallError<IWebCallErrorFault> error) => error.Status switch
    {
        WebServerErrorStatus.TimedOut or WebServerErrorStatus.ServerUnreachable => serverUnreachable,
        WebServerErrorStatus.NetworkUnreachable => networkUnreachable,
        _ => error.Fault switch
        {
            WebCallValidationFault fault => ValidationMessage(fault),
            WebCallConflictFault fault => ConflictMessage(fault),
            WebCallStandardFault fault => StandartMessage(fault),
            WebCallEmptyFault fault => fault.Message,
            _ => null,
        },
    };

    protected virtual string? ValidationMessage(WebCallValidationFault fault)
    {
        var fields = (fault.FieldErrors ?? []).Select(error => $"{error.Message} at '{error.Field}' field");
        var others = (fault.GlobalErrors ?? []).Select(error => error.Message);
        return string.Join('\n', fields.Concat(others));
    }

    protected virtual string? ConflictMessage(WebCallConflictFault fault) => fault.Message;

    protected virtual string? StandartMessage(WebCallStandardFault fault) => fault.Message;
}
