using System.Collections.Generic;
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows the six slots, and covers the mode slot while the melee weapon has its button.</summary>
public sealed class StaticPanelItemRenderer : Component
{
    public Dictionary<SlotType, WeaponRow> Slots { get; } = [];
    public Dropdown ActivationDropDownMenu { get; set; } = null!;
    public SceneObject ModeSlotOverlay { get; set; } = null!;

    public void SetModelNow(StaticPanelModel model)
    {
        foreach (var (slot, row) in Slots)
        {
            if (model.Weapons[slot] is { } weapon) weapon.ShowIn(row);
            else row.ShowEmpty();
        }
        ActivationDropDownMenu.Value = model.ActivationIndex;
        ModeSlotOverlay.Active = model.ModeSloteBlocked;
        var modeSlot = Slots[SlotType.AbilityMode];
        modeSlot.SelectButton.Interactable = !model.ModeSloteBlocked;
        if (model.ModeSloteBlocked) modeSlot.Placeholder!.Active = false;
    }
}
