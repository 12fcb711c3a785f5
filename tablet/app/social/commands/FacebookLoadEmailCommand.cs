/*
 * Loads the signed-in user's own email address; an answer without one reads as null and so fails
 * the command.
 */
using System.Text.Json;

namespace Zorvex.CorranCustomer;

public sealed class FacebookLoadEmailCommand()
    : FacebookLoadCommand<FacebookLoadEmailCommandParams, string>(ReadPermissions.PublicProfile, ReadPermissions.Email)
{
    protected override string Path => "me?fields=email";

    protected override string? Read(JsonElement answer) => answer.TextAt("email");
}
