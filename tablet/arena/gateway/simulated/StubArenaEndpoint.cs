using System;
using System.Collections.Generic;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.Gateway.Simulated;

/// <summary>An arena where nothing happens.</summary>
public sealed class StubArenaEndpoint : StubCorranEndpoint, IArenaEndpoint
{
    public event Action<BattleCoinsBalanceDto>? BattleCoinsBalanceChanged { add => throw new NotSupportedException(); remove { } }
    public event Action<int>? BattleCoinsBalanceAdded { add => throw new NotSupportedException(); remove { } }
    public event Action<UpsellPackageDto, int>? UpsellPackageUpdated { add => throw new NotSupportedException(); remove { } }
    public event Action<int, int>? UpsellPackageAssigned { add => throw new NotSupportedException(); remove { } }
    public event Action<int>? UpsellPackageDeassigned { add => throw new NotSupportedException(); remove { } }
    public event Action<List<UpsellPackageDto>>? UpsellPackagesReseted { add => throw new NotSupportedException(); remove { } }
    public event Action<EquipmentDeviceConnectionChangedEvent>? EquipmentDeviceConnectionChanged { add => throw new NotSupportedException(); remove { } }
    public event Action<EquipmentDeviceAssignmentChangedEvent>? EquipmentDeviceAssignmentChanged { add => throw new NotSupportedException(); remove { } }
    public event Action<List<ArmoryInfoDto>>? ArmoriesReloaded { add => throw new NotSupportedException(); remove { } }
    public event Action<ArmoryInfoDto>? ArmoryAdded { add => throw new NotSupportedException(); remove { } }
    public event Action<string>? ArmoryRemoved { add => throw new NotSupportedException(); remove { } }
    public event Action<ArmoryChangedNotification>? ArmoryChanged { add => throw new NotSupportedException(); remove { } }
    public event Action<string, List<GunInfoDto>>? ItemsAddedToArmory { add => throw new NotSupportedException(); remove { } }
    public event Action? GameSessionChanged { add => throw new NotSupportedException(); remove { } }
    public event Action? GameStatisticUploaded { add => throw new NotSupportedException(); remove { } }

    public AsyncCall<GetArenaInfoResponse> GetArenaInfo() => Fail<GetArenaInfoResponse>();

    public AsyncCall<bool> IsAdministrator(int accountId) => Succeed(true);

    public EmptyAsyncCall AuthorizeAsAdministrator(string code) => Succeed();

    public EmptyAsyncCall ClearPlayersSession() => Succeed();

    public AsyncCall<List<PlayerArenaProfileDto>> GetPlayersInArena() => Succeed(SimulatedPlayers.CreateAll());

    public EmptyAsyncCall MakeSelectedGunFlash(int gunId) => Succeed();

    public AsyncCall<List<ArmoryInfoDto>> GetArmoriesInfo() => Succeed(new List<ArmoryInfoDto>());

    public AsyncCall<BattleCoinsBalanceDto> GetBattleCoinsBalance() =>
        Succeed(new BattleCoinsBalanceDto { AvailableBalance = 1, ReservedBalance = 1 });

    public AsyncCall<List<UpsellPackageDto>> GetUpsellPackages() => Succeed(new List<UpsellPackageDto>());

    public AsyncCall<List<UpsellPackageAssigningInfoDto>> GetUpsellPackageAssigningInfo() =>
        Succeed(new List<UpsellPackageAssigningInfoDto>());

    public AsyncCall<UpsellPackageAssigningStatusDto> AssignUpsellPackage(int playerId, int upsellPackageId) =>
        Succeed(UpsellPackageAssigningStatusDto.Ok);

    public EmptyAsyncCall DeassignUpsellPackage(int playerId) => Succeed();

    public AsyncCall<LoadArenaLeaderboardSummaryResponse> LoadArenaLeaderboardSummary() =>
        Fail<LoadArenaLeaderboardSummaryResponse>();

    public AsyncCall<GetArenaDateLeaderboardDataResponse> GetDateLeaderboardData(
        int limit, int offset, DateTime periodEnd, DateLeaderboardRequestTypeDto type) =>
        Fail<GetArenaDateLeaderboardDataResponse>();

    public AsyncCall<List<JoinedPlayerDto>> GetLastSessionPlayers() => Fail<List<JoinedPlayerDto>>();

    public AsyncCall<GetAllWeaponsResponse> GetAllWeapons() => Fail<GetAllWeaponsResponse>();
}
