/*
 * Loads one user's name and picture address in a single request and returns them as a
 * FacebookUser.
 */
using System.Text.Json;

namespace Zorvex.CorranCustomer;

/// <summary>Loads a user's name and the address of his picture.</summary>
public sealed class FacebookLoadUserCommand()
    : FacebookLoadCommand<FacebookLoadUserCommandParams, FacebookUser>(ReadPermissions.PublicProfile)
{
    protected override string Path => string.Format(
        "{0}?fields=name,picture.height({1}).width({1}).redirect(false).fields(url)",
        CommandParams.UserID, CommandParams.ProfilePictureSize);

    /// <summary>
    /// The id is the one that was asked for, so "me" stays "me". Missing texts become empty and
    /// don't fail the command.
    /// </summary>
    protected override FacebookUser Read(JsonElement answer) =>
        new(answer.TextAt("name") ?? "", CommandParams.UserID, answer.TextAt("picture", "data", "url") ?? "");
}
