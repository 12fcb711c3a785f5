/*
 * Holds the menu's buttons for the controller and its states and has no behaviour of its own. Each
 * reference must be filled before the controller starts, since its OnStart uses the view at once.
 */
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The buttons of the operator's main menu.</summary>
public sealed class AdminSceneView : TrvComponent
{
    public Button BtnCreateNewGame { get; set; } = null!;
    public Button BtnManageActiveGame { get; set; } = null!;
    public Button BtnManagePool { get; set; } = null!;
    public Button BtnScoreboards { get; set; } = null!;
    public Button BtnClearSession { get; set; } = null!;
    public Button BtnBack { get; set; } = null!;
    public Button BtnOptions { get; set; } = null!;
    public Button BtnUBDisplays { get; set; } = null!;
    /// <summary>
    /// The controller shows or hides it once on start; the states only change whether it can be
    /// pressed.
    /// </summary>
    public Button BtnManualScoring { get; set; } = null!;
}
