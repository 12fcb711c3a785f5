/*
 * Builds anonymous objects whose property names become the record, so renaming one changes what a
 * reader finds.
 */
using System.Linq;
using Practice.Arena.State;

namespace Practice.Arena.Records;

/// <summary>Armories, coins and packages as the tablets read them.</summary>
public static class ArmoryRecords
{
    /// <summary>
    /// GunInfos is a lazy query: the guns are read when the record is enumerated, not here.
    /// </summary>
    public static object Armory(Armory armory) => new
    {
        armory.Id,
        armory.Name,
        Color = armory.Colour,
        GunInfos = armory.Guns.Select(Gun),
    };

    /// <summary>
    /// Assigned depends on PlayerId alone, so a disconnected gun can still be assigned.
    /// </summary>
    public static object Gun(Gun gun) => new
    {
        gun.Id,
        Connected = gun.State == DeviceState.Connected,
        Assigned = gun.PlayerId is not null,
    };

    public static object Balance(Shop shop) => new { AvailableBalance = shop.Available, ReservedBalance = shop.Reserved };
}
