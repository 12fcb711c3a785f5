using System.Collections.Generic;
using System.Net;
using Vorbelkantis;
using Zorvex.Network.Cloud.Domain;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

/// <summary>Calls the cloud as an arena's tablet, whoever stands before it.</summary>
public sealed class CorranTerminalClient : ClientWithClientCredentialsAuthorization, ICorranTerminalClient
{
    public CorranTerminalClient(GlobalServerConfig serverConfig, IRestClientService service) : base(serverConfig, service) { }

    public CorranTerminalClient(ClientWithAuthorization client) : base(client) { }

    public override string ClientId => "corranterminalclient";
    public override string ClientSecret => DeploymentSettings.Current.ClientSecret(ClientId);

    public IWebCall<ResetVelkanPasswordRequest, WebCallEmptyResponse> ResetVelkanPassword(ResetVelkanPasswordRequest request) =>
        CallWithoutAnswer(request, Post("/api/v1/corran-terminal/velkans/password")
            .AddField("login", request.Login).AddField("password", request.Password).AddField("arenaId", request.ArenaId)
            .AddField("deviceUid", request.DeviceUid).AddField("deviceInfo", request.DeviceInfo));

    public IWebCall<List<WaiverSettings>> GetActiveArenaWaivers(int arenaId, int velkanId) =>
        Call<List<WaiverSettings>>(Get("/api/v1/corran-terminal/waiver/{arenaId}/list/{velkanId}")
            .AddUrlSegment("arenaId", arenaId).AddUrlSegment("velkanId", velkanId));

    public IWebCall<PopulateWaiverRequest, PopulateWaiverResponse> PopulateWaiverAnswers(
        int waiverId, int velkanId, PopulateWaiverRequest request) =>
        Call<PopulateWaiverRequest, PopulateWaiverResponse>(request, Post("/api/v1/corran-terminal/waiver/{waiverId}/velkan/{velknId}")
            .AddUrlSegment("waiverId", waiverId).AddUrlSegment("velknId", velkanId).AddJsonBody(request), HttpStatusCode.Created);

    public IWebCall<UploadSignatureImageRequest, WebCallEmptyResponse> UploadSignatureImage(
        int waiverResultSessionId, int velkanId, UploadSignatureImageRequest request) =>
        CallWithoutAnswer(
            request, Put("/api/v1/corran-terminal/waiver/result/session/{waiverResultSessionId}/velkan/{vkUserId}/image")
                .AddUrlSegment("waiverResultSessionId", waiverResultSessionId).AddUrlSegment("vkUserId", velkanId)
                .AddFile(request.UploadingSignatureFilePath));
}
