using System;
using System.Collections.Generic;
using System.Linq;
using System.Net;
using System.Text.Encodings.Web;
using System.Text.RegularExpressions;

namespace Zorvex.Network.RestClient;

/// <summary>Writes the log records of finished exchanges, without the secrets that they carried.</summary>
internal static partial class CallLog
{
    private const string Mask = "***";

    /// <summary>A call's result waits for its record, and the search for secrets can take the square of a text's length.</summary>
    private const int MostCharacters = 20_000;

    public static string Log(RestResponse response, Uri? requestUri, TimeSpan timeSpent)
    {
        var requestBody = response.Request.Body?.Text is { } body ? $"\nREQUEST BODY:\n{body}" : "";
        var answer = response.Content.Length > 0 ? $"\nRESPONSE:\n{WithoutSentSecrets(response.Content, response)}" : "";
        return Masked($"{Head(response, requestUri, timeSpent)}{requestBody}{answer}");
    }

    public static string LogTransferedFile(RestResponse response, Uri? requestUri, TimeSpan timeSpent) =>
        Masked($"{Head(response, requestUri, timeSpent)}\nRESPONSE length: {response.ContentLength} bytes");

    /// <summary>Hides the values of secret fields, and what presigned addresses are signed with.</summary>
    public static string Masked(string text)
    {
        if (text.Length > MostCharacters) return $"{Masked(text[..MostCharacters])}\n({text.Length} characters in all)";
        text = SecretJsonValue().Replace(text, $"$1\"{Mask}\"");
        text = SecretQueryValue().Replace(text, $"$1{Mask}");
        return SignedAddress().Replace(text, $"$1{Mask}");
    }

    private static string Head(RestResponse response, Uri? requestUri, TimeSpan timeSpent)
    {
        var uri = GetUriForLog(response, requestUri);
        var description = response.StatusDescription.Length > 0
            ? $", StatusDescription: {WithoutSentSecrets(response.StatusDescription, response)}"
            : "";
        return $"{response.Request.Method} {uri}\nStatusCode: {response.StatusCode} [{(int)response.StatusCode}], TimeSpent: "
            + $"{timeSpent}{description}";
    }

    private static string GetUriForLog(RestResponse response, Uri? requestUri) =>
        (response.ResponseUri ?? requestUri)?.AbsoluteUri ?? response.Request.Resource;

    /// <summary>A refusal may quote what it refused, under any name and in the middle of a sentence.</summary>
    private static string WithoutSentSecrets(string text, RestResponse response) => SentSecrets(response)
        .Where(secret => secret.Length > 0)
        .SelectMany(Spellings)
        .OrderByDescending(spelling => spelling.Length) // a PIN may be a part of a token
        .Aggregate(text, (rest, spelling) => rest.Replace(spelling, Mask, StringComparison.OrdinalIgnoreCase));

    private static IEnumerable<string> SentSecrets(RestResponse response)
    {
        yield return response.SentToken ?? "";
        foreach (var parameter in response.Request.Parameters.Where(parameter => SecretParameter().IsMatch(parameter.Name)))
            yield return parameter.Value;
        foreach (Match member in SecretJsonValue().Matches(response.Request.Body?.Text ?? ""))
            if (member.Groups["value"].Value is not ("null" or "true" or "false") and var value)
                yield return value is ['"', .. var text, '"'] ? Regex.Unescape(text) : value;
    }

    /// <summary>As it was typed, and as it stands in an address or in JSON.</summary>
    private static IEnumerable<string> Spellings(string secret)
    {
        var json = JavaScriptEncoder.UnsafeRelaxedJsonEscaping.Encode(secret);
        var ascii = string.Concat(json.Select(letter => char.IsAscii(letter) ? $"{letter}" : $"\\u{(int)letter:x4}"));
        return [secret, Uri.EscapeDataString(secret), WebUtility.UrlEncode(secret), json, ascii, ascii.Replace("/", "\\/")];
    }

    private const string SecretNames =
        "[a-z_]*(?:password|secret|token|signature|credential)|pin|barcode|signin_?code|resourceUrl|uploadUrl";

    [GeneratedRegex($$"""("(?:{{SecretNames}})"\s*:\s*)(?<value>"(?:[^"\\]|\\.)*"?|[^\s,}\]]+)""", RegexOptions.IgnoreCase)]
    private static partial Regex SecretJsonValue();

    [GeneratedRegex($"^(?:{SecretNames}|code)$", RegexOptions.IgnoreCase)]
    private static partial Regex SecretParameter();

    [GeneratedRegex($"""([?&](?:{SecretNames}|code)=)[^&\s"]*""", RegexOptions.IgnoreCase)]
    private static partial Regex SecretQueryValue();

    [GeneratedRegex("""(https?:[^\s"?]+\?)(?=[^\s"]*(?:signature|sig|x-amz-[a-z]+)=)[^\s"]*""", RegexOptions.IgnoreCase)]
    private static partial Regex SignedAddress();
}
