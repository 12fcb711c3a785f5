using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>A weapon as the pop-up shows it.</summary>
public abstract class BaseWeaponItemModel(BaseWeaponTypeDto weaponType) : Observable
{
    private const int LongestName = 16;

    private static readonly IWeaponCategoryEditorConfigurator Configurator = new WeaponCategoryEditorConfigurator();

    public BaseWeaponTypeDto WeaponType { get; } = weaponType;
    public string Id => WeaponType.Id;
    public string Name { get; } = weaponType.GetFormatedShortName(LongestName);
    public string Category { get; } = Configurator.GetCategory(weaponType.CategoryId);
    public abstract int Damage { get; }
    public abstract int RPM { get; }

    /// <summary>The name as a row shows it, with a sign where it was cut.</summary>
    public string Title => WeaponType.GetFormatedShortName(maxNameLength: -1).Length > Name.Length ? $"{Name.TrimEnd()}…" : Name;
}
