using Trevano;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A state or command of the waivers screen.</summary>
public abstract class WaiversState : UICorranCustomerCommand<WaiversSceneController>
{
    /// <summary>Kept here, since the controller goes first when the program ends.</summary>
    protected WaiversPopUpModel Model { get; private set; } = null!;
    protected WaiversPopUpView View => Controller.View;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Model = Controller.Model;
    }

    protected void OpenProfile() =>
        Controller.LoadScene<ProfileSceneController>([new ProfileSceneController.InputParams(Model.VelkanPlayer, Model.AccountConfirmed)]);

    /// <summary>The cloud asks nobody again whose answers it has, so only the staff can put this right.</summary>
    protected void SendToStaff(string cause)
    {
        Logger.LogWarning(AppLogChannel.General,
            $"Waiver {Model.Waiver.Id} \"{Model.WaiverTitle}\" of player {Model.VelkanPlayer.PlayerId} may be incomplete: {cause}");
        Warn("Your waiver may not be complete. Please see the staff");
    }
}
