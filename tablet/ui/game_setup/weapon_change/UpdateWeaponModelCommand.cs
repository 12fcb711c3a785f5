using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI.PopUps.WeaponChange;

/// <summary>Takes in the loadout that the arena reports: what the operator has touched stays, the rest follows.</summary>
public sealed class UpdateWeaponModelCommand : WeaponChangePopUpState
{
    protected override void OnStart(object?[] args)
    {
        // a report without a loadout says nothing about it, and must not disarm the player at Proceed
        if (args is not [PlayerWeaponSettingsDto settings])
        {
            FinishCommand(false);
            return;
        }
        Model.UpdateEtalonWeaponSettings(settings);
        foreach (var (type, slot) in SlotFillingView.Slots)
            if (!slot.IsEdited) Model.SelectedWeapons[type] = settings.GetWeaponId(type);
        if (!Model.IsAvailableWeaponsEdited) Model.SelectedAvailableWeapons = settings.CopyAvailableIds();
        FinishCommand(true);
    }
}
