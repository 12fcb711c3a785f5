using System;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Routing;

namespace Practice.Cloud;

/// <summary>Lets a test in another process, or a curious developer, steer the server. It listens on loopback only.</summary>
public sealed class ControlRoutes(Troubles troubles, PracticeClock clock, FileRoutes files, SignUpRoutes signUp)
{
    public void Map(IEndpointRouteBuilder routes)
    {
        var control = routes.MapGroup("/practice");
        control.MapPost("/trouble", (Trouble trouble) => troubles.Add(trouble));
        control.MapPost("/peace", troubles.Clear);
        control.MapPost("/advance", (double seconds) => clock.Advance(TimeSpan.FromSeconds(seconds)));
        control.MapPost("/sign-up", (bool wantsToken) => { signUp.WantsToken = wantsToken; });
        control.MapPost("/lowest-version", (string version) => { files.LowestVersion = version; });
    }
}
