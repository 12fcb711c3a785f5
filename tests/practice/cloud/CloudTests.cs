/*
 * Drives a practice cloud server over real HTTP and checks its tokens, route permissions, sign-up,
 * waivers, pictures, pins and staged faults. The Running fixture starts one server for the class,
 * while each test gets an HttpClient of its own and so its own bearer token. SignIn posts a grant
 * to /oauth/token and stores the token in the client's default headers, where later requests carry
 * it until the next SignIn. Accounts, signed waivers, troubles and the clock outlive a test, so a
 * test that changes them has to keep to a person or path that the others don't depend on.
 */
using System;
using System.Linq;
using System.Net;
using System.Net.Http;
using System.Net.Http.Headers;
using System.Net.Http.Json;
using System.Security.Cryptography;
using System.Text.Json;
using System.Threading;
using System.Threading.Tasks;
using Practice.Cloud;
using Xunit;

namespace Practice.Tests.Cloud;

/// <summary>
/// xUnit builds a new instance for each test case but hands the same Running to them, so the fields
/// below are fresh per test and the server is not. Dispose therefore closes the client alone.
/// </summary>
public sealed class CloudTests(CloudTests.Running running) : IClassFixture<CloudTests.Running>, IDisposable
{
    /// <summary>One server for all tests; each changes only people of its own.</summary>
    public sealed class Running : IAsyncLifetime
    {
        /// <summary>
        /// Created before the server starts, because Start takes it; the tests read client secrets
        /// and the file folder from this same object.
        /// </summary>
        public Settings Settings { get; } = Settings.Fresh();
        /// <summary>
        /// Null until InitializeAsync has finished. xUnit awaits that before it constructs the test
        /// class, so the field initialisers can already read Cloud.Address.
        /// </summary>
        public CloudServer Cloud { get; private set; } = null!;

        public async ValueTask InitializeAsync() => Cloud = await CloudServer.Start(0, Settings);

        public ValueTask DisposeAsync() => Cloud.DisposeAsync();
    }

    /// <summary>
    /// The leading bytes are the signature of each format; the rest is filler, so neither array is
    /// a picture that could be decoded. The tests compare the bytes only.
    /// </summary>
    private static readonly byte[] Jpeg = [0xFF, 0xD8, 1, 2, 3];
    private static readonly byte[] Png = [0x89, 0x50, 0x4E, 0x47, 4];

    private readonly Settings _settings = running.Settings;
    private readonly CloudServer _cloud = running.Cloud;
    private readonly HttpClient _http = new() { BaseAddress = new Uri(running.Cloud.Address) };

    public void Dispose() => _http.Dispose();

    /// <summary>
    /// An empty refusal means that a token is expected. The fields are appended to the form as
    /// written. KIM with kim's pin succeeds, so the case of a login does not count, and operator is
    /// accepted through one client but refused through two others, so the client decides as well as
    /// the password.
    /// </summary>
    [Theory]
    [InlineData("corranterminalbyuserclient", "password", "username=operator&password=practice", "")]
    [InlineData("corranterminalbyuserclient", "password", "username=KIM&password=1111", "")]
    [InlineData("corranterminalbyuserclient", "password", "username=kim&password=1112", "Bad credentials")]
    [InlineData("velkanclient", "password", "username=operator&password=practice", "Bad credentials")]
    [InlineData("velkanclient", "signin_code", "code=kim-signs-in", "")]
    [InlineData("velkanclient", "signin_code", "code=", "User not found by specified signin code")]
    [InlineData("velkanclient", "ostrel_barcode", "barcode=4006381333931", "")]
    [InlineData("velkanclient", "ostrel_barcode", "barcode=1", "User not found by specified barcode")]
    [InlineData("corranterminalclient", "client_credentials", "", "")]
    [InlineData("corranterminalclient", "password", "username=operator&password=practice", "Bad credentials")]
    [InlineData("velkanclient", "client_credentials", "", "Unauthorized grant type")]
    public async Task Tokens_go_to_those_who_may_have_them(string client, string grant, string fields, string refusal)
    {
        var answer = await Grant(client, grant, fields);
        var body = await Json(answer);

        // Each refusal in the table is a 401, even an unknown code or a forbidden grant type; what
        // went wrong can be told only from error_description.
        Assert.Equal(refusal == "" ? HttpStatusCode.OK : HttpStatusCode.Unauthorized, answer.StatusCode);
        if (refusal == "")
            Assert.Equal(3600, body.GetProperty("expires_in").GetInt32());
        else
            Assert.Equal(refusal, body.GetProperty("error_description").GetString());
    }

