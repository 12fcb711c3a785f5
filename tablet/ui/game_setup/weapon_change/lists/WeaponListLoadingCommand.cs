/*
 * Turns the candidates into item models, stores them as the model's start list and hands the
 * picker the ordered list with the matching row factory. The slot decides the type for the whole
 * list: a candidate of the wrong type makes the cast throw.
 */
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>Fills the picker with the candidates for a slot.</summary>
public sealed class WeaponListLoadingCommand : WeaponChangePopUpState
{
    protected override void OnStart(object?[] args)
    {
        var (slot, weapons) = (WeaponSelectionState.InitParams)args[0]!;
        var isMelee = slot == WeaponSlotType.Melee;
        Model.SetStartWeaponList(isMelee
            ? weapons.Select(static weapon => new MeleeWeaponItemModel((MeleeWeaponTypeDto)weapon))
            : weapons.Select(static weapon => new RegularWeaponItemModel((RegularWeaponTypeDto)weapon)));
        WeaponSelectionView.ItemsScrollAdapter.InitFor(Model.WeaponList, isMelee ? MainView.MeleeWeaponView : MainView.RegularWeaponView);
        FinishCommand(true);
    }
}
