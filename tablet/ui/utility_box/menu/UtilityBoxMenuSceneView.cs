/*
 * Holds the controls that UtilityBoxMenuLayout creates and assigns, for UtilityBoxMenuReadyState
 * to listen to and fill.
 */
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The controls of the box menu.</summary>
public sealed class UtilityBoxMenuSceneView : TrvComponent
{
    public Button BtnBack { get; set; } = null!;
    public Button BtnStart { get; set; } = null!;
    public Dropdown DrpUtilityBoxId { get; set; } = null!;
}
