using System.Collections.Generic;
using System.Net;
using System.Net.Http;
using System.Runtime.CompilerServices;
using Vorbelkantis;
using Zorvex.Network.Cloud.Domain;
using Zorvex.Network.Cloud.Velkan;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

/// <summary>Calls the cloud for a player.</summary>
public sealed class VelkanClient : GlobalServerClient, IVelkanClient
{
    private const string ServerClientId = "velkanserverclient";

    public VelkanClient(GlobalServerConfig serverConfig, IRestClientService service) : base(serverConfig, service) { }

    public VelkanClient(GlobalServerClient client) : base(client) { }

    public override string ClientId => "velkanclient";

    public IWebCall<GetAccessTokenResponse> AuthorizeViaSigninCode(string signinCode) =>
        SignIn("signin_code", ClientId, ClientSecret, [("code", signinCode)]);

    public IWebCall<GetAccessTokenResponse> AuthorizeViaBarcode(string barcode) =>
        SignIn("ostrel_barcode", ClientId, ClientSecret, [("barcode", barcode)]);

    public IWebCall<AccountData> GetAccountData() =>
        Call<AccountData>(Get("/api/v1/velkan/account"));

    public IWebCall<UserOwnProfile> GetProfile() =>
        Call<UserOwnProfile>(Get("/api/v1/velkan/profile"));

    public IWebCall<GetUserProfileRequest, UserProfile> GetProfileById(GetUserProfileRequest request) =>
        Call<GetUserProfileRequest, UserProfile>(request, Get("/api/v1/velkan/profile/{userId}").AddUrlSegment("userId", request.UserId));

    public IWebCall<UpdateProfileRequest, WebCallEmptyResponse> UpdateProfile(UpdateProfileRequest request) =>
        Call<UpdateProfileRequest, WebCallEmptyResponse>(request, Put("/api/v1/velkan/profile").AddJsonBody(request));

    public IWebCall<AccountSettings, WebCallEmptyResponse> UpdateSettings(AccountSettings request) =>
        Call<AccountSettings, WebCallEmptyResponse>(request, Put("/api/v1/velkan/settings").AddJsonBody(request));

    public IWebCall<UploadAvatarRequest, WebCallEmptyResponse> UploadAvatar(UploadAvatarRequest request) =>
        CallWithoutAnswer(request, Put("/api/v1/velkan/avatar").AddFile(request.UploadingAvatarFilePath));

    public IWebCall<UploadSharedImageRequest, string> UploadSharedImage(UploadSharedImageRequest request) =>
        Call<UploadSharedImageRequest, string>(
            request, AddImageToRequest(Post("/api/v1/velkan/resources/image"), request.Resource, "file"), HttpStatusCode.Created);

    public IWebCall<ApproveAccountEmailRequest, WebCallEmptyResponse> ApproveAccountEmail(ApproveAccountEmailRequest request) =>
        Call<ApproveAccountEmailRequest, WebCallEmptyResponse>(request, Post("/api/v1/velkan/account/email/actions/approve")
            .AddJsonBody(request), HttpStatusCode.Created);

    public IWebCall<RegisterAccountRequest, int> RegisterAccount(RegisterAccountRequest request) =>
        CallForVisitor<RegisterAccountRequest, int>(
            request, Post("/api/v1/velkan/account").AddJsonBody(request), HttpStatusCode.Created);

    public IWebCall<RegisterOstrelVelkanAccountRequest, int> RegisterOstrelAccount(RegisterOstrelVelkanAccountRequest request) =>
        CallForVisitor<RegisterOstrelVelkanAccountRequest, int>(
            request, Post("/api/v1/velkan/account-ostrel").AddJsonBody(request), HttpStatusCode.Created);

    public IWebCall<ConfirmRegisterAccountRequest, WebCallEmptyResponse> ConfirmRegistration(ConfirmRegisterAccountRequest request) =>
        Call<ConfirmRegisterAccountRequest, WebCallEmptyResponse>(request, Post("/api/v1/velkan/account/registration/actions/confirm")
            .AddField("token", request.Token));

