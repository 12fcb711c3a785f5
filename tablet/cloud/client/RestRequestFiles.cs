using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

internal static class RestRequestFiles
{
    /// <summary>Adds a local file as the part "file", where the cloud looks for uploads.</summary>
    public static RestRequest AddFile(this RestRequest request, string path) =>
        ClientWithAuthorization.AddFileToRequest(request, path, "file");
}
