/*
 * Lets readers query armories and guns and hear of changes, through interfaces that have no
 * setters. Reloaded says that the whole set was replaced, so objects obtained earlier should be
 * fetched again; the other signals carry the armory or gun concerned.
 */
using System.Collections.Generic;
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>The arena's armories and guns, as they are now.</summary>
public interface IArmoriesService
{
    Signal Reloaded { get; }
    Signal<IArmoryInfo> ArmoryAdded { get; }
    Signal<IArmoryInfo> ArmoryRemoved { get; }
    Signal<IArmoryInfo, List<IGunInfo>> ItemsAddedToArmory { get; }
    Signal<IGunInfo> GunConnectionChanged { get; }
    Signal<IGunInfo> GunAssignmentChanged { get; }

    IEnumerable<IArmoryInfo> Armories { get; }

    IArmoryInfo? GetArmoryByGunId(int gunId);
    IGunInfo? GetGunById(int gunId);
}

public interface IArmoryInfo
{
    string Id { get; }
    string Name { get; }
    ColorTypeDto Color { get; }
    List<IGunInfo> Guns { get; }
}

public interface IGunInfo
{
    int Id { get; }
    bool Connected { get; }
    bool Assigned { get; }
}