    public IWebCall ResendUserAccountRegistrationConfirmation() =>
        Call(Put("/api/v1/velkan/account/registration/actions/resend-confirmation"));

    public IWebCall<UpdateAccountEmailRequest, WebCallEmptyResponse> UpdateAccountEmail(UpdateAccountEmailRequest request) =>
        Call<UpdateAccountEmailRequest, WebCallEmptyResponse>(request, Post("/api/v1/velkan/account/email/actions/update")
            .AddJsonBody(request), HttpStatusCode.Created);

    public IWebCall<ConfirmAccountEmailUpdateRequest, WebCallEmptyResponse> ConfirmAccountEmailUpdate(
        ConfirmAccountEmailUpdateRequest request) =>
        Call<ConfirmAccountEmailUpdateRequest, WebCallEmptyResponse>(request, Post("/api/v1/velkan/account/email/actions/confirm-update")
            .AddField("token", request.Token));

    public IWebCall ResendEmailUpdateConfirmation() =>
        Call(Put("/api/v1/velkan/account/email/actions/resend-update-confirmation"));

    public IWebCall<ResetPasswordByEmailRequest, WebCallEmptyResponse> ResetAccountPasswordByEmail(ResetPasswordByEmailRequest request) =>
        Call<ResetPasswordByEmailRequest, WebCallEmptyResponse>(request, Post("/api/v1/velkan/account/password/actions/reset")
            .AddJsonBody(request), HttpStatusCode.Created);

    public IWebCall<ResetPasswordByUsernameRequest, WebCallEmptyResponse> ResetAccountPasswordByUsername(
        ResetPasswordByUsernameRequest request) =>
        Call<ResetPasswordByUsernameRequest, WebCallEmptyResponse>(
            request, Post("/api/v1/velkan/account/password/actions/reset-by-username")
            .AddJsonBody(request), HttpStatusCode.Created);

    public IWebCall<ValidatePasswordResetTokenRequest, WebCallEmptyResponse> ValidateResetPasswordToken(
        ValidatePasswordResetTokenRequest request) =>
        Call<ValidatePasswordResetTokenRequest, WebCallEmptyResponse>(request, Post("/api/v1/user/account/password/actions/validate-reset")
            .AddField("token", request.Token));

    public IWebCall<ConfirmPasswordResetRequest, WebCallEmptyResponse> ConfirmPasswordReset(ConfirmPasswordResetRequest request) =>
        Call<ConfirmPasswordResetRequest, WebCallEmptyResponse>(request, Post("/api/v1/user/account/password/actions/confirm-reset")
            .AddJsonBody(request));

    public IWebCall<UpdateAccountPasswordRequest, WebCallEmptyResponse> UpdateAccountPassword(UpdateAccountPasswordRequest request) =>
        CallWithoutAnswer(request, Put("/api/v1/velkan/account/password").AddJsonBody(request));

    public IWebCall<GetSoundStoreItemsRequest, List<SoundStoreItem>> GetSoundStoreItems(GetSoundStoreItemsRequest request) =>
        Call<GetSoundStoreItemsRequest, List<SoundStoreItem>>(request, Get("/api/v1/velkan/voice-profiles/store/items")
            .AddField("startIndex", request.StartIndex).AddField("endIndex", request.EndIndex));

    public IWebCall<SelectVoiceProfileRequest, WebCallEmptyResponse> SelectVoiceProfile(SelectVoiceProfileRequest request) =>
        Call<SelectVoiceProfileRequest, WebCallEmptyResponse>(request, Put("/api/v1/velkan/voice-profiles/selected/{voiceProfileId}")
            .AddUrlSegment("voiceProfileId", request.VoiceProfileId));

    public IWebCall<SoundStoreItem> GetSelectedVoiceProfile() =>
        Call<SoundStoreItem>(Get("/api/v1/velkan/voice-profiles/selected"));

