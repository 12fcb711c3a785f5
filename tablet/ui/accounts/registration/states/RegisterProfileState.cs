/*
 * Carries a sign-up from the finished request to the next scene. It registers the account, signs
 * in with the same login and PIN, uploads the picture, loads the profile and reads the waivers,
 * each step starting from the callback of the one before. Until there is an account, a failure
 * leads back to the nickname form; after that it leads to the login scene or is passed over with a
 * warning.
 */
using System;
using Trevano.UI;
using Trevano.Utils;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.Cloud;
using Zorvex.Network.Cloud.Velkan;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Makes the account that its argument asks for, stores the picture, and ends like a sign-in. A lost answer is no failure: whoever
/// can sign in has his account.
/// </summary>
public sealed class RegisterProfileState : ProfileRegistrationState<RegisterPinSubView>
{
    private RegisterAccountRequest _request = null!;
    /// <summary>
    /// Set by the sign-in and needed by the waivers command, which signs the player out and in
    /// again.
    /// </summary>
    private PlayerCredential _credential = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        UIManager.ShowBlocker(true);
        AtRelease(UIManager.HideBlocker);
        View.LoadingFader.Active = true;
        _request = (RegisterAccountRequest)args[0]!;
        When(GlobalServerSecurityController.Instance.RegisterVelkanAccount(_request), OnRegistered, OnNotRegistered);
    }

    /// <summary>
    /// A conflict with any code but DuplicateLogin, and a failure without a fault, get the general
    /// text.
    /// </summary>
    private static string Explain(IWebCallErrorFault? fault) => fault switch
    {
        WebCallConflictFault conflict when EnumUtils.ParseSafe<RegisterAccountFaultCode>(conflict.Code)
            is RegisterAccountFaultCode.DuplicateLogin => LoginRegistrationState.NicknameTaken,
        WebCallValidationFault => "Unable to register account.\nNot a well-formed email address",
        _ => "Unable to register account. Check you internet connection",
    };

    private void OnRegistered(int userId)
    {
        Model.RegisteredUserId = userId;
        SignIn(grant =>
        {
            // The account exists by now, so the form would be the wrong place to return to.
            LetSignIn(grant.FaultMessage);
            if (Model.Picture is not null) WarnOfLostPicture();
        });
    }

    private void OnNotRegistered(IWebServiceResult<RegisterAccountRequest, int, WebCallEmptyFault> failed)
    {
        // Kept in the model, which outlives this state. If Nightjar gets no answer and the sign-in
        // fails too, the next Ready finds the name taken and sends this request again; the refusal
        // then meets the same login here and leads to a sign-in.
        if (!failed.IsRefused()) Model.Unanswered = _request;
        var reason = Explain(failed.Error?.Fault);
        // a refusal may come of his own account, made after he was told of a failure
        if (Model.Unanswered?.Login == _request.Login) SignIn(_ => ReturnToForm(reason));
        else ReturnToForm(reason);
    }

    /// <summary>
    /// Success goes the same way for both callers; they differ in what a failed sign-in means.
    /// </summary>
    private void SignIn(Action<GlobalServerAuthenticateCommand> onFault) =>
        Run<GlobalServerAuthenticateCommand>(UploadPicture, onFault, _request.Login, _request.Password);

    private void ReturnToForm(string warning)
    {
        View.LoadingFader.Active = false;
        StateMachine.ApplyState<LoginRegistrationState>();
        UIManager.ShowWarningDialog(warning);
    }

    private void UploadPicture(GlobalServerAuthenticateCommand grant)
    {
        _credential = grant.Credential!;
        // the sign-in has taken the blocker down
        UIManager.ShowBlocker(true);
        Run<ProfileUploadAvatarCommand>(_ => LoadProfile(), _ =>
        {
            WarnOfLostPicture();
            LoadProfile();
        });
    }

    private static void WarnOfLostPicture() =>
        UIManager.ShowWarningDialog("Your photo could not be saved. You can add it on your profile.");

    private void LoadProfile() => Run<ObtainPlayerProfileCommand>(
        OnProfile, profile => LetSignIn(profile.ErrorMessage),
        new ObtainPlayerProfileCommand.Input(StateMachine, AppModel.Instance.Arena?.Id));

    /// <summary>
    /// For an account that is made but could not be entered: the player signs in by himself.
    /// </summary>
    private void LetSignIn(string? fault)
    {
        Controller.LoadScene<LoginSceneController>();
        UIManager.ShowWarningDialog($"Your account is ready, please log in.\n{fault}");
    }

    private void OnProfile(ObtainPlayerProfileCommand profile)
    {
        // GoOn serves success and failure alike, since a list that could not be read is empty and
        // opens the profile.
        if (AppModel.Instance.IsAutoLoginEnabled) Run<OnRegistrationGetWaiversCommand>(GoOn, GoOn, profile.Out!.VelkanPlayer, _credential);
        else Controller.LoadScene<LoginSceneController>();

        void GoOn(OnRegistrationGetWaiversCommand waivers) => waivers.OpenNextScreen(profile.Out!.AccountConfirmed);
    }
}
