namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the states that show clock and teams.</summary>
public abstract class GameActiveMainPanelState : GameActiveState<GameActivePanelView>
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(Panel.OnTeamScoreChanged, Controller.ChangeTeamScore);
    }
}