    public IWebCall<RegisterPlayerInArenaRequest, WebCallEmptyResponse> RegisterPlayerInArena(RegisterPlayerInArenaRequest request) =>
        CallWithoutAnswer(request, Post("/api/v1/velkan/arenas/{arenaId}/profile").AddUrlSegment("arenaId", request.ArenaId));

    public IWebCall<GetArenaRequest, Arena> GetArena(GetArenaRequest request) =>
        Call<GetArenaRequest, Arena>(request, Get("/api/v1/velkan/arenas/{arenaId}").AddUrlSegment("arenaId", request.ArenaId));

    public IWebCall<FollowArenaRequest, WebCallEmptyResponse> FollowArena(FollowArenaRequest request) =>
        Call<FollowArenaRequest, WebCallEmptyResponse>(
            request,
            Put(request.IsFollowed ? "/api/v1/velkan/arenas/{arenaId}/actions/follow" : "/api/v1/velkan/arenas/{arenaId}/actions/unfollow")
                .AddUrlSegment("arenaId", request.ArenaId));

    public IWebCall<DeleteArenaUserProfileRequest, WebCallEmptyResponse> DeleteArenaUserProfile(DeleteArenaUserProfileRequest request) =>
        Call<DeleteArenaUserProfileRequest, WebCallEmptyResponse>(request, Delete("/api/v1/velkan/arenas/{arenaId}/profile")
            .AddUrlSegment("arenaId", request.ArenaId), HttpStatusCode.NoContent);

    public IWebCall<GetArenaRankingsRequest, ArenaRankings> GetArenaRankings(GetArenaRankingsRequest request) =>
        Call<GetArenaRankingsRequest, ArenaRankings>(request, Get("/api/v1/velkan/arenas/{arenaId}/rankings")
            .AddUrlSegment("arenaId", request.ArenaId));

    public IWebCall<RedeemArenaRewardRequest, WebCallEmptyResponse> RedeemArenaReward(RedeemArenaRewardRequest request) =>
        Call<RedeemArenaRewardRequest, WebCallEmptyResponse>(
            request, Post("/api/v1/velkan/arenas/{arenaId}/rankings/actions/redeem-custom-reward")
            .AddUrlSegment("arenaId", request.ArenaId).AddField("rewardId", request.RewardId));

    public IWebCall<LoadLastPlayedArenaUserProfileRequest, ArenaUserProfile> LoadLastPlayedArenaUserProfile(
        LoadLastPlayedArenaUserProfileRequest request) =>
        Call<LoadLastPlayedArenaUserProfileRequest, ArenaUserProfile>(request, Get("/api/v1/velkan/arenas/last-time-played-profile")
            .AddFieldWhenSet("velkanUserId", request.UserId));

    public IWebCall<LoadArenaUserProfileRequest, ArenaUserProfile> LoadArenaUserProfile(LoadArenaUserProfileRequest request) =>
        Call<LoadArenaUserProfileRequest, ArenaUserProfile>(request, Get("/api/v1/velkan/arenas/{arenaId}/profile")
            .AddUrlSegment("arenaId", request.ArenaId).AddFieldWhenSet("velkanUserId", request.UserId));

    public IWebCall<ReadArenaMessageRequest, WebCallEmptyResponse> ReadArenaMessage(ReadArenaMessageRequest request) =>
        Call<ReadArenaMessageRequest, WebCallEmptyResponse>(request, Put("/api/v1/velkan/arena-messages/{messageId}/actions/read")
            .AddUrlSegment("messageId", request.MessageId));

    public IWebCall<int> GetUnreadArenaMessagesCount() =>
        Call<int>(Get("/api/v1/velkan/arena-messages/unread/count"));

    public IWebCall<RedeemArenaMessageGiftCustomItemRequest, WebCallEmptyResponse> RedeemArenaMessageGiftCustomItem(
        RedeemArenaMessageGiftCustomItemRequest request) =>
        Call<RedeemArenaMessageGiftCustomItemRequest, WebCallEmptyResponse>(
            request, Post("/api/v1/velkan/arena-messages/{messageId}/actions/redeem-custom-reward")
                .AddUrlSegment("messageId", request.MessageId).AddField("rewardId", request.RewardId));

