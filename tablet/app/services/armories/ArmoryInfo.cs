using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>An armory, a rack of guns.</summary>
public sealed class ArmoryInfo : IArmoryInfo
{
    private readonly OrderedDictionary<int, GunInfo> _guns = [];

    public ArmoryInfo(ArmoryInfoDto armory)
    {
        Id = armory.Id;
        Name = armory.Name;
        Color = armory.Color;
        AddGuns(armory.GunInfos.Select(gun => new GunInfo(gun)));
    }

    public string Id { get; }
    public string Name { get; set; }
    public ColorTypeDto Color { get; set; }
    public List<IGunInfo> Guns => [.. _guns.Values];

    public GunInfo? FindGun(int gunId) => _guns.GetValueOrDefault(gunId);

    /// <summary>A gun takes the place of an earlier one with its id.</summary>
    public void AddGuns(IEnumerable<GunInfo> guns)
    {
        foreach (var gun in guns) _guns[gun.Id] = gun;
    }
}

/// <summary>A gun of an armory.</summary>
public sealed class GunInfo(GunInfoDto gun) : IGunInfo
{
    public int Id { get; } = gun.Id;
    public bool Connected { get; set; } = gun.Connected;
    public bool Assigned { get; set; } = gun.Assigned;
}
