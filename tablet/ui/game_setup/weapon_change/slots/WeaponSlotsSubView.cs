using System;
using System.Collections.Generic;
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The six slots of the loadout and the available weapons below them.</summary>
public sealed class WeaponSlotsSubView : TrvComponent
{
    public Dictionary<WeaponSlotType, WeaponChangeSlot> Slots { get; } = [];

    public Button EditAvailableButton { get; set; } = null!;

    /// <summary>Stands in place of the available weapons while there is none.</summary>
    public WeaponChangeSlot DefaultAvailableWeaponSlot { get; set; } = null!;
    public required Func<RegularWeaponSlot> AvailableWeaponSlotTemplate { get; init; }
    public List<RegularWeaponSlot> AvailableWeaponSlots { get; } = [];
    public SceneObject AvailableWeaponSlotsContainer { get; set; } = null!;
    public SceneObject AvailableWeaponSlotsHighlighter { get; set; } = null!;

    public Button CancelButton { get; set; } = null!;
    public Button ProceedButton { get; set; } = null!;

    /// <summary>Takes away the slots of the available weapons behind the first few.</summary>
    public void ClearAvailableSlots(int kept)
    {
        foreach (var slot in AvailableWeaponSlots[kept..]) slot.Host.Hidden().Destroy();
        AvailableWeaponSlots.RemoveRange(kept, AvailableWeaponSlots.Count - kept);
    }
}
