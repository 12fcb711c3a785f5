/*
 * Starts the weapon pop-up from the Parameters passed as first argument, then hands over to the
 * ready state. The model has to be set first, since the marking of slots and available weapons
 * compares against it.
 */
namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>Builds the model and marks what differs from the arena's loadout from the outset.</summary>
public sealed class WeaponChangeInitState : WeaponChangePopUpState
{
    protected override void OnStart(object?[] args)
    {
        var parameters = (WeaponChangePopUpController.Parameters)args[0]!;
        Controller.Model = new WeaponChangePopUpModel(parameters.GameWeapons, parameters.PlayerWeapon, parameters.EtalonPlayerWeapon);
        Model.InitSortingLabels(WeaponSortTypeUtils.SortByMap.Keys);
        foreach (var (type, slot) in SlotFillingView.Slots) slot.IsEdited = Model.IsWeaponSlotEdited(type);
        Model.CheckAvailableWeaponsEditing();
        StateMachine.ApplyState<WeaponChangeReadyState>();
    }
}
