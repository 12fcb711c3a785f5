using System.Collections.Generic;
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
        When(CorranGateway.Instance.Games.GetActiveGame(), report => OnGetActiveGameSuccess(report.Message), OnGetActiveGameFault);
    }

    private void GoBack() => Controller.StateMachine.ApplyState<OnDeckUsersSceneReadyState>();

    private void OnGetActiveGameSuccess(ActiveGameDto? game) =>
        GoOnWithout(game?.Teams.SelectMany(static team => team.Players).Select(static player => player.Profile.Id) ?? []);

    private void OnGetActiveGameFault() => GoOnWithout([]);

    private void GoOnWithout(IEnumerable<int> playersInGame)
    {
        Model.ActivePlayers = [.. playersInGame];
        Controller.StateMachine.ApplyState<OnDeckUsersSceneAddPlayersReadyState>();
    }
}
