using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A person's name in Latin letters, the first a capital.</summary>
public sealed class VerifyNameField : VerifyInputField
{
    protected override string RegexPattern => "^[A-Z][a-zA-Z]*$";
    protected override ContentKind? Kind => ContentKind.Name;
}
