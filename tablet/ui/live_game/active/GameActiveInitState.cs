namespace Zorvex.CorranCustomer.UI;

/// <summary>Takes in the game as it is now.</summary>
public sealed class GameActiveInitState : GameActiveMainPanelState
{
    public const string Offline = "Not connected to the arena. The game comes back with the connection.";
    private const string NoGame = "There is no active game";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Panel.ObjLoading.Active = false;
        if (CurrentGame is { } game)
        {
            Controller.Model = new GameActiveModel(game);
            Panel.Model = Controller.Model;
        }

        if (!AppModel.Instance.CorranConnection.IsOnline) View.ShowUnavailable(Offline);
        else if (CurrentGame is null) View.ShowUnavailable(NoGame);
        else StateMachine.ApplyState<GameActiveRunState>();
    }
}
