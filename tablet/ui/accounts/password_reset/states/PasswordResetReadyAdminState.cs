/*
 * Shows the tablet's reset code while the operator gate is open, and stores a changed one. Save
 * checks the text, writes it to AppModel, and goes back to the previous scene.
 */
using System.Linq;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows the reset code to staff and lets them change it.</summary>
public sealed class PasswordResetReadyAdminState() : PasswordResetSceneState(showsCode: true, showsSave: true)
{
    private const int FewestDigits = 4;

    protected override void OnStart(object?[] args)
    {
        // the screen is public for its other use, so the gate has not looked
        if (!OperatorGate.IsOpen)
        {
            // Leaves before the base start, so the code is not filled in and nothing is listened
            // to.
            Controller.LoadScene<LoginSceneController>();
            return;
        }
        base.OnStart(args);
        View.TxtExplanation.Value =
            "With this tablet's code, staff let a player set a new PIN. It opens any account: keep it to yourselves.";
        View.InptResetCode.Kind = ContentKind.WholeNumber;
        View.InptResetCode.Value = AppModel.Instance.ResetCode;
        Listen(View.InptResetCode.ValueChanged, () => ShowFault(""));
        Listen(View.InptResetCode.Submitted, Save);
        Listen(View.BtnSave.Clicked, Save);
    }

    private void Save()
    {
        var code = View.InptResetCode.Value;
        // The code is text, so 0258 passes and keeps its zero; 258 is too short, and 25a8 has a
        // letter.
        if (code.Length < FewestDigits || !code.All(char.IsAsciiDigit))
        {
            ShowFault($"The code must have {FewestDigits} digits or more");
            return;
        }
        AppModel.Instance.ResetCode = code;
        AppModel.Instance.SetChanged();
        // Wrong tries at the old code must not count against the new one.
        AppCache.Instance.ResetCodeAttempts.Forget();
        Controller.LoadPreviousScene();
    }

    private void ShowFault(string fault)
    {
        View.TxtError.Value = fault;
        View.InptResetCode.MarkWrong(fault.Length > 0);
    }
}
