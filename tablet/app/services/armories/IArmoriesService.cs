using System;
using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>The arena's armories and guns, as they are now.</summary>
public interface IArmoriesService
{
    event Action? Reloaded;
    event Action<IArmoryInfo>? ArmoryAdded;
    event Action<IArmoryInfo>? ArmoryRemoved;
    event Action<IArmoryInfo, List<IGunInfo>>? ItemsAddedToArmory;
    event Action<IGunInfo>? GunConnectionChanged;
    event Action<IGunInfo>? GunAssignmentChanged;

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