    public IWebCall<OpenArenaMessageGiftRequest, WebCallEmptyResponse> OpenArenaMessageGift(OpenArenaMessageGiftRequest request) =>
        Call<OpenArenaMessageGiftRequest, WebCallEmptyResponse>(request, Put("/api/v1/velkan/arena-messages/{messageId}/actions/open-gift")
            .AddUrlSegment("messageId", request.MessageId));

    public IWebCall<GetWallEventsRequest, List<WallEvent>> GetWallEvents(GetWallEventsRequest request) =>
        Call<GetWallEventsRequest, List<WallEvent>>(request, Get("/api/v1/velkan/wall-events")
            .AddField("startIndex", request.StartIndex).AddField("endIndex", request.EndIndex));

    public IWebCall<GetJoinedArenasRequest, List<JoinArena>> GetJoinedArenas(GetJoinedArenasRequest request) =>
        Call<GetJoinedArenasRequest, List<JoinArena>>(request, Get("/api/v1/velkan/arenas/list/joined")
            .AddField("startIndex", request.StartIndex).AddField("endIndex", request.EndIndex)
            .AddFieldWhenSet("velkanUserId", request.UserId));

    public IWebCall<GetNearestArenasRequest, List<NearbyArena>> GetNearestArenas(GetNearestArenasRequest request) =>
        Call<GetNearestArenasRequest, List<NearbyArena>>(request, Get("/api/v1/velkan/arenas/list/nearby")
            .AddField("latitude", request.Latitude).AddField("longitude", request.Longitude).AddField("startIndex", request.StartIndex)
            .AddField("endIndex", request.EndIndex).AddFieldWhenSet("arenaName", request.ArenaName)
            .AddFieldWhenSet("distance", request.Distance));

    public IWebCall<GetAttachedArenasRequest, List<AttachedArena>> GetAttachedArenas(GetAttachedArenasRequest request) =>
        Call<GetAttachedArenasRequest, List<AttachedArena>>(request, Get("/api/v1/velkan/arenas/list/attached")
            .AddField("startIndex", request.StartIndex).AddField("endIndex", request.EndIndex)
            .AddFieldWhenSet("velkanUserId", request.UserId));

    public IWebCall<GetTotalMedalsRequest, List<MedalSummary>> GetTotalMedals(GetTotalMedalsRequest request) =>
        Call<GetTotalMedalsRequest, List<MedalSummary>>(request, Get("/api/v1/velkan/arenas/statistics/medals/total")
            .AddFieldWhenSet("velkanUserId", request.UserId));

    public IWebCall<GetGamesSummaryRequest, List<ArenaGameStatisticsSummary>> GetGamesSummary(GetGamesSummaryRequest request) =>
        Call<GetGamesSummaryRequest, List<ArenaGameStatisticsSummary>>(
            request, Get("/api/v1/velkan/arenas/{arenaId}/games/statistics/summary")
            .AddUrlSegment("arenaId", request.ArenaId).AddField("startIndex", request.StartIndex).AddField("endIndex", request.EndIndex)
            .AddFieldWhenSet("velkanUserId", request.UserId));

    public IWebCall<GetGameStatisticsByGameIdRequest, ArenaGameStatistics> GetGameStatisticsByGameId(
        GetGameStatisticsByGameIdRequest request) =>
        Call<GetGameStatisticsByGameIdRequest, ArenaGameStatistics>(request, Get("/api/v1/velkan/arenas/games/{gameId}/statistics")
            .AddUrlSegment("gameId", request.GameId));

    public IWebCall<GetGameStatisticsByIdRequest, ArenaGameStatistics> GetGameStatisticsById(GetGameStatisticsByIdRequest request) =>
        Call<GetGameStatisticsByIdRequest, ArenaGameStatistics>(request, Get("/api/v1/velkan/arenas/games/statistics/{id}")
            .AddUrlSegment("id", request.Id));

