using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>Shows the six slots of the loadout and the available weapons below them.</summary>
public sealed class WeaponSlotsSubView : UIViewWithModel<WeaponChangePopUpModel>
{
    private readonly List<WeaponChangeSlot> _availableWeaponSlots = [];

    public Dictionary<WeaponSlotType, WeaponChangeSlot> Slots { get; } = [];

    public Button EditAvailableButton { get; set; } = null!;

    /// <summary>Stands in place of the available weapons while there is none.</summary>
    public WeaponChangeSlot DefaultAvailableWeaponSlot { get; set; } = null!;
    public required Func<WeaponChangeSlot> AvailableWeaponSlotTemplate { get; init; }
    public SceneObject AvailableWeaponSlotsContainer { get; set; } = null!;
    public SceneObject AvailableWeaponSlotsHighlighter { get; set; } = null!;

    public Button CancelButton { get; set; } = null!;
    public Button ProceedButton { get; set; } = null!;

    public Signal AvailableWeaponSelected { get; } = new();
    public Signal<string> AvailableWeaponDeleted { get; } = new();

    protected override void OnInitialize()
    {
        Listen(EditAvailableButton.Clicked, AvailableWeaponSelected.Raise);
        Listen(DefaultAvailableWeaponSlot.OnSelected, AvailableWeaponSelected.Raise);
    }

    protected override void OnModelChanged()
    {
        foreach (var (type, slot) in Slots)
        {
            slot.Show(Model!.GetWeapon(type));
            slot.IsEdited = Model.IsWeaponSlotEdited(type);
        }
        ShowAvailableWeapons(Model!);
    }

    private void ShowAvailableWeapons(WeaponChangePopUpModel model)
    {
        var weapons = model.SelectedAvailableWeapons.Select(model.GetRegularWeaponById).Where(static weapon => weapon is not null).ToList();
        while (_availableWeaponSlots.Count < weapons.Count) AddAvailableWeaponSlot();
        foreach (var (index, slot) in _availableWeaponSlots.Index())
        {
            slot.Show(weapons.ElementAtOrDefault(index));
            slot.Host.Active = index < weapons.Count;
        }
        DefaultAvailableWeaponSlot.Host.Active = weapons.Count == 0;
        AvailableWeaponSlotsHighlighter.Active = model.IsAvailableWeaponsEdited;
    }

    private void AddAvailableWeaponSlot()
    {
        var slot = AvailableWeaponSlotTemplate();
        slot.Host.SetParent(AvailableWeaponSlotsContainer);
        Listen(slot.OnSelected, AvailableWeaponSelected.Raise);
        Listen(slot.OnDeleted, () => AvailableWeaponDeleted.Raise(slot.WeaponId!));
        _availableWeaponSlots.Add(slot);
    }
}
