namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The operator sees the loadout, chooses what to change or empties a slot, and ends the pop-up.</summary>
public sealed class WeaponChangeReadyState : WeaponChangePopUpState
{
    protected override void OnStart(object?[] args)
    {
        var view = MainView.SlotFillingView;
        foreach (var (type, slot) in view.Slots)
        {
            Listen(slot.OnSelected, () => StateMachine.ApplyState<WeaponSelectionState>(type));
            Listen(slot.OnDeleted, () => Model.SelectWeapon(type, null));
        }
        Listen(view.AvailableWeaponSelected, () => StateMachine.ApplyState<AvailableWeaponSelectionState>());
        Listen(view.AvailableWeaponDeleted, Model.DeleteAvailableWeapon);
        Listen(view.CancelButton.Clicked, Controller.Close);
        Listen(view.ProceedButton.Clicked, OnProceed);
        MainView.ViewStack.SelectedView = view;
    }

    private void OnProceed()
    {
        Controller.SetResult(Model.GetWeaponSelectionResult());
        Controller.Close();
    }
}
