using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The buttons of the operator's main menu.</summary>
public sealed class AdminSceneView : TrvComponent
{
    public required Button BtnCreateNewGame { get; init; }
    public required Button BtnManageActiveGame { get; init; }
    public required Button BtnManagePool { get; init; }
    public required Button BtnScoreboards { get; init; }
    public required Button BtnClearSession { get; init; }
    public required Button BtnBack { get; init; }
    public required Button BtnOptions { get; init; }
    public required Button BtnUBDisplays { get; init; }
    public required Button BtnManualScoring { get; init; }
}
