using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>A weapon as the pop-up shows it.</summary>
public abstract class BaseWeaponItemModel(BaseWeaponTypeDto weaponType) : Observable
{
    private const int LongestName = 16;

    public BaseWeaponTypeDto WeaponType { get; } = weaponType;
    public string Id => WeaponType.Id;
    public string Name { get; } = weaponType.GetFormatedShortName(LongestName);
    public string Category { get; } = WeaponCategoryUtils.GetCategory(weaponType.CategoryId);
    public abstract int Damage { get; }
    public abstract int RPM { get; }

    public static BaseWeaponItemModel Of(BaseWeaponTypeDto weapon) =>
        weapon is MeleeWeaponTypeDto melee ? new MeleeWeaponItemModel(melee) : new RegularWeaponItemModel((RegularWeaponTypeDto)weapon);
}
