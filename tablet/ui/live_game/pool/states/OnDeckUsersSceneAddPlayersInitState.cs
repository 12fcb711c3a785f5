/*
 * Opens the page for adding players, requests the active game and stores its players' ids in the
 * model before the picking state starts, which leaves them out of the offer. Cancelling leads back
 * to the ready state instead.
 */
using System.Collections.Generic;
using System.Linq;
using Trevano;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Asks who is in the game, since those are not offered. Without a link it goes on as if there were no game.</summary>
public sealed class OnDeckUsersSceneAddPlayersInitState : OnDeckUsersSceneCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.View.ViewStack.SelectedView = Controller.View.AddPlayersSubview;
        Listen(Controller.View.AddPlayersSubview.addPlayersComponent.OnCancel, GoBack);
        // Disposed on release, so that the request does not outlive this state.
        AtRelease(RepeatedRequest.Send(
            CorranGateway.Instance.Games.GetActiveGame, report => OnGetActiveGameSuccess(report.Message), OnGetActiveGameFault).Dispose);
        // Either link report, up or down, moves on with an empty list.
        ListenToLink(_ => GoOnWithout([]));
    }

    private void GoBack()
    {
        // Otherwise the ticks kept from an outage would reappear the next time the picker opens.
        Controller.InterruptedAdding = null;
        Controller.StateMachine.ApplyState<OnDeckUsersSceneReadyState>();
    }

    private void OnGetActiveGameSuccess(ActiveGameDto? game) =>
        GoOnWithout(game?.Teams.SelectMany(static team => team.Players).Select(static player => player.Profile.Id) ?? []);

    /// <summary>
    /// Only logs: the state stays until an answer, a link report or a cancel.
    /// </summary>
    private static void OnGetActiveGameFault() => Logger.LogWarning(AppLogChannel.Admin, "Unable to get the players of the game");

    private void GoOnWithout(IEnumerable<int> playersInGame)
    {
        Model.ActivePlayers = [.. playersInGame];
        Controller.StateMachine.ApplyState<OnDeckUsersSceneAddPlayersReadyState>();
    }
}
