/*
 * Offers six made-up armories whose guns come from the sample roster, built once when the object
 * is made. Both lookups walk the armories in order, ask each for the gun id and give null if none
 * has it.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Zorvex.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.UI.Gallery;

/// <summary>An armory of every colour, ten guns each; every fourth gun is not connected.</summary>
internal sealed class SampleArmories : IArmoriesService
{
    /// <summary>
    /// The colour number drives everything: 0 gives the id "0", the name "Armory 1" and the guns of
    /// colour 0.
    /// </summary>
    private readonly List<ArmoryInfo> _armories = Enumerable.Range(0, 6).Select(static color => new ArmoryInfo(new ArmoryInfoDto
    {
        Id = $"{color}",
        Name = $"Armory {color + 1}",
        Color = (ColorTypeDto)color,
        GunInfos = SampleRoster.GunsOf(color),
    })).ToList();

    public Signal Reloaded { get; } = new();
    public Signal<IArmoryInfo> ArmoryAdded { get; } = new();
    public Signal<IArmoryInfo> ArmoryRemoved { get; } = new();
    public Signal<IArmoryInfo, List<IGunInfo>> ItemsAddedToArmory { get; } = new();
    public Signal<IGunInfo> GunConnectionChanged { get; } = new();
    public Signal<IGunInfo> GunAssignmentChanged { get; } = new();

    public IEnumerable<IArmoryInfo> Armories => _armories;

    public IArmoryInfo? GetArmoryByGunId(int gunId) => _armories.Find(armory => armory.FindGun(gunId) is not null);

    /// <summary>
    /// Select is lazy, so the search stops at the first armory that has the gun.
    /// </summary>
    public IGunInfo? GetGunById(int gunId) =>
        _armories.Select(armory => armory.FindGun(gunId)).FirstOrDefault(static gun => gun is not null);
}
