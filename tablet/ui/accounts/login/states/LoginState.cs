using System;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A state of the sign-in screen; from each of them Back leads to the start view.</summary>
public abstract class LoginState : LoginSceneCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(View.Back.Clicked, OnBackClick);
    }

    /// <summary>Goes on unless the cloud finds this application too old, which ends in a screen of its own.</summary>
    protected void PassVersionGate(Action goOn)
    {
        if (AppController.Instance.IsAppVersionWasChecked) goOn();
        else Run<CheckAppVersionCompatibility>(_ => goOn());
    }

    /// <param name="scan">Was granted, but led nowhere: a code that is good once must let its player try again.</param>
    protected void ReturnToStart(string fault, PlayerCredential? scan = null)
    {
        View.LoginInitView.TxtLoginFaultState.Value = fault;
        StateMachine.ApplyState<LoginReadyState>(scan);
    }

    protected virtual void OnBackClick()
    {
        View.ClearFaults();
        StateMachine.ApplyState<LoginReadyState>();
    }
}
