using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A phone number of any length.</summary>
public sealed class VerifyPhoneNumberField : VerifyInputField
{
    protected override ContentKind? Kind => ContentKind.WholeNumber;
}
