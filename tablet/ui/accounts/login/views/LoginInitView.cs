using Engine;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Where a player types a login, and everybody else finds the way on.</summary>
public sealed class LoginInitView : TrvComponent
{
    public Text OnDeckStatus { get; init; } = null!;
    public InputField InptLogin { get; init; } = null!;
    public Button BtnVelkanLogin { get; init; } = null!;
    public Button BtnAdminLogin { get; init; } = null!;
    public Button BtnAdminLogin2 { get; init; } = null!;
    public Button BtnJointTheRanks { get; init; } = null!;
    public Button BtnScanCode { get; init; } = null!;
    public FaultText TxtLoginFaultState { get; init; } = null!;

    /// <summary>What the view shows in the header; it comes and goes with the view.</summary>
    public SceneObject[] HeaderParts { get; init; } = [];

    protected override void HandleEnable() => ShowHeader(true);

    protected override void HandleDisable() => ShowHeader(false);

    private void ShowHeader(bool isShown)
    {
        foreach (var part in HeaderParts) part.Active = isShown;
    }
}
