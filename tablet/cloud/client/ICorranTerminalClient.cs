using System.Collections.Generic;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

/// <summary>What the cloud lets an arena's tablet do for the player before it.</summary>
public interface ICorranTerminalClient : IClientWithAuthorization
{
    IWebCall<GetAccessTokenResponse> Authorize();
    IWebCall<ResetVelkanPasswordRequest, WebCallEmptyResponse> ResetVelkanPassword(ResetVelkanPasswordRequest request);
    IWebCall<List<WaiverSettings>> GetActiveArenaWaivers(int arenaId, int velkanId);
    IWebCall<PopulateWaiverRequest, PopulateWaiverResponse> PopulateWaiverAnswers(
        int waiverId, int velkanId, PopulateWaiverRequest request);
    IWebCall<UploadSignatureImageRequest, WebCallEmptyResponse> UploadSignatureImage(
        int waiverResultSessionId, int velkanId, UploadSignatureImageRequest request);
}
