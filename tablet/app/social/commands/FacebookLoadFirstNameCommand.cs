/*
 * Loads the first name of the user whose id is in the parameters, and fails if the answer holds no
 * name.
 */
using System.Text.Json;

namespace Zorvex.CorranCustomer;

public sealed class FacebookLoadFirstNameCommand()
    : FacebookLoadCommand<FacebookLoadUserCommandParams, string>(ReadPermissions.PublicProfile)
{
    protected override string Path => CommandParams.UserID + "?fields=first_name";

    protected override string? Read(JsonElement answer) => answer.TextAt("first_name");

    public sealed record FacebookLoadUserNameCommandParams(string UserID);
}
