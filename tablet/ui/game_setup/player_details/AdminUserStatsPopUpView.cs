using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.PopUps.AdminUserStats;

/// <summary>A player's nickname over his gun, deck and package.</summary>
public sealed class AdminUserStatsPopUpView : TrvComponent
{
    public Text Title { get; set; } = null!;
    public PlayerChoicesComponent Choices { get; } = new();
    public Button ProceedButton { get; set; } = null!;
}
