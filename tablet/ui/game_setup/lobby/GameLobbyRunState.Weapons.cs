using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

// The weapons tab. Every change goes into the settings and the panel is drawn from those, so it shows what Create sends.
public sealed partial class GameLobbyRunState
{
    private const double SecondsOfDoubleTap = 0.3;

    // what the picker is open for; null while it is closed
    private SlotType? _pickerSlot;

    private static IWeaponsService Weapons => AppController.Instance.Admin.WeaponsService;
    private static List<RegularWeaponTypeDto> Guns => Weapons.GetAllRegularWeapons() ?? [];

    private void ConnectWeapons()
    {
        var (panel, picker) = (View.ScrollAdapter, View.SecondScrollAdapter);
        Listen(panel.OnWeaponListInvoke, OpenPicker);
        Listen(panel.OnInvokeListForAvailableWpn, () => OpenPicker(SlotType.Available));
        Listen(panel.DelateWeaponFromModel, DelateWeaponFromMainScroll);
        Listen(panel.OnAvailableWeaponNeedToDelate, RemoveWeaponAsAvailable);
        Listen(panel.OnTransmitMeleeActivationType, OnChangeActivationButtonType);
        Listen(picker.OnSelectWeaponInList, OnRecivedNewWeaponModel);
        Listen(picker.AddAvailableWeaponToList, AddWeaponAsAvailable);
        Listen(picker.RemobeAvailableWeaponFromList, RemoveWeaponAsAvailable);
        Listen(View.SearchInput.ValueChanged, FillPicker);
        Listen(View.SearchParamsDropDown.ValueChanged, FillPicker);
        Listen(View.CancelBtn.Clicked, OnPickerButtonClicked);
        Listen(View.DoneSelectionBtn.Clicked, OnPickerButtonClicked);
        foreach (var tab in new[] { View.GamePanelBtn, View.PlayerPanelBtn, View.GunPanelBtn }) Listen(tab.Clicked, ClosePicker);
        Listen(View.WeaponPanelBtn.Clicked, Weapons.RetryFailedLoad);
        Listen(Weapons.Changed, ShowWeapons);
        ClosePicker();
    }

    private void ShowWeapons()
    {
        InitCorrespondingPanels();
        FillLoadout();
        FillPicker();
    }

    private void InitCorrespondingPanels()
    {
        View.WeaponsLoading.Active = !Weapons.IsLoaded && !Weapons.HasFailed;
        View.WeaponsFailed.Active = !Weapons.IsLoaded && Weapons.HasFailed;
        View.FirstWeaponPanel.Active = Weapons.IsLoaded && _pickerSlot is null;
        View.SecondWeaponPanel.Active = View.CancelBtn.Host.Active = _pickerSlot is not null;
        View.AvailableWeaponsLabelsPanel.Active = View.DoneSelectionBtn.Host.Active = _pickerSlot == SlotType.Available;
        View.MeleelabelsPanel.Active = _pickerSlot == SlotType.Melee;
        View.NotMeleeLabelsPanel.Active = _pickerSlot is not (SlotType.Available or SlotType.Melee);
    }

    private void FillLoadout()
    {
        var slots = new StaticPanelModel(Model.ActivationButtonIndex, new Dictionary<SlotType, WeaponModel?>
        {
            [SlotType.Primary] = Find(SlotType.Primary, Model.PrimaryWeapon),
            [SlotType.Secondary] = Find(SlotType.Secondary, Model.SecondaryWeapon),
            [SlotType.Melee] = Find(SlotType.Melee, Model.MeleeWeapon),
            [SlotType.AbilityLeft] = Find(SlotType.AbilityLeft, Model.AbilityLeftWeapon),
            [SlotType.AbilityMode] = Find(SlotType.AbilityMode, Model.AbilityModeWeapon),
            [SlotType.AbilityRight] = Find(SlotType.AbilityRight, Model.AbilityRightWeapon),
        });
        View.ScrollAdapter.Show(slots, [.. WeaponsFor(SlotType.Available).Where(weapon => Model.AvailableWeapons.Contains(weapon.ID))]);

        WeaponModel? Find(SlotType slot, string id) => id == "" ? null : WeaponsFor(slot).FirstOrDefault(weapon => weapon.ID == id);
    }

