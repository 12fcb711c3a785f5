/*
 * Serves a pretend social network under /social, with two control routes under /practice, and
 * keeps its state in memory. A client gets a user token from the sign-in routes, reads the list of
 * pages with it, and then publishes with the token of one page instead of the user's. Published
 * photos go into one dictionary, which the wall, the picture route and the list of posts read. The
 * managed pages can be switched while the program runs; listing and publishing both go by the
 * current set.
 */
using System;
using System.Collections.Concurrent;
using System.Linq;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Practice.Cloud;

/// <summary>A pretend social network with one user, the pages she manages, and a wall that shows what was posted to them.</summary>
public sealed class SocialRoutes(TimeProvider clock)
{
    public const string UserName = "Robin Marsh";
    private const string Root = "/social", UserId = "7001";

    /// <summary>
    /// Each page draws its random token when this array is built, so the tokens last until the
    /// program ends and stay the same when the managed set is switched.
    /// </summary>
    private static readonly SocialPage[] AllPages =
        [new("501", "Practice Arena", true), new("502", "Arena Fan Club", false), new("503", "Friday Night League", true)];

    private readonly SocialSignInRoutes _signIn = new(clock);
    private readonly ConcurrentDictionary<Guid, Photo> _photos = new();
    /// <summary>
    /// Replaced as a whole and not changed in place, so a request sees either the old set or the
    /// new one.
    /// </summary>
    private SocialPage[] _pages = AllPages;

    public enum Managed { All, ReadOnly, None }

    private sealed record Photo(Guid Id, SocialPage Page, string FileName, byte[] Content, DateTimeOffset PostedAt);

    private IOrderedEnumerable<Photo> NewestFirst => _photos.Values.OrderByDescending(photo => photo.PostedAt);

    public void Map(IEndpointRouteBuilder routes)
    {
        var social = routes.MapGroup(Root);
        _signIn.Map(social);
        social.MapGet("/", ShowWall);
        social.MapGet("/me", DescribeUser);
        social.MapGet($"/{UserId}", DescribeUser);
        social.MapGet($"/{UserId}/picture", () => Results.Bytes(Portrait.Of(int.Parse(UserId)), "image/png"));
        social.MapGet("/me/accounts", ListPages);
        social.MapPost("/{pageId}/photos", Publish);
        social.MapGet("/photos/{id:guid}", (Guid id) =>
            _photos.TryGetValue(id, out var photo) ? Results.Bytes(photo.Content, "image/png") : Results.NotFound());

        // The value comes from the query: ?managed=ReadOnly leaves only page 502. Photos that were
        // already posted stay on the wall.
        routes.MapPost("/practice/pages", (Managed managed) => { _pages = PagesOf(managed); });
        routes.MapGet("/practice/posts", (HttpRequest request) => NewestFirst.Select(photo =>
            new { page = photo.Page.Name, file = photo.FileName, picture = AddressOf(request, $"photos/{photo.Id}") }));
    }

    /// <summary>
    /// Both strings go into the markup unchanged, so a caller must encode text from outside first.
    /// The doubled dollar sign lets the single braces of the styles stand as they are.
    /// </summary>
    internal static IResult WebPage(string title, string body) => Results.Content($$"""
        <!doctype html><meta charset="utf-8"><title>{{title}}</title>
        <style>
          body { font: 20px sans-serif; max-width: 40em; margin: 3em auto }
          a { display: inline-block; padding: .6em 1.6em; border-radius: .4em; background: #1a6699; color: white; text-decoration: none }
          img { width: 100% }
        </style>
        <h1>Practice network: {{title}}</h1>
        {{body}}
        """, "text/html");

    /// <summary>
    /// All gives the three pages, ReadOnly gives 502 alone, and None fails both conditions and
    /// gives an empty array.
    /// </summary>
    private static SocialPage[] PagesOf(Managed managed) =>
        Array.FindAll(AllPages, page => managed == Managed.All || (managed == Managed.ReadOnly && !page.MayPublish));

    /// <summary>
    /// Built from the scheme and host that the client itself called, so the address works for that
    /// client.
    /// </summary>
    private static string AddressOf(HttpRequest request, string path) => $"{request.Scheme}://{request.Host}{Root}/{path}";

    private static string TokenOf(HttpRequest request) => request.Headers.Authorization.ToString().Replace("Bearer ", "");

    private IResult ShowWall() => WebPage("Posts", _photos.IsEmpty
        ? "<p>Nothing has been posted yet."
        : string.Concat(NewestFirst.Select(photo => $"""<h2>{photo.Page.Name}</h2><img src="{Root}/photos/{photo.Id}">""")));

    /// <summary>
    /// A token without the permission "email" still gets an answer, but with a null email.
    /// </summary>
    private IResult DescribeUser(HttpRequest request) => _signIn.PermissionsOf(TokenOf(request)) is { } permissions
        ? Results.Json(new
        {
            id = UserId,
            name = UserName,
            first_name = UserName.Split(' ')[0],
            email = permissions.Contains("email") ? "robin@example.com" : null,
            picture = new { data = new { url = AddressOf(request, $"{UserId}/picture") } },
            permissions = new { data = permissions.Select(permission => new { permission, status = "granted" }) },
        })
        : Refusals.Social("Invalid access token");

    /// <summary>
    /// Comparing with true treats an unknown or expired token (null) like a missing permission. The
    /// answer carries the page tokens that Publish asks for.
    /// </summary>
    private IResult ListPages(HttpRequest request) => _signIn.PermissionsOf(TokenOf(request))?.Contains("pages_show_list") == true
        ? Results.Json(new
        {
            data = _pages.Select(page => new { page.Id, page.Name, category = "Sports", access_token = page.Token, page.Tasks }),
        })
        : Refusals.Social("This needs a token with the permission pages_show_list");

    private async Task<IResult> Publish(HttpRequest request, string pageId)
    {
        // Searches the current set, so a page that was switched off is refused even with its right
        // token.
        if (Array.Find(_pages, page => page.Id == pageId) is not { } page || page.Token != TokenOf(request))
            return Refusals.Social("This needs the token of the page");
        if (!page.MayPublish) return Refusals.Social("The user may not publish on this page");
        if (await Uploads.Read(request, "image/png", part: "image") is not { } content) return Refusals.Social("This needs a PNG image");

        // The name "image" must match the part given to Uploads.Read, since the lookup counts on
        // that file being there.
        var photo = new Photo(Guid.NewGuid(), page, request.Form.Files["image"]!.FileName, content, clock.GetUtcNow());
        _photos[photo.Id] = photo;
        return Results.Json(new { photo.Id });
    }
}