    public IWebCall<SubscribeToRemotePushNotificationsRequest, WebCallEmptyResponse> SubscribeToRemotePushNotifications(
        SubscribeToRemotePushNotificationsRequest request) =>
        Call<SubscribeToRemotePushNotificationsRequest, WebCallEmptyResponse>(
            request, Post("/api/v1/velkan/push-notifications/actions/subscribe").AddJsonBody(request),
            [HttpStatusCode.Created, HttpStatusCode.OK, HttpStatusCode.NotModified]);

    public IWebCall<CheckLoginUniquenessRequest, bool> CheckLoginUniqueness(CheckLoginUniquenessRequest request) =>
        CallForVisitor<CheckLoginUniquenessRequest, bool>(
            request, Post("/api/v1/user/login/check-uniqueness").AddField("login", request.Login));

    public IWebCall<GetPasswordFormatRequest, VelkanPasswordFormatByLoginStatus> GetPasswordFormat(GetPasswordFormatRequest request) =>
        CallForVisitor<GetPasswordFormatRequest, VelkanPasswordFormatByLoginStatus>(
            request, Get("/api/v1/velkan/account/password/format").AddField("login", request.Login));

    public IWebCall<VelkanPlayerLeaderboardSummary> GetLeaderboardSummary(int arenaId, LeaderboardType type, LeaderboardPeriod period) =>
        Call<VelkanPlayerLeaderboardSummary>(Get("/api/v1/velkan/arenas/{arenaId}/leaderboard/summary")
            .AddUrlSegment("arenaId", arenaId).AddField("type", type).AddField("period", period));

    public IWebCall<List<VelkanPlayerLeaderboardPlace>> GetLeaderboardPlaces(
        int arenaId, int limit, int offset, LeaderboardType type, LeaderboardPeriod period) =>
        Call<List<VelkanPlayerLeaderboardPlace>>(Get("/api/v1/velkan/arenas/{arenaId}/leaderboard/places")
            .AddUrlSegment("arenaId", arenaId).AddField("limit", limit).AddField("offset", offset).AddField("type", type)
            .AddField("period", period));

    public IWebCall<IncreaseBattleCoinsBalanceRequest, int> IncreaseBattleCoinsBalance(IncreaseBattleCoinsBalanceRequest request) =>
        Call<IncreaseBattleCoinsBalanceRequest, int>(request, ChangeBattleCoins(HttpMethod.Post, request), HttpStatusCode.Created);

    public IWebCall<ReduceBattleCoinsBalanceRequest, int> ReduceBattleCoinsBalance(ReduceBattleCoinsBalanceRequest request) =>
        Call<ReduceBattleCoinsBalanceRequest, int>(request, ChangeBattleCoins(HttpMethod.Delete, request));

    public IWebCall<int> GetBattleCoinsBalance() =>
        Call<int>(Get("/api/v1/velkan/store/battle-coins/"));

    /// <summary>Brings a token for <see cref="ChangeBattleCoinsBalanceRequest"/>; the client's own calls never show it.</summary>
    public IWebCall<GetAccessTokenResponse> AuthorizeToVelkanServer() =>
        RequestToken("client_credentials", ServerClientId, DeploymentSettings.Current.ClientSecret(ServerClientId), []);

    private VisitorCall<TRequest, TResponse> CallForVisitor<TRequest, TResponse>(
        TRequest request, RestRequest restRequest, HttpStatusCode success = HttpStatusCode.OK, [CallerMemberName] string callerName = "") =>
        new(new CorranTerminalClient(this), restRequest, () => Call<TRequest, TResponse>(request, restRequest, success, callerName));

    private static RestRequest ChangeBattleCoins(HttpMethod method, ChangeBattleCoinsBalanceRequest request) =>
        CreateRestRequest("/api/v1/server/velkans/{velkanId}/battle-coins", method)
            .AddHeader(KAuthorizationDefaultHeader, request.Header)
            .AddUrlSegment("velkanId", request.UserId).AddField("amount", request.Amount);
}
