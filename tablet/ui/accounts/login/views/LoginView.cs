using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.Controls.Containers;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The three views of the sign-in screen, of which one is shown.</summary>
public sealed class LoginView : TrvComponent
{
    public TrvViewStack ViewStack { get; set; } = null!;
    public LoginInitView LoginInitView { get; set; } = null!;
    public AdminLoginView AdminLoginView { get; set; } = null!;
    public VelkanLoginView VelkanLoginView { get; set; } = null!;

    /// <summary>Covers the views while a request runs.</summary>
    public SceneObject LoadingFader { get; set; } = null!;
    public Button Back { get; set; } = null!;

    public void ClearFaults() =>
        LoginInitView.TxtLoginFaultState.Value = AdminLoginView.TxtLoginFaultState.Value = VelkanLoginView.TxtLoginFaultState.Value = "";
}
