using System.Linq;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Asks who is in the game, since those are not offered. Without an answer it goes on as if there were no game.</summary>
public sealed class OnDeckUsersSceneAddPlayersInitState : OnDeckUsersSceneCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.View.ViewStack.SelectedView = Controller.View.AddPlayersSubview;
        Listen(Controller.View.AddPlayersSubview.addPlayersComponent.OnCancel, GoBack);
        When(CorranGateway.Instance.Games.GetActiveGame(), report => GoOn(report.Message), () => GoOn(null));
    }

    private void GoBack() => Controller.StateMachine.ApplyState<OnDeckUsersSceneReadyState>();

    private void GoOn(ActiveGameDto? game)
    {
        Model.ActivePlayers = game is null ? [] : [.. game.Teams.SelectMany(team => team.Players).Select(player => player.Profile.Id)];
        Controller.StateMachine.ApplyState<OnDeckUsersSceneAddPlayersReadyState>();
    }
}
