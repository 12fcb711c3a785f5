/*
 * Implements the arena subject against the real server. Each call builds a request and passes it
 * to a helper of LiveCorranEndpoint, with a lambda where callers want only one part of the
 * response. In the other direction, OnNotificationReceived sorts notifications by class and raises
 * the matching signal with the data unpacked. The class keeps no arena state of its own, so
 * listeners must hold whatever they need from a signal.
 */
using System;
using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>Asks the arena server and passes its notifications on.</summary>
public sealed class LiveArenaEndpoint : LiveCorranEndpoint, IArenaEndpoint
{
    /// <summary>
    /// The signals are created with the endpoint and have no setter, so a subscription stays valid
    /// as long as this endpoint is in use. They are raised only from OnNotificationReceived.
    /// </summary>
    public Signal<BattleCoinsBalanceDto> BattleCoinsBalanceChanged { get; } = new();
    public Signal<int> BattleCoinsBalanceAdded { get; } = new();
    public Signal<UpsellPackageDto, int> UpsellPackageUpdated { get; } = new();
    public Signal<int, int> UpsellPackageAssigned { get; } = new();
    public Signal<int> UpsellPackageDeassigned { get; } = new();
    public Signal<List<UpsellPackageDto>> UpsellPackagesReseted { get; } = new();
    public Signal<EquipmentDeviceConnectionChangedEvent> EquipmentDeviceConnectionChanged { get; } = new();
    public Signal<EquipmentDeviceAssignmentChangedEvent> EquipmentDeviceAssignmentChanged { get; } = new();
    public Signal<List<ArmoryInfoDto>> ArmoriesReloaded { get; } = new();
    public Signal<ArmoryInfoDto> ArmoryAdded { get; } = new();
    public Signal<string> ArmoryRemoved { get; } = new();
    public Signal<ArmoryChangedNotification> ArmoryChanged { get; } = new();
    public Signal<string, List<GunInfoDto>> ItemsAddedToArmory { get; } = new();
    public Signal GameSessionChanged { get; } = new();
    public Signal GameStatisticUploaded { get; } = new();

    /// <summary>
    /// Requests without parameters share EmptyOutRequest and differ only in the type passed to it.
    /// The full response is returned because no lambda narrows it.
    /// </summary>
    public AsyncCall<GetArenaInfoResponse> GetArenaInfo() =>
        AsyncRequest<GetArenaInfoResponse>(new EmptyOutRequest(GET_ARENA_INFO));

    public AsyncCall<bool> IsAdministrator(int accountId) =>
        AsyncRequest(
            new GetIsAdministratorRequest { AccountId = accountId },
            (GetIsAdministratorResponse response) => response.Confirmed);

    /// <summary>
    /// Every result code other than Success becomes false, so callers cannot tell one kind of
    /// refusal from another.
    /// </summary>
    public AsyncCall<bool> AuthorizeAsAdministrator(string code) =>
        AsyncRequest(
            new AuthorizeAsAdministratorRequest { AuthCode = code },
            (OperationResponse response) => response.ResultCode == OperationResultCodeDto.Success);

    public EmptyAsyncCall ClearPlayersSession() => EmptyAsyncRequest(new EmptyOutRequest(CLEAR_PLAYERS_SESSION));

    /// <summary>
    /// CorranClientAdapter registers 60 seconds for this request type in place of the usual 5. The
    /// entry is keyed by the enum member's name, so a different request type here would need its
    /// own entry.
    /// </summary>
    public AsyncCall<List<PlayerArenaProfileDto>> GetPlayersInArena() =>
        AsyncRequest(
            new EmptyOutRequest(GET_PLAYERS_IN_ARENA),
            (GetPlayersInArenaResponse response) => response.Players);

    /// <summary>
    /// The only call here that goes through AsyncOperationRequest; the other calls without a value
    /// use EmptyAsyncRequest.
    /// </summary>
    public EmptyAsyncCall MakeSelectedGunFlash(int gunId) =>
        AsyncOperationRequest(new MakeSelectedGunFlashRequest { GunId = gunId });

    /// <summary>
    /// Also among the request types with the 60-second timeout.
    /// </summary>
    public AsyncCall<List<ArmoryInfoDto>> GetArmoriesInfo() =>
        AsyncRequest(
            new EmptyOutRequest(GET_ARMORIES_INFO),
            (GetArmoriesInfoResponse response) => response.ArmoryInfos);

    public AsyncCall<BattleCoinsBalanceDto> GetBattleCoinsBalance() =>
        AsyncRequest(
            new EmptyOutRequest(GET_BATTLE_COINS_BALANCE),
            (GetBattleCoinsBalanceResponse response) => response.Balance);

    public AsyncCall<List<UpsellPackageDto>> GetUpsellPackages() =>
        AsyncRequest(
            new EmptyOutRequest(GET_UPSELL_PACKAGES),
            (GetUpsellPackagesResponse response) => response.Packages);

    public AsyncCall<List<UpsellPackageAssigningInfoDto>> GetUpsellPackageAssigningInfo() =>
        AsyncRequest(
            new EmptyOutRequest(GET_UPSELL_ASSIGNING_INFO),
            (GetUpsellPackagesAssigningInfoResponse response) => response.PackagesAssigningInfo);

    /// <summary>
    /// The status is passed on as it came, so a caller must compare it with Ok before treating the
    /// package as assigned.
    /// </summary>
    public AsyncCall<UpsellPackageAssigningStatusDto> AssignUpsellPackage(int playerId, int upsellPackageId) =>
        AsyncRequest(
            new AssignUpsellPackageRequest { PlayerId = playerId, UpsellPackageId = upsellPackageId },
            (AssignUpsellPackageResponse response) => response.AssigningStatus);

