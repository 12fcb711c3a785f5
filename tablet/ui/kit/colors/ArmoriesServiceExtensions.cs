/*
 * Turns a gun id into a colour to draw, with a fallback where the service finds nothing, so
 * callers need no null checks on the result.
 */
using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>How guns are coloured: by their armory, and by their connection.</summary>
public static class ArmoriesServiceExtensions
{
    private static readonly Color NotFound = new(0.5f, 0.5f, 0.5f);

    public static Color GetArmoryColorByGunId(this IArmoriesService service, int gunId) =>
        service.GetArmoryColorByGunId(gunId, NotFound);

    /// <summary>
    /// Two different misses: no armory for the gun gives notFoundColor, while an armory whose
    /// colour is not in the table gives white.
    /// </summary>
    public static Color GetArmoryColorByGunId(this IArmoriesService service, int gunId, Color notFoundColor) =>
        service.GetArmoryByGunId(gunId) is { } armory ? TeamColors.KnownOrWhite(armory.Color) : notFoundColor;

    /// <summary>
    /// A gun that the service does not find looks the same as a disconnected one.
    /// </summary>
    public static Color GetConnectionColorByGunId(this IArmoriesService service, int gunId) =>
        service.GetGunById(gunId)?.GetConnectionColor() ?? GunInfoExtensions.Disconnected;
}

public static class GunInfoExtensions
{
    internal static readonly Color Disconnected = new(1, 0, 0);

    public static Color GetConnectionColor(this IGunInfo gun) => gun.Connected ? Color.White : Disconnected;
}
