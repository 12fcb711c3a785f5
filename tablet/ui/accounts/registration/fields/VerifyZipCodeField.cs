using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A postal code of any length.</summary>
public sealed class VerifyZipCodeField : VerifyInputField
{
    protected override ContentKind? Kind => ContentKind.WholeNumber;
}
