namespace Zorvex.CorranCustomer.UI;

/// <summary>What the operator's two ways in have in common.</summary>
public abstract class LoginAuthenticationAdminState : LoginAuthenticationState<AdminLoginView>
{
    protected void OnLoginAsCorranAdmin()
    {
        AppModel.Instance.CorranConnection.Trust();
        AppModel.Instance.SetChanged();
        OperatorGate.SignIn(Password);
        Controller.LoadScene<AdminSceneController>();
    }

    /// <summary>The arena has not said whether he is its operator.</summary>
    protected void OnUnanswered() => Refuse(GameSetupFaults.NoAnswer);

    /// <summary>Lets the operator try again, with the text in sight.</summary>
    protected override void OnFault(string message)
    {
        base.OnFault(message);
        SubView.ShowFault(message);
        StateMachine.ApplyState<LoginAsAdminState>();
    }
}
