using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Where an operator types login and password.</summary>
public sealed class AdminLoginView : TrvComponent
{
    public InputField InptLogin { get; set; } = null!;
    public InputField InptPassword { get; set; } = null!;
    public Button BtnLogin { get; set; } = null!;
    public FaultText TxtLoginFaultState { get; set; } = null!;

    /// <summary>After a failed attempt the eye must not show the password to whoever comes next.</summary>
    public void ShowFault(string fault)
    {
        TxtLoginFaultState.Value = fault;
        if (fault.Length > 0) ForgetPassword();
    }

    /// <summary>Leaves nothing that was typed, not even for undo, which setting the value of an empty field would not clear.</summary>
    public void Forget()
    {
        InptLogin.SetWithoutNotify("");
        ForgetPassword();
    }

    private void ForgetPassword()
    {
        InptPassword.SetWithoutNotify("");
        InptPassword.IsRevealed = false;
    }
}
