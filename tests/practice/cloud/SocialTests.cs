/*
 * Checks that the practice social network guards its sign-in and its pages. SignIn walks the code
 * exchange in two requests, Publish tries a photo with a given token, and the single test combines
 * them into refused and accepted cases. The client's Authorization header is shared state: Publish
 * replaces it, so later calls of Get carry the last token tried.
 */
using System;
using System.Buffers.Text;
using System.Collections.Generic;
using System.Net.Http;
using System.Net.Http.Json;
using System.Security.Cryptography;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using System.Threading.Tasks;
using Xunit;

namespace Practice.Tests.Cloud;

/// <summary>The pretend social network must refuse what the real one would, or it hides the tablet's faults.</summary>
public sealed class SocialTests(CloudTests.Running running) : IClassFixture<CloudTests.Running>, IDisposable
{
    /// <summary>
    /// Has to be the same in both requests of SignIn. Nothing needs to listen there, because the
    /// code is read out of the page.
    /// </summary>
    private const string Back = "http://localhost:1/";

    /// <summary>
    /// The closing slash keeps relative paths below /social/; "/practice/posts" begins with a slash
    /// and so leaves it.
    /// </summary>
    private readonly HttpClient _http = new() { BaseAddress = new Uri(running.Cloud.Address + "/social/") };

    public void Dispose() => _http.Dispose();

    [Fact]
    public async Task A_code_needs_its_verifier_and_a_photo_the_token_of_a_page_that_may_publish()
    {
        // The challenge is made from "verifier", so "guessed" gets no token.
        Assert.Null(await SignIn("guessed"));
        var user = await SignIn("verifier");
        _http.DefaultRequestHeaders.Authorization = new("Bearer", user);
        var pages = (await Get("me/accounts"))["data"]!;
        Assert.Equal("Robin Marsh", $"{(await Get("me?fields=name"))["name"]}");

        string Token(int page) => $"{pages[page]!["access_token"]}";
        // Page 0 refuses the user's token and that of page 2. Page 1 refuses even its own, and
        // page 0 takes its own.
        foreach (var (page, token, isTaken) in new[] { (0, user!, false), (0, Token(2), false), (1, Token(1), false), (0, Token(0), true) })
            Assert.Equal(isTaken, await Publish($"{pages[page]!["id"]}", token));
        // One post in all, so the three refused attempts left nothing behind.
        Assert.Equal("Practice Arena", $"{Assert.Single((await Get("/practice/posts")).AsArray())!["page"]}");
    }

    private async Task<JsonNode> Get(string path) => (await _http.GetFromJsonAsync<JsonNode>(path))!;

    private async Task<string?> SignIn(string verifier)
    {
        var challenge = Base64Url.EncodeToString(SHA256.HashData("verifier"u8));
        var page = await _http.GetStringAsync(
            $"dialog/oauth?client_id=practice&redirect_uri={Back}&scope=pages_show_list&code_challenge={challenge}");
        var grant = await _http.PostAsync("oauth/access_token", new FormUrlEncodedContent(new Dictionary<string, string>
        {
            ["client_id"] = "practice",
            ["redirect_uri"] = Back,
            ["code"] = Regex.Match(page, @"code=(\w+)").Groups[1].Value,
            ["code_verifier"] = verifier,
        }));
        return (await grant.Content.ReadFromJsonAsync<JsonNode>())!["access_token"]?.ToString();
    }

    private async Task<bool> Publish(string page, string token)
    {
        var picture = new ByteArrayContent([0x89, 0x50, 0x4E, 0x47]) { Headers = { ContentType = new("image/png") } };
        _http.DefaultRequestHeaders.Authorization = new("Bearer", token);
        var answer = await _http.PostAsync($"{page}/photos", new MultipartFormDataContent { { picture, "image", "a.png" } });
        return answer.IsSuccessStatusCode;
    }
}
