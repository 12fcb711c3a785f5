using System.Linq;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The operator picks the weapon for one slot, which is the state's argument.</summary>
public sealed class WeaponSelectionState : WeaponListState
{
    private WeaponSlotType _slotType;

    protected override void OnStart(object?[] args)
    {
        _slotType = (WeaponSlotType)args[0]!;
        var view = MainView.WeaponSelectionView;
        view.ShowFor(_slotType);
        ShowList(view, [.. Model.GetCandidates(_slotType).Select(BaseWeaponItemModel.Of)]);
        Listen(view.ItemsScrollAdapter.ItemSelected, OnItemSelected);
    }

    private void OnItemSelected(BaseWeaponItemModel weapon)
    {
        Model.SelectWeapon(_slotType, weapon.Id);
        ReturnToSlots();
    }
}
