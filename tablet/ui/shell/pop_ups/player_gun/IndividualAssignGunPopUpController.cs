using System.Collections.Generic;
using Engine;

namespace Zorvex.CorranCustomer.UI.PopUps.IndividualAssignGun;

/// <summary>Asks for the gun of one player. Nothing is sent to the arena: that is up to whoever opened the pop-up.</summary>
public sealed class IndividualAssignGunPopUpController : UICorranCustomerPopUpController
{
    /// <summary>Assign was pressed.</summary>
    public Signal<IndividualAssignGunPopUpResult> PlayersGunAssignmentChanged { get; } = new();

    public IndividualAssignGunPopUpView View { get; set; } = null!;
    public IndividualAssignGunPopUpModel Model { get; private set; } = null!;

    private static IArmoriesService ArmoriesService => AppController.Instance.Admin.ArmoriesService;

    /// <param name="Player">Gets the gun.</param>
    /// <param name="AssignedGunIds">Promised to players by edits that are not applied yet.</param>
    /// <param name="UnassignedGunIds">Taken from players by such edits.</param>
    public sealed record Params(IndividualAssignGunPopUpPlayerInfo Player, List<int?> AssignedGunIds, List<int> UnassignedGunIds);

    public void ProceedResult()
    {
        PlayersGunAssignmentChanged.Raise(new IndividualAssignGunPopUpResult(Model.IsGunChanged, Model.SelectedGunId));
        Close();
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Model = new IndividualAssignGunPopUpModel((Params)args[0]!);
        View.Lable.Value = $"{Model.Player.Nickname} - Assign Gun";
        View.CurrentGun.ArmoriesService = View.NewGun.ArmoriesService = ArmoriesService;
        View.CurrentGun.GunId = Model.Player.GunId;
        Listen(View.ButtonAssign.Clicked, ProceedResult);
        Listen(View.ShowOnlyConnectedToggle.ValueChanged, OnShowOnlyConnected);
        Listen(View.ScrollRectAdapter.SelectedGunIdChanged, OnGunSelected);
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

    private void OnGunSelected(int? gunId)
    {
        Model.SelectedGunId = gunId;
        View.NewGun.GunId = gunId;
        View.ChangeToLable.Active = Model.IsGunChanged;
    }

    private void OnGunHandedOut(int gunId)
    {
        if (Model.DeassignedGunIds.Remove(gunId)) UpdateArmoriesScrollAdapter();
    }
}
