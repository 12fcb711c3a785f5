using System;
using System.Text.RegularExpressions;

namespace Zorvex.Network.RestClient;

/// <summary>Writes the log records of finished exchanges, without the secrets that they carried.</summary>
internal static partial class CallLog
{
    private const string Mask = "***";

    public static string Log(RestResponse response, Uri? requestUri, TimeSpan timeSpent)
    {
        var requestBody = response.Request.Body?.Text is { } body ? $"\nREQUEST BODY:\n{body}" : "";
        var answer = response.Content.Length > 0 ? $"\nRESPONSE:\n{response.Content}" : "";
        return Masked($"{Head(response, requestUri, timeSpent)}{requestBody}{answer}");
    }

    public static string LogTransferedFile(RestResponse response, Uri? requestUri, TimeSpan timeSpent) =>
        Masked($"{Head(response, requestUri, timeSpent)}\nRESPONSE length: {response.ContentLength} bytes");

    /// <summary>Hides the values of secret fields, and what presigned addresses are signed with.</summary>
    public static string Masked(string text)
    {
        text = SecretJsonValue().Replace(text, $"$1\"{Mask}\"");
        text = SecretQueryValue().Replace(text, $"$1{Mask}");
        return SignedAddress().Replace(text, $"$1{Mask}");
    }

    private static string Head(RestResponse response, Uri? requestUri, TimeSpan timeSpent)
    {
        var uri = (response.ResponseUri ?? requestUri)?.AbsoluteUri ?? response.Request.Resource;
        var description = response.StatusDescription.Length > 0 ? $", StatusDescription: {response.StatusDescription}" : "";
        return $"{response.Request.Method} {uri}\nStatusCode: {response.StatusCode} [{(int)response.StatusCode}], TimeSpent: {timeSpent}{description}";
    }

    private const string SecretNames =
        "[a-z_]*(?:password|secret|token|signature|credential)|pin|barcode|signin_?code|resourceUrl|uploadUrl";

    [GeneratedRegex($$"""("(?:{{SecretNames}})"\s*:\s*)(?:"(?:[^"\\]|\\.)*"|[^\s,}\]]+)""", RegexOptions.IgnoreCase)]
    private static partial Regex SecretJsonValue();

    [GeneratedRegex($"""([?&](?:{SecretNames}|code)=)[^&\s"]*""", RegexOptions.IgnoreCase)]
    private static partial Regex SecretQueryValue();

    [GeneratedRegex("""(https?:[^\s"?]+\?)(?=[^\s"]*(?:signature|sig|x-amz-[a-z]+)=)[^\s"]*""", RegexOptions.IgnoreCase)]
    private static partial Regex SignedAddress();
}
