using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>An e-mail address with an ending of at least two letters.</summary>
public sealed class VerifyEmailAdressField : VerifyInputField
{
    protected override string RegexPattern => @"^[\w\.+\-]+@([\w\-]+\.)+[\w\-]{2,}$";
    protected override ContentKind? Kind => ContentKind.Email;
}
