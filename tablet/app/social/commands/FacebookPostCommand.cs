/*
 * Sends a post to the user's feed once FacebookCommand has made sure of login and the publish
 * permission.
 */
using System.Net.Http;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer;

/// <summary>Writes on the user's own wall; the result is the network's error text.</summary>
public sealed class FacebookPostCommand() : FacebookCommand<PostParams, string>([PublishPermissions.PublishActions])
{
    /// <summary>
    /// The names cross over: PostCaption goes out as "name", LinkCaption as "caption" and
    /// PostMessage as "description".
    /// </summary>
    protected override void ExecuteCommand() => Network.Call(
        new RestRequest("me/feed", HttpMethod.Post)
            .AddFieldWhenSet("message", CommandParams.UserMessage)
            .AddFieldWhenSet("link", CommandParams.ContentUri)
            .AddFieldWhenSet("picture", CommandParams.PictureUri)
            .AddFieldWhenSet("name", CommandParams.PostCaption)
            .AddFieldWhenSet("caption", CommandParams.LinkCaption)
            .AddFieldWhenSet("description", CommandParams.PostMessage),
        WhileRunning(OnAnswer), End);

    private void OnAnswer(SocialAnswer answer)
    {
        // Set before Finish, so the text is there when the command ends.
        CommandResult = answer.Error;
        Finish(answer);
    }
}
