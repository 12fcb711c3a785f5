/*
 * Runs the weapons tab: a main panel with the six loadout slots and the available guns, and a
 * picker that takes its place while one of them is edited. ConnectWeapons wires both scroll
 * adapters, the search controls and the weapons service to the handlers here. A handler writes to
 * Model first and then redraws through ShowSlots or RebuildLists, while InitCorrespondingPanels
 * decides which panels and buttons are seen. The picker's list is built from _pickerSlot and the
 * second adapter's CurrentDisplayedWeaponType, so both must be set before it is filled.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

// The weapons tab. Every change goes into the settings and the panel is drawn from those, so it shows what Create sends.
public sealed partial class GameLobbyRunState
{
    /// <summary>
    /// Guns and abilities share AdditionalScrollActiveBasic; what tells them apart is the adapter's
    /// CurrentDisplayedWeaponType.
    /// </summary>
    private enum ActiveWeaponPanels
    {
        MainScrollActive, AdditionalScrollActiveMelee, AdditionalScrollActiveBasic, AdditionalScrollActiveAditional,
    }

    /// <summary>
    /// Written only by InitCorrespondingPanels, so that it agrees with the panels on screen.
    /// </summary>
    private ActiveWeaponPanels _activePanel;

    // what the picker chooses for while it lists guns or abilities
    private SlotType _pickerSlot;

    private static IWeaponsService Weapons => AppController.Instance.Admin.WeaponsService;
    /// <summary>
    /// A null list from the service counts as empty, so callers can enumerate it unchecked.
    /// </summary>
    private static List<RegularWeaponTypeDto> Guns => Weapons.GetAllRegularWeapons() ?? [];

    private static IEnumerable<WeaponModel> MeleeWeaponsInSecondScroll =>
        (Weapons.GetAllMeleeWeapons() ?? []).Select(static weapon => new MeleeWeaponSlotModel(weapon));

    private Signal<StaticPanelModel> SendModelToItem { get; } = new();
    private Signal<SortingOptions> SortWithParameters { get; } = new();

    /// <summary>In the arena's order; ids that it has no gun for follow, unseen.</summary>
    private OrderedDictionary<string, bool> AvailableWeaponsState { get; } = [];

    /// <summary>
    /// Each model carries the slot that the picker was opened for, which is how
    /// OnRecivedNewWeaponModel knows where the choice belongs.
    /// </summary>
    private IEnumerable<WeaponModel> BasicWeaponsInSecondScroll => Guns.Select(gun => new NotMeleeWeaponSlotModel(gun, _pickerSlot));

    private IEnumerable<WeaponModel> AbilityWeaponsInSecondScroll =>
        (Weapons.GetAllAbilityWeapons() ?? []).Select(ability => new AbilityWeaponSlotModel(ability, _pickerSlot));

    /// <summary>
    /// The lookup throws for a gun without an entry, so InitAvailableWeapons must have run for the
    /// current Guns.
    /// </summary>
    private IEnumerable<WeaponItemModel> AllAvailableWeapons =>
        Guns.Select(gun => new WeaponItemModel(gun) { ActiveState = AvailableWeaponsState[gun.Id] });

    private List<WeaponItemModel> AvailableWeaponsInMainScroll => [.. AllAvailableWeapons.Where(static weapon => weapon.ActiveState)];

    private bool IsPickerOpen => _activePanel != ActiveWeaponPanels.MainScrollActive;

    /// <summary>
    /// ShowWeapons comes last because ShowSlots raises SendModelToItem, which reaches the panel
    /// only once its listener is connected.
    /// </summary>
    private void ConnectWeapons()
    {
        var (panel, picker) = (View.ScrollAdapter, View.SecondScrollAdapter);
        Listen(panel.OnWeaponListInvoke, OnInvokeSecondScroll);
        Listen(panel.OnInvokeListForAvailableWpn, OnInvokeSecondScrollForAvailableWpns);
        Listen(panel.DelateWeaponFromModel, DelateWeaponFromMainScroll);
        Listen(panel.OnAvailableWeaponNeedToDelate, RemoveWeaponAsAvailable);
        Listen(panel.OnTransmitMeleeActivationType, OnChangeActivationButtonType);
        Listen(SendModelToItem, panel.OnRecieveNewModel);
        Listen(picker.OnSelectWeaponInList, OnRecivedNewWeaponModel);
        Listen(picker.AddAvailableWeaponToList, AddWeaponAsAvailable);
        Listen(picker.RemobeAvailableWeaponFromList, RemoveWeaponAsAvailable);
        Listen(SortWithParameters, picker.SortItems);
        Listen(View.SearchInput.ValueChanged, OnSerchInputValueChanged);
        Listen(View.SearchParamsDropDown.ValueChanged, OnSearchOptionChanged);
        Listen(View.CancelBtn.Clicked, OnCancelWeaponSelections);
        Listen(View.DoneSelectionBtn.Clicked, ReturnToLoadout);
        Listen(Weapons.Changed, ShowWeapons);
        ShowWeapons();
    }

    /// <summary>
    /// Runs at the start and again whenever the service reports a change. The states are rebuilt
    /// first because the lists look guns up in them, and an open picker is filtered again with the
    /// text that is still in its search field.
    /// </summary>
    private void ShowWeapons()
    {
        InitAvailableWeapons();
        ShowSlots();
        if (IsPickerOpen) OnSerchInputValueChanged(View.SearchInput.Value);
        InitCorrespondingPanels(_activePanel);
    }

    /// <summary>
    /// Guns a, b, c with Model.AvailableWeapons [c, x] give a and b false, c and x true. The panel
    /// then lists c alone, but x keeps its entry and so survives the next RebuildLists.
    /// </summary>
    private void InitAvailableWeapons()
    {
        AvailableWeaponsState.Clear();
        foreach (var gun in Guns) AvailableWeaponsState[gun.Id] = false;
        foreach (var id in Model.AvailableWeapons) AvailableWeaponsState[id] = true;
        View.ScrollAdapter.AddAvailableWeapons(AvailableWeaponsInMainScroll);
    }

    /// <summary>
    /// An id that the service doesn't know gives a null model for its slot, while Model keeps the
    /// id. Guns and abilities are told their slot because the delete button reports it back.
    /// </summary>
    private void ShowSlots()
    {
        SendModelToItem.Raise(new StaticPanelModel
        {
            PrimaryWeaponModel = Gun(Model.PrimaryWeapon, SlotType.Primary),
            SecondaryWeaponModel = Gun(Model.SecondaryWeapon, SlotType.Secondary),
            MeleeWeaponModel = Weapons.GetMeleeWeaponById(Model.MeleeWeapon) is { } melee ? new(melee) : null,
            AbilityLeftModel = Ability(Model.AbilityLeftWeapon, SlotType.AbilityLeft),
            AbilityModeModel = Ability(Model.AbilityModeWeapon, SlotType.AbilityMode),
            AbilityRightModel = Ability(Model.AbilityRightWeapon, SlotType.AbilityRight),
            ActivationIndex = Model.ActivationButtonIndex,
        });

        static NotMeleeWeaponSlotModel? Gun(string id, SlotType slot) =>
            Weapons.GetRegularWeaponById(id) is { } gun ? new(gun, slot) : null;

        static AbilityWeaponSlotModel? Ability(string id, SlotType slot) =>
            Weapons.GetAbilityWeaponById(id) is { } ability ? new(ability, slot) : null;
    }

    /// <summary>
    /// The field is set first because IsPickerOpen reads it. Loading, failure and the main panel
    /// exclude one another: not loaded and failed shows the failure alone. Cancel serves every
    /// picker, Done only the one for available guns.
    /// </summary>
    private void InitCorrespondingPanels(ActiveWeaponPanels panel)
    {
        _activePanel = panel;
        View.WeaponsLoading.Active = !Weapons.IsLoaded && !Weapons.HasFailed;
        View.WeaponsFailed.Active = !Weapons.IsLoaded && Weapons.HasFailed;
        View.FirstWeaponPanel.Active = Weapons.IsLoaded && !IsPickerOpen;
        View.SecondWeaponPanel.Active = View.CancelBtn.Host.Active = IsPickerOpen;
        View.BtnCreate.Host.Active = !IsPickerOpen;
        View.MeleelabelsPanel.Active = panel == ActiveWeaponPanels.AdditionalScrollActiveMelee;
        View.NotMeleeLabelsPanel.Active = panel == ActiveWeaponPanels.AdditionalScrollActiveBasic;
        View.AvailableWeaponsLabelsPanel.Active = View.DoneSelectionBtn.Host.Active =
            panel == ActiveWeaponPanels.AdditionalScrollActiveAditional;
    }

    /// <summary>
    /// The slot must be stored before OpenPicker, which builds the list's models from it.
    /// </summary>
    private void OnInvokeSecondScroll(WeaponScrollItemType kind, SlotType slot)
    {
        _pickerSlot = slot;
        var isMelee = kind == WeaponScrollItemType.Melee;
        OpenPicker(kind, isMelee ? ActiveWeaponPanels.AdditionalScrollActiveMelee : ActiveWeaponPanels.AdditionalScrollActiveBasic);
    }

    private void OnInvokeSecondScrollForAvailableWpns() =>
        OpenPicker(WeaponScrollItemType.AvailablePanels, ActiveWeaponPanels.AdditionalScrollActiveAditional);

    /// <summary>
    /// The text is reset without notice, so the search handler doesn't run while the adapter still
    /// has the kind of the previous picker.
    /// </summary>
    private void OpenPicker(WeaponScrollItemType kind, ActiveWeaponPanels panel)
    {
        View.SearchInput.SetWithoutNotify("");
        View.SearchParamsDropDown.Value = (int)SortingOptions.Name;
        View.SecondScrollAdapter.CurrentDisplayedWeaponType = kind;
        EnableSearchFiltering("");
        InitCorrespondingPanels(panel);
    }

    /// <summary>
    /// Three blanks typed among the guns are searched for as they stand; among the abilities they
    /// become an empty text.
    /// </summary>
    private void OnSerchInputValueChanged(string text)
    {
        // among the abilities, blanks alone are no search
        var listsAbilities = View.SecondScrollAdapter.CurrentDisplayedWeaponType == WeaponScrollItemType.Ability;
        EnableSearchFiltering(listsAbilities && string.IsNullOrWhiteSpace(text) ? "" : text);
    }

    /// <summary>
    /// The index is cast directly, so the menu's entries must follow the values of SortingOptions.
    /// </summary>
    private void OnSearchOptionChanged(int index) => SortWithParameters.Raise((SortingOptions)index);

    /// <summary>
    /// AddItems receives the weapons in the arena's order, so the chosen sorting is raised again
    /// after each filling.
    /// </summary>
    private void EnableSearchFiltering(string text)
    {
        var found = ApplySearch(text, View.SecondScrollAdapter.CurrentDisplayedWeaponType switch
        {
            WeaponScrollItemType.Basic => BasicWeaponsInSecondScroll,
            WeaponScrollItemType.Melee => MeleeWeaponsInSecondScroll,
            WeaponScrollItemType.Ability => AbilityWeaponsInSecondScroll,
            _ => AllAvailableWeapons,
        });
        View.SecondScrollAdapter.AddItems(found);
        View.NothingFound.Active = found.Count == 0;
        OnSearchOptionChanged(View.SearchParamsDropDown.Value);
    }

    private static List<WeaponModel> ApplySearch(string text, IEnumerable<WeaponModel> weapons) =>
        [.. weapons.Where(weapon => SearchText.IsPlainlyIn(text, weapon.Name))];

    /// <summary>
    /// Clearing without notice spares another filtering of a list that is about to be hidden.
    /// </summary>
    private void OnCancelWeaponSelections()
    {
        View.SearchInput.SetWithoutNotify("");
        ReturnToLoadout();
    }

    private void ReturnToLoadout() => InitCorrespondingPanels(ActiveWeaponPanels.MainScrollActive);

    /// <summary>
    /// A melee weapon also decides the activation: Auto selects the accelerometer, any other type
    /// the mode button. Both are written before ShowSlots, so one redraw shows them together.
    /// </summary>
    private void OnRecivedNewWeaponModel(WeaponModel weapon)
    {
        Model.SetWeapon(weapon.SlotType, weapon.ID);
        if (weapon is MeleeWeaponSlotModel { ActivationType: var activation })
            Model.SetActivation(activation == MeleeAttackActivationTypeDto.Auto ? GameLobbyModel.Accelerometer : GameLobbyModel.ModeButton);
        ShowSlots();
        ReturnToLoadout();
    }

    /// <summary>
    /// The delete button sits on the main panel, so the slots are redrawn without a change of
    /// panel.
    /// </summary>
    private void DelateWeaponFromMainScroll(SlotType slot)
    {
        Model.SetWeapon(slot, "");
        ShowSlots();
    }

    /// <summary>
    /// The activation index travels in the same model as the slots, so all of it is sent again.
    /// </summary>
    private void OnChangeActivationButtonType(int index)
    {
        Model.SetActivation(index);
        ShowSlots();
    }

    private void AddWeaponAsAvailable(string id)
    {
        AvailableWeaponsState[id] = true;
        RebuildLists();
    }

    /// <summary>
    /// The entry is set to false and not taken out, since AllAvailableWeapons needs one for each
    /// gun and the gun keeps its place in the order.
    /// </summary>
    private void RemoveWeaponAsAvailable(string id)
    {
        AvailableWeaponsState[id] = false;
        RebuildLists();
    }

    /// <summary>
    /// The order comes from the dictionary, not from the taps: with guns a, b, c, ticking c and
    /// then a stores [a, c].
    /// </summary>
    private void RebuildLists()
    {
        Model.AvailableWeapons = [.. AvailableWeaponsState.Where(static entry => entry.Value).Select(static entry => entry.Key)];
        View.ScrollAdapter.AddAvailableWeapons(AvailableWeaponsInMainScroll);
    }
}
