/*
 * Plays both the server of a social network and the browser of its user. Open notes the address
 * and starts Visit in the background, which calls the application back as the page would. The
 * application then redeems the code here, and Redeem compares its verifier with the challenge that
 * Visit has kept, so a page must be opened before a code can be redeemed. Every call is recorded
 * before it is answered, so tests can look at what was sent.
 */
using System;
using System.Buffers.Text;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Collections.Specialized;
using System.IO;
using System.Linq;
using System.Net;
using System.Net.Http;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using System.Threading.Tasks;
using System.Web;
using Engine;

namespace Vorbelkantis.Tests.App;

/// <summary>A social network on this machine, together with the browser of somebody who uses it.</summary>
internal sealed class SocialNetworkHost : LocalWebHost, ILinks
{
    public const string UserToken = "token-of-the-user", Code = "code-of-the-sign-in";

    private readonly HttpClient _browser = new();
    /// <summary>
    /// Holds the challenge of the latest page only. If that page had none, no verifier can match,
    /// since a hash is never empty text.
    /// </summary>
    private string _challenge = "";

    public int ReturnPort { get; } = FreePort();

    /// <summary>What the user allows when he signs in.</summary>
    public List<string> Granted { get; } = ["public_profile"];

    /// <summary>What a page of the network reports instead of doing its work; nothing at all when the user closes it.</summary>
    public string? PageReports { get; set; } = "";

    /// <summary>Answers by method and path; what begins with "!" is an error.</summary>
    public Dictionary<string, string> Answers { get; } = [];

    /// <summary>Method, address, the token shown and the body.</summary>
    public ConcurrentQueue<(string Call, string Token, string Body)> Calls { get; } = new();

    public ConcurrentQueue<Uri> Pages { get; } = new();

    /// <summary>
    /// While this is set, calls for photos are recorded but stay unanswered until the task
    /// completes, which keeps posts under way for as long as a test needs.
    /// </summary>
    public TaskCompletionSource? HoldsPhotos { get; set; }

    public bool Open(string address)
    {
        var page = new Uri(address);
        Pages.Enqueue(page);
        // The visit runs on its own, so Open returns before the application is called back.
        if (PageReports is not null)
            Task.Run(() => Visit(HttpUtility.ParseQueryString(page.Query)));
        return true;
    }

    public override void Dispose()
    {
        base.Dispose();
        _browser.Dispose();
    }

    private async Task Visit(NameValueCollection page)
    {
        _challenge = page["code_challenge"] ?? "";
        var back = page["redirect_uri"]!;
        await PostWithoutLength();
        // some other page tries to get its own account in
        var stranger = await _browser.GetAsync(back.Split('?')[0] + "?state=guessed&code=code-of-a-stranger");
        // The status of the answer takes the place of the token, so a test finds it in Calls, such
        // as "400".
        Calls.Enqueue(("stranger", ((int)stranger.StatusCode).ToString(), ""));
        // The state is sent back unchanged as the first value of the query. Without one, the
        // return address must already have a query, since the report is added with "&".
        var state = page["state"] is { } value ? "?state=" + value : "";
        // An empty report means success. With a state the page is a sign-in and brings the code;
        // without one the report stays empty.
        var report = PageReports!.Length > 0 || state.Length == 0 ? PageReports : "code=" + Code;
        await _browser.GetAsync($"{back}{state}&{report}");
    }

    private async Task PostWithoutLength()
    {
        using var stray = new TcpClient("localhost", ReturnPort);
        await stray.GetStream().WriteAsync(Encoding.ASCII.GetBytes($"POST / HTTP/1.1\r\nHost: localhost:{ReturnPort}\r\n\r\n"));
        await new StreamReader(stray.GetStream()).ReadLineAsync();
    }

    protected override async Task Answer(HttpListenerContext call)
    {
        // Latin1 turns each byte into one character, so the bytes of a picture stay in the text
        // without loss.
        using var reader = new StreamReader(call.Request.InputStream, Encoding.Latin1);
        var body = await reader.ReadToEndAsync();
        var path = call.Request.HttpMethod + " " + call.Request.RawUrl;
        // The range cuts off the word before the token, and a call without the header is noted
        // with an empty one.
        Calls.Enqueue((path, call.Request.Headers["Authorization"]?["Bearer ".Length..] ?? "", body));
        if (path.EndsWith("/photos", StringComparison.Ordinal) && HoldsPhotos is { } hold)
            await hold.Task;

        var answer = AnswerTo(path, body);
        call.Response.StatusCode = answer.StartsWith('!') ? 400 : 200;
        call.Response.Close(
            Encoding.UTF8.GetBytes(answer.StartsWith('!') ? $$$"""{"error":{"message":"{{{answer[1..]}}}"}}""" : answer), willBlock: true);
    }

    /// <summary>
    /// The email is reported as declined after whatever is granted, so a sign-in that asks for it
    /// gets less than it wanted.
    /// </summary>
    private string Permissions => string.Join(',', Granted
        .Select(name => (Name: name, Status: "granted")).Append((Name: "email", Status: "declined"))
        .Select(permission => $$"""{"permission":"{{permission.Name}}","status":"{{permission.Status}}"}"""));

    /// <summary>
    /// The two calls of the sign-in are answered here first, so entries for them in Answers have no
    /// effect.
    /// </summary>
    private string AnswerTo(string path, string body) => path switch
    {
        "POST /oauth/access_token" => Redeem(HttpUtility.ParseQueryString(body)),
        "GET /me?fields=id,permissions" => $$"""{"id":"77","permissions":{"data":[{{Permissions}}]} }""",
        _ => Answers.GetValueOrDefault(path, "!nobody knows " + path),
    };

    /// <summary>
    /// The code alone is not enough: the SHA-256 hash of the verifier, in URL-safe Base64, must
    /// equal the challenge of the page. With a wrong code the verifier is not even read.
    /// </summary>
    private string Redeem(NameValueCollection form) =>
        form["code"] == Code && Base64Url.EncodeToString(SHA256.HashData(Encoding.ASCII.GetBytes(form["code_verifier"]!))) == _challenge
            ? $$"""{"access_token":"{{UserToken}}","expires_in":3600}"""
            : "!bad code";
}
