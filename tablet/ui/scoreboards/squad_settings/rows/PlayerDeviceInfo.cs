/*
 * Keeps the id and state of one gun and follows the armories' news about it. A change is stored
 * first and then raised through GunConnectionChanged, on which the row model announces its own
 * change. Without a gun it listens to nothing and Id stays 0.
 */
using System;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A player's gun as his row shows it. It follows the armories until it is disposed of.</summary>
public sealed class PlayerDeviceInfo : IDisposable
{
    private readonly Lifetime _news = new();

    public PlayerDeviceInfo(DeviceDto? gun)
    {
        if (gun is null) return;
        Id = gun.Id;
        // Connected and Disconnected are taken as they are; any other state counts as Broken.
        State = gun.State is DeviceStateDto.Disconnected or DeviceStateDto.Connected ? gun.State : DeviceStateDto.Broken;
        _news.Listen(Armories.GunConnectionChanged, OnGunConnectionChanged);
    }

    public Signal<int> GunConnectionChanged { get; } = new();

    /// <summary>0 without a gun.</summary>
    public int Id { get; }
    public DeviceStateDto State { get; private set; }
    public Color ArmoryColor => Id == 0 ? default : Armories.GetArmoryColorByGunId(Id);

    private static IArmoriesService Armories => AppController.Instance.Admin.ArmoriesService;

    public void Dispose() => _news.End();

    private void OnGunConnectionChanged(IGunInfo gun)
    {
        // The signal brings news of other guns too, and those must not touch this row.
        if (gun.Id != Id) return;
        State = gun.Connected ? DeviceStateDto.Connected : DeviceStateDto.Broken;
        GunConnectionChanged.Raise(Id);
    }
}
