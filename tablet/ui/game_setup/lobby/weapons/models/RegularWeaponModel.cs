using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A gun or an ability in the lobby.</summary>
public abstract record RegularWeaponModel : WeaponModel
{
    private static readonly IWeaponCategoryEditorConfigurator Configurator = new WeaponCategoryEditorConfigurator();

    private readonly RegularWeaponTypeDto _weapon;

    protected RegularWeaponModel(WeaponScrollItemType type, RegularWeaponTypeDto weapon, SlotType slot) : base(type, weapon, slot) =>
        (_weapon, CriticalChance, RPM, DMG, Range) = (weapon, weapon.CriticalChance, weapon.RPM, weapon.BulletDamage, weapon.ShotRange);

    public string Category => Configurator.GetCategory(_weapon.CategoryId);

    /// <summary>The number of magazines.</summary>
    public int Ammo => _weapon.Magazines;
    public int Bullets => _weapon.Bullets;
    public int ReloadDelay => _weapon.ReloadDelay;
    public int ACC => _weapon.Accuracy;
    public bool IsRanking => _weapon.IsRanked;
    public string WpnShotType => _weapon.ShotType.ToString();

    public override void ShowIn(WeaponRow row)
    {
        base.ShowIn(row);
        row.Show(Name, Category, WpnShotType, IsRanking);
        row.Show(WeaponFigure.Bullets, Bullets);
        row.Show(WeaponFigure.Mags, Ammo);
        row.ShowReload(ReloadDelay);
        row.Show(WeaponFigure.ACC, ACC);
    }
}

/// <summary>A gun for the primary or the secondary slot.</summary>
public sealed record NotMeleeWeaponSlotModel(RegularWeaponTypeDto Weapon, SlotType SlotType)
    : RegularWeaponModel(WeaponScrollItemType.Basic, Weapon, SlotType);

/// <summary>An ability for one of the three buttons.</summary>
public sealed record AbilityWeaponSlotModel(RegularWeaponTypeDto Weapon, SlotType SlotType)
    : RegularWeaponModel(WeaponScrollItemType.Ability, Weapon, SlotType);

/// <summary>A gun that players may be allowed to take up.</summary>
public sealed record WeaponItemModel(RegularWeaponTypeDto Weapon)
    : RegularWeaponModel(WeaponScrollItemType.AvailablePanels, Weapon, SlotType.Available)
{
    /// <summary>It is among the available weapons.</summary>
    public bool ActiveState { get; set; }

    /// <summary>It only stands in place of the available weapons while there is none.</summary>
    public bool isPlaceHolder { get; init; }
}