    /// <summary>In the arena's order.</summary>
    private IEnumerable<WeaponModel> WeaponsFor(SlotType slot) => slot switch
    {
        SlotType.Primary or SlotType.Secondary => Guns.Select(static gun => new NotMeleeWeaponSlotModel(gun)),
        SlotType.Melee => (Weapons.GetAllMeleeWeapons() ?? []).Select(static weapon => new MeleeWeaponSlotModel(weapon)),
        SlotType.Available => Guns.Select(gun => new WeaponItemModel(gun) { ActiveState = Model.AvailableWeapons.Contains(gun.Id) }),
        _ => (Weapons.GetAllAbilityWeapons() ?? []).Select(static ability => new AbilityWeaponSlotModel(ability)),
    };

    private void OpenPicker(SlotType slot)
    {
        View.SearchInput.SetWithoutNotify("");
        View.SearchParamsDropDown.Value = (int)SortingOptions.Name;
        _pickerSlot = slot;
        View.BtnCreate.Host.Active = false;
        FillPicker();
        InitCorrespondingPanels();
    }

    private void FillPicker()
    {
        if (_pickerSlot is not { } slot) return;
        var text = View.SearchInput.Value;
        if (slot is >= SlotType.AbilityLeft and <= SlotType.AbilityRight && string.IsNullOrWhiteSpace(text)) text = "";
        var found = SortWeaponsController.SortList(
            WeaponsFor(slot).Where(weapon => SearchText.IsPlainlyIn(text, weapon.Name)), (SortingOptions)View.SearchParamsDropDown.Value);
        View.SecondScrollAdapter.Show(found);
        View.NothingFound.Active = found.Count == 0;
    }

    private void ClosePicker()
    {
        _pickerSlot = null;
        View.BtnCreate.Host.Active = true;
        ShowWeapons();
    }

    private void OnPickerButtonClicked()
    {
        ClosePicker();
        // Create takes the place of Done and Cancel, where a double tap would create the game
        View.BtnCreate.Host.Active = false;
        StartRoutine(BringCreateBack());
    }

    private IEnumerator BringCreateBack()
    {
        yield return Wait.Seconds(SecondsOfDoubleTap);
        View.BtnCreate.Host.Active = _pickerSlot is null;
    }

    private void OnRecivedNewWeaponModel(WeaponModel weapon)
    {
        if (_pickerSlot is not { } slot) return;
        Model.SetWeapon(slot, weapon.ID);
        if (weapon is MeleeWeaponSlotModel { ActivationType: var activation })
            Model.SetActivation(activation == MeleeAttackActivationTypeDto.Auto ? GameLobbyModel.Accelerometer : GameLobbyModel.ModeButton);
        ClosePicker();
    }

    private void DelateWeaponFromMainScroll(SlotType slot)
    {
        Model.SetWeapon(slot, "");
        FillLoadout();
    }

    private void OnChangeActivationButtonType(int index)
    {
        Model.SetActivation(index);
        FillLoadout();
    }

    private void AddWeaponAsAvailable(string id) => RebuildLists(Model.AvailableWeapons.Append(id));

    private void RemoveWeaponAsAvailable(string id) => RebuildLists(Model.AvailableWeapons.Where(other => other != id));

    /// <summary>The arena's order; ids that it has no gun for follow, unseen.</summary>
    private void RebuildLists(IEnumerable<string> ids)
    {
        var available = ids.ToList();
        Model.AvailableWeapons = [.. Guns.Select(static gun => gun.Id).Intersect(available).Union(available)];
        FillLoadout();
    }
}
