using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A password that is more than blanks.</summary>
public sealed class VerifyPasswordField : VerifyInputField
{
    /// <summary>Another field that must hold the same password, if there is one.</summary>
    public VerifyPasswordField? LinkedField { get; set; }

    protected override ContentKind? Kind => ContentKind.Password;

    protected override bool IsVerifyInput(string text) => true;

    protected override bool AditionalVerifyCheck() => !string.IsNullOrWhiteSpace(Text) && (LinkedField is null || LinkedField.Text == Text);
}
