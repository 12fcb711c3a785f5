using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.Confirm;

/// <summary>Asks a question, or tells something with a single button. Its result is true only after the confirm button.</summary>
public class ConfirmPopUpController : UICorranCustomerPopUpController
{
    private bool _result;

    public Text TxtTittle { get; set; } = null!;
    public Text TxtDescription { get; set; } = null!;
    public ExtendedButton BtnConfirm { get; set; } = null!;
    public ExtendedButton BtnCancel { get; set; } = null!;

    /// <summary>Stands before the title of warnings.</summary>
    public Image WarningSign { get; set; } = null!;

    public override object Result => _result;

    /// <summary>What the pop-up says. Without a cancel label there is only the confirm button.</summary>
    public sealed class Params(string txtTittle, string txtDescription, string txtConfirm, string? txtCancel, bool isWarning = false)
    {
        public string TitteText { get; } = txtTittle;
        public string DescriptionText { get; } = txtDescription;
        public string ConfirmButtonLabel { get; } = txtConfirm;
        public string? CancelButttonLabel { get; } = txtCancel;

        /// <summary>The title gets the warning sign.</summary>
        public bool IsWarning { get; } = isWarning;
    }

    /// <summary>Takes the pop-up down as if nobody had answered.</summary>
    public void ClosePopUp() => Close();

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(BtnConfirm.onClick, OnConfirmClick);
        Listen(BtnCancel.onClick, OnCancelClick);
        Show((Params)args[0]!);
    }

    private void Show(Params texts)
    {
        TxtTittle.Value = texts.TitteText;
        TxtDescription.Value = texts.DescriptionText;
        BtnConfirm.Label!.Value = texts.ConfirmButtonLabel;
        BtnCancel.Label!.Value = texts.CancelButttonLabel ?? "";
        BtnCancel.Host.Active = texts.CancelButttonLabel is not null;
        WarningSign.Host.Active = texts.IsWarning;
        // there is only one answer, so Enter gives it
        if (texts.CancelButttonLabel is null) EventSystem.Current?.Select(BtnConfirm.Host);
    }

    private void OnConfirmClick() => Answer(true);

    private void OnCancelClick() => Answer(false);

    private void Answer(bool result)
    {
        _result = result;
        Close();
    }
}
