/*
 * Signs users in, calls the graph and shows dialogs, each as an asynchronous task whose outcome
 * Report hands to the caller's callback. A sign-in opens a page through BrowserVisit, trades the
 * returned code for a token, then asks the graph who the user is and what was granted. The token,
 * the graph client and the current visit are shared by these operations. Initialize has to succeed
 * before a sign-in or a call can work.
 */
using System;
using System.Buffers.Text;
using System.Collections.Generic;
using System.Collections.Specialized;
using System.Linq;
using System.Net.Http;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Threading;
using System.Threading.Tasks;
using Engine;
using Trevano;
using Vorbelkantis;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer;

/// <summary>The social network over HTTP; people sign in with the system's browser.</summary>
internal sealed class GraphNetwork : ISocialNetwork
{
    private const string UserCancelledDialog = "4201";

    /// <summary>
    /// Stays null until Initialize runs, so sign-ins and dialogs must come after it.
    /// </summary>
    private FacebookSettings _settings = null!;
    private GraphClient? _graph;
    private SocialAccessToken? _accessToken;
    private BrowserVisit? _visit;

    public bool IsInitialized => _graph is not null;

    /// <summary>
    /// An expired token reads as null although the field still holds it; with no token the
    /// comparison is false as well.
    /// </summary>
    public SocialAccessToken? AccessToken => _accessToken?.ExpiresAt > Clock.RealTime ? _accessToken : null;

    public bool Initialize()
    {
        _settings = DeploymentSettings.Current.Facebook;
        // A repeated call reads the settings again but keeps the client that exists.
        if (_settings.AppId.Length > 0) _graph ??= new GraphClient(_settings.GraphAddress);
        else Logger.LogWarning(AppLogChannel.Facebook, "Facebook is switched off: the settings have no application id.");
        return IsInitialized;
    }

    public void LogIn(IReadOnlyCollection<string> permissions, Action<SocialAnswer> answered, CancellationToken end) =>
        _ = Report(SignIn(permissions, end), answer =>
        {
            // The token is stored before the callback runs, so the callback already sees it. A
            // failed or cancelled sign-in brings none and leaves the earlier one in place.
            _accessToken = answer.AccessToken ?? _accessToken;
            answered(answer);
        });

    public bool ShowPageAgain() => _visit?.ShowAgain() == true;

    /// <summary>
    /// Only forgets the token here; no request goes to the network.
    /// </summary>
    public void LogOut() => _accessToken = null;

    public void Call(RestRequest request, Action<SocialAnswer> answered, CancellationToken end, string? accessToken = null) =>
        _ = Report(Send(request, accessToken ?? AccessToken?.Text, end), answered);

    public void ShowDialog(RestRequest dialog, Action<SocialAnswer> answered, CancellationToken end) =>
        _ = Report(Show(dialog, end), answered);

    /// <summary>
    /// Nobody awaits the returned task, so failures of the work have to become answers here.
    /// </summary>
    private static async Task Report(Task<SocialAnswer> work, Action<SocialAnswer> answered)
    {
        SocialAnswer answer;
        try
        {
            answer = await work;
        }
        catch (OperationCanceledException)
        {
            answer = new SocialAnswer { IsCancelled = true };
        }
        catch (Exception exception)
        {
            answer = new SocialAnswer { Error = exception.Message };
        }
        // Stands outside the try, so an exception thrown by the callback is not reported as a
        // second answer.
        Stage.Post(() => answered(answer));
    }

    /// <summary>
    /// An empty token is refused before it reaches GraphClient, which searches the answer for it.
    /// </summary>
    private Task<SocialAnswer> Send(RestRequest request, string? accessToken, CancellationToken end) =>
        _graph is not null && accessToken is { Length: > 0 }
            ? _graph.Send(request.AddHeader("Authorization", "Bearer " + accessToken), accessToken, end)
            : Task.FromResult(new SocialAnswer { Error = "There is no access token." });

