using System;
using System.Collections.Generic;
using Zorvex.Network.Cloud.BusinessOwner;
using Zorvex.Network.RestClient;

namespace Zorvex.Network.Cloud;

/// <summary>What the cloud offers to the owner of arenas.</summary>
public interface IBusinessOwnerClient : IGlobalServerClient
{
    IWebCall<RegisterAccountRequest, int> RegisterAccount(RegisterAccountRequest request);
    IWebCall<ConfirmRegistrationRequest, WebCallEmptyResponse> ConfirmRegistration(ConfirmRegistrationRequest request);
    IWebCall ResendRegistrationConfirmation();
    IWebCall ApproveSoftwareLicenseAgreement();
    IWebCall<ApproveAccountEmailRequest, WebCallEmptyResponse> ApproveAccountEmail(ApproveAccountEmailRequest request);
    IWebCall<UpdateAccountEmailRequest, WebCallEmptyResponse> UpdateAccountEmail(UpdateAccountEmailRequest request);
    IWebCall<ConfirmAccountEmailUpdateRequest, WebCallEmptyResponse> ConfirmAccountEmailUpdate(ConfirmAccountEmailUpdateRequest request);
    IWebCall ResendEmailUpdateConfirmation();
    IWebCall<ResetPasswordByEmailRequest, WebCallEmptyResponse> ResetAccountPasswordByEmail(ResetPasswordByEmailRequest request);
    IWebCall<ResetPasswordByUsernameRequest, WebCallEmptyResponse> ResetAccountPasswordByUsername(ResetPasswordByUsernameRequest request);
    IWebCall<ValidatePasswordResetTokenRequest, WebCallEmptyResponse> ValidateAccountPasswordResetToken(
        ValidatePasswordResetTokenRequest request);
    IWebCall<ConfirmPasswordResetRequest, WebCallEmptyResponse> ConfirmAccountPasswordReset(ConfirmPasswordResetRequest request);
    IWebCall<UpdateAccountPasswordRequest, WebCallEmptyResponse> UpdateAccountPassword(UpdateAccountPasswordRequest request);
    IWebCall<UpdateUsernameRequest, WebCallEmptyResponse> UpdateUsername(UpdateUsernameRequest request);
    IWebCall<UpdateUserProfileRequest, WebCallEmptyResponse> UpdateUserProfile(UpdateUserProfileRequest request);
    IWebCall<UserProfile> GetUserProfile();
    IWebCall<int> GetBattleCoinsBalance();
    IWebCall<List<Arena>> GetArenas();
    IWebCall<Arena, int> RegisterArena(Arena request);
    IWebCall<Arena, int> UpdateArena(Arena request);
    IWebCall<GetArenaPlayersProfilesRequest, List<PlayerArenaProfile>> GetArenaPlayerProfiles(GetArenaPlayersProfilesRequest request);
    IWebCall<PostArenaPlayerStatisticsRequest, WebCallEmptyResponse> PostArenaPlayerStatistics(PostArenaPlayerStatisticsRequest request);
    IWebCall<ResetArenaPlayersStatisticsRequest, WebCallEmptyResponse> ResetArenaPlayersStatistics(
        ResetArenaPlayersStatisticsRequest request);
    IWebCall<SetPlayersArenaMembershipRequest, WebCallEmptyResponse> SetPlayersArenaMembership(SetPlayersArenaMembershipRequest request);
    IWebCall<GetArenaMessagesRequest, List<ArenaMessageInfo>> GetArenaMessages(GetArenaMessagesRequest request);
    IWebCall<CreateArenaMessageRequest, ArenaMessage> CreateArenaMessage(CreateArenaMessageRequest request);
    IWebCall<UpdateArenaMessageRequest, ArenaMessage> UpdateArenaMessage(UpdateArenaMessageRequest request);
    IWebCall<GetDetailsOfArenaMessageRequest, ArenaMessageDetails> GetDetailsOfArenaMessage(GetDetailsOfArenaMessageRequest request);
    IWebCall<GetArenaMessageRecipientsRequest, List<int>> GetArenaMessageRecipients(GetArenaMessageRecipientsRequest request);
    IWebCall<UploadArenaMessageImageRequest, WebCallEmptyResponse> UploadArenaMessageImage(UploadArenaMessageImageRequest request);
    IWebCall<DeleteArenaMessageImageRequest, WebCallEmptyResponse> DeleteArenaMessageImage(DeleteArenaMessageImageRequest request);
    IWebCall<DeleteArenaMessageRequest, WebCallEmptyResponse> DeleteArenaMessage(DeleteArenaMessageRequest request);
    IWebCall<CreateArenaLootBox, ArenaLootBox> CreateArenaLootBox(CreateArenaLootBox request);
    IWebCall<DeleteArenaLootBoxRequest, WebCallEmptyResponse> DeleteArenaLootBox(DeleteArenaLootBoxRequest request);
    IWebCall<GetArenaLootBoxRequest, ArenaLootBox> GetArenaLootBox(GetArenaLootBoxRequest request);
    IWebCall<GetArenaLootBoxesRequest, List<ArenaLootBox>> GetArenaLootBoxes(GetArenaLootBoxesRequest request);
    IWebCall<GetArenaLootBoxesPreviewsRequest, List<ArenaLootBoxPreview>> GetArenaLootBoxesPreviews(
        GetArenaLootBoxesPreviewsRequest request);
    IWebCall<GetMessageTemplatesRequest, List<MessageTemplateInfo>> GetMessageTemplates(GetMessageTemplatesRequest request);
    IWebCall<SaveMessageTemplateRequest, MessageTemplateInfo> CreateMessageTemplate(SaveMessageTemplateRequest request);
    IWebCall<GetDetailsOfMessageTemplateRequest, MessageTemplateDetails> GetDetailsMessageTemplate(
        GetDetailsOfMessageTemplateRequest request);
    IWebCall<GetMessageTemplateRecipientsRequest, List<int>> GetMessageTemplateRecipients(GetMessageTemplateRecipientsRequest request);
    IWebCall<UpdateMessageTemplateRequest, MessageTemplateInfo> UpdateMessageTemplate(UpdateMessageTemplateRequest request);
    IWebCall<DeleteMessageTemplateRequest, WebCallEmptyResponse> DeleteMessageTemplate(DeleteMessageTemplateRequest request);
    IWebCall<UpdateAutoSendFieldInMessageTemplateRequest, WebCallEmptyResponse> UpdateAutoSendFieldMessageTemplate(
        UpdateAutoSendFieldInMessageTemplateRequest request);
    IWebCall<UploadMessageTemplateImageRequest, WebCallEmptyResponse> UploadMessageTemplateImage(UploadMessageTemplateImageRequest request);
    IWebCall<DeleteMessageTemplateImageRequest, WebCallEmptyResponse> DeleteMessageTemplateImage(DeleteMessageTemplateImageRequest request);
    IWebCall<UpdateSendEmailFieldMessageTemplateRequest, WebCallEmptyResponse> UpdateSendEmailFieldMessageTemplate(
        UpdateSendEmailFieldMessageTemplateRequest request);
    IWebCall<CommitMessageTemplateCreationRequest, WebCallEmptyResponse> CommitMessageTemplate(
        CommitMessageTemplateCreationRequest request);
    IWebCall<UpdateArenaLootBox, ArenaLootBox> UpdateArenaLootBox(UpdateArenaLootBox request);
    IWebCall<PostGameStatisticsRequest, WebCallEmptyResponse> PostGameStatistics(PostGameStatisticsRequest request);
    IWebCall<UploadSpecificationRequest, WebCallEmptyResponse> UploadSpecification(UploadSpecificationRequest request);
    IWebCall<GetTokenForDownloadOfSpecificationRequest, ResourceAccessToken> GetTokenForDownloadOfSpecification(
        GetTokenForDownloadOfSpecificationRequest request);
    IWebCall<GetArenaPlayerGroupsRequest, List<ArenaPlayerGroup>> GetArenaPlayerGroups(GetArenaPlayerGroupsRequest request);
    IWebCall<CreateArenaPlayerGroupRequest, long> CreateArenaPlayerGroup(CreateArenaPlayerGroupRequest request);
    IWebCall<RemoveArenaPlayerGroupRequest, WebCallEmptyResponse> RemoveArenaPlayerGroup(RemoveArenaPlayerGroupRequest request);
    IWebCall<UpdateArenaPlayerGroupRequest, WebCallEmptyResponse> UpdateArenaPlayerGroup(UpdateArenaPlayerGroupRequest request);
    IWebCall<RemindArenaPasswordRequest, WebCallEmptyResponse> RemindArenaPassword(RemindArenaPasswordRequest request);
    IWebCall<GetArenaUpsellPackagesRequest, List<UpsellPackage>> GetArenaUpsellPackages(GetArenaUpsellPackagesRequest request);
    IWebCall<CreateArenaUpsellPackageRequest, UpsellPackage> CreateArenaUpsellPackage(CreateArenaUpsellPackageRequest request);
    IWebCall<UpdateArenaUpsellPackageRequest, UpsellPackage> UpdateArenaUpsellPackage(UpdateArenaUpsellPackageRequest request);
    IWebCall<UpsellPackageBatchPurchaseRequest, UpsellPackageBatchPurchaseResponse> UploadUpsellPackagePurchases(
        UpsellPackageBatchPurchaseRequest request);
    IWebCall<SubscribeToMessagesRequest, SubscribeToMessagesResponse> SubscribeToMessages(SubscribeToMessagesRequest request);
    IWebCall<UnsubscribeFromMessagesRequest, WebCallEmptyResponse> UnsubscribeFromMessages(UnsubscribeFromMessagesRequest request);
    IWebCall<PurchaseBattleCoinsRequest, PurchaseBattleCoinsResponse> PurchaseBattleCoins(PurchaseBattleCoinsRequest request);
    IWebCall<GetBattleCoinsTransactionsHistoryRequest, List<BattleCoinsHistoryTransaction>> GetBattleCoinsTransactionsHistory(
        GetBattleCoinsTransactionsHistoryRequest request);
    IWebCall<GetUpsellsStatisticsRecordsRequest, List<BattleCoinsUpsellsStatisticsRecord>> GetUpsellsStatisticRecords(
        GetUpsellsStatisticsRecordsRequest request);
    IWebCall<WebCallEmptyRequest, byte[]> GetBattleCoinsTransactionsHistoryCsv(WebCallEmptyRequest request);
    IWebCall<GetUpsellsStatisticsRecordsCSVRequest, byte[]> GetUpsellsStatisticsRecordsCsv(GetUpsellsStatisticsRecordsCSVRequest request);
    IWebCall<GetUpsellsStatisticsSummaryRequest, BattleCoinsUpsellsStatisticsSummary> GetUpsellsStatisticsSummary(
        GetUpsellsStatisticsSummaryRequest request);
    IWebCall<BoSpentBattleCoins> GetBoSpentBattleCoinsOnUsers(int arenaId);
    IWebCall<BoLeaderboardSummary> GetArenaLeaderboardSummary(int arenaId);
    IWebCall<List<BoPlayerLeaderboardPlace>> GetArenaLeaderboardPlaces(
        int arenaId, int limit, int offset, DateTime periodEnd, LeaderboardType type);
    IWebCall<List<WaiverSummary>> GetWaivers(int arenaId, int limit, int offset);
    IWebCall CreateArenWaiver(int arenaId, CreateWaiverRequest request);
    IWebCall<WaiverSettings> GetWaiverById(int arenaId, int waiverId);
    IWebCall DeleteWaiver(int arenaId, int waiverId);
    IWebCall<UpdateWaiverRequest, WebCallEmptyResponse> UpdateArenaWaiver(int arenaId, UpdateWaiverRequest request);
    IWebCall<bool> ChangeWaiverActiveStatus(int arenaId, int waiverId, bool isActive);
    IWebCall<WebCallEmptyRequest, byte[]> GetWaiverIndividualRecordsCsv(int arenaId, int waiverId, WebCallEmptyRequest request);
    IWebCall<WebCallEmptyRequest, byte[]> GetWaiverSummaryRecordsCsv(int arenaId, int waiverId, WebCallEmptyRequest request);
    IWebCall<List<WaiverPopulationRecords>> GetWaiverSummaryRecords(int arenaId, int waiverId);
}
