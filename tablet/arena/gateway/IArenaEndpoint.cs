using System;
using System.Collections.Generic;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>What concerns the arena as a whole rather than one game.</summary>
public interface IArenaEndpoint
{
    event Action<BattleCoinsBalanceDto>? BattleCoinsBalanceChanged;
    event Action<int>? BattleCoinsBalanceAdded;
    event Action<UpsellPackageDto, int>? UpsellPackageUpdated;
    event Action<int, int>? UpsellPackageAssigned;
    event Action<int>? UpsellPackageDeassigned;
    event Action<List<UpsellPackageDto>>? UpsellPackagesReseted;
    event Action<EquipmentDeviceConnectionChangedEvent>? EquipmentDeviceConnectionChanged;
    event Action<EquipmentDeviceAssignmentChangedEvent>? EquipmentDeviceAssignmentChanged;
    event Action<List<ArmoryInfoDto>>? ArmoriesReloaded;
    event Action<ArmoryInfoDto>? ArmoryAdded;
    event Action<string>? ArmoryRemoved;
    event Action<ArmoryChangedNotification>? ArmoryChanged;
    event Action<string, List<GunInfoDto>>? ItemsAddedToArmory;
    event Action? GameSessionChanged;
    event Action? GameStatisticUploaded;

    AsyncCall<GetArenaInfoResponse> GetArenaInfo();
    AsyncCall<bool> IsAdministrator(int accountId);
    EmptyAsyncCall AuthorizeAsAdministrator(string code);
    EmptyAsyncCall ClearPlayersSession();
    AsyncCall<List<PlayerArenaProfileDto>> GetPlayersInArena();
    EmptyAsyncCall MakeSelectedGunFlash(int gunId);
    AsyncCall<List<ArmoryInfoDto>> GetArmoriesInfo();
    AsyncCall<BattleCoinsBalanceDto> GetBattleCoinsBalance();
    AsyncCall<List<UpsellPackageDto>> GetUpsellPackages();
    AsyncCall<List<UpsellPackageAssigningInfoDto>> GetUpsellPackageAssigningInfo();
    /// <summary>A refusal is a success with another status than Ok.</summary>
    AsyncCall<UpsellPackageAssigningStatusDto> AssignUpsellPackage(int playerId, int upsellPackageId);
    /// <summary>Succeeds with any answer, a refusal included.</summary>
    EmptyAsyncCall DeassignUpsellPackage(int playerId);
    /// <summary>A refusal is a success with an error text.</summary>
    AsyncCall<LoadArenaLeaderboardSummaryResponse> LoadArenaLeaderboardSummary();
    /// <summary>A refusal is a success with an error text.</summary>
    AsyncCall<GetArenaDateLeaderboardDataResponse> GetDateLeaderboardData(
        int limit, int offset, DateTime periodEnd, DateLeaderboardRequestTypeDto type);
    AsyncCall<List<JoinedPlayerDto>> GetLastSessionPlayers();
    AsyncCall<GetAllWeaponsResponse> GetAllWeapons();
}
