using System.Collections.Generic;
using Trevano.Data.Serialization;

namespace Zorvex.CorranCustomer;

/// <summary>What a user may do on a page, named as the social network does.</summary>
public enum PagePermissionType
{
    ANALYZE, ADVERTISE, MODERATE, CREATE_CONTENT, MANAGE, MESSAGING,
}

/// <summary>A page as the social network describes it. No record, because it holds the page's token.</summary>
public sealed class FBPageInfoTO
{
    public string? access_token { get; init; }
    public string? category { get; init; }
    public string? name { get; init; }
    public string? id { get; init; }

    [JsonReadWith(typeof(PageTasksReader))]
    public PagePermissionType[]? tasks { get; init; }
}

public sealed class GetPagesResponse
{
    public List<FBPageInfoTO>? data { get; init; }
    public object? paging { get; init; }
    public object? summary { get; init; }
}
