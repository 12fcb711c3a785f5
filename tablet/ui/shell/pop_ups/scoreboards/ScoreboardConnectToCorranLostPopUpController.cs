using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.Scoreboards;

/// <summary>Says over a scoreboard that the arena is not connected. The scoreboard stays bright behind it.</summary>
public sealed class ScoreboardConnectToCorranLostPopUpController : UIPopUpController
{
    public void ClosedPopUp() => Close();

    protected override void AddGlass() { }
}
