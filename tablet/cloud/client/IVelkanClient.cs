using System.Collections.Generic;
using Zorvex.Network.Cloud.Velkan;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

/// <summary>What the cloud offers to players.</summary>
public interface IVelkanClient : IGlobalServerClient
{
    IWebCall<GetAccessTokenResponse> AuthorizeViaSigninCode(string signinCode);
    IWebCall<GetAccessTokenResponse> AuthorizeViaBarcode(string barcode);
    IWebCall<AccountData> GetAccountData();
    IWebCall<UserOwnProfile> GetProfile();
    IWebCall<GetUserProfileRequest, UserProfile> GetProfileById(GetUserProfileRequest request);
    IWebCall<UpdateProfileRequest, WebCallEmptyResponse> UpdateProfile(UpdateProfileRequest request);
    IWebCall<AccountSettings, WebCallEmptyResponse> UpdateSettings(AccountSettings request);
    IWebCall<UploadAvatarRequest, WebCallEmptyResponse> UploadAvatar(UploadAvatarRequest request);
    IWebCall<UploadSharedImageRequest, string> UploadSharedImage(UploadSharedImageRequest request);
    IWebCall<ApproveAccountEmailRequest, WebCallEmptyResponse> ApproveAccountEmail(ApproveAccountEmailRequest request);
    IWebCall<RegisterAccountRequest, int> RegisterAccount(RegisterAccountRequest request);
    IWebCall<RegisterOstrelVelkanAccountRequest, int> RegisterOstrelAccount(RegisterOstrelVelkanAccountRequest request);
    IWebCall<ConfirmRegisterAccountRequest, WebCallEmptyResponse> ConfirmRegistration(ConfirmRegisterAccountRequest request);
    IWebCall ResendUserAccountRegistrationConfirmation();
    IWebCall<UpdateAccountEmailRequest, WebCallEmptyResponse> UpdateAccountEmail(UpdateAccountEmailRequest request);
    IWebCall<ConfirmAccountEmailUpdateRequest, WebCallEmptyResponse> ConfirmAccountEmailUpdate(ConfirmAccountEmailUpdateRequest request);
    IWebCall ResendEmailUpdateConfirmation();
    IWebCall<ResetPasswordByEmailRequest, WebCallEmptyResponse> ResetAccountPasswordByEmail(ResetPasswordByEmailRequest request);
    IWebCall<ResetPasswordByUsernameRequest, WebCallEmptyResponse> ResetAccountPasswordByUsername(ResetPasswordByUsernameRequest request);
    IWebCall<ValidatePasswordResetTokenRequest, WebCallEmptyResponse> ValidateResetPasswordToken(ValidatePasswordResetTokenRequest request);
    IWebCall<ConfirmPasswordResetRequest, WebCallEmptyResponse> ConfirmPasswordReset(ConfirmPasswordResetRequest request);
    IWebCall<UpdateAccountPasswordRequest, WebCallEmptyResponse> UpdateAccountPassword(UpdateAccountPasswordRequest request);
    IWebCall<GetSoundStoreItemsRequest, List<SoundStoreItem>> GetSoundStoreItems(GetSoundStoreItemsRequest request);
    IWebCall<SelectVoiceProfileRequest, WebCallEmptyResponse> SelectVoiceProfile(SelectVoiceProfileRequest request);
    IWebCall<SoundStoreItem> GetSelectedVoiceProfile();
    IWebCall<RegisterPlayerInArenaRequest, WebCallEmptyResponse> RegisterPlayerInArena(RegisterPlayerInArenaRequest request);
    IWebCall<GetArenaRequest, Arena> GetArena(GetArenaRequest request);
    IWebCall<FollowArenaRequest, WebCallEmptyResponse> FollowArena(FollowArenaRequest request);
    IWebCall<DeleteArenaUserProfileRequest, WebCallEmptyResponse> DeleteArenaUserProfile(DeleteArenaUserProfileRequest request);
    IWebCall<GetArenaRankingsRequest, ArenaRankings> GetArenaRankings(GetArenaRankingsRequest request);
    IWebCall<RedeemArenaRewardRequest, WebCallEmptyResponse> RedeemArenaReward(RedeemArenaRewardRequest request);
    IWebCall<LoadLastPlayedArenaUserProfileRequest, ArenaUserProfile> LoadLastPlayedArenaUserProfile(
        LoadLastPlayedArenaUserProfileRequest request);
    IWebCall<LoadArenaUserProfileRequest, ArenaUserProfile> LoadArenaUserProfile(LoadArenaUserProfileRequest request);
    IWebCall<ReadArenaMessageRequest, WebCallEmptyResponse> ReadArenaMessage(ReadArenaMessageRequest request);
    IWebCall<int> GetUnreadArenaMessagesCount();
    IWebCall<RedeemArenaMessageGiftCustomItemRequest, WebCallEmptyResponse> RedeemArenaMessageGiftCustomItem(
        RedeemArenaMessageGiftCustomItemRequest request);
    IWebCall<OpenArenaMessageGiftRequest, WebCallEmptyResponse> OpenArenaMessageGift(OpenArenaMessageGiftRequest request);
    IWebCall<GetWallEventsRequest, List<WallEvent>> GetWallEvents(GetWallEventsRequest request);
    IWebCall<GetJoinedArenasRequest, List<JoinArena>> GetJoinedArenas(GetJoinedArenasRequest request);
    IWebCall<GetNearestArenasRequest, List<NearbyArena>> GetNearestArenas(GetNearestArenasRequest request);
    IWebCall<GetAttachedArenasRequest, List<AttachedArena>> GetAttachedArenas(GetAttachedArenasRequest request);
    IWebCall<GetTotalMedalsRequest, List<MedalSummary>> GetTotalMedals(GetTotalMedalsRequest request);
    IWebCall<GetGamesSummaryRequest, List<ArenaGameStatisticsSummary>> GetGamesSummary(GetGamesSummaryRequest request);
    IWebCall<GetGameStatisticsByGameIdRequest, ArenaGameStatistics> GetGameStatisticsByGameId(GetGameStatisticsByGameIdRequest request);
    IWebCall<GetGameStatisticsByIdRequest, ArenaGameStatistics> GetGameStatisticsById(GetGameStatisticsByIdRequest request);
    IWebCall<SubscribeToRemotePushNotificationsRequest, WebCallEmptyResponse> SubscribeToRemotePushNotifications(
        SubscribeToRemotePushNotificationsRequest request);
    IWebCall<CheckLoginUniquenessRequest, bool> CheckLoginUniqueness(CheckLoginUniquenessRequest request);
    IWebCall<GetPasswordFormatRequest, VelkanPasswordFormatByLoginStatus> GetPasswordFormat(GetPasswordFormatRequest request);
    IWebCall<VelkanPlayerLeaderboardSummary> GetLeaderboardSummary(int arenaId, LeaderboardType type, LeaderboardPeriod period);
    IWebCall<List<VelkanPlayerLeaderboardPlace>> GetLeaderboardPlaces(
        int arenaId, int limit, int offset, LeaderboardType type, LeaderboardPeriod period);
    IWebCall<IncreaseBattleCoinsBalanceRequest, int> IncreaseBattleCoinsBalance(IncreaseBattleCoinsBalanceRequest request);
    IWebCall<ReduceBattleCoinsBalanceRequest, int> ReduceBattleCoinsBalance(ReduceBattleCoinsBalanceRequest request);
    IWebCall<int> GetBattleCoinsBalance();
    IWebCall<GetAccessTokenResponse> AuthorizeToVelkanServer();
}
