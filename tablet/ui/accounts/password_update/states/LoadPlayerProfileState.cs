/*
 * Fetches the player's profile, then his active waivers, and lets the waivers command open the
 * next screen. A profile that cannot be read ends the flow with a warning and a return to sign-in,
 * because both later steps need its player.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>Ends the change like a sign-in: with the player's profile and open waivers.</summary>
public sealed class LoadPlayerProfileState : PasswordUpdateState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.LoadingFader.Active = true;
        Listen(View.Back.Clicked, ReturnToSignIn);
        Run<ObtainPlayerProfileCommand>(
            ReadWaivers, OnProfileFault, new ObtainPlayerProfileCommand.Input(StateMachine, AppModel.Instance.Arena?.Id));
    }

    private void OnProfileFault(ObtainPlayerProfileCommand profile)
    {
        var message = profile.ErrorMessage ?? LoginFault.Unable;
        View.LoadingFader.Active = false;
        View.ShowPinFault(message);
        Warn(message, ReturnToSignIn);
    }

    private void ReadWaivers(ObtainPlayerProfileCommand profile)
    {
        // GoOn stands for success and failure alike, so waivers that cannot be read do not hold
        // the player up.
        Run<OnPasswordUpdateGetActiveWaiversCommand>(GoOn, GoOn, profile.Out!.VelkanPlayer, Model.Credential);

        void GoOn(OnPasswordUpdateGetActiveWaiversCommand waivers) => waivers.OpenNextScreen(profile.Out!.AccountConfirmed);
    }
}
