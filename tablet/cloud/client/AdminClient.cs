/*
 * Builds the administrator's calls to the cloud: analytics, coin deposits and arena visibility.
 * Each method fills a path template and passes it to Call of GlobalServerClient, which supplies
 * the IWebCall that is returned.
 */
using System.Net;
using Zorvex.Network.Cloud.Admin;
using Zorvex.Network.Cloud.Domain;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

/// <summary>Calls the cloud for one of its administrators.</summary>
public sealed class AdminClient : GlobalServerClient, IAdminClient
{
    public AdminClient(GlobalServerConfig serverConfig, IRestClientService service) : base(serverConfig, service) { }

    /// <summary>
    /// Accepts any GlobalServerClient, so an administrator's client can be made from one of another
    /// kind.
    /// </summary>
    public AdminClient(GlobalServerClient client) : base(client) { }

    public override string ClientId => "adminclient";

    public IWebCall<GetAnalyticsForBusinessOwnerRequest, BusinessOwnerAnalytics> GetAnalyticsForBusinessOwner(
        GetAnalyticsForBusinessOwnerRequest request) =>
        Call<GetAnalyticsForBusinessOwnerRequest, BusinessOwnerAnalytics>(request, Get("/api/v1/admin/analytics/business-owners/{id}")
            .AddUrlSegment("id", request.BusinessOwnerId));

    public IWebCall<SystemTotalInfo> GetSystemTotalAnalytics() =>
        Call<SystemTotalInfo>(Get("/api/v1/admin/analytics/total"));

    /// <summary>
    /// The owner goes into the path and the whole request into the JSON body, so the owner's id is
    /// a separate argument.
    /// </summary>
    public IWebCall<DepositBattleCoinsRequest, WebCallEmptyResponse> DepositBattleCoinsToBusinessOwner(
        int businessOwnerId, DepositBattleCoinsRequest request) =>
        Call<DepositBattleCoinsRequest, WebCallEmptyResponse>(
            request, Post("/api/v1/admin/business-owners/{userId}/battle-coins/actions/deposit")
            .AddUrlSegment("userId", businessOwnerId).AddJsonBody(request));

    /// <summary>
    /// The path names an owner but no arena. The new visibility travels in the query string, filled
    /// like a path segment, and there is no body. NotModified is passed beside OK, so an answer
    /// that nothing had to change is expected too.
    /// </summary>
    public IWebCall<UpdateArenaVisibilityRequest, WebCallEmptyResponse> UpdateArenaVisibility(
        int businessOwnerId, UpdateArenaVisibilityRequest request) =>
        Call<UpdateArenaVisibilityRequest, WebCallEmptyResponse>(
            request,
            Post("/api/v1/admin/business-owners/{userId}/arenas/actions/update-visibility?visibility={visibility}")
                .AddUrlSegment("userId", businessOwnerId).AddUrlSegment("visibility", request.IsVisible),
            [HttpStatusCode.OK, HttpStatusCode.NotModified]);
}
