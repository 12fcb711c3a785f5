using System.Collections.Generic;
using Engine;
using Engine.UI;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The loadout of a new game: the six slots, then the available weapons. It only reports what the operator wants.</summary>
public sealed class WeaponScrollRectAdapter : LobbyWeaponList
{
    public Signal<SlotType> OnWeaponListInvoke { get; } = new();
    public Signal OnInvokeListForAvailableWpn { get; } = new();
    public Signal<SlotType> DelateWeaponFromModel { get; } = new();
    public Signal<string> OnAvailableWeaponNeedToDelate { get; } = new();
    public Signal<int> OnTransmitMeleeActivationType { get; } = new();

    public void Show(StaticPanelModel slots, List<WeaponBaseItemModel> available) =>
        AddItems([slots, new AvailableWeaponButtonModel(), .. available.Count > 0 ? available : [new PlaceHolderModel()]]);

    protected override float HeightOf(WeaponScrollItemType type) => type switch
    {
        WeaponScrollItemType.StaticWeaponPanel => LobbyWeaponsLayout.SlotPanelHeight,
        WeaponScrollItemType.TextPanel => WeaponSectionHeight,
        _ => WeaponCardHeight,
    };

    protected override ItemBaseViewHolder CreateViewsHolder(int itemIndex) => Params.Data![itemIndex].Type switch
    {
        WeaponScrollItemType.StaticWeaponPanel => MakeSlotPanel(),
        WeaponScrollItemType.TextPanel => MakeTitle(),
        _ => MakeAvailableWeapon(),
    };

    private ItemBaseViewHolder MakeSlotPanel()
    {
        var panel = LobbyWeaponsLayout.SlotPanel();
        foreach (var (slot, row) in panel.Slots)
        {
            Listen(row.SelectButton.Clicked, () => OnWeaponListInvoke.Raise(slot));
            Listen(row.DeleteButton!.Clicked, () => DelateWeaponFromModel.Raise(slot));
        }
        Listen(panel.ActivationDropDownMenu.ValueChanged, OnTransmitMeleeActivationType.Raise);
        return new ItemBaseViewHolder(panel, model => panel.SetModelNow((StaticPanelModel)model));
    }

    private ItemBaseViewHolder MakeTitle()
    {
        var button = AvailableWeaponsTitle();
        Listen(button.Clicked, OnInvokeListForAvailableWpn.Raise);
        return new ItemBaseViewHolder(button, static _ => { });
    }

    private ItemBaseViewHolder MakeAvailableWeapon()
    {
        var row = WeaponCard(Looks.Row);
        WeaponModel? weapon = null;
        Listen(row.SelectButton.Clicked, OnInvokeListForAvailableWpn.Raise);
        Listen(row.DeleteButton!.Clicked, () => OnAvailableWeaponNeedToDelate.Raise(weapon!.ID));
        return new ItemBaseViewHolder(row, model =>
        {
            weapon = model as WeaponModel;
            if (weapon is null) row.ShowEmpty();
            else weapon.ShowIn(row);
        });
    }
}
