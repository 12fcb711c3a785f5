/*
 * Create picks the fault class from "errorType", and the inherited Read fills it from the JSON.
 * Without a known type, a non-empty "message" still gives a WebCallEmptyFault; otherwise the
 * result is null.
 */
using System;
using System.Text.Json;
using Zorvex.Network.RestClient.Utils;

namespace Zorvex.Network.RestClient;

/// <summary>Reads an error body as the kind that it names.</summary>
public sealed class WebCallErorFaultConverter : DeserializationJsonConverter<IWebCallErrorFault>
{
    protected override IWebCallErrorFault? Create(Type type, JsonElement json) =>
        EnumUtils.ParseSafe<ErrorFaultType>(TextOf(json, "errorType")) switch
        {
            ErrorFaultType.Standard => new WebCallStandardFault(),
            ErrorFaultType.Validation => new WebCallValidationFault(),
            ErrorFaultType.Conflict => new WebCallConflictFault(),
            _ => TextOf(json, "message") is { Length: > 0 } ? new WebCallEmptyFault() : null,
        };

    /// <summary>
    /// Numbers come back as their digits, so "errorType" may be a name or a number. A JSON null
    /// becomes empty text, which counts as no type and no message.
    /// </summary>
    private static string? TextOf(JsonElement json, string name) =>
        json.TryGetProperty(name, out var value) ? value.ToString() : null;
}
