using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.Controls.Containers;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The three views of the sign-in screen, of which one is shown.</summary>
public sealed class LoginView : TrvComponent
{
    public TrvViewStack ViewStack { get; init; } = null!;
    public LoginInitView LoginInitView { get; init; } = null!;
    public AdminLoginView AdminLoginView { get; init; } = null!;
    public VelkanLoginView VelkanLoginView { get; init; } = null!;

    /// <summary>Covers the views while a request runs.</summary>
    public SceneObject LoadingFader { get; init; } = null!;
    public Button Back { get; init; } = null!;

    public void ClearFaults() =>
        LoginInitView.TxtLoginFaultState.Value = AdminLoginView.TxtLoginFaultState.Value = VelkanLoginView.TxtLoginFaultState.Value = "";
}
