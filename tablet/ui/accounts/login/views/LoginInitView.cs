using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Where a player types a login, and everybody else finds the way on.</summary>
public sealed class LoginInitView : TrvComponent
{
    public Text OnDeckStatus { get; set; } = null!;
    public InputField InptLogin { get; set; } = null!;
    public Button BtnVelkanLogin { get; set; } = null!;
    public Button BtnAdminLogin { get; set; } = null!;
    public Button BtnAdminLogin2 { get; set; } = null!;
    public Button BtnJointTheRanks { get; set; } = null!;
    public Button BtnScanCode { get; set; } = null!;
    public FaultText TxtLoginFaultState { get; set; } = null!;

    /// <summary>What the view shows in the header; it comes and goes with the view.</summary>
    public SceneObject[] HeaderParts { get; set; } = [];

    protected override void HandleEnable() => ShowHeader(true);

    protected override void HandleDisable() => ShowHeader(false);

    private void ShowHeader(bool isShown)
    {
        foreach (var part in HeaderParts) part.Active = isShown;
    }
}
