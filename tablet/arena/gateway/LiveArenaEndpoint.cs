using System;
using System.Collections.Generic;
using Trevano;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>Asks the arena server and passes its news on.</summary>
public sealed class LiveArenaEndpoint : LiveCorranEndpoint, IArenaEndpoint
{
    public event Action<BattleCoinsBalanceDto>? BattleCoinsBalanceChanged;
    public event Action<int>? BattleCoinsBalanceAdded;
    public event Action<UpsellPackageDto, int>? UpsellPackageUpdated;
    public event Action<int, int>? UpsellPackageAssigned;
    public event Action<int>? UpsellPackageDeassigned;
    public event Action<List<UpsellPackageDto>>? UpsellPackagesReseted;
    public event Action<EquipmentDeviceConnectionChangedEvent>? EquipmentDeviceConnectionChanged;
    public event Action<EquipmentDeviceAssignmentChangedEvent>? EquipmentDeviceAssignmentChanged;
    public event Action<List<ArmoryInfoDto>>? ArmoriesReloaded;
    public event Action<ArmoryInfoDto>? ArmoryAdded;
    public event Action<string>? ArmoryRemoved;
    public event Action<ArmoryChangedNotification>? ArmoryChanged;
    public event Action<string, List<GunInfoDto>>? ItemsAddedToArmory;
    public event Action? GameSessionChanged;
    public event Action? GameStatisticUploaded;

    public AsyncCall<GetArenaInfoResponse> GetArenaInfo() =>
        AsyncRequest<GetArenaInfoResponse>(new EmptyOutRequest(GET_ARENA_INFO));

    public AsyncCall<bool> IsAdministrator(int accountId) =>
        AsyncRequest(
            new GetIsAdministratorRequest { AccountId = accountId },
            (GetIsAdministratorResponse response) => response.Confirmed);

    public EmptyAsyncCall AuthorizeAsAdministrator(string code) =>
        AsyncOperationRequest(new AuthorizeAsAdministratorRequest { AuthCode = code });

    public EmptyAsyncCall ClearPlayersSession() => EmptyAsyncRequest(new EmptyOutRequest(CLEAR_PLAYERS_SESSION));

    public AsyncCall<List<PlayerArenaProfileDto>> GetPlayersInArena() =>
        AsyncRequest(
            new EmptyOutRequest(GET_PLAYERS_IN_ARENA),
            (GetPlayersInArenaResponse response) => response.Players);

    public EmptyAsyncCall MakeSelectedGunFlash(int gunId) =>
        AsyncOperationRequest(new MakeSelectedGunFlashRequest { GunId = gunId });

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

    public AsyncCall<UpsellPackageAssigningStatusDto> AssignUpsellPackage(int playerId, int upsellPackageId) =>
        AsyncRequest(
            new AssignUpsellPackageRequest { PlayerId = playerId, UpsellPackageId = upsellPackageId },
            (AssignUpsellPackageResponse response) => response.AssigningStatus);

    public EmptyAsyncCall DeassignUpsellPackage(int playerId) =>
        EmptyAsyncRequest(new DeassignUpsellPackageRequest { PlayerId = playerId });

    public AsyncCall<LoadArenaLeaderboardSummaryResponse> LoadArenaLeaderboardSummary() =>
        AsyncRequest<LoadArenaLeaderboardSummaryResponse>(new LoadArenaLeaderboardSummaryRequest());

    public AsyncCall<GetArenaDateLeaderboardDataResponse> GetDateLeaderboardData(
        int limit, int offset, DateTime periodEnd, DateLeaderboardRequestTypeDto type) =>
        AsyncRequest<GetArenaDateLeaderboardDataResponse>(new GetArenaDateLeaderboardDataRequest
        {
            Limit = limit,
            Offset = offset,
            PeriodEnd = periodEnd,
            LeaderboardType = type,
        });

    public AsyncCall<List<JoinedPlayerDto>> GetLastSessionPlayers() =>
        AsyncRequest(
            new EmptyOutRequest(GET_PREVIOUS_SESSION),
            (GetPreviousSessionResponse response) => response.Players);

    public AsyncCall<GetAllWeaponsResponse> GetAllWeapons() =>
        AsyncRequest<GetAllWeaponsResponse>(new EmptyOutRequest(GET_ALL_WEAPONS));

    protected override void OnNotificationReceived(CorranCutomerNotification notification)
    {
        switch (notification)
        {
            case BattleCoinsBalanceChangedNotification changed:
                BattleCoinsBalanceChanged.SafeInvoke(changed.Balance);
                break;
            case BattleCoinsBalanceAddedNotification added:
                BattleCoinsBalanceAdded.SafeInvoke(added.BattleCoinsAdded);
                break;
            case UpsellPackageAssignedNotification assigned:
                UpsellPackageAssigned.SafeInvoke(assigned.PlayerId, assigned.UpsellPackageId);
                break;
            case UpsellPackageDeassignedNotification deassigned:
                UpsellPackageDeassigned.SafeInvoke(deassigned.PlayerId);
                break;
            case UpsellPackageUpdatedNotification updated:
                UpsellPackageUpdated.SafeInvoke(updated.Package, updated.OldPackageId);
                break;
            case UpsellPackagesResetedNotification reseted:
                UpsellPackagesReseted.SafeInvoke(reseted.Packages);
                break;
            case EquipmentDeviceConnectionChangedNotification changed:
                EquipmentDeviceConnectionChanged.SafeInvoke(new EquipmentDeviceConnectionChangedEvent(changed));
                break;
            case EquipmentDeviceAssignmentChangedNotification changed:
                EquipmentDeviceAssignmentChanged.SafeInvoke(new EquipmentDeviceAssignmentChangedEvent(changed));
                break;
            case ArmoryAddedNotification added:
                ArmoryAdded.SafeInvoke(added.Armory);
                break;
            case ArmoryRemovedNotification removed:
                ArmoryRemoved.SafeInvoke(removed.ArmoryId);
                break;
            case ArmoryChangedNotification changed:
                ArmoryChanged.SafeInvoke(changed);
                break;
            case ItemsAddedToArmoryNotification added:
                ItemsAddedToArmory.SafeInvoke(added.ArmoryId, added.Guns);
                break;
            case ArmoriesReloadedNotification reloaded:
                ArmoriesReloaded.SafeInvoke(reloaded.Armories);
                break;
            case GameSessionChangedNotification:
                GameSessionChanged.SecuredInvoke();
                break;
            case GameStatisticUploadedNotification:
                GameStatisticUploaded.SecuredInvoke();
                break;
        }
    }
}
