/*
 * Runs the nickname step, from typing to the choice of the next state. Ready checks the
 * connection, then the form of both fields, then asks the cloud whether the nickname is free. A
 * free one is stored in the model and leads to the PIN; a taken one shows a fault, unless it may
 * belong to this player's own unanswered registration.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>Waits for a nickname that is well formed and free, and for an e-mail address if the player gives one.</summary>
public sealed class LoginRegistrationState : ProfileRegistrationState<RegisterLoginSubView>
{
    public const string NicknameTaken = "Sorry! That Velkan already exists. Maybe try adding a number?";

    private const string NicknameRule = "Sorry, Velkan must be 4-12 characters! It must start with a letter and contain "
        + "alphanumeric characters (letters A-Z, numbers 0-9) without spaces!";

    /// <summary>
    /// IsVerify is false for an empty field, so the optional address needs its own way through.
    /// </summary>
    private bool IsEmailAcceptable => SubView.InptEmail.Text.Length == 0 || SubView.InptEmail.IsVerify;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var (nickname, email) = (SubView.InptNickname.InputField, SubView.InptEmail.InputField);
        // CheckUniqueness disables the button and GoOn leaves it so; a player who comes back needs
        // it enabled again.
        SubView.BtnReady.Interactable = true;
        Listen(View.BtnBack.Clicked, Controller.OnBackClick);
        Listen(SubView.BtnReady.Clicked, OnReadyClick);
        Listen(SubView.BtnPlayerIcon.Clicked, () => Controller.OnPlayerIconClick(SubView.PlayerIcon));
        Listen(nickname.ValueChanged, () => ShowNicknameFault(""));
        Listen(nickname.Submitted, email.Activate);
        Listen(email.ValueChanged, () => SubView.InptEmail.HighlightView(false));
        Listen(email.Submitted, SubView.BtnReady.Click);
        // A nickname that is already there, as after a step back from the PIN, does not take the
        // focus.
        if (nickname.Value.Length == 0) nickname.Activate();
    }

    private void OnReadyClick()
    {
        if (!NetworkService.ForceCheckInternetReachability(true)) return;
        SubView.InptNickname.SetVerifyView();
        SubView.InptEmail.HighlightView(!IsEmailAcceptable);
        // Both fields are marked by now, but the nickname's warning comes first and is given the
        // e-mail's as its follow-up.
        if (!SubView.InptNickname.IsVerify) Warn(NicknameRule, WarnOfEmail);
        else if (!IsEmailAcceptable) WarnOfEmail();
        else CheckUniqueness(SubView.InptNickname.Text, SubView.InptEmail.Text);
    }

    private void WarnOfEmail()
    {
        if (!IsEmailAcceptable) Warn("Please input valid email");
    }

    /// <summary>Goes on with what was checked, whatever is typed while the answer is on its way.</summary>
    private void CheckUniqueness(string nickname, string email)
    {
        SubView.BtnReady.Interactable = false;
        Run<LoginUniqueVerificationCommand>(_ => GoOn(nickname, email), _ => OnTaken(nickname), nickname);
    }

    private void GoOn(string nickname, string email)
    {
        (Model.Login, Model.Email) = (nickname, email);
        ShowNicknameFault("");
        StateMachine.ApplyState<PinRegistrationState>();
    }

    private void OnTaken(string nickname)
    {
        // An earlier request for this nickname got no clear answer, so the account may be his own.
        // The old request is sent again with its own PIN and e-mail address, and
        // RegisterProfileState tries to sign in with it if it is refused.
        if (Model.Unanswered is { } request && request.Login == nickname)
        {
            StateMachine.ApplyState<RegisterProfileState>(request);
            return;
        }
        SubView.BtnReady.Interactable = true;
        ShowNicknameFault(NicknameTaken);
    }

    private void ShowNicknameFault(string fault)
    {
        SubView.TxtError.Value = fault;
        SubView.InptNickname.HighlightView(fault.Length > 0);
    }
}
