/*
 * Sends the new PIN to the cloud and, when that fails, finds out by signing in which password
 * counts. TryPin signs in with the new PIN, and TryEarlierPin with one left from an earlier failed
 * attempt. Success stores the working credential and loads the profile; otherwise OnFailed opens
 * the screen for another try.
 */
using Trevano.UI;
using Zorvex.CorranCustomer.GlobalServer;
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
        Save();
    }

    private void Save() => When(
        GlobalServerSecurityController.Instance.VelkanClient.UpdateAccountPassword(new(Model.Credential.Pin, Model.Pin)),
        () => OnSaved(Model.Credential with { Pin = Model.Pin }), failed => TryPin(failed.Error));

    /// <summary>The cloud may have saved it without an answer, and then refuses the old password the next time.</summary>
    private void TryPin(IWebCallError<IWebCallErrorFault>? error) =>
        Run<GlobalServerAuthenticateCommand>(grant => OnSaved(grant.Credential!), _ => TryEarlierPin(error), Model.Login, Model.Pin);

    private void TryEarlierPin(IWebCallError<IWebCallErrorFault>? error)
    {
        // Keeps the first PIN whose fate is unknown. If 1111 fails, both are equal and the attempt
        // ends; if 2222 fails next, 1111 is tried as the current password.
        var earlier = Model.UnconfirmedPin ??= Model.Pin;
        if (earlier == Model.Pin) OnFailed(error);
        else Run<GlobalServerAuthenticateCommand>(SaveInPlaceOfEarlierPin, _ => OnFailed(error), Model.Login, earlier);
    }

    /// <summary>
    /// Save now sends the earlier PIN as the old password. With UnconfirmedPin cleared, a further
    /// failure ends in OnFailed instead of coming back here.
    /// </summary>
    private void SaveInPlaceOfEarlierPin(GlobalServerAuthenticateCommand grant)
    {
        (Model.Credential, Model.UnconfirmedPin) = (grant.Credential!, null);
        // the sign-in has taken the blocker down
        UIManager.ShowBlocker(false);
        Save();
    }

    private void OnSaved(PlayerCredential.Password credential)
    {
        Model.Credential = credential;
        StateMachine.ApplyState<LoadPlayerProfileState>();
    }

    private void OnFailed(IWebCallError<IWebCallErrorFault>? error)
    {
        UIManager.HideBlocker();
        View.LoadingFader.Active = false;
        View.ShowPinFault(error is null ? Failed : ViewModeService.DescribeWebError(error, Failed));
        // Listening starts only after a failure, so no press can begin a second save during the
        // first.
        Listen(View.PinPanel.ProceedClicked, ConfirmPin);
        Listen(View.Back.Clicked, () => StateMachine.ApplyState<NewPinVerificationState>());
        Listen(View.Skip.Clicked, Skip);
    }
}
