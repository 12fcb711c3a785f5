using Trevano.UI;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.Cloud;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Makes the PIN the account's password.</summary>
public sealed class SaveNewPinState : PasswordUpdateState
{
    private const string Failed = "Unable to set new pin";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.ShowPinFault("");
        View.LoadingFader.Active = true;
        // whoever left now would not learn which password counts
        UIManager.ShowBlocker(false);
        AtRelease(UIManager.HideBlocker);
        var cloud = GlobalServerSecurityController.Instance.VelkanClient;
        When(cloud.UpdateAccountPassword(new UpdateAccountPasswordRequest(Model.Credential.Pin, Model.Pin)),
            OnSaved, failed => OnFailed(failed.Error));
    }

    private void OnSaved()
    {
        Model.Credential = Model.Credential with { Pin = Model.Pin };
        StateMachine.ApplyState<LoadPlayerProfileState>();
    }

    private void OnFailed(IWebCallError<IWebCallErrorFault>? error)
    {
        UIManager.HideBlocker();
        View.LoadingFader.Active = false;
        View.ShowPinFault(error is null ? Failed : ViewModeService.DescribeWebError(error, Failed));
        Listen(View.PinPanel.ProceedClicked, ConfirmPin);
        Listen(View.Back.Clicked, () => StateMachine.ApplyState<NewPinVerificationState>());
        Listen(View.Skip.Clicked, Skip);
    }
}
