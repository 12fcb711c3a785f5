using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Where an operator types login and password.</summary>
public sealed class AdminLoginView : TrvComponent
{
    public InputField InptLogin { get; init; } = null!;
    public InputField InptPassword { get; init; } = null!;
    public Button BtnLogin { get; init; } = null!;
    public FaultText TxtLoginFaultState { get; init; } = null!;
}
