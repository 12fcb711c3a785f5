using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>A gun or an ability as the pop-up shows it.</summary>
public class RegularWeaponItemModel(RegularWeaponTypeDto weapon) : BaseWeaponItemModel(weapon)
{
    private const double FullRate = 900;

    private RegularWeaponTypeDto Weapon { get; } = weapon;

    public override int Damage => Weapon.BulletDamage;

    /// <summary>In percent of the full rate of fire.</summary>
    public override int RPM => (int)(Weapon.RPM * 100.0 / FullRate);
    public int Accuracy => Weapon.Accuracy;
    public int Bullets => Weapon.Bullets;
    public int Magazines => Weapon.Magazines;
    public int ReloadDelay => Weapon.ReloadDelay;
    public int CriticalChance => Weapon.CriticalChance;
    public bool IsRanked => Weapon.IsRanked;
    public string Type => Weapon.ShotType.ToString();
}
