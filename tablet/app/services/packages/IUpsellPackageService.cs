using System;
using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>The extras a player can buy, and who holds which.</summary>
public interface IUpsellPackageService
{
    /// <summary>With the package as it is now and the id it had before.</summary>
    Signal<UpsellPackage, int> UpsellPackageUpdated { get; }
    Signal<UpsellPackageAssignInfo> UpsellPackageAssigned { get; }
    Signal<UpsellPackageDeassignInfo> UpsellPackageDeassigned { get; }

    /// <summary>With each player whose package has another id than before: it was changed, or the holders were loaded again.</summary>
    Signal<int> HolderReloaded { get; }

    /// <summary>Calls back with null when the arena does not answer.</summary>
    void GetUpsellPackages(Action<List<UpsellPackage>?> callback);
    void GetUpsellPackage(int upsellPackageId, Action<UpsellPackage?> callback);
    AsyncCall<UpsellPackageAssigningStatusDto> AssignUpsellPackage(int playerId, int upsellPackageId);
    void DeassignUpsellPackage(int playerId);
    int? GetAssignedPackageId(int playerId);
    void Activate();
    void Deactivate();
}

public sealed record UpsellPackageAssignInfo(int PlayerId, int UpsellPackageId);

public sealed record UpsellPackageDeassignInfo(int PlayerId);
