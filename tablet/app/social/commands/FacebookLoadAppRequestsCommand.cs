/*
 * Loads the requests sent to the signed-in user and maps each JSON entry to an AppRequest.
 */
using System.Collections.Generic;
using System.Linq;
using System.Text.Json;

namespace Zorvex.CorranCustomer;

/// <summary>An invitation that another user sent.</summary>
public sealed record AppRequest(string Data, string ObjectId, string SenderId);

public sealed class FacebookLoadAppRequestsCommand : FacebookLoadCommand<LoadAppRequetsParams, List<AppRequest>>
{
    protected override string Path => "me/apprequests?fields=from,data,id";

    /// <summary>
    /// Entries without a sender object are dropped, so two entries of which one lacks "from" give
    /// one request. Other missing texts become empty.
    /// </summary>
    protected override List<AppRequest> Read(JsonElement answer) => answer.ListAt("data")
        .Where(request => request.At("from").ValueKind == JsonValueKind.Object)
        .Select(request => new AppRequest(
            request.TextAt("data") ?? "", request.TextAt("id") ?? "", request.TextAt("from", "id") ?? ""))
        .ToList();
}
