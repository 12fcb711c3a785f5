using Trevano.UI;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.Cloud;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Signs somebody in with a login and a password, which are the state's arguments.</summary>
public abstract class LoginAuthenticationState<T> : LoginWithSubViewState<T> where T : TrvComponent
{
    protected string Login { get; private set; } = "";
    protected string Password { get; private set; } = "";

    /// <summary>Null until the cloud has accepted them.</summary>
    protected PlayerCredential? Credential { get; private set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        (Login, Password) = (args[0] as string ?? "", args[1] as string ?? "");
        if (Login.Length == 0 || Password.Length == 0) OnFault("Login and password should not be empty");
        else DoLogin(Login, Password);
    }

    protected virtual void DoLogin(string login, string password) =>
        Run<GlobalServerAuthenticateCommand>(OnGranted, OnLoginFault, login, password);

    /// <summary>The cloud let nobody in.</summary>
    protected virtual void OnLoginFault(GlobalServerAuthenticateCommand command) { }

    /// <summary>The cloud let somebody in; this is who.</summary>
    protected virtual void OnGetAccountAccessInfoSuccess(AccountAccessInfo info) { }

    /// <summary>The cloud knows the account, but it is of no use here: its sign-in must not stay.</summary>
    protected void Refuse(string message)
    {
        OperatorGate.SignOut();
        OnFault(message);
    }

    private void OnGranted(GlobalServerAuthenticateCommand grant)
    {
        Credential = grant.Credential;
        When(GlobalServerSecurityController.Instance.Client.GetAccountAccessInfo(),
            OnGetAccountAccessInfoSuccess, _ => Refuse(LoginFault.GetAccountAccessFaultMessage));
    }
}
