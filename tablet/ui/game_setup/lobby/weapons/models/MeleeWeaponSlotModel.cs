/*
 * Turns a melee weapon from the arena into the values that a lobby row shows. Everything is read
 * once in the constructor, and ShowIn later writes it to whichever row it is given.
 */
using System.Collections.Generic;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A melee weapon in the lobby.</summary>
public sealed record MeleeWeaponSlotModel : WeaponModel
{
    // the stock weapons go by these damage types, whatever the arena stores for them
    private static readonly Dictionary<string, string> CorrectMeleeDamageType = new()
    {
        ["Brass Knuckles"] = "Melee Bash",
        ["Combat Axe"] = "Melee Slash",
        ["Disruptor Blade"] = "Melee Slash",
        ["Hand Cuffs"] = "Capture",
        ["Infected Swipe"] = "Melee Slash",
        ["Knife"] = "Melee Bash",
        ["Knockout Punch"] = "Melee Knockout",
        ["Pickaxe"] = "Melee Slash",
        ["Rifle Bash"] = "Melee Bash",
        ["Sword"] = "Melee Slash",
    };

    public MeleeWeaponSlotModel(MeleeWeaponTypeDto weapon) : base(WeaponScrollItemType.Melee, weapon, SlotType.Melee)
    {
        (CriticalChance, RPM, DMG, Range) = (weapon.CriticalChance, weapon.RPM, weapon.Damage, weapon.Range);
        (DurationDelay, ActivationType) = (weapon.Duration, weapon.Activation);
        // Name comes from the base constructor and is never null, so the lookup cannot fail on a
        // missing name. The match is exact and case-sensitive: "Knife" gives "Melee Bash", while
        // "knife" falls back to the text of the arena's own value.
        DamageType = CorrectMeleeDamageType.GetValueOrDefault(Name) ?? weapon.DamageType.ToString();
    }

    public int DurationDelay { get; }
    public MeleeAttackActivationTypeDto ActivationType { get; }
    public string DamageType { get; }

    public override void ShowIn(WeaponRow row)
    {
        base.ShowIn(row);
        // Melee weapons have neither category nor ranking here, so both are passed as blank.
        row.Show(Name, category: "", DamageType, isRanked: false);
        row.Show(WeaponFigure.Duration, DurationDelay);
    }
}
