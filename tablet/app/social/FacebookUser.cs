/*
 * Holds one person's name, id and picture address, fixed at construction, and compares people by
 * name under the current culture, with null placed first.
 */
using System;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>Somebody in the social network.</summary>
public sealed class FacebookUser(string userName, string facebookID, string facebookPictureUrl) : Observable
{
    public string UserName { get; } = userName;
    public string FacebookID { get; } = facebookID;
    /// <summary>
    /// Empty when the network's answer held no address.
    /// </summary>
    public string FacebookPictureUrl { get; } = facebookPictureUrl;

    /// <summary>Orders people by their names.</summary>
    public int CompareTo(FacebookUser? other) =>
        other is null ? 1 : string.Compare(UserName, other.UserName, StringComparison.CurrentCulture);
}
