using Engine;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>The base of the pop-up's states and commands.</summary>
public abstract class WeaponChangePopUpState : UICorranCustomerCommand<WeaponChangePopUpController>
{
    protected WeaponChangePopUpModel Model => Controller.Model;
    protected StateMachine StateMachine => Controller.StateMachine;
    protected WeaponChangePopUpView MainView => Controller.View;
    protected WeaponSlotsSubView SlotFillingView => MainView.SlotFillingView;
    protected WeaponSelectionSubView WeaponSelectionView => MainView.WeaponSelectionView;
    protected AvailableWeaponSelectionSubView AvailableWeaponSelectionView => MainView.AvailableWeaponSelectionView;

    /// <summary>Shows a sheet once a command has filled it, so that nobody sees what it held before.</summary>
    protected void ShowAfter<TCommand>(Component sheet, object argument) where TCommand : WeaponChangePopUpState =>
        Run<TCommand>(_ => MainView.Show(sheet), onFault: null, argument);
}
