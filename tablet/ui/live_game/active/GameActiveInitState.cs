using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Takes in the game as it is now.</summary>
public sealed class GameActiveInitState : GameActiveMainPanelState
{
    private const string Offline = "Not connected to the arena.\nThe game comes back with the connection.";
    private const string NoGame = "There is no active game";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (CurrentGame is { } game)
        {
            Controller.Model = new GameActiveModel(game);
            Panel.Model = Controller.Model;
        }

        if (!ArenaLink.IsUp) View.ShowUnavailable(Icon.WifiOff, Offline);
        else if (CurrentGame is null) View.ShowUnavailable(Icon.Play, NoGame);
        else StateMachine.ApplyState<GameActiveRunState>();
    }
}
