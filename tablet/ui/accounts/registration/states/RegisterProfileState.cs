using Trevano.UI;
using Trevano.Utils;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.Cloud.Velkan;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Makes the account that its argument asks for, stores the picture, and ends like a sign-in.</summary>
public sealed class RegisterProfileState : ProfileRegistrationState<RegisterPinSubView>
{
    private PlayerCredential _credential = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        UIManager.ShowBlocker(true);
        AtRelease(UIManager.HideBlocker);
        View.LoadingFader.Active = true;
        When(GlobalServerSecurityController.Instance.RegisterVelkanAccount((RegisterAccountRequest)args[0]!),
            SignIn, failed => ReturnToForm(Explain(failed.Error?.Fault)));
    }

    private static string Explain(IWebCallErrorFault? fault) => fault switch
    {
        WebCallConflictFault conflict when EnumUtils.ParseSafe<RegisterAccountFaultCode>(conflict.Code)
            is RegisterAccountFaultCode.DuplicateLogin => LoginRegistrationState.NicknameTaken,
        WebCallValidationFault => "Unable to register account.\nNot a well-formed email address",
        _ => "Unable to register account. Check you internet connection",
    };

    private void SignIn(int userId)
    {
        Model.RegisteredUserId = userId;
        Run<GlobalServerAuthenticateCommand>(UploadPicture, OnSignInFault, Model.Login, Model.Pin);
    }

    private void OnSignInFault(GlobalServerAuthenticateCommand grant) =>
        ReturnToForm(grant.WebCallError is { } error ? ViewModeService.DescribeWebError(error, LoginFault.Unable) : LoginFault.Unable);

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
            UIManager.ShowWarningDialog("Your photo could not be saved. You can add it on your profile.");
            LoadProfile();
        });
    }

    private void LoadProfile() => Run<ObtainPlayerProfileCommand>(
        OnProfile, OnProfileFault, new ObtainPlayerProfileCommand.Input(StateMachine, AppModel.Instance.Arena?.Id));

    private void OnProfileFault(ObtainPlayerProfileCommand profile)
    {
        Controller.LoadScene<LoginSceneController>();
        UIManager.ShowWarningDialog($"Your account is ready, please log in.\n{profile.ErrorMessage}");
    }

    private void OnProfile(ObtainPlayerProfileCommand profile)
    {
        if (AppModel.Instance.IsAutoLoginEnabled) Run<OnRegistrationGetWaiversCommand>(GoOn, GoOn, profile.Out!.VelkanPlayer, _credential);
        else Controller.LoadScene<LoginSceneController>();

        void GoOn(OnRegistrationGetWaiversCommand waivers) => waivers.OpenNextScreen(profile.Out!.AccountConfirmed);
    }
}
