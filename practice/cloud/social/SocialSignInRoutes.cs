/*
 * Plays the sign-in of the social network as an authorization code flow with a PKCE challenge.
 * ShowPage checks the request, stores a consent under a new code and draws the two links. Redeem
 * trades that code and the matching verifier for a token, and PermissionsOf tells other routes
 * what a token allows. Codes and tokens live only in memory, so a restart forgets them.
 */
using System;
using System.Buffers.Text;
using System.Collections.Concurrent;
using System.Linq;
using System.Net;
using System.Security.Cryptography;
using System.Text;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;
using Microsoft.AspNetCore.WebUtilities;

namespace Practice.Cloud;

/// <summary>The sign-in of the pretend social network: a page with Allow and Cancel, and the exchange of its code for a token.</summary>
public sealed class SocialSignInRoutes(TimeProvider clock)
{
    public const string AppId = "practice";
    private static readonly TimeSpan TokenLifetime = TimeSpan.FromHours(1);

    private readonly ConcurrentDictionary<string, Consent> _byCode = new();
    private readonly ConcurrentDictionary<string, (string[] Permissions, DateTimeOffset ExpiresAt)> _byToken = new();

    private sealed record Consent(string ReturnAddress, string Challenge, string[] Permissions);

    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/dialog/oauth", ShowPage);
        routes.MapPost("/oauth/access_token", Redeem);
    }

    /// <summary>What the user has allowed; null for a token that is unknown or has run out.</summary>
    public string[]? PermissionsOf(string token) =>
        _byToken.TryGetValue(token, out var grant) && grant.ExpiresAt > clock.GetUtcNow() ? grant.Permissions : null;

    private IResult ShowPage(HttpRequest request)
    {
        var query = request.Query;
        var back = query["redirect_uri"].ToString();
        if (query["client_id"] != AppId) return Refusals.Social("Invalid application id");
        if (!Uri.TryCreate(back, UriKind.Absolute, out var address) || address is not { Scheme: "http", IsLoopback: true })
            return Refusals.Social("The return address is not allowed for this application");

        var code = RandomNumberGenerator.GetHexString(32);
        var permissions = query["scope"].ToString().Split(',', StringSplitOptions.RemoveEmptyEntries);
        // Stored before the user chooses, because Allow leads straight to the return address with
        // the code and does not pass through here again. The address is kept as it was written,
        // since Redeem compares the text exactly.
        _byCode[code] = new Consent(back, query["code_challenge"].ToString(), permissions);
        return SocialRoutes.WebPage("Sign in", $"""
            <p>The tablet asks {SocialRoutes.UserName} for:
            <ul>{string.Concat(permissions.Select(name => "<li>" + WebUtility.HtmlEncode(name)))}</ul>
            <p>{Link("Allow", "code", code)} {Link("Cancel", "error", "access_denied")}
            """);

        string Link(string label, string name, string value)
        {
            // AddQueryString escapes the values and keeps a query that the address already has;
            // the result is HTML-encoded afterwards because it stands in an attribute.
            var target = QueryHelpers.AddQueryString(QueryHelpers.AddQueryString(back, "state", query["state"].ToString()), name, value);
            return $"""<a href="{WebUtility.HtmlEncode(target)}">{label}</a>""";
        }
    }

    private async Task<IResult> Redeem(HttpRequest request)
    {
        var form = request.HasFormContentType ? await request.ReadFormAsync() : FormCollection.Empty;
        // The S256 form of PKCE: the 32 bytes of the hash become 43 characters of Base64Url
        // without padding.
        var challenge = Base64Url.EncodeToString(SHA256.HashData(Encoding.ASCII.GetBytes(form["code_verifier"].ToString())));
        // The code is removed before the other checks, so it works once at most, and a failed
        // attempt uses it up too.
        if (!_byCode.TryRemove(form["code"].ToString(), out var consent)
            || form["client_id"] != AppId || form["redirect_uri"] != consent.ReturnAddress || challenge != consent.Challenge)
            return Refusals.Social("Invalid verification code");

        var token = RandomNumberGenerator.GetHexString(32, lowercase: true);
        // A token made at 12:00 is good until just before 13:00; at 13:00 exactly PermissionsOf
        // gives null.
        _byToken[token] = (consent.Permissions, clock.GetUtcNow() + TokenLifetime);
        return Results.Json(new { access_token = token, token_type = "bearer", expires_in = TokenLifetime.TotalSeconds });
    }
}
