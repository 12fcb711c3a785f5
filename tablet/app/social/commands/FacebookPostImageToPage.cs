using System.Net.Http;
using Trevano;
using Zorvex.Network.Cloud;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer;

/// <summary>Posts a picture to a page in the page's own name.</summary>
public sealed class FacebookPostImageToPage : SocialNetworkCommand
{
    public bool IsCancelled { get; private set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var post = (PostParams)args[0]!;
        var request = new RestRequest($"{post.PageId}/photos", HttpMethod.Post)
            .AddFile(new RequestFile("image", post.ImageData, post.ImageName, MimeTypes.GetMimeType(post.ImageName)));
        // the page's token goes with this call alone: other calls and posts under way keep theirs
        Network.Call(request, WhileRunning(OnAnswer), End, post.PageAccessToken);
    }

    private void OnAnswer(SocialAnswer answer)
    {
        Logger.Log(AppLogChannel.Facebook, "Post image to page response: " + answer.RawText);
        IsCancelled = answer.IsCancelled;
        if (!answer.IsSuccess)
            Logger.LogWarning(AppLogChannel.Facebook, $"Post image to page fault. Cancelled: {IsCancelled}. Error: {answer.Error}");
        FinishCommand(answer.IsSuccess);
    }

    /// <summary>No record, because its text would hold the token.</summary>
    public sealed class PostParams(byte[] imageData, string imageName, string pageId, string pageAccessToken)
    {
        public byte[] ImageData { get; } = imageData;
        public string ImageName { get; } = imageName;
        public string PageId { get; } = pageId;
        public string PageAccessToken { get; } = pageAccessToken;
    }
}
