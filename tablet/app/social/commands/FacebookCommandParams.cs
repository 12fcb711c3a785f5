/*
 * Bundles the values that FacebookController hands to its commands, which receive them as their
 * first start argument.
 */
using System;

namespace Zorvex.CorranCustomer;

/// <summary>
/// The size serves as height and width alike: 100 asks for a picture of 100 by 100.
/// </summary>
public sealed record FacebookLoadUserCommandParams(string UserID, int ProfilePictureSize);

public sealed record FacebookLoadEmailCommandParams;

public sealed record LoadAppRequetsParams;

public sealed record LoadFriendsCommandParams(int PictureSize, int MaxFriendsAmount);

public sealed record PostParams(
    string UserMessage, string ContentUri, string PictureUri, string PostCaption, string PostMessage, string LinkCaption)
{
    public PostParams(string contentUri, string pictureUri, string postCaption, string postMessage, string linkCaption)
        : this(" ", contentUri, pictureUri, postCaption, postMessage, linkCaption) { }
}

/// <summary>
/// A null IDArray is joined as an empty list, so the request names no recipients.
/// </summary>
public sealed record GameRequestParams(string Title, string Message, string Data, string[]? IDArray = null);

public sealed record ShareParams(string Title, string Message, Uri ContentUri, Uri? PictureUri);
