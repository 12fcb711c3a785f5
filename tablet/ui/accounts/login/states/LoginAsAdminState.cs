/*
 * Shows the operator view and passes what is typed to one of two authentication states. The button
 * and Enter in the password field both end in OnBtnLoginClick; Authenticate then chooses the cloud
 * if the internet can be reached, and otherwise the arena server. After a fault the authentication
 * states return here.
 */
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Waits for an operator's login and password.</summary>
public sealed class LoginAsAdminState : LoginWithSubViewState<AdminLoginView>
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.LoadingFader.Active = false;
        View.Back.Host.Active = true;
        Listen(SubView.InptLogin.Submitted, OnLoginSubmit);
        Listen(SubView.InptPassword.Submitted, OnPasswordSubmit);
        Listen(SubView.BtnLogin.Clicked, OnBtnLoginClick);
        // whoever comes here wants to type
        (SubView.InptLogin.Value.Length == 0 ? SubView.InptLogin : SubView.InptPassword).Activate();
    }

    /// <summary>
    /// The arena is looked at again, since the link may have gone after the press. Both ways need
    /// it, as even the online one asks the arena about the operator.
    /// </summary>
    protected override void Authenticate()
    {
        var (login, password) = (SubView.InptLogin.Value, SubView.InptPassword.Value);
        if (AppModel.Instance.Arena is null) OnFault(ViewModeService.NotConnected);
        else if (NetworkService.ForceCheckInternetReachability(false))
            StateMachine.ApplyState<LoginAuthenticationAdminOnlineState>(login, password);
        else StateMachine.ApplyState<LoginAuthenticationAdminOfflineState>(login, password);
    }

    protected override void OnFault(string message)
    {
        base.OnFault(message);
        SubView.ShowFault(message);
    }

    private void OnLoginSubmit(string login) => SubView.InptPassword.Activate();

    /// <summary>
    /// The argument is not used, because Authenticate reads both fields itself.
    /// </summary>
    private void OnPasswordSubmit(string password)
    {
        // another Enter tries again
        EventSystem.Current?.Select(SubView.BtnLogin.Host);
        OnBtnLoginClick();
    }

    /// <summary>
    /// Without an arena neither way can succeed, so the fault is shown before the sign-in begins.
    /// </summary>
    private void OnBtnLoginClick()
    {
        if (AppModel.Instance.Arena is null) OnFault(ViewModeService.NotConnected);
        else OnLoginClicked();
    }
}
