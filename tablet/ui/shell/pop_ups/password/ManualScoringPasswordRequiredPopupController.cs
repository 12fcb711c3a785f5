/*
 * Compares what was typed with the admin password in the cache, and closes with Confirmed set if
 * they match. Otherwise the pop-up stays open, with an error and an emptied field, for another
 * try.
 */
using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.ManualScoringGame;

/// <summary>Asks the operator for the password of the sign-in again.</summary>
public sealed class ManualScoringPasswordRequiredPopupController : UIPopUpController
{
    public Button CancelButton { get; set; } = null!;
    public Button ConfirmButton { get; set; } = null!;
    public InputField PasswordInputField { get; set; } = null!;
    public SceneObject ErrorMessage { get; set; } = null!;

    /// <summary>
    /// Stays false until a match, so a pop-up closed without an answer counts as not confirmed.
    /// </summary>
    public bool Confirmed { get; set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        CancelButton.Clicked.Add(OnCancel);
        ConfirmButton.Clicked.Add(OnConfirm);
        PasswordInputField.Submitted.Add(OnSubmit);
        PasswordInputField.Activate();
    }

    private void OnSubmit(string text) => OnConfirm();

    private void OnConfirm()
    {
        var typed = PasswordInputField.Value;
        // Empty input is refused before the comparison. Without a cached admin the right side is
        // null, which no typed text equals.
        if (typed.Length > 0 && typed == AppCache.Instance.Admin?.CorranAdminPassword)
        {
            Confirmed = true;
            Close();
            return;
        }
        ErrorMessage.Active = true;
        PasswordInputField.SetWithoutNotify("");
        PasswordInputField.MarkWrong(true);
    }

    private void OnCancel()
    {
        Confirmed = false;
        Close();
    }
}
