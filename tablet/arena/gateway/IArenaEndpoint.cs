/*
 * Joins two ways of working with the arena: signals that report changes the server announces, and
 * calls that ask for data or for an action. Callers typically load a state with a call and keep it
 * current through the matching signals. LiveArenaEndpoint implements it against the server.
 */
using System;
using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>What concerns the arena as a whole rather than one game.</summary>
public interface IArenaEndpoint
{
    Signal<BattleCoinsBalanceDto> BattleCoinsBalanceChanged { get; }
    /// <summary>
    /// Carries the amount added, whereas BattleCoinsBalanceChanged carries the balance itself.
    /// </summary>
    Signal<int> BattleCoinsBalanceAdded { get; }
    /// <summary>
    /// The updated package comes first, then the id it had before, by which a listener can find its
    /// old entry.
    /// </summary>
    Signal<UpsellPackageDto, int> UpsellPackageUpdated { get; }
    /// <summary>
    /// The player's id comes first, then the package's id. Both are int, so the compiler will not
    /// notice a swap.
    /// </summary>
    Signal<int, int> UpsellPackageAssigned { get; }
    Signal<int> UpsellPackageDeassigned { get; }
    Signal<List<UpsellPackageDto>> UpsellPackagesReseted { get; }
    Signal<EquipmentDeviceConnectionChangedEvent> EquipmentDeviceConnectionChanged { get; }
    Signal<EquipmentDeviceAssignmentChangedEvent> EquipmentDeviceAssignmentChanged { get; }
    Signal<List<ArmoryInfoDto>> ArmoriesReloaded { get; }
    Signal<ArmoryInfoDto> ArmoryAdded { get; }
    Signal<string> ArmoryRemoved { get; }
    Signal<ArmoryChangedNotification> ArmoryChanged { get; }
    /// <summary>
    /// The armory's id comes first, then the guns added to it.
    /// </summary>
    Signal<string, List<GunInfoDto>> ItemsAddedToArmory { get; }
    /// <summary>
    /// Carries no data, so a listener that needs details has to ask for them.
    /// </summary>
    Signal GameSessionChanged { get; }
    Signal GameStatisticUploaded { get; }

    AsyncCall<GetArenaInfoResponse> GetArenaInfo();
    AsyncCall<bool> IsAdministrator(int accountId);
    /// <summary>
    /// In the live endpoint a refused code is a successful call with the value false, not a failed
    /// call.
    /// </summary>
    AsyncCall<bool> AuthorizeAsAdministrator(string code);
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
