using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Gets the profile and the open waivers of the player whose <see cref="PlayerCredential"/> is its argument.</summary>
public sealed class LoginLoadProfileState : LoginState
{
    private PlayerCredential _credential = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _credential = (PlayerCredential)args[0]!;
        UIManager.ShowBlocker(true);
        AtRelease(UIManager.HideBlocker);
        var arena = AppModel.Instance.Arena;
        if (arena is null && !AppModel.Instance.IsViewModeEnabled) ReturnToStart(ViewModeService.NotConnected, _credential);
        else Run<ObtainPlayerProfileCommand>(ReadWaivers, OnProfileFault, new ObtainPlayerProfileCommand.Input(StateMachine, arena?.Id));
    }

    private void OnProfileFault(ObtainPlayerProfileCommand profile)
    {
        var message = profile.ErrorMessage ?? LoginFault.Unable;
        // after a scan the PIN view would belong to whoever typed a login before
        if (_credential is not PlayerCredential.Password)
        {
            ReturnToStart(message, _credential);
            return;
        }
        OperatorGate.SignOut();
        View.VelkanLoginView.TxtLoginFaultState.Value = message;
        StateMachine.ApplyState<LoginAsVelkanState>();
    }

    private void ReadWaivers(ObtainPlayerProfileCommand profile)
    {
        var (player, isConfirmed) = profile.Out!;
        Run<GetActiveArenaWaiversCommand>(GoOn, GoOn, player, _credential);

        void GoOn(GetActiveArenaWaiversCommand waivers) => waivers.OpenNextScreen(isConfirmed);
    }
}