    [Fact]
    public async Task A_wrong_client_secret_opens_nothing()
    {
        // Written by hand because Grant fills in the right secret. The same client and code get a
        // token in the table above, so the secret alone can cause this refusal.
        var answer = await _http.PostAsync("/oauth/token",
            Form("grant_type=signin_code&code=kim-signs-in&client_id=velkanclient&client_secret=guessed"));

        Assert.Equal(HttpStatusCode.Unauthorized, answer.StatusCode);
    }

    /// <summary>
    /// The last value lists the callers that get 200. Another signed-in caller gets 403 and one
    /// without a token 401: for access-info, player and operator pass, terminal is forbidden and
    /// nobody is unauthorized.
    /// </summary>
    [Theory]
    [InlineData("GET", "/api/v1/velkan/profile", "player")]
    [InlineData("GET", "/api/v1/velkan/arenas/1/profile?velkanUserId=1002", "player")]
    [InlineData("GET", "/api/v1/user/account/access-info", "player operator")]
    [InlineData("GET", "/api/v1/velkan/arenas/1/rankings", "player operator terminal")]
    [InlineData("GET", "/api/v1/corran-terminal/waiver/1/list/1001", "terminal")]
    public async Task Each_route_wants_its_own_kind_of_token(string method, string route, string allowed)
    {
        foreach (var caller in new[] { "player", "operator", "terminal", "nobody" })
        {
            // For "nobody" this removes the token that "terminal" left in the client's headers.
            await SignIn(caller);
            var answer = await _http.SendAsync(new HttpRequestMessage(new HttpMethod(method), route));
            // Contains looks for a substring, which works only as long as no caller's name is part
            // of another's.
            var expected = caller == "nobody" ? HttpStatusCode.Unauthorized
                : allowed.Contains(caller) ? HttpStatusCode.OK : HttpStatusCode.Forbidden;
            // The caller stands in both tuples so that a failure names it.
            Assert.Equal((caller, expected), (caller, answer.StatusCode));
        }
    }

    [Fact]
    public async Task Tokens_run_out()
    {
        await SignIn("player");
        // Moves the server's clock, so no real time is spent. A token lasts 3600 seconds: at 3599
        // it still works, and one second later, at exactly 3600, it is refused. The clock is
        // shared and not set back, which does no harm because the tests of a class run one after
        // another and each signs in for itself.
        _cloud.Clock.Advance(TimeSpan.FromSeconds(3599));
        Assert.Equal(HttpStatusCode.OK, (await _http.GetAsync("/api/v1/velkan/profile")).StatusCode);

        _cloud.Clock.Advance(TimeSpan.FromSeconds(1));
        Assert.Equal(HttpStatusCode.Unauthorized, (await _http.GetAsync("/api/v1/velkan/profile")).StatusCode);
    }

