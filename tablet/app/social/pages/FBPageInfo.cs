using System.Collections.Generic;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>A page of the social network that the operator can choose.</summary>
public sealed class FBPageInfo(FBPageInfoTO page) : Observable
{
    public string Id { get; } = page.id ?? "";
    public string Name { get; } = page.name ?? "";
    public string Category { get; } = page.category ?? "";
    public string AccessToken { get; } = page.access_token ?? "";
    public List<PagePermissionType> Permissions { get; } = [.. page.tasks ?? []];
}
