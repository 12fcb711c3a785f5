using System;
using System.Collections.Generic;
using System.Linq;
using Zorvex.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.UI.Gallery;

/// <summary>An armory of every colour, ten guns each; every fourth gun is not connected.</summary>
internal sealed class SampleArmories : IArmoriesService
{
    private readonly List<ArmoryInfo> _armories = Enumerable.Range(0, 6).Select(static color => new ArmoryInfo(new ArmoryInfoDto
    {
        Id = $"{color}",
        Name = $"Armory {color + 1}",
        Color = (ColorTypeDto)color,
        GunInfos = [.. Enumerable.Range(color * 10 + 1, 10).Select(static id => new GunInfoDto { Id = id, Connected = id % 4 != 0 })],
    })).ToList();

    public event Action? Reloaded { add { } remove { } }
    public event Action<IArmoryInfo>? ArmoryAdded { add { } remove { } }
    public event Action<IArmoryInfo>? ArmoryRemoved { add { } remove { } }
    public event Action<IArmoryInfo, List<IGunInfo>>? ItemsAddedToArmory { add { } remove { } }
    public event Action<IGunInfo>? GunConnectionChanged { add { } remove { } }
    public event Action<IGunInfo>? GunAssignmentChanged { add { } remove { } }

    public IEnumerable<IArmoryInfo> Armories => _armories;

    public IArmoryInfo? GetArmoryByGunId(int gunId) => _armories.Find(armory => armory.FindGun(gunId) is not null);

    public IGunInfo? GetGunById(int gunId) => _armories.Select(armory => armory.FindGun(gunId)).FirstOrDefault(static gun => gun is not null);
}