    [Fact]
    public async Task A_new_player_signs_up_joins_the_arena_and_signs_the_waiver()
    {
        // Signed up as "Rookie" and looked up as "rookie" from here on, so this also covers logins
        // that differ only in case.
        var player = new { login = "Rookie", password = "1234", email = "", firstName = "", lastName = "", male = true, qvdActive = false };
        // The body is a JSON string, hence the quotes inside the expected text.
        Assert.Equal("\"NotFound\"", await _http.GetStringAsync("/api/v1/velkan/account/password/format?login=rookie"));
        var created = await _http.PostAsJsonAsync("/api/v1/velkan/account", player);
        // The body of a successful sign-up is the bare id, which the later routes need. Posting
        // the same player again must fail with a code instead of making a second account.
        var id = (await Json(created)).GetInt32();
        Assert.Equal(HttpStatusCode.Created, created.StatusCode);
        Assert.Equal("DuplicateLogin",
            (await Json(await _http.PostAsJsonAsync("/api/v1/velkan/account", player))).GetProperty("code").GetString());
        Assert.Equal("\"Pin\"", await _http.GetStringAsync("/api/v1/velkan/account/password/format?login=rookie"));

        // The arena profile belongs to the player, so the new account signs in itself before it
        // asks for one.
        await SignIn("corranterminalbyuserclient", "password", "username=rookie&password=1234");
        var profile = $"/api/v1/velkan/arenas/1/profile?velkanUserId={id}";
        // An account alone has no profile in the arena: first 404, then 201 when it joins, then a
        // profile at level 1.
        Assert.Equal(HttpStatusCode.NotFound, (await _http.GetAsync(profile)).StatusCode);
        Assert.Equal(HttpStatusCode.Created, (await _http.PostAsync("/api/v1/velkan/arenas/1/profile", null)).StatusCode);
        Assert.Equal(1, (await Json(await _http.GetAsync(profile))).GetProperty("level").GetInt32());

        // The waiver list refuses a player's token, so the terminal takes over here.
        await SignIn("terminal");
        var list = $"/api/v1/corran-terminal/waiver/1/list/{id}";
        var waiver = (await Json(await _http.GetAsync(list)))[0];
        Assert.Equal(["Checkbox", "CustomizedQuestion", "Question"],
            waiver.GetProperty("questionDto").EnumerateArray()
                .Select(question => question.GetProperty("type").GetString()).Distinct().Order());

        // The order matters, because the first two entries serve as the incomplete set below.
        var answers = new object[]
        {
            new { answerId = 11, active = true }, new { answerId = 33, active = true, customAnswerText = "By car" },
            new { answerId = 51, customAnswerText = "555 0100" }, new { answerId = 61, active = false },
        };
        var route = $"/api/v1/corran-terminal/waiver/1/velkan/{id}";
        // Without answers 51 and 61 the waiver is refused. The full set is then accepted, although
        // 51 has no active value and 61 has a false one.
        Assert.Equal(HttpStatusCode.BadRequest, (await _http.PostAsJsonAsync(route, new { waiverAnswers = answers[..2] })).StatusCode);
        var signed = await _http.PostAsJsonAsync(route, new { waiverAnswers = answers });
        // This number ties the picture of the signature, sent in a separate request, to the
        // answers just given.
        var session = (await Json(signed)).GetProperty("waiverResultSessionId").GetInt32();
        var image = await _http.PutAsync(
            $"/api/v1/corran-terminal/waiver/result/session/{session}/velkan/{id}/image", Upload(Png, "image/png"));

        Assert.Equal(HttpStatusCode.OK, image.StatusCode);
        // Assert.Single holds only while no other test of this class signs a waiver on the shared
        // server.
        Assert.Equal(Png, Assert.Single(_cloud.SignedWaivers).Signature);
        // Single would also fail if the refused attempt had been kept as an entry of its own.
        var kept = (await Json(await _http.GetAsync("/practice/waivers"))).EnumerateArray()
            .Single(entry => entry.GetProperty("playerId").GetInt32() == id);
        Assert.Equal(Png, await _http.GetByteArrayAsync(kept.GetProperty("signature").GetString()));
        // One signature does not clear the list: the entry with id 2 is still to be signed.
        Assert.Equal([2], (await Json(await _http.GetAsync(list))).EnumerateArray().Select(left => left.GetProperty("id").GetInt32()));
    }

    /// <summary>
    /// A null code marks the row that succeeds. It uses up its card, so that card must belong to
    /// nobody beforehand, whereas 4006381333931 already signs someone in.
    /// </summary>
    [Theory]
    [InlineData(People.UnclaimedCard, HttpStatusCode.Created, null)]
    [InlineData("4006381333931", HttpStatusCode.Conflict, "DuplicateBardcode")]
    [InlineData("123", HttpStatusCode.Conflict, "BarcodeNotFound")]
    public async Task A_partner_card_signs_up_once(string barcode, HttpStatusCode status, string? code)
    {
        var answer = await _http.PostAsJsonAsync("/api/v1/velkan/account-ostrel", new { barcode });

        Assert.Equal(status, answer.StatusCode);
        // A created account must also be usable, so the same barcode has to get a token.
        if (code is not null)
            Assert.Equal(code, (await Json(answer)).GetProperty("code").GetString());
        else
            Assert.Equal(HttpStatusCode.OK, (await Grant("velkanclient", "ostrel_barcode", "barcode=" + barcode)).StatusCode);
    }

    [Fact]
    public async Task A_picture_goes_up_and_comes_down_once()
    {
        await SignIn("player");
        Assert.Equal(HttpStatusCode.OK, (await _http.PutAsync("/api/v1/velkan/avatar", Upload(Jpeg, "image/jpeg"))).StatusCode);
        // The address is taken from the profile and not built here, so the test also proves that
        // the profile points to the upload.
        var address = (await Json(await _http.GetAsync("/api/v1/velkan/profile"))).GetProperty("avatarUrl").GetString();
        Assert.Equal(Jpeg, await _http.GetByteArrayAsync(address));

        var again = new HttpRequestMessage(HttpMethod.Get, address);
        // The tag is the MD5 of the picture in lowercase hex without quotes. The typed header
        // property accepts only quoted tags, so the value is added without validation.
        again.Headers.TryAddWithoutValidation("If-None-Match", Convert.ToHexStringLower(MD5.HashData(Jpeg)));
        Assert.Equal(HttpStatusCode.NotModified, (await _http.SendAsync(again)).StatusCode);
        // A player without an uploaded picture gives 404, not an empty body.
        Assert.Equal(HttpStatusCode.NotFound, (await _http.GetAsync("/pictures/1002")).StatusCode);
    }

