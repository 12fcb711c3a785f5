using System.Collections.Generic;
using System.Linq;

namespace Practice.Arena.State;

/// <summary>All armories, and who carries which gun.</summary>
public sealed class Arsenal(INews news)
{
    private readonly List<Armory> _armories = [];

    public IReadOnlyList<Armory> Armories => _armories;
    public IEnumerable<Gun> Guns => _armories.SelectMany(armory => armory.Guns);

    /// <summary>The working guns that nobody has.</summary>
    public IEnumerable<Gun> FreeGuns => Guns.Where(gun => gun.State == DeviceState.Connected && gun.PlayerId is null);

    public Gun? Find(int gunId) => Guns.FirstOrDefault(gun => gun.Id == gunId);

    public Gun? GunOf(int playerId) => Guns.FirstOrDefault(gun => gun.PlayerId == playerId);

    public void Add(Armory armory)
    {
        _armories.Add(armory);
        news.ArmoryAdded(armory);
    }

    public void Remove(Armory armory)
    {
        _armories.Remove(armory);
        news.ArmoryRemoved(armory);
    }

    public void Rename(Armory armory, string name)
    {
        armory.Name = name;
        news.ArmoryChanged(armory);
    }

    public void AddGun(Armory armory, int gunId)
    {
        var gun = new Gun(gunId, armory);
        armory.Guns.Add(gun);
        news.GunsAdded(armory, [gun]);
    }

    /// <summary>The protocol has no word for a gun that goes, so all armories are told anew.</summary>
    public void RemoveGun(Gun gun)
    {
        gun.Armory.Guns.Remove(gun);
        Reload();
    }

    /// <summary>All armories are told anew, as after work on the equipment.</summary>
    public void Reload() => news.ArmoriesReloaded(this);

    public void Assign(Gun gun, int? playerId)
    {
        var wasAssigned = gun.PlayerId is not null;
        gun.PlayerId = playerId;
        if (wasAssigned != playerId is not null)
            news.GunAssignmentChanged(gun);
    }
}
