using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Practice.Cloud;

/// <summary>The two files that tell a tablet where the cloud is and how old it may be.</summary>
public sealed class FileRoutes(Settings settings)
{
    public string LowestVersion { get; set; } = "6.1.0";

    public void Map(IEndpointRouteBuilder routes)
    {
        var folder = routes.MapGroup("/" + settings.FileFolder.Trim('/'));
        folder.MapGet("/endpoint/corran-terminal_6.1.txt", (HttpRequest request) => $"{request.Scheme}://{request.Host}");
        folder.MapGet("/resources/static/corran-terminal/corran-terminal-version.txt", () => LowestVersion);
    }
}