    /// <summary>
    /// EmptyAsyncRequest fits the interface's rule that any answer counts as success. A caller that
    /// must know whether the package is really gone can watch UpsellPackageDeassigned.
    /// </summary>
    public EmptyAsyncCall DeassignUpsellPackage(int playerId) =>
        EmptyAsyncRequest(new DeassignUpsellPackageRequest { PlayerId = playerId });

    /// <summary>
    /// The whole response is returned, since a refusal is told only by the error text inside it.
    /// Narrowing it to the data would hide that from callers.
    /// </summary>
    public AsyncCall<LoadArenaLeaderboardSummaryResponse> LoadArenaLeaderboardSummary() =>
        AsyncRequest<LoadArenaLeaderboardSummaryResponse>(new LoadArenaLeaderboardSummaryRequest());

    /// <summary>
    /// Returns the whole response for the same reason as the summary. Limit and offset select a
    /// page: with a limit of 20, an offset of 40 asks for the third page.
    /// </summary>
    public AsyncCall<GetArenaDateLeaderboardDataResponse> GetDateLeaderboardData(
        int limit, int offset, DateTime periodEnd, DateLeaderboardRequestTypeDto type) =>
        AsyncRequest<GetArenaDateLeaderboardDataResponse>(new GetArenaDateLeaderboardDataRequest
        {
            Limit = limit,
            Offset = offset,
            PeriodEnd = periodEnd,
            LeaderboardType = type,
        });

    /// <summary>
    /// The request type says "previous" where the method says "last"; both mean the same session.
    /// </summary>
    public AsyncCall<List<JoinedPlayerDto>> GetLastSessionPlayers() =>
        AsyncRequest(
            new EmptyOutRequest(GET_PREVIOUS_SESSION),
            (GetPreviousSessionResponse response) => response.Players);

    /// <summary>
    /// The third request type with the 60-second timeout.
    /// </summary>
    public AsyncCall<GetAllWeaponsResponse> GetAllWeapons() =>
        AsyncRequest<GetAllWeaponsResponse>(new EmptyOutRequest(GET_ALL_WEAPONS));

    /// <summary>
    /// Chooses by the notification's class, not by its Type value. A class without a case falls
    /// through silently, so a new notification needs both a signal and a case here to reach
    /// listeners.
    /// </summary>
    protected override void OnNotificationReceived(CorranCutomerNotification notification)
    {
        switch (notification)
        {
            case BattleCoinsBalanceChangedNotification changed:
                BattleCoinsBalanceChanged.Raise(changed.Balance);
                break;
            // Passes on only the amount added. This method keeps no running balance, so the new
            // total has to come from BattleCoinsBalanceChanged or GetBattleCoinsBalance.
            case BattleCoinsBalanceAddedNotification added:
                BattleCoinsBalanceAdded.Raise(added.BattleCoinsAdded);
                break;
            case UpsellPackageAssignedNotification assigned:
                // Keep the player before the package, as both are int: package 3 given to player
                // 12 is raised as (12, 3).
                UpsellPackageAssigned.Raise(assigned.PlayerId, assigned.UpsellPackageId);
                break;
            case UpsellPackageDeassignedNotification deassigned:
                UpsellPackageDeassigned.Raise(deassigned.PlayerId);
                break;
            case UpsellPackageUpdatedNotification updated:
                // The old id goes along because the package may have a new one; a listener that
                // searched by the new id alone could miss the entry to replace.
                UpsellPackageUpdated.Raise(updated.Package, updated.OldPackageId);
                break;
            // Hands over a full list of packages, unlike the update above, which concerns one.
            case UpsellPackagesResetedNotification reseted:
                UpsellPackagesReseted.Raise(reseted.Packages);
                break;
            case EquipmentDeviceConnectionChangedNotification changed:
                // Wrapped in an event object, so listeners to the two equipment signals do not
                // depend on the message class.
                EquipmentDeviceConnectionChanged.Raise(new EquipmentDeviceConnectionChangedEvent(changed));
                break;
            case EquipmentDeviceAssignmentChangedNotification changed:
                EquipmentDeviceAssignmentChanged.Raise(new EquipmentDeviceAssignmentChangedEvent(changed));
                break;
            case ArmoryAddedNotification added:
                ArmoryAdded.Raise(added.Armory);
                break;
            case ArmoryRemovedNotification removed:
                ArmoryRemoved.Raise(removed.ArmoryId);
                break;
            case ArmoryChangedNotification changed:
                // The notification itself is passed on, so listeners read the changed parts from
                // the message, unlike with the armory signals that unpack it.
                ArmoryChanged.Raise(changed);
                break;
            case ItemsAddedToArmoryNotification added:
                // Only the added guns are passed, so a listener should extend its list for this
                // armory rather than replace it.
                ItemsAddedToArmory.Raise(added.ArmoryId, added.Guns);
                break;
            case ArmoriesReloadedNotification reloaded:
                // Carries the list of armories as a whole, in contrast to the cases above, which
                // concern a single armory.
                ArmoriesReloaded.Raise(reloaded.Armories);
                break;
            // Matched by class alone with no variable, since nothing from this notification or the
            // next is passed on.
            case GameSessionChangedNotification:
                GameSessionChanged.Raise();
                break;
            case GameStatisticUploadedNotification:
                GameStatisticUploaded.Raise();
                break;
        }
    }
}
