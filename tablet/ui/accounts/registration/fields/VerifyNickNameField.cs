namespace Zorvex.CorranCustomer.UI;

/// <summary>A Latin letter, then 3 to 11 letters, digits or signs.</summary>
public sealed class VerifyNickNameField : VerifyInputField
{
    protected override string RegexPattern => @"^[a-zA-Z][a-zA-Z0-9/_\-!\?\~\#\@\]\[\}\{\)\(\|\.]{3,11}$";
}
