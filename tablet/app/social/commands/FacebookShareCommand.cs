/*
 * Builds a feed dialog request from the command's parameters and has the network show it in the
 * browser; the answer, or a cancellation once the wait for the browser runs out, reaches Finish
 * through WhileRunning.
 */
using System.Net.Http;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer;

/// <summary>Lets the user share a link.</summary>
public sealed class FacebookShareCommand() : FacebookCommand<ShareParams, string>([PublishPermissions.PublishActions])
{
    protected override void ExecuteCommand() => Network.ShowDialog(
        new RestRequest("dialog/feed", HttpMethod.Get)
            .AddField("link", CommandParams.ContentUri)
            .AddFieldWhenSet("name", CommandParams.Title)
            .AddFieldWhenSet("description", CommandParams.Message)
            .AddFieldWhenSet("picture", CommandParams.PictureUri),
        WhileRunning(Finish), EndOfBrowser());
}
