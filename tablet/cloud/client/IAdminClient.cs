using Zorvex.Network.Cloud.Admin;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

/// <summary>What the cloud offers to its administrators.</summary>
public interface IAdminClient : IGlobalServerClient
{
    IWebCall<GetAnalyticsForBusinessOwnerRequest, BusinessOwnerAnalytics> GetAnalyticsForBusinessOwner(
        GetAnalyticsForBusinessOwnerRequest request);
    IWebCall<SystemTotalInfo> GetSystemTotalAnalytics();
    IWebCall<DepositBattleCoinsRequest, WebCallEmptyResponse> DepositBattleCoinsToBusinessOwner(
        int businessOwnerId, DepositBattleCoinsRequest request);
    IWebCall<UpdateArenaVisibilityRequest, WebCallEmptyResponse> UpdateArenaVisibility(
        int businessOwnerId, UpdateArenaVisibilityRequest request);
}
