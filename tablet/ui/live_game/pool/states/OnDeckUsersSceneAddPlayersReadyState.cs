using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator picks players for the deck on show, among those who are neither in the pool nor in the game.</summary>
public sealed class OnDeckUsersSceneAddPlayersReadyState : OnDeckUsersSceneCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var panel = Controller.View.AddPlayersSubview.addPlayersComponent;
        List<int> notOffered = [.. Model.UsersProxy.Values.Select(static player => player.Id), .. Model.ActivePlayers];
        panel.Init(notOffered, Model.OnDeckFilterType.ToString(), Controller.InterruptedAdding);
        Controller.InterruptedAdding = null;
        AtRelease(panel.Deinit);
        Listen(panel.OnPlayersAdded, players => AddPlayersToDeck(players, (int)Model.OnDeckFilterType));
        Listen(panel.OnCancel, OnAddPlayersComponentClosed);
        ListenToLink(isUp =>
        {
            if (!isUp) return;
            // who is on offer depends on the pool
            Controller.InterruptedAdding = panel.Model;
            Controller.StateMachine.ApplyState<OnDeckUsersSceneInitState>(Model.OnDeckFilterType);
        });
    }

    private void AddPlayersToDeck(List<ArenaPlayerInfo> playersToAdd, int deckId)
    {
        Model.AddPlayersFromArena(playersToAdd, deckId);
        OnAddPlayersComponentClosed();
    }

    private void OnAddPlayersComponentClosed() => Controller.StateMachine.ApplyState<OnDeckUsersSceneReadyState>();
}
