using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.Controls.Containers;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The two steps of the sign-up, of which one is shown.</summary>
public sealed class ProfileRegistrationView : TrvComponent
{
    public TrvViewStack ViewStack { get; set; } = null!;
    public RegisterLoginSubView RegisterLoginSubView { get; set; } = null!;
    public RegisterPinSubView RegisterPinSubView { get; set; } = null!;
    public Button BtnBack { get; set; } = null!;
    public SceneObject LoadingFader { get; set; } = null!;
}