    [Fact]
    public async Task A_pin_is_changed_by_its_owner_and_reset_by_the_terminal()
    {
        // Ace is used by this test alone, since a changed pin would break the sign-ins of the
        // others.
        await SignIn("corranterminalbyuserclient", "password", "username=ace&password=1015");
        // The wrong attempt comes first: the second one succeeds with 1015 only if the first has
        // left the pin alone.
        var wrong = await _http.PutAsJsonAsync("/api/v1/velkan/account/password", new { oldPassword = "0", password = "2" });
        var right = await _http.PutAsJsonAsync("/api/v1/velkan/account/password", new { oldPassword = "1015", password = "4321" });
        Assert.Equal((HttpStatusCode.BadRequest, HttpStatusCode.OK), (wrong.StatusCode, right.StatusCode));
        Assert.Equal("4321", _cloud.Accounts[1015].Password);

        await SignIn("terminal");
        // The terminal names the login and gives no old pin, and it sends a form where the
        // player's route takes JSON.
        var reset = await _http.PostAsync("/api/v1/corran-terminal/velkans/password",
            Form("login=ace&password=9876&arenaId=1&deviceUid=tablet&deviceInfo="));
        Assert.Equal(HttpStatusCode.OK, reset.StatusCode);
        Assert.Equal("9876", _cloud.Accounts[1015].Password);
    }

    [Fact]
    public async Task It_misbehaves_on_demand_and_then_behaves_again()
    {
        var file = $"/{_settings.FileFolder}/endpoint/corran-terminal_6.1.txt";
        // Troubles can be added over HTTP or directly on the server. Each is used up by one
        // request for its path, in the order added, so the five requests below meet a 503, half a
        // body, a hang-up, silence and finally the real file.
        await _http.PostAsJsonAsync("/practice/trouble", new { kind = "Answer", path = file, status = 503, body = "<html>" });
        _cloud.Troubles.Add(new Trouble(TroubleKind.HalfBody, file) { Body = "http://127.0.0.1" });
        _cloud.Troubles.Add(new Trouble(TroubleKind.HangUp, file));
        _cloud.Troubles.Add(new Trouble(TroubleKind.Silence, file));

        // GetAsync returns an error status as an answer, while GetStringAsync throws, which the
        // two broken transfers below need.
        Assert.Equal(HttpStatusCode.ServiceUnavailable, (await _http.GetAsync(file)).StatusCode);
        await Assert.ThrowsAsync<HttpRequestException>(() => _http.GetStringAsync(file));
        await Assert.ThrowsAsync<HttpRequestException>(() => _http.GetStringAsync(file));
        // Silence gives no answer at all, so without these 50 milliseconds the request would wait
        // for the client's own, far longer timeout.
        using var patience = new CancellationTokenSource(50);
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => _http.GetStringAsync(file, patience.Token));
        Assert.Equal(_cloud.Address, await _http.GetStringAsync(file));
    }

    /// <summary>
    /// A name not listed here signs out by clearing the header.
    /// </summary>
    private Task SignIn(string who) => who switch
    {
        "player" => SignIn("corranterminalbyuserclient", "password", "username=kim&password=1111"),
        "operator" => SignIn("corranterminalbyuserclient", "password", "username=operator&password=practice"),
        "terminal" => SignIn("corranterminalclient", "client_credentials", ""),
        _ => Task.FromResult(_http.DefaultRequestHeaders.Authorization = null),
    };

    private async Task SignIn(string client, string grant, string fields)
    {
        // GetProperty throws if the answer has no access_token, so a refused sign-in stops the
        // test here and not at some later request.
        var token = (await Json(await Grant(client, grant, fields))).GetProperty("access_token").GetString();
        _http.DefaultRequestHeaders.Authorization = new AuthenticationHeaderValue("Bearer", token);
    }

    /// <summary>
    /// The client must have an entry in ClientSecrets, or the lookup throws. Only the secret is
    /// escaped; callers must pass fields that are already form-encoded.
    /// </summary>
    private Task<HttpResponseMessage> Grant(string client, string grant, string fields) =>
        _http.PostAsync("/oauth/token", Form(
            $"grant_type={grant}&client_id={client}&client_secret={Uri.EscapeDataString(_settings.ClientSecrets[client])}&{fields}"));

    private static StringContent Form(string fields) => new(fields, new MediaTypeHeaderValue("application/x-www-form-urlencoded"));

    private static MultipartFormDataContent Upload(byte[] picture, string mediaType)
    {
        var content = new ByteArrayContent(picture) { Headers = { ContentType = new MediaTypeHeaderValue(mediaType) } };
        return new MultipartFormDataContent { { content, "file", "picture" } };
    }

    private static async Task<JsonElement> Json(HttpResponseMessage answer) => await answer.Content.ReadFromJsonAsync<JsonElement>();
}
