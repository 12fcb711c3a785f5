/*
 * Runs the gun choice while the pop-up is open. Each change that affects the offer, be it the
 * filter, the armories or a gun handed out, leads to UpdateArmoriesScrollAdapter, which asks the
 * model for a new offer and refills the grid. A tick in the grid goes the other way, into the
 * model and the preview of the new gun. Assign is passed on to the controller, which reports the
 * model's choice and closes.
 */
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.IndividualAssignGun;

/// <summary>The operator chooses among the guns on offer, which follow the arena.</summary>
public sealed class IndividualAssignGunReadyState : UICorranCustomerCommand<IndividualAssignGunPopUpController>
{
    private IndividualAssignGunPopUpView View => Controller.View;
    private IndividualAssignGunPopUpModel Model => Controller.Model;

    private static IArmoriesService ArmoriesService => AppController.Instance.Admin.ArmoriesService;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.Lable.Value = $"{Model.Player.Nickname.Isolated()} - Assign Gun";
        // Both gun cards get the service before a gun id is set on either of them.
        View.CurrentGun.ArmoriesService = View.NewGun.ArmoriesService = ArmoriesService;
        View.CurrentGun.GunId = Model.Player.GunId;
        Listen(View.ButtonAssign.Clicked, Controller.ProceedResult);
        Listen(View.ShowOnlyConnectedToggle.ValueChanged, OnShowOnlyConnected);
        Listen(View.ScrollRectAdapter.SelectedGunIdChanged, SetSelectedGun);
        Lifetime.ListenToGunsHandedOut(OnGunHandedOut);
        Lifetime.ListenToArmories(UpdateArmoriesScrollAdapter);
        UpdateArmoriesScrollAdapter();
    }

    private void UpdateArmoriesScrollAdapter() =>
        View.ScrollRectAdapter.ResetData(Model.Offer(ArmoriesService.Armories), Model.SelectedGunId);

    private void OnShowOnlyConnected(bool isOn)
    {
        Model.ShowOnlyConnected = isOn;
        UpdateArmoriesScrollAdapter();
    }

    /// <summary>
    /// The grid has already updated its ticks, so it is not refilled here. If the player has gun 5,
    /// ticking 7 shows the change, unticking 7 gives null and still counts as a change, and ticking
    /// 5 hides it again.
    /// </summary>
    private void SetSelectedGun(int? gunId)
    {
        Model.SelectedGunId = gunId;
        View.NewGun.GunId = gunId;
        View.ChangeToLable.Active = Model.IsGunChanged;
    }

    /// <summary>
    /// Remove is true only for a gun that was in the set. Such a gun no longer counts as taken
    /// back, so the offer has to be worked out anew.
    /// </summary>
    private void OnGunHandedOut(int gunId)
    {
        if (Model.DeassignedGunIds.Remove(gunId)) UpdateArmoriesScrollAdapter();
    }
}
