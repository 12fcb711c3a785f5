/*
 * Keeps a list of armories and their guns in memory and brings it up to date from the arena's
 * signals. Activate starts with an empty list, asks for the full one and subscribes; a full answer
 * replaces every object, while the smaller signals edit the objects in place. Handlers alter the
 * list before they raise the service's own signal, so a listener that queries the service sees the
 * new state. Queries and handlers reach the list through Loaded, which ties them to the time
 * between Activate and Deactivate.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Trevano;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Mirrors the arena's armories with the state of every gun.</summary>
public sealed class ArmoriesService : ReloadedOnReconnection, IArmoriesService, IArmoriesServiceActivator
{
    private List<ArmoryInfo>? _armories;

    public Signal Reloaded { get; } = new();
    public Signal<IArmoryInfo> ArmoryAdded { get; } = new();
    public Signal<IArmoryInfo> ArmoryRemoved { get; } = new();
    public Signal<IArmoryInfo, List<IGunInfo>> ItemsAddedToArmory { get; } = new();
    public Signal<IGunInfo> GunConnectionChanged { get; } = new();
    public Signal<IGunInfo> GunAssignmentChanged { get; } = new();

    /// <summary>
    /// Hands out the list itself, so a caller that keeps it across a reload still holds the old
    /// armories.
    /// </summary>
    public IEnumerable<IArmoryInfo> Armories => Loaded;

    /// <summary>
    /// Null means not active, while an empty list means active with nothing loaded yet, so a query
    /// before the first answer finds nothing instead of throwing.
    /// </summary>
    private List<ArmoryInfo> Loaded => _armories ?? throw new InvalidOperationException("The armories are not active");

    private static IArenaEndpoint Arena => CorranGateway.Instance.Arena;

    public IArmoryInfo? GetArmoryByGunId(int gunId) => Loaded.Find(armory => armory.FindGun(gunId) is not null);

    public IGunInfo? GetGunById(int gunId) => FindGun(gunId);

    public void Activate()
    {
        // Has to come first: the handlers go through Loaded, which throws while the field is null.
        _armories = [];
        FollowConnection();
        Load();
        WhileActive.Listen(Arena.ArmoriesReloaded, OnArmoriesReloaded);
        WhileActive.Listen(Arena.ArmoryAdded, OnArmoryAdded);
        WhileActive.Listen(Arena.ArmoryRemoved, OnArmoryRemoved);
        WhileActive.Listen(Arena.ItemsAddedToArmory, OnItemsAddedToArmory);
        WhileActive.Listen(Arena.ArmoryChanged, OnArmoryChanged);
        WhileActive.Listen(Arena.EquipmentDeviceConnectionChanged, OnConnectionChanged);
        WhileActive.Listen(Arena.EquipmentDeviceAssignmentChanged, OnAssignmentChanged);
    }

    public void Deactivate()
    {
        _armories = null;
        LeaveConnection();
    }

    /// <summary>
    /// The answer runs through the same handler as the arena's own ArmoriesReloaded signal. On a
    /// fault the list stays as it was.
    /// </summary>
    protected override void Load() =>
        Request(Arena.GetArmoriesInfo, OnArmoriesReloaded, () => Logger.LogWarning(AppLogChannel.Armory, "Unable to load armories info"));

    private void OnArmoriesReloaded(List<ArmoryInfoDto> armories)
    {
        // Armories and guns are all built anew, so objects fetched before Reloaded get no more
        // updates.
        _armories = armories.ConvertAll(armory => new ArmoryInfo(armory));
        Reloaded.Raise();
    }

    private void OnArmoryAdded(ArmoryInfoDto added)
    {
        var armory = new ArmoryInfo(added);
        Loaded.Add(armory);
        ArmoryAdded.Raise(armory);
    }

    private void OnArmoryRemoved(string armoryId)
    {
        if (FindArmory(armoryId) is not { } armory) return;
        Loaded.Remove(armory);
        ArmoryRemoved.Raise(armory);
    }

    private void OnItemsAddedToArmory(string armoryId, List<GunInfoDto> added)
    {
        // An empty addition ends here without a lookup, a warning or a signal.
        if (added.Count == 0 || FindArmory(armoryId) is not { } armory) return;
        var guns = added.ConvertAll(gun => new GunInfo(gun));
        armory.AddGuns(guns);
        // The spread makes a List<IGunInfo>, because a List<GunInfo> does not convert to one.
        ItemsAddedToArmory.Raise(armory, [.. guns]);
    }

    private void OnArmoryChanged(ArmoryChangedNotification change)
    {
        if (FindArmory(change.ArmoryId) is not { } armory) return;
        armory.Name = change.ArmoryName;
        armory.Color = change.ArmoryColor;
    }

    private void OnConnectionChanged(EquipmentDeviceConnectionChangedEvent change)
    {
        // A message that repeats the known state raises nothing: a connected gun reported as
        // connected again stops here.
        if (FindGun(change) is not { } gun || gun.Connected == change.Connected) return;
        gun.Connected = change.Connected;
        GunConnectionChanged.Raise(gun);
    }

    private void OnAssignmentChanged(EquipmentDeviceAssignmentChangedEvent change)
    {
        if (FindGun(change) is not { } gun || gun.Assigned == change.Assigned) return;
        gun.Assigned = change.Assigned;
        GunAssignmentChanged.Raise(gun);
    }

    private ArmoryInfo? FindArmory(string id)
    {
        var armory = Loaded.Find(armory => armory.Id == id);
        if (armory is null) Logger.LogWarning(AppLogChannel.Armory, $"Armory with id '{id} not found");
        return armory;
    }

    /// <summary>
    /// Null covers two cases that callers treat alike: another kind of device, passed over
    /// silently, and an unknown gun, which is logged.
    /// </summary>
    private GunInfo? FindGun(EquipmentDeviceChangedEvent change)
    {
        if (change.DeviceType != EquipmentDeviceTypeDto.Gun) return null;
        var gun = FindGun(change.DeviceId);
        if (gun is null) Logger.LogWarning(AppLogChannel.Armory, $"Gun with id '{change.DeviceId} not found");
        return gun;
    }

    /// <summary>
    /// Select is lazy, so the search ends at the first hit: for a gun in the second of three
    /// armories, the third is not asked.
    /// </summary>
    private GunInfo? FindGun(int gunId) =>
        Loaded.Select(armory => armory.FindGun(gunId)).FirstOrDefault(gun => gun is not null);
}
