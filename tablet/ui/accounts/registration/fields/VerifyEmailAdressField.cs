using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>An e-mail address whose endings have two or three letters.</summary>
public sealed class VerifyEmailAdressField : VerifyInputField
{
    protected override string RegexPattern => @"^([\w\.+\-]+)@([\w\-]+)((\.(\w){2,3})+)$";
    protected override ContentKind? Kind => ContentKind.Email;
}
