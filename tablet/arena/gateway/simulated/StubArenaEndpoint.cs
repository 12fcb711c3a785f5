/*
 * Answers arena requests with fixed or empty data and keeps no state between calls. Requests go
 * through Succeed or Fail of StubCorranEndpoint, so the outcome arrives after the method has
 * returned. Commands are acknowledged without any effect on what later queries return. Queries
 * without made-up data end in a fault, which takes the caller down its error path.
 */
using System;
using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.Gateway.Simulated;

/// <summary>An arena where nothing happens.</summary>
public sealed class StubArenaEndpoint : StubCorranEndpoint, IArenaEndpoint
{
    /// <summary>
    /// The signals exist so that subscribers have something to attach to; this class raises none of
    /// them. They are created once per endpoint, so a subscription holds as long as the endpoint
    /// does.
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

    public AsyncCall<GetArenaInfoResponse> GetArenaInfo() => Fail<GetArenaInfoResponse>();

    /// <summary>
    /// Any account passes, and AuthorizeAsAdministrator likewise accepts any code, so administrator
    /// screens can be reached without an arena.
    /// </summary>
    public AsyncCall<bool> IsAdministrator(int accountId) => Succeed(true);

    public AsyncCall<bool> AuthorizeAsAdministrator(string code) => Succeed(true);

    public EmptyAsyncCall ClearPlayersSession() => Succeed();

    /// <summary>
    /// The list is made anew for this call, so a caller may change it without affecting later
    /// answers.
    /// </summary>
    public AsyncCall<List<PlayerArenaProfileDto>> GetPlayersInArena() => Succeed(SimulatedPlayers.CreateAll());

    public EmptyAsyncCall MakeSelectedGunFlash(int gunId) => Succeed();

    /// <summary>
    /// An empty list is a success: the caller sees an arena without armories, not a failed request.
    /// </summary>
    public AsyncCall<List<ArmoryInfoDto>> GetArmoriesInfo() => Succeed(new List<ArmoryInfoDto>());

    public AsyncCall<BattleCoinsBalanceDto> GetBattleCoinsBalance() =>
        Succeed(new BattleCoinsBalanceDto { AvailableBalance = 1, ReservedBalance = 1 });

    public AsyncCall<List<UpsellPackageDto>> GetUpsellPackages() => Succeed(new List<UpsellPackageDto>());

    public AsyncCall<List<UpsellPackageAssigningInfoDto>> GetUpsellPackageAssigningInfo() =>
        Succeed(new List<UpsellPackageAssigningInfoDto>());

    /// <summary>
    /// Reports Ok but records nothing, so GetUpsellPackageAssigningInfo stays empty afterwards and
    /// UpsellPackageAssigned isn't raised.
    /// </summary>
    public AsyncCall<UpsellPackageAssigningStatusDto> AssignUpsellPackage(int playerId, int upsellPackageId) =>
        Succeed(UpsellPackageAssigningStatusDto.Ok);

    public EmptyAsyncCall DeassignUpsellPackage(int playerId) => Succeed();

    public AsyncCall<LoadArenaLeaderboardSummaryResponse> LoadArenaLeaderboardSummary() =>
        Fail<LoadArenaLeaderboardSummaryResponse>();

    public AsyncCall<GetArenaDateLeaderboardDataResponse> GetDateLeaderboardData(
        int limit, int offset, DateTime periodEnd, DateLeaderboardRequestTypeDto type) =>
        Fail<GetArenaDateLeaderboardDataResponse>();

    /// <summary>
    /// Ends in a fault, unlike GetPlayersInArena, so callers can't count on a list of earlier
    /// players here.
    /// </summary>
    public AsyncCall<List<JoinedPlayerDto>> GetLastSessionPlayers() => Fail<List<JoinedPlayerDto>>();

    public AsyncCall<GetAllWeaponsResponse> GetAllWeapons() => Fail<GetAllWeaponsResponse>();
}
