using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shortens the names of weapons.</summary>
public static class WeaponTypeExtensions
{
    /// <summary>What follows the last star of the name, cut to a length unless that is negative.</summary>
    public static string GetFormatedShortName(this BaseWeaponTypeDto weapon, int maxNameLength)
    {
        var name = weapon.Name ?? "";
        name = name[(name.LastIndexOf('*') + 1)..];
        return maxNameLength >= 0 && name.Length > maxNameLength ? name[..maxNameLength] : name;
    }
}