    private async Task<SocialAnswer> SignIn(IReadOnlyCollection<string> permissions, CancellationToken end)
    {
        // Stays open until the token exchange and the user query are over. ShowPageAgain gives
        // false from the moment the page has returned.
        using var visit = BeginVisit();
        // a code that somebody else picks up is worth nothing without it
        var verifier = RandomNumberGenerator.GetHexString(64);
        // The page gets only the SHA-256 hash of the verifier; the verifier itself follows with
        // the code, so the server can match the two.
        var page = new RestRequest("dialog/oauth", HttpMethod.Get)
            .AddField("client_id", _settings.AppId)
            .AddField("redirect_uri", visit.ReturnAddress)
            .AddField("state", visit.State)
            .AddField("response_type", "code")
            // asks for the kind of code that needs no secret of the application
            .AddField("scope", string.Join(',', permissions.Prepend("openid")))
            .AddField("code_challenge", Base64Url.EncodeToString(SHA256.HashData(Encoding.ASCII.GetBytes(verifier))))
            .AddField("code_challenge_method", "S256")
            // without it the page leaves out what the user once refused
            .AddField("auth_type", "rerequest");

        var returned = await visit.Show(AddressOf(page), end);
        // The fallback text makes a return that has neither a code nor any error field a failure.
        if (returned["code"] is not { Length: > 0 } code) return OutcomeOf(returned, "The sign-in brought no code.");

        // The return address has to be the same as the one given to the page. The code is passed
        // as the secret to cut out.
        var grant = await _graph!.Send(new RestRequest("oauth/access_token", HttpMethod.Post)
            .AddField("client_id", _settings.AppId)
            .AddField("redirect_uri", visit.ReturnAddress)
            .AddField("code_verifier", verifier)
            .AddField("code", code), code, end);
        return grant.IsSuccess ? await Identify(grant.Data, end) : grant;
    }

    private async Task<SocialAnswer> Identify(JsonElement grant, CancellationToken end)
    {
        // If the grant lacks a token, Send answers with an error and the method returns below, so
        // the token is not null further down.
        var token = grant.TextAt("access_token");
        var user = await Send(new RestRequest("me?fields=id,permissions", HttpMethod.Get), token, end);
        if (!user.IsSuccess) return user;

        // The list also names permissions the user declined; only granted ones are kept.
        var permissions = user.Data.ListAt("permissions", "data")
            .Where(permission => permission.TextAt("status") == "granted")
            .Select(permission => permission.TextAt("permission") ?? "")
            .ToArray();
        // With 3600 the token expires 3600 seconds from now; a missing or non-numeric value means
        // it does not expire.
        var expiresAt = grant.At("expires_in") is { ValueKind: JsonValueKind.Number } seconds
            ? Clock.RealTime + seconds.GetDouble()
            : double.PositiveInfinity;
        return new SocialAnswer { AccessToken = new SocialAccessToken(token!, user.Data.TextAt("id") ?? "", permissions, expiresAt) };
    }

    private async Task<SocialAnswer> Show(RestRequest dialog, CancellationToken end)
    {
        using var visit = BeginVisit();
        // The state travels inside the return address, because BrowserVisit ignores returns
        // without it and would go on waiting.
        dialog.AddField("app_id", _settings.AppId).AddField("redirect_uri", $"{visit.ReturnAddress}?state={visit.State}");
        // Unlike a sign-in, a dialog that returns without any error field is a success, hence the
        // empty fallback.
        return OutcomeOf(await visit.Show(AddressOf(dialog), end), "");
    }

    /// <summary>There is one return address, and whoever asks for a new page has given up the one before.</summary>
    private BrowserVisit BeginVisit()
    {
        // Has to come first: the new listener uses the same port and could not start while the old
        // one holds it. A page still waited for then ends as cancelled.
        _visit?.Dispose();
        return _visit = new BrowserVisit(_settings.ReturnPort);
    }

    /// <summary>
    /// This client only composes the address for the browser; it sends nothing.
    /// </summary>
    private string AddressOf(RestRequest page) => new GraphClient(_settings.PagesAddress).BuildUri(page);

    /// <summary>
    /// A refusal also arrives as an error, so it is tested first. After that the most readable
    /// field wins: a description is preferred to a bare error name.
    /// </summary>
    private static SocialAnswer OutcomeOf(NameValueCollection returned, string otherwise) =>
        returned["error"] == "access_denied" || returned["error_code"] == UserCancelledDialog
            ? new SocialAnswer { IsCancelled = true }
            : new SocialAnswer
            {
                Error = returned["error_message"] ?? returned["error_description"]
                    ?? returned["error"] ?? returned["error_code"] ?? otherwise,
            };
}
