/*
 * Tests the cloud clients against answers made up by a CloudBench, without a network. A typical
 * test sets Answer, runs a call with Await and then checks the result and the recorded requests.
 * The subjects are the token that clients share, what follows a refusal, the form of JSON and file
 * bodies, and the texts that explain a failure. Tests that sign in first replace the static
 * DeploymentSettings.Current, which supplies the client secrets.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Net.Http;
using Microsoft.Extensions.Configuration;
using Vorbelkantis;
using Xunit;
using Zorvex.Network.Cloud;
using Zorvex.Network.RestClient;

namespace Tablet.Tests.Cloud;

public sealed class ClientTests
{
    /// <summary>
    /// xUnit builds a new instance for each test case, so the recorded requests start empty and can
    /// be checked by index and count.
    /// </summary>
    private readonly CloudBench _bench = new();

    [Fact]
    public void Clients_that_share_a_connection_share_the_last_token()
    {
        var settings = new Dictionary<string, string?> { ["ClientSecrets:corranterminalbyuserclient"] = "$2a$10$x/y" };
        DeploymentSettings.Current = new DeploymentSettings(new ConfigurationBuilder().AddInMemoryCollection(settings).Build());
        var first = new GlobalServerClient(_bench.Client());
        // Built from the first client and not from a new connection, so the token that first
        // obtains is sent by second, and a Logout on first signs out both.
        var second = new GlobalServerClient(first);

        _bench.Answer = _ => (200, """{"access_token":"one","expires_in":60}""");
        _bench.Await(first.Authorize("Zoë", "a&b"));
        _bench.Answer = _ => (401, """{"error":"invalid_grant","error_description":"Bad credentials"}""");
        var refused = _bench.Await(second.Authorize("kim", "2"));
        Assert.Equal("Bad credentials", refused.TryGetErrorWithDescription()!.ErrorDescription);
        // Each of these bodies arrives with status 200 but holds no usable token. The sign-in must
        // end in an error and leave the earlier token alone, which the Bearer check below proves
        // after five failed attempts.
        foreach (var withoutToken in new[] { "", "null", "{}", """{"access_token":""}""" })
        {
            _bench.Answer = _ => (200, withoutToken);
            Assert.Equal(WebServerErrorStatus.Error, _bench.Await(second.Authorize("kim", "1")).Error?.Status);
        }
        _bench.Answer = _ => (200, """{"id":7,"type":"BusinessOwner"}""");
        var info = _bench.Await(second.GetAccountAccessInfo());

        Assert.Equal("POST https://cloud.example.com/oauth/token", _bench.Requests[0].Line);
        // Values are escaped as UTF-8 form data, so a & in a password cannot start a new field: ë
        // becomes %C3%AB, & becomes %26 and $ becomes %24.
        Assert.Equal(
            "grant_type=password&username=Zo%C3%AB&password=a%26b&client_id=corranterminalbyuserclient&client_secret=%242a%2410%24x%2Fy",
            _bench.Requests[0].Body);
        Assert.Contains("Authorization: Bearer one\n", _bench.Requests[^1].Headers);
        Assert.Contains("Content-Encoding: gzip\n", _bench.Requests[^1].Headers);
        Assert.Equal((7, AccountType.BusinessOwner), (info.Response!.Id, info.Response.Type));

        first.Logout();
        Assert.False(second.IsAuthorized);
    }

    [Theory]
    [InlineData(200, 3)]
    [InlineData(401, 2)]
    public void A_cloud_that_wants_no_visitor_is_asked_once_more_at_most_and_nobody_stays_signed_in(int grantStatus, int requests)
    {
        var settings = new Dictionary<string, string?> { ["ClientSecrets:corranterminalclient"] = "SECRET1" };
        DeploymentSettings.Current = new DeploymentSettings(new ConfigurationBuilder().AddInMemoryCollection(settings).Build());
        var client = new VelkanClient(new GlobalServerClient(_bench.Client()));
        // Every route except the token route answers 401. If the token is granted, three requests
        // go out in all, and if it is refused only two, so repeated refusals never become a loop.
        // The 401 body echoes the request headers, token included, which lets the last check prove
        // that the secret stays out of the log.
        _bench.Answer = sent =>
            sent.Line.EndsWith("/oauth/token") ? (grantStatus, """{"access_token":"SECRET2"}""") : (401, $"Refused: {sent.Headers}");

        var result = _bench.Await(client.CheckLoginUniqueness(new("kim")));

        Assert.Equal(WebServerErrorStatus.Unauthorized, result.Error?.Status);
        Assert.Equal(requests, _bench.Requests.Count);
        Assert.False(client.IsAuthorized);
        Assert.DoesNotContain(_bench.Records, record => record.Contains("SECRET"));
    }

    [Theory]
    [InlineData("invalid_token", 2)]
    [InlineData("invalid_grant", 1)]
    public void A_cloud_that_refuses_the_last_token_gives_a_new_one_all_the_same(string refusal, int requests)
    {
        var settings = new Dictionary<string, string?> { ["ClientSecrets:corranterminalclient"] = "secret" };
        DeploymentSettings.Current = new DeploymentSettings(new ConfigurationBuilder().AddInMemoryCollection(settings).Build());
        var terminal = new CorranTerminalClient(new GlobalServerClient(_bench.Client()));
        terminal.SetAccessToken("old");
        // Only a request that still carries the old token is refused. With invalid_token the
        // client asks again without it and gets the new one, which makes two requests. With
        // invalid_grant it stops after the first, and the old token stays in place.
        _bench.Answer = sent => sent.Headers.Contains("Bearer old")
            ? (401, $$"""{"error":"{{refusal}}"}""")
            : (200, """{"access_token":"new"}""");

        Assert.Equal(requests == 2, _bench.Await(terminal.Authorize()).IsSuccessful);
        Assert.Equal(requests, _bench.Requests.Count);
        Assert.True(terminal.IsAuthorizedWith(requests == 2 ? "new" : "old"));
    }

    [Fact]
    public void A_body_has_camel_case_names_and_dates_as_their_clocks_show_them()
    {
        // The time is a local one, yet the expected text shows the same 14:07:09.120 followed by
        // Z. The clock reading is written without conversion, so the result does not depend on the
        // time zone of the machine.
        var body = new Shot(WeaponShotType.Auto, new DateTime(2024, 3, 5, 14, 7, 9, 120, DateTimeKind.Local), null);

        Assert.Equal("""
            {
              "shotType": "Auto",
              "at": "2024-03-05T14:07:09.120Z",
              "noValue": null
            }
            """, BodyOf(true), ignoreLineEndingDifferences: true);
        // Without the flag the enum is written as its number, here 2 for Auto.
        Assert.Contains("\"shotType\": 2", BodyOf(false));

        string? BodyOf(bool setEnumAsString) =>
            ClientWithAuthorization.CreateRestRequest("/", HttpMethod.Post, setEnumAsString).AddJsonBody(body).Body!.Text;
    }

    [Fact]
    public void A_file_travels_under_its_name_and_type()
    {
        var request = new RestRequest("/avatars", HttpMethod.Put).AddField("size", 1.5);
        ClientWithAuthorization.AddBytesToRequest(request, "bytes"u8.ToArray(), "file", "Kim.JPG", MimeTypes.GetMimeType("Kim.JPG"));

        _bench.Await(_bench.Client().ExecuteWebCall(request, "Upload"));

        Assert.Contains("Content-Disposition: form-data; name=\"size\"\r\n\r\n1.5\r\n", _bench.Requests[0].Body);
        Assert.Contains("Content-Type: image/jpeg\r\nContent-Disposition: form-data; name=\"file\"; filename=\"Kim.JPG\"\r\n\r\nbytes",
            _bench.Requests[0].Body);
        // The missing file is noticed while the request is being built, before anything is sent.
        // ThrowsAny also accepts subclasses such as DirectoryNotFoundException.
        Assert.ThrowsAny<IOException>(() => ClientWithAuthorization.AddFileToRequest(request, "/no/such.png", "file"));
    }

    /// <summary>
    /// Only the part after the last dot counts, in any case: a.tar.js is judged by js. A missing,
    /// empty or unlisted extension falls back to application/octet-stream.
    /// </summary>
    [Theory]
    [InlineData("Signature.pNg", "image/png")]
    [InlineData("a.tar.js", "application/javascript")]
    [InlineData("readme", "application/octet-stream")]
    [InlineData("readme.", "application/octet-stream")]
    [InlineData("photo.heic", "application/octet-stream")]
    public void A_file_name_tells_the_media_type(string name, string type) => Assert.Equal(type, MimeTypes.GetMimeType(name));

    /// <summary>
    /// The columns are status, fault, headline and expected text. A timeout hides the message of
    /// the fault. A null message becomes the text for an unknown fault, while an empty one stays
    /// empty. A headline goes on a line of its own in front, and field errors come before global
    /// ones.
    /// </summary>
    public static TheoryData<WebServerErrorStatus, IWebCallErrorFault?, string?, string> Failures => new()
    {
        { WebServerErrorStatus.TimedOut, new WebCallStandardFault { Message = "hidden" }, null, "Server is unreachable" },
        { WebServerErrorStatus.NetworkUnreachable, null, "Unable", "Unable\nNetwork is unreachable" },
        { WebServerErrorStatus.ServiceFault, null, "Unable", "Unable\nUnknown fault" },
        { WebServerErrorStatus.ServiceFault, new WebCallStandardFault(), null, "Unknown fault" },
        { WebServerErrorStatus.ServiceFault, new WebCallStandardFault { Message = "" }, null, "" },
        { WebServerErrorStatus.Unauthorized, new WebCallConflictFault { Message = "Taken" }, null, "Taken" },
        { WebServerErrorStatus.ServiceFault, new WebCallValidationFault(), null, "" },
        {
            WebServerErrorStatus.ServiceFault,
            new WebCallValidationFault
            {
                FieldErrors = [new() { Message = "m1", Field = "f1" }, new() { Message = "m2", Field = "f2" }],
                GlobalErrors = [new() { Message = "g" }],
            },
            null, "m1 at 'f1' field\nm2 at 'f2' field\ng"
        },
    };

    /// <summary>
    /// The rows hold fault objects that test discovery cannot store as text, so they are enumerated
    /// only when the test runs.
    /// </summary>
    [Theory]
    [MemberData(nameof(Failures), DisableDiscoveryEnumeration = true)]
    public void A_failure_is_explained_in_one_text(WebServerErrorStatus status, IWebCallErrorFault? fault, string? headline, string text)
    {
        var builder = new ErrorMessageBuilder(
            ErrorMessageBuilder.kNetworkUnreachable, ErrorMessageBuilder.kServerUnreachable, ErrorMessageBuilder.kUnnownWebCallFault);

        Assert.Equal(text, builder.BuildErrorMessage(new WebCallError<IWebCallErrorFault>(status, null, null, fault), headline));
    }

    private sealed record Shot(WeaponShotType ShotType, DateTime At, int? NoValue);
}
