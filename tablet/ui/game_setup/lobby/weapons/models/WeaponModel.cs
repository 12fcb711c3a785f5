using System;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A weapon as the lobby shows it: with its whole name, and its values as the arena stores them.</summary>
public abstract record WeaponModel : WeaponBaseItemModel
{
    protected WeaponModel(WeaponScrollItemType type, BaseWeaponTypeDto weapon, SlotType slotType) : base(type) =>
        (ID, Name, CreatedDate, SlotType) = (weapon.Id, weapon.Name ?? "", weapon.CreatedDate, slotType);

    /// <summary>The slot that it stands in or is offered for.</summary>
    public SlotType SlotType { get; }
    public string ID { get; }
    public string Name { get; }
    public DateTime CreatedDate { get; }
    public int CriticalChance { get; protected init; }
    public int RPM { get; protected init; }
    public int DMG { get; protected init; }
    public int Range { get; protected init; }

    public virtual void ShowIn(WeaponRow row)
    {
        row.Show(WeaponFigure.Crit, CriticalChance);
        row.Show(WeaponFigure.RPM, RPM);
        row.Show(WeaponFigure.DMG, DMG);
    }
}
