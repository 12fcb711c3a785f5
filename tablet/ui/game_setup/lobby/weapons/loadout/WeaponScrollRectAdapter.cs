/*
 * Builds the rows of the loadout from two stored parts, the slots and the available weapons, and
 * passes the taps on them up as signals. Either part can be replaced alone: both setters store
 * their part and call Fill, which composes the whole row list again from the two. For each row
 * CreateViewsHolder picks a factory by the row's type, and the matching Hold overload wires the
 * new view before it is wrapped. Nothing here changes the loadout itself; a change shows once new
 * models are handed in.
 */
using System.Collections.Generic;
using Engine;
using Engine.UI;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The loadout of a new game: the six slots, then the available weapons. It only reports what the operator wants.</summary>
public sealed class WeaponScrollRectAdapter : LobbyWeaponList<WeaponBaseParams>
{
    /// <summary>
    /// Starts as an empty panel, so Fill works even if the available weapons arrive before the
    /// slots.
    /// </summary>
    private StaticPanelModel _slots = new();
    private List<WeaponItemModel> _available = [];

    public Signal<WeaponScrollItemType, SlotType> OnWeaponListInvoke { get; } = new();
    public Signal OnInvokeListForAvailableWpn { get; } = new();
    public Signal<SlotType> DelateWeaponFromModel { get; } = new();
    public Signal<string> OnAvailableWeaponNeedToDelate { get; } = new();
    public Signal<int> OnTransmitMeleeActivationType { get; } = new();

    /// <summary>Takes all six slots at once, as a change of the melee weapon may change the mode slot too.</summary>
    public void OnRecieveNewModel(StaticPanelModel slots)
    {
        _slots = slots;
        Fill();
    }

    /// <summary>Replaces the available weapons.</summary>
    public void AddAvailableWeapons(List<WeaponItemModel> wpns)
    {
        // Keeps the caller's list, not a copy, so later changes to that list show only after the
        // next Fill.
        _available = wpns;
        Fill();
    }

    protected override float HeightOf(WeaponScrollItemType type) => type switch
    {
        WeaponScrollItemType.StaticWeaponPanel => LobbyWeaponsLayout.SlotPanelHeight,
        WeaponScrollItemType.TextPanel => WeaponSectionHeight,
        _ => WeaponCardHeight,
    };

    protected override ItemBaseViewHolder CreateViewsHolder(int itemIndex) => Data[itemIndex].Type switch
    {
        WeaponScrollItemType.StaticWeaponPanel => Hold(Params.StaticWeaponPanel()),
        WeaponScrollItemType.TextPanel => Hold(Params.TextPanel()),
        _ => Hold(Params.WeaponItemPanel()),
    };

    private void Fill()
    {
        // Row 0 is the slot panel, row 1 the title, and weapons start at row 2: three weapons give
        // five rows, none gives three with the placeholder. The spread copies the weapons, so the
        // placeholder never gets into _available.
        Params.Data = [_slots, new AvailableWeaponButtonModel(), .. _available];
        if (_available.Count == 0) AddPlaceHolder();
        RebuildRows();
    }

    /// <summary>
    /// The flag makes WeaponItemRenderer show an empty row instead of the values of the blank
    /// weapon. It must be added before RebuildRows to get a row.
    /// </summary>
    private void AddPlaceHolder() => Data.Add(new WeaponItemModel(new()) { isPlaceHolder = true });

    private StaticPanelViewHolder Hold(StaticPanelItemRenderer panel)
    {
        Opens(panel.SelectPrimaryWpnBtn, WeaponScrollItemType.Basic, SlotType.Primary);
        Opens(panel.SelectSecondaryWpnBtn, WeaponScrollItemType.Basic, SlotType.Secondary);
        Opens(panel.SelectMeleeWpnBtn, WeaponScrollItemType.Melee, SlotType.Melee);
        Opens(panel.SelectAbltLeftWpnBtn, WeaponScrollItemType.Ability, SlotType.AbilityLeft);
        Opens(panel.SelectAbltModeWpnBtn, WeaponScrollItemType.Ability, SlotType.AbilityMode);
        Opens(panel.SelectAbltRightWpnBtn, WeaponScrollItemType.Ability, SlotType.AbilityRight);
        Listen(panel.DelateWeaponFromMainPanel, DelateWeaponFromModel.Raise);
        Listen(panel.SendActivationIndexToScroll, OnTransmitMeleeActivationType.Raise);
        return new StaticPanelViewHolder(panel);

        // Kind and slot are both needed: the three ability buttons share one kind and differ only
        // in the slot.
        void Opens(Button button, WeaponScrollItemType kind, SlotType slot) =>
            Listen(button.Clicked, () => OnWeaponListInvoke.Raise(kind, slot));
    }

    private AvailableWeaponButtonViewHolder Hold(AvailableWeaponButtonHolder title)
    {
        Listen(title.SelectBtn.Clicked, OnInvokeListForAvailableWpn.Raise);
        return new AvailableWeaponButtonViewHolder(title);
    }

    private WeaponViewHolder Hold(WeaponItemRenderer weapon)
    {
        Listen(weapon.SelectButton.Clicked, OnInvokeListForAvailableWpn.Raise);
        Listen(weapon.DelateThisWeapon, OnAvailableWeaponNeedToDelate.Raise);
        return new WeaponViewHolder(weapon);
    }
}
