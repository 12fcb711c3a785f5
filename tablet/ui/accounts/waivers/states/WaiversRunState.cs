/*
 * Waits for the sign and skip buttons while the player fills in the list. Signing checks the
 * answers, opens the signature pop-up if the waiver needs one and runs SubmitWaiverAnswersCommand;
 * a failed run comes back through LetSignAgain. Skipping leaves for the login scene or the
 * profile.
 */
using Trevano.Core;
using Zorvex.CorranCustomer.UI.PopUps.Confirm;
using Zorvex.CorranCustomer.UI.PopUps.HandSignature;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The player answers, and then signs or skips.</summary>
public sealed class WaiversRunState : WaiversState
{
    private static readonly ConfirmPopUpController.Params AnswersMissing =
        new("Message", "All required questions should be answered in order to proceed", "Ok", null);
    private static readonly ConfirmPopUpController.Params SkipQuestion =
        new("Message", "Are you sure you want to skip signing the waiver?", "Ok", "Cancel");

    /// <summary>
    /// True between stored answers and an uploaded signature, the time in which leaving makes the
    /// waiver incomplete.
    /// </summary>
    private bool AwaitsSignature => Model.UnsignedSessionId is not null;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(View.SignWaiversButton.Clicked, OnSignButtonClicked);
        Listen(View.CancelButton.Clicked, OnSkipButtonClicked);
        AtRelease(SignatureFile.Delete);
        // Tied to the release of the state, so it covers leaving by the skip button as well as
        // other ways out.
        AtRelease(() =>
        {
            if (AwaitsSignature) SendToStaff("its answers are stored without the signature");
        });
    }

    private void OnSignButtonClicked()
    {
        if (!View.ScrollAdapter.CheckAnsweredWaivers()) Open<ConfirmPopUpController>(null, AnswersMissing);
        else if (Model.Waiver.SignatureRequired)
            Listen(Open<HandSignaturePopUpController>(null, Model.VelkanPlayer.Global.Nickname).SavePopUpDatAndClose, Submit);
        else Submit();
    }

    private void Submit()
    {
        View.IsSending = true;
        Run<SubmitWaiverAnswersCommand>(onFault: LetSignAgain);
    }

    private void LetSignAgain(Command submission)
    {
        // The next try needs a newly drawn signature, so the old file goes.
        SignatureFile.Delete();
        View.IsSending = false;
        // Once the answers are stored, the next run sends only the signature, and a changed answer
        // would never reach the cloud.
        View.AreAnswersLocked = AwaitsSignature;
    }

    /// <summary>
    /// A required waiver can't be skipped into the profile, so the player goes back to the login
    /// scene.
    /// </summary>
    private void OnSkipButtonClicked() => Ask(SkipQuestion, () =>
    {
        // one message is enough for whoever is sent to the staff
        if (Model.Required) Controller.LoadScene<LoginSceneController>([!AwaitsSignature]);
        else OpenProfile();
    });
}
